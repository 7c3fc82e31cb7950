using Engine;

namespace HollowLantern;

/// <summary>Waits for what the player does in the running game.</summary>
public sealed class TutorialGameStep : TutorialStep
{
    public enum EventType
    {
        None = 0,
        FireDefaultWeapon = 100,
        BuyWeapon = 200,
        EquipWeapon = 201,
        EnhanceWeapon = 202,
        SelectWeapon = 203,
        Research = 300,
        UnlockField = 400,
        SelectField = 401,
        ChangeField = 402,
        SelectCard = 500,
    }

    /// <summary>Each of them counts.</summary>
    [Field] private List<EventType> _event = [];

    private Game? _game;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData? _save;

    public override void OnActivate()
    {
        OnDeactivate();
        MainManager.Instance.OnSelectWeapon += OnSelectWeapon;
        MainManager.Instance.OnSelectCard += OnSelectCard;
        if (GameManager.Instance.Game is not { } game) return;
        (_game, _save) = (game, UserData.Data);
        _game.OnFireDefaultWeapon += OnFireDefaultWeapon;
        _save.OnWeaponChanged += OnWeaponChanged;
        _save.OnWeaponSlotChanged += OnWeaponSlotChanged;
        _save.OnResearchChanged += OnResearchChanged;
        _save.OnFieldChanged += OnFieldChanged;
        _save.OnSelectedFieldChanged += OnSelectedFieldChanged;
        _save.OnUnlockedFieldChanged += OnUnlockedFieldChanged;
    }

    public override void OnDeactivate()
    {
        MainManager.Instance.OnSelectWeapon -= OnSelectWeapon;
        MainManager.Instance.OnSelectCard -= OnSelectCard;
        if (_game is not null) _game.OnFireDefaultWeapon -= OnFireDefaultWeapon;
        if (_save is { } save)
        {
            save.OnWeaponChanged -= OnWeaponChanged;
            save.OnWeaponSlotChanged -= OnWeaponSlotChanged;
            save.OnResearchChanged -= OnResearchChanged;
            save.OnFieldChanged -= OnFieldChanged;
            save.OnSelectedFieldChanged -= OnSelectedFieldChanged;
            save.OnUnlockedFieldChanged -= OnUnlockedFieldChanged;
        }
        (_game, _save) = (null, null);
    }

    private void Count(EventType type, bool holds = true)
    {
        if (holds && _event.Contains(type)) OnEvent();
    }

    private void OnFireDefaultWeapon() => Count(EventType.FireDefaultWeapon);
    private void OnSelectWeapon(int id) => Count(EventType.SelectWeapon, id > 0);
    private void OnSelectCard(int id) => Count(EventType.SelectCard, id > 0);
    private void OnFieldChanged(UserData.IReadOnlyGameData data) => Count(EventType.ChangeField);
    private void OnSelectedFieldChanged(UserData.IReadOnlyGameData data) => Count(EventType.SelectField);
    private void OnUnlockedFieldChanged(UserData.IReadOnlyGameData data) => Count(EventType.UnlockField);
    private void OnResearchChanged(UserData.IReadOnlyGameData data, int id) => Count(EventType.Research, data.GetResearchData(id).Level >= 1);
    private void OnWeaponSlotChanged(UserData.IReadOnlyGameData data, int slot) => Count(EventType.EquipWeapon, data.GetWeaponSlotData(slot).Id > 0);

    private void OnWeaponChanged(UserData.IReadOnlyGameData data, int id)
    {
        var weapon = data.GetWeaponData(id);
        Count(EventType.BuyWeapon, weapon.IsBrought);
        Count(EventType.EnhanceWeapon, weapon.Level >= 2);
    }
}

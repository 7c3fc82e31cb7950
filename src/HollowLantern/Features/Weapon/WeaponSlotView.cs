using Engine;

namespace HollowLantern;

/// <summary>One of the slots: the weapon in it, how strong it is, and how soon it fires again.</summary>
public sealed class WeaponSlotView : UIComponent
{
    /// <summary>What a tap does with the weapon that is chosen in the list.</summary>
    public enum ButtonActionType { None = 0, Equip = 1, Unequip = 2, Change = 3 }

    private const float GlowSeconds = 0.3f;

    [Field] private int _slotIndex;
    [Field] private Selectable? _button;
    [Field] private ElementView? _elementView;
    [Field] private Gauge? _gaugeCooldown;

    /// <summary>Glows while the weapon is ready, and fades once it has fired.</summary>
    [Field] private CanvasGroup? _glow;
    [Field] private LocalizationText? _textPower;
    [Field] private ToggleComponent? _toggleEquip, _toggleUnequip, _toggleChange;

    /// <summary>On while the slot is free and an owned weapon is idle.</summary>
    [Field] private ToggleComponent? _toggleCalling;

    private ButtonActionType _buttonAction;
    private bool _isInit, _isCalling;
    private Game? _game;
    private GameWeapon? _weapon;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData? _save;

    public event Action<WeaponSlotView>? OnSelect;

    public int SlotIndex => _slotIndex;
    public UserData.WeaponSlotData Data { get; private set; }

    public ButtonActionType ButtonAction
    {
        get => _buttonAction;
        set
        {
            _isInit = true;
            _buttonAction = value;
            E.SetToggle(_toggleEquip, value == ButtonActionType.Equip);
            E.SetToggle(_toggleUnequip, value == ButtonActionType.Unequip);
            E.SetToggle(_toggleChange, value == ButtonActionType.Change);
            E.SetInteractable(_button, value != ButtonActionType.None || Data.Id > 0 || _isCalling);
        }
    }

    /// <param name="isIdle">The player has a weapon that could fire from here.</param>
    public void Call(bool isIdle)
    {
        _isCalling = isIdle && Data.Id < 1 && _buttonAction == ButtonActionType.None;
        E.SetToggle(_toggleCalling, _isCalling);
        ButtonAction = _buttonAction;
    }

    public void OnClickButton() => OnSelect?.Invoke(this);

    public void Refresh(Game? game)
    {
        if (!_isInit) ButtonAction = ButtonActionType.None;
        Unbind();
        _game = game is { IsClosed: false } ? game : null;
        if (_game is null) (_weapon, Data) = (null, default);
        else
        {
            Bind(_game);
            (_weapon, Data) = (_game.GetWeapon(_slotIndex), _game.GameData.GetWeaponSlotData(_slotIndex));
        }
        if (_weapon is not null) Show(_game!, _weapon.Id);
        E.SetActive(_elementView, _weapon is not null);
        Enabled = true;
        ButtonAction = _buttonAction;
        RefreshCooldown();
    }

    /// <summary>An empty slot has nothing to count, and rests.</summary>
    public void RefreshCooldown()
    {
        if (_weapon is not null) E.SetGauge(_gaugeCooldown, _weapon.CooldownTimer, 0f, _weapon.Cooldown);
        else E.SetGauge(_gaugeCooldown, 0f, 0f, 1f);
        var glow = _weapon is null ? 0f : _weapon.CooldownTimer <= 0f ? 1f : Math.Max(1f - (_weapon.Cooldown - _weapon.CooldownTimer) / GlowSeconds, 0f);
        E.SetAlpha(_glow, glow);
        Enabled = _weapon is not null && _gaugeCooldown.Exists();
    }

    protected override void OnUpdate() => RefreshCooldown();

    protected override void OnDestroy() => Unbind();

    private void Show(Game game, int id)
    {
        var level = game.GameData.GetWeaponData(id).Level;
        E.SetInfo(_elementView, new ElementId { Type = MasterElementType.Weapon, Id = id, Level = level }.ToElementInfo());
        Expression.WeaponPower(id, level, game.UpgradeStatus, out var power);
        E.SetText(_textPower, power.Display());
    }

    private void Bind(Game game)
    {
        _save = UserData.Data;
        _save.OnWeaponChanged += OnWeaponChanged;
        game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
        game.OnRankChanged += OnRankChanged;
        game.OnWeaponSlotChanged += OnWeaponSlotChanged;
    }

    private void Unbind()
    {
        if (_save is { } save) save.OnWeaponChanged -= OnWeaponChanged;
        _save = null;
        if (_game is null) return;
        _game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        _game.OnRankChanged -= OnRankChanged;
        _game.OnWeaponSlotChanged -= OnWeaponSlotChanged;
    }

    private void OnWeaponChanged(UserData.IReadOnlyGameData gameData, int id)
    {
        if (_game is not null && gameData == _game.GameData && (id < 0 || id == Data.Id)) Refresh(_game);
    }

    private void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary) => Refresh(_game);
    private void OnRankChanged() => Refresh(_game);

    private void OnWeaponSlotChanged(int slotIndex)
    {
        if (slotIndex < 0 || slotIndex == _slotIndex) Refresh(_game);
    }
}

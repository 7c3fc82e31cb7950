namespace HollowLantern;

/// <summary>Calls from the key of the weapons' page: the next weapon can be paid, or one that is owned could fill a free slot.</summary>
public sealed class WeaponCall : GameContentsUI
{
    [Engine.Field] private ToggleComponent? _toggle;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData? _save;
    private bool _isChanged;

    protected override void OnUpdate()
    {
        if (!_isChanged) return;
        _isChanged = false;
        E.SetToggle(_toggle, GameData is not null && !Game!.UILayout.NoWeaponBuyAndEnhance && IsWanted(GameData, Game));
    }

    protected override void Refresh(Game? game)
    {
        if (_save is { } save)
        {
            save.OnGoldChanged -= OnChanged;
            save.OnWeaponChanged -= OnWeaponChanged;
            save.OnWeaponSlotChanged -= OnWeaponChanged;
        }
        _save = null;
        base.Refresh(game);
        _isChanged = true;
        if (GameData is null) return;
        _save = UserData.Data;
        _save.OnGoldChanged += OnChanged;
        _save.OnWeaponChanged += OnWeaponChanged;
        _save.OnWeaponSlotChanged += OnWeaponChanged;
    }

    private static bool IsWanted(UserData.IReadOnlyGameData data, Game game)
    {
        var isSlotFree = data.IsEquippedWeapon(0, out _);
        foreach (var row in M.Data.WeaponList)
        {
            if (!WeaponPanel.IsListed(game, data, row)) continue;
            if (data.GetWeaponData(row.Id).IsBrought)
            {
                if (isSlotFree && !data.IsEquippedWeapon(row.Id, out _)) return true;
            }
            else if (row.UnlockIndex <= data.UnlockedWeaponIndex + 1 && Expression.WeaponPrice(row.Id, game.UpgradeStatus, out var price) == ResultCode.Success
                     && data.Gold >= price) return true;
        }
        return false;
    }

    private void OnChanged(UserData.IReadOnlyGameData gameData) => _isChanged = true;
    private void OnWeaponChanged(UserData.IReadOnlyGameData gameData, int id) => _isChanged = true;
}

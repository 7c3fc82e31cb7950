using Engine;

namespace HollowLantern;

// Three keys that do for all weapons what a tap does for one. Each is there once its assist is switched on.
public sealed partial class WeaponPanel
{
    [Field] private ToggleComponent? _toggleAssist, _toggleAssistBuy, _toggleAssistEnhance, _toggleAssistEquip;
    [Field] private ToggleComponent? _toggleAssistBuyAvailable, _toggleAssistEnhanceAvailable, _toggleAssistEquipAvailable;

    private bool _isWeaponBuyAssistEnabled, _isWeaponEnhanceAssistEnabled, _isWeaponEquipAssistEnabled;
    private bool _isRefreshAssistStateReserved;

    public void OnClickAssistWeaponBuy()
    {
        if (Game is null || Game.BuyWeaponAssist(out var count) != ResultCode.Success || count < 1) return;
        Tell(Localization.SafeFormat("weapon_buy_assist", count));
        _isRefreshInfoReserved = true;
        OnClickQuickDown();
    }

    public void OnClickAssistWeaponEnhance()
    {
        if (Game is null || Game.EnhanceWeaponAssist(out var count) != ResultCode.Success || count < 1) return;
        Tell(Localization.SafeFormat("weapon_enhance_assist", count));
        _isRefreshInfoReserved = true;
    }

    public void OnClickAssistWeaponEquip()
    {
        if (Game is null || Game.EquipWeaponAssist(out var isChanged) != ResultCode.Success || !isChanged) return;
        Tell(Localization.Get("weapon_equip_assist"));
    }

    public void RefreshAssistState()
    {
        var isAllowed = GameData is not null && !Game!.UILayout.NoWeaponBuyAndEnhance;
        if (isAllowed)
        {
            var save = UserData.Data;
            _isWeaponBuyAssistEnabled = save.IsSystemAssistEnabled(MasterSystemAssistType.WeaponBuy);
            _isWeaponEnhanceAssistEnabled = save.IsSystemAssistEnabled(MasterSystemAssistType.WeaponEnhance);
            _isWeaponEquipAssistEnabled = save.IsSystemAssistEnabled(MasterSystemAssistType.WeaponEquip);
            RefreshAssistResourceState();
            if (_isWeaponEquipAssistEnabled) E.SetToggle(_toggleAssistEquipAvailable, Game!.IsEquipWeaponAssistAvailable());
        }
        E.SetToggle(_toggleAssistBuy, isAllowed && _isWeaponBuyAssistEnabled);
        E.SetToggle(_toggleAssistEnhance, isAllowed && _isWeaponEnhanceAssistEnabled);
        E.SetToggle(_toggleAssistEquip, isAllowed && _isWeaponEquipAssistEnabled);
        E.SetToggle(_toggleAssist, isAllowed && (_isWeaponBuyAssistEnabled || _isWeaponEnhanceAssistEnabled || _isWeaponEquipAssistEnabled));
    }

    /// <summary>What gold alone decides.</summary>
    public void RefreshAssistResourceState()
    {
        if (GameData is null) return;
        if (_isWeaponBuyAssistEnabled) E.SetToggle(_toggleAssistBuyAvailable, Game!.IsBuyWeaponAssistAvailable());
        if (_isWeaponEnhanceAssistEnabled) E.SetToggle(_toggleAssistEnhanceAvailable, Game!.IsEnhanceWeaponAssistAvailable());
    }

    private void Tell(string text)
    {
        UIManager.Instance.ShowToast(text);
        ScrollPanel.Refresh();
    }
}

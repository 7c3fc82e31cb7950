/*
 * Lists the lasting upgrades with the player's levels and sells them one level at a time.
 * ShowUpgrades pairs each upgrade with its level in a Line and hands the lines to the scroll
 * panel, whose rows draw them in Refresh. Buy leaves the purchase to the player data and then
 * either raises the row's event or shows the reason as a toast.
 */
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>A popup with a long list, in which the game's lasting upgrades can be bought for gems.</summary>
[UIResourcePath("Gallery", "ShopScreen"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIShopExample : UIPopup
{
    [Field] private ScrollPanel _list = null!;
    [Field] private ShopRow _row = null!;

    public void TakeGems() => UserData.Data.AddGem(0, 500);

    public void ShowUpgrades()
    {
        var upgrades = new List<ShopRow.Line>();
        // Ids are taken as consecutive from 4001, and the first missing one ends the list: with
        // 4001, 4002 and 4004 in the data, 4004 would not show.
        for (var id = 4001; M.Data.TryGetUpgrade(id, out var upgrade); id++) upgrades.Add(new(upgrade, UserData.Data.EpicUpgrades.GetValueOrDefault(id).Level));
        _list.Show(upgrades, _row);
    }

    protected override void OnLoad() => ShowUpgrades();
}

/// <summary>An upgrade of the list.</summary>
public sealed class ShopRow : ScrollComponent<ShopRow.Line>
{
    /// <summary>
    /// Level is a number copied when the list is built, so a purchase leaves it as it was until
    /// ShowUpgrades builds new lines.
    /// </summary>
    public readonly record struct Line(MasterUpgrade Upgrade, int Level);

    [Field] private UpgradeView _view = null!;
    [Field] private WiredEvent _onBuy;

    public override void Refresh()
    {
        var (upgrade, level) = Data;
        E.LoadIcon(_view.Icon, new ElementId { Type = MasterElementType.EpicUpgrade, Id = upgrade.Id });
        E.SetText(_view.TextName, Localization.GetName(upgrade.Name));
        _view.SetLevel(level, upgrade.MaxLevel, null, isShowMaxLevel: true);
        E.SetText(_view.TextDesc, Localization.GetDesc(upgrade, level, level < upgrade.MaxLevel));
        E.SetToggle(_view.ToggleMax, level >= upgrade.MaxLevel);
        // The price at the current level is that of the next step, so level 0 shows the first
        // price.
        _view.LabelCost!.Set(new ElementId { Type = MasterElementType.Gem }, (long)upgrade.GetCostInt(level));
    }

    public void Buy()
    {
        var result = UserData.Data.EpicUpgrade(Data.Upgrade.Id);
        if (result == ResultCode.Success) _onBuy.Invoke();
        else UIManager.Instance.ShowToast(result);
    }
}

using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>A popup with a long list, in which the game's lasting upgrades can be bought for gems.</summary>
[UIResourcePath("Gallery", "ShopScreen"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIShopExample : UIPopup, IScrollController
{
    [Field] private ScrollPanel _list = null!;
    [Field] private ShopRow _row = null!;

    private readonly List<object> _upgrades = [];

    public int GetDataCount() => _upgrades.Count;
    public object GetData(int index) => _upgrades[index];
    public ScrollComponent GetTemplate(int index) => _row;

    public void TakeGems() => UserData.Data.AddGem(0, 500);

    protected override void OnLoad()
    {
        for (var id = 4001; M.Data.TryGetUpgrade(id, out var upgrade); id++) _upgrades.Add(upgrade);
        _list.Controller = this;
    }
}

/// <summary>An upgrade of the list.</summary>
public sealed class ShopRow : ScrollComponent
{
    [Field] private UpgradeView _view = null!;

    private MasterUpgrade _upgrade;

    public override void SetData(object? raw)
    {
        if (raw is not MasterUpgrade upgrade || upgrade.Id == _upgrade.Id) return;
        _upgrade = upgrade;
        E.LoadIcon(_view.Icon, new ElementId { Type = MasterElementType.EpicUpgrade, Id = upgrade.Id });
        E.SetText(_view.TextName, Localization.GetName(upgrade.Name));
        Refresh();
    }

    public void Buy()
    {
        var result = UserData.Data.EpicUpgrade(_upgrade.Id);
        if (result == ResultCode.Success) Refresh();
        else UIManager.Instance.ShowToast(result);
    }

    private void Refresh()
    {
        var level = UserData.Data.EpicUpgrades.GetValueOrDefault(_upgrade.Id).Level;
        _view.SetLevel(level, _upgrade.MaxLevel, null, isShowMaxLevel: true);
        E.SetText(_view.TextDesc, Localization.GetDesc(_upgrade, level, level < _upgrade.MaxLevel));
        E.SetToggle(_view.ToggleMax, level >= _upgrade.MaxLevel);
        _view.LabelCost!.Set(new ElementId { Type = MasterElementType.Gem }, (long)_upgrade.GetCostInt(level));
    }
}

using Engine;

namespace HollowLantern;

/// <summary>How far the player may steer what falls in the challenges: artifacts, and later gears.</summary>
public sealed class DropControlUpgradePanel : UpgradeListPanel
{
    [Field] private DropControlUpgradeCategoryView _categoryView = null!;
    [Field] private DropControlUpgradeView _upgradeView = null!;

    /// <summary>On once there is a level to make use of.</summary>
    [Field] private ToggleComponent _toggleChoice = null!;

    /// <summary>All can be bought from the start, so the way down leads to the end.</summary>
    protected override int NextIndex => Items.Count - 1;

    public override ScrollComponent? GetTemplate(int index) => GetData(index) switch
    {
        DropControlUpgradeCategoryView.ViewData => _categoryView,
        DropControlUpgradeView.ViewData => _upgradeView,
        _ => null,
    };

    protected override void Fill(Game game, List<object> items)
    {
        ShowChoice(game.GameData);
        Add("artifact", DataIdType.Artifact);
        if (UserData.Data.IsUnlockedContents(ContentsType.DimensionGear)) Add("d_gear", DataIdType.DimensionalGear);

        void Add(string key, DataIdType kind)
        {
            items.Add(new DropControlUpgradeCategoryView.ViewData(key));
            foreach (var row in M.Data.DropControlList)
                if (C.GetDataIdType(row.Id) == kind) items.Add(new DropControlUpgradeView.ViewData(row));
        }
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnValueChanged -= OnValueChanged;
        save.OnDropControlUpgradeChanged -= OnDropControlUpgradeChanged;
        if (!isOn) return;
        save.OnValueChanged += OnValueChanged;
        save.OnDropControlUpgradeChanged += OnDropControlUpgradeChanged;
    }

    private void ShowChoice(UserData.IReadOnlyGameData data)
    {
        var isAny = false;
        foreach (var row in M.Data.DropControlList) isAny |= data.GetDropControlUpgradeData(row.Id).Level > 0;
        _toggleChoice.IsOn = isAny;
    }

    private void OnValueChanged(ElementId element)
    {
        if (element.Type is MasterElementType.DShard or MasterElementType.RuinStone or MasterElementType.RuinShard) OnMoneyChanged();
    }

    /// <param name="id">Below 0 for all of them.</param>
    private void OnDropControlUpgradeChanged(UserData.IReadOnlyGameData gameData, int id)
    {
        if (gameData != GameData) return;
        ShowChoice(gameData);
        foreach (var view in ScrollPanel.Components.Values)
            if (view is DropControlUpgradeView { IsUsing: true } row && (id < 0 || row.Data.Master.Id == id)) row.Refresh();
    }
}

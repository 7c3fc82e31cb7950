using Engine;

namespace HollowLantern;

/// <summary>Revelations: each grows level by level, for crystals or light, once a direct neighbour is known. The outer ones come with destiny.</summary>
public sealed class OracleRevelationPanel : TreePanel
{
    private const int DestinyRankOfExpansion = 10, InnerRings = 4;

    [Field] private OracleRevelationCenterView _centerView = null!;
    [Field] private ToggleComponent? _toggleDestinyRankBonus;
    [Field] private LocalizationText? _textDestinyRankBonus;

    protected override IEnumerable<TreeNode> Nodes => M.Data.RevelationList.Select(NodeOf);

    private static bool IsExpansionOpen => UserData.Data.IsUnlockedContents(ContentsType.OracleExpansion);

    /// <summary>It is joined to all four neighbours, and its look tells what it costs.</summary>
    internal static TreeNode NodeOf(MasterRevelation row) => new(
        row.Id, new(row.X, row.Y), row.Circle, row.Number, true, true, true, true,
        row.IsMiracleCrystalCost ? MasterStandardGradeType.Rare : MasterStandardGradeType.Common, row.Type, row.Circle > InnerRings);

    /// <summary>Every tenth rank of destiny adds a level; negative for what is revealed all at once.</summary>
    internal static int CapOf(MasterRevelation row, int destinyRank) => row.Level < 0 ? -1 : row.Level + destinyRank / 10;

    protected override ResultCode Light(Game game, int id) => game.RevelationUpgrade(id);
    protected override bool IsLit(int id) => GameData!.RevelationUpgrades.ContainsKey(id);

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnRevelationUpgradeChanged -= OnTreeChanged;
        save.OnDestinyRankChanged -= OnTreeChanged;
        UIManager.Instance.OnTimeSeconds -= RefreshCentre;
        game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        if (!isOn) return;
        save.OnRevelationUpgradeChanged += OnTreeChanged;
        save.OnDestinyRankChanged += OnTreeChanged;
        UIManager.Instance.OnTimeSeconds += RefreshCentre;
        game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    protected override void Draw()
    {
        var rank = GameData?.DestinyRank ?? 0;
        var isExpanded = IsExpansionOpen && rank >= DestinyRankOfExpansion;
        Map.ShowExpansion(isExpanded);
        E.SetToggle(_toggleDestinyRankBonus, isExpanded);
        E.SetTextArgument(_textDestinyRankBonus, $"{rank / 10}");
        ShowLit(GameData?.RevelationUpgrades.Keys ?? []);
        foreach (var view in Map.Views)
            if (view is OracleRevelationIconView icon && M.Data.TryGetRevelation(icon.Id, out var row)) icon.SetLevel(GameData?.GetRevelationUpgradeData(row.Id).Level ?? 0, CapOf(row, rank));
        RefreshCentre();
    }

    protected override void ShowInfo(int id) =>
        ((OracleRevelationInfoPanel)InfoPanel).Set(id, GameData?.GetRevelationUpgradeData(id) ?? default, GameData?.DestinyRank ?? 0);

    private void OnTreeChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) Draw();
    }

    private void OnTreeChanged(UserData.IReadOnlyGameData data, int id) => OnTreeChanged(data);
    private void OnUpgradeStatusChanged(UpgradeStatus before, UpgradeStatus now) => RefreshCentre();
    private void RefreshCentre() => _centerView.Set(GameData is null ? null : Game);
}

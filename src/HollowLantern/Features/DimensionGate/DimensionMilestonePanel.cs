using Engine;

namespace HollowLantern;

/// <summary>What the techs of the outer ring bring beside their own bonuses: each lights a further stone of the way.</summary>
public sealed class DimensionMilestonePanel : GameContentsUI
{
    /// <summary>The quick keys leave some stones around the one that they go to.</summary>
    private const float QuickOffset = 12f;

    [Field] private ScrollPanel _scrollPanel = null!;
    [Field] private DimensionMilestoneView _view = null!;
    [Field] private LocalizationText? _textPoint;

    private bool _isPlaced;

    public void OnClickQuickDown() => _scrollPanel.MoveTo(0, false, QuickOffset, QuickOffset);
    public void OnClickQuickUp() => _scrollPanel.MoveTo(Math.Max((GameData?.DimensionMilestonePoint ?? 0) - 1, 0), false, QuickOffset, QuickOffset);

    /// <summary>The way begins at the foot. Before its first stones are laid out the list doesn't know where that is.</summary>
    protected override void OnUpdate()
    {
        if (_isPlaced || GameData is null) return;
        _isPlaced = true;
        OnClickQuickDown();
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        Draw();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnDimensionTechUpgradeChanged -= OnTechChanged;
        if (isOn) save.OnDimensionTechUpgradeChanged += OnTechChanged;
    }

    private void OnTechChanged(UserData.IReadOnlyGameData data, int id)
    {
        if (data == GameData) Draw();
    }

    private void Draw()
    {
        E.SetText(_textPoint, GameData is null ? "" : $"{GameData.DimensionMilestonePoint}");
        if (GameData is null) _scrollPanel.Clear(includeComponentCache: false);
        else _scrollPanel.Show(M.Data.DimensionMilestoneList.Select(row => new DimensionMilestoneView.ViewData(row, GameData.DimensionMilestonePoint >= row.Level)), _view);
    }
}

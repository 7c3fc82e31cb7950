using Engine;

namespace HollowLantern;

/// <summary>On the keys that lead to the warp: how near the next dimension is.</summary>
public sealed class DimensionWarpIcon : GameContentsUI
{
    [Field] private ToggleComponent? _toggleAvailable, _toggleAccelerated;
    [Field] private Gauge? _gaugeWarp;

    private bool _isChanged;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        Draw();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        UIManager.Instance.OnTimeSeconds -= OnChanged;
        save.OnDStoneChanged -= OnDStoneChanged;
        game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        if (!isOn) return;
        UIManager.Instance.OnTimeSeconds += OnChanged;
        save.OnDStoneChanged += OnDStoneChanged;
        game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    protected override void OnUpdate()
    {
        if (_isChanged && GameData is not null) Draw();
    }

    private void OnChanged() => _isChanged = true;
    private void OnDStoneChanged(UserData.IReadOnlyGameData data) => _isChanged = true;
    private void OnUpgradeStatusChanged(UpgradeStatus before, UpgradeStatus now) => _isChanged = true;

    private void Draw()
    {
        _isChanged = false;
        var isAvailable = GameData!.IsDimensionWarpAvailable(Game!.UpgradeStatus) == ResultCode.Success;
        E.SetToggle(_toggleAvailable, isAvailable);
        E.SetToggle(_toggleAccelerated, UserData.Data.MainGame.WheelOfLifeAccelLevel > 0);
        if (!_gaugeWarp.Exists()) return;
        Expression.DimensionWarpCost(GameData.DimensionRank, GameData.DimensionRank + 1, out var cost);
        _gaugeWarp.Value = isAvailable ? 1f : (GameData.DStone / cost).ToFloat();
    }
}

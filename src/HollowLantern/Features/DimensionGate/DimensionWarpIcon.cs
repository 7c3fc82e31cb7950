using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>On the keys that lead to the warp: how near the next dimension is.</summary>
public sealed class DimensionWarpIcon : GameContentsUI
{
    [Field] private ToggleComponent? _toggleAvailable, _toggleAccelerated;
    [Field] private Gauge? _gaugeWarp;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData? _save;
    private bool _isChanged;

    protected override void Refresh(Game? game)
    {
        UIManager.Instance.OnTimeSeconds -= OnChanged;
        _save?.OnDStoneChanged -= OnDStoneChanged;
        _save = null;
        Game?.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        base.Refresh(game);
        if (GameData is null) return;
        Draw();
        UIManager.Instance.OnTimeSeconds += OnChanged;
        _save = UserData.Data;
        _save.OnDStoneChanged += OnDStoneChanged;
        game!.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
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
        E.SetToggle(_toggleAccelerated, UserData.Data.GetGameData(MasterGameModeType.Main)!.WheelOfLifeAccelLevel > 0);
        if (!_gaugeWarp.Exists()) return;
        Expression.DimensionWarpCost(GameData.DimensionRank, GameData.DimensionRank + 1, out var cost);
        _gaugeWarp.Value = isAvailable ? 1f : (GameData.DStone / cost).ToFloat();
    }
}

using HollowLantern;
using MasterData;
using static HollowLantern.ResultCode;

namespace Content.Simulation;

/// <summary>
/// The player's way through the dimensions. The wheel gives him souls and stones, stones pay for warps, and each dimension
/// lights a tech. He warps again when the last warp has long paid for itself.
/// </summary>
internal sealed class Traveller(Game game, Chronicle chronicle)
{
    private const int FirstPoints = 3;

    /// <summary>After so many seconds in a dimension he takes any other one.</summary>
    private const double Restless = 2.5 * 86400;

    /// <summary>So many times as long as he needed to get back to his old rank, he stays.</summary>
    private const double Stay = 4;

    private double _warped, _returned;
    private int _rankBefore, _warps;

    private UserData.GameData Data => (UserData.GameData)game.GameData;

    /// <summary>Spins the wheel, spends its souls and feeds the machines.</summary>
    public void Visit(double clock)
    {
        if (!IsOpen(ContentsType.Dimension)) return;
        while (Data.WheelOfLifeAccelTimeSeconds < 8 * 3600 && (game.UseMagicClockToWheelOfLifeAccel(false) == Success || game.UseMagicClockToWheelOfLifeAccel(true) == Success)) { }
        game.ChangeWheelOfLifeAccelLevel(100);
        game.SoulAltarAssist(out _);
        game.SoulUpgradeAssist(0.5, out _);
        if (Data.AchievedRank >= 12) game.SoulEnhanceAssist(0.5, out _);
        if (_returned < _warped && Data.Rank >= _rankBefore)
        {
            _returned = clock;
            if (_warps is 1 or 10 or 40) chronicle.Tell(clock, $"the old rank again, {(clock - _warped) / 3600:0} hours after warp {_warps}");
        }
        LightTechs(clock);
    }

    public bool Warp(double clock)
    {
        if (!IsOpen(ContentsType.Dimension) || game.IsDimensionWarpAvailable() != Success) return false;
        var dimension = Data.GetDimensionWarpTarget(out _);
        if (dimension - Data.DimensionRank < FirstPoints && (_warps == 0 || clock - _warped < Restless) || _returned < _warped || clock - _returned < Stay * (_returned - _warped)) return false;
        _rankBefore = Data.Rank;
        if (game.DimensionWarp() != Success) return false;
        (_warped, _warps) = (clock, _warps + 1);
        chronicle.Tell(clock, $"warp {_warps} to dimension {dimension}, from rank {_rankBefore}");
        return true;
    }

    private void LightTechs(double clock)
    {
        var isLit = true;
        while (Data.DimensionTechPoint > 0 && isLit)
        {
            isLit = false;
            foreach (var row in M.Data.DimensionTechList)
                if (Data.DimensionTechPoint > 0 && (!row.IsExpansion || IsOpen(ContentsType.DimensionExpansion)) && game.DimensionTechUpgrade(row.Id) == Success) isLit = true;
        }
        chronicle.Tell(clock, "techs", Data.DimensionTechUpgrades.Count);
    }

    private static bool IsOpen(ContentsType type) => UserData.Data.IsUnlockedContents(type);
}

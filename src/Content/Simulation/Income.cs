using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>What a player earns in a minute by himself: by battle, mine, labs and garden.</summary>
public sealed class Income
{
    private const int SettlingIn = 60, Sample = 120, Away = 3600, Minute = 60;

    private static readonly MasterElementType[] _kinds =
    [
        MasterElementType.Gold, MasterElementType.Power, MasterElementType.Rune, MasterElementType.SciencePoint, MasterElementType.Soul, MasterElementType.DStone,
        MasterElementType.MiracleCrystal, MasterElementType.RevelationLight, MasterElementType.QuantumPoint,
    ];

    private readonly Dictionary<MasterElementType, LargeNumber> _rates = [];

    /// <summary>The damage of a second.</summary>
    public LargeNumber Damage { get; private init; }

    /// <summary>Of a minute. Nothing if it isn't earned so.</summary>
    public LargeNumber Of(MasterElementType kind) => _rates.GetValueOrDefault(kind);

    /// <param name="content">The folder of the built content.</param>
    public static Income Of(string content, string save)
    {
        using var battle = new ReckonedBattle(content, seed: 1, J.Decode<UserData>(save));
        var (game, shopper) = ((MainGame)battle.Game, new Shopper(battle));
        for (var second = 0; second < SettlingIn; second++)
        {
            if (second % 5 == 0) shopper.ChooseField();
            battle.PlaySecond(isTouching: true);
        }
        var (before, damage) = (Held(), LargeNumber.Zero);
        for (var second = 0; second < Sample; second++)
        {
            battle.PlaySecond(isTouching: true);
            damage += battle.Dps;
        }
        var fought = Held();

        // The mine pays what it has dug, the rest flows.
        game.GetMiningReward(out _);
        var emptied = Held();
        battle.Pass(Away);
        game.GetMiningReward(out _);
        var later = Held();

        var income = new Income { Damage = damage / Sample };
        foreach (var (i, kind) in _kinds.Index())
            income._rates[kind] = MathUtil.Max((fought[i] - before[i]) * ((double)Minute / Sample), LargeNumber.Zero) + MathUtil.Max((later[i] - emptied[i]) * ((double)Minute / Away), LargeNumber.Zero);
        return income;
    }

    private static LargeNumber[] Held() => Array.ConvertAll(_kinds, static kind => UserData.Data.TryGetLargeNumberValue(out var held, MasterGameModeType.Main, kind) ? held : LargeNumber.Zero);
}

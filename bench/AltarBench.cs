using Content.Simulation;
using Content.Tables;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Bench;

/// <summary>
/// When new players reach their ranks who begin anew whenever the altar calls it good, beside those who don't listen. They play
/// without a break and spend their souls on candles first.
/// </summary>
public static class AltarBench
{
    private const int Seeds = 3, Hours = 6;

    private static readonly int[] _ranks = [9, 10, 11, 12, 14, 16];

    public static void Run()
    {
        GameContent.Load(Environment.CurrentDirectory);
        Tell("when the altar says so", static () => IsGood);
        Tell("after twice that time", AfterTwiceTheTime);
        Tell("for each candle", static () => PaysForCandle);
        Tell("as soon as it can be", static () => static _ => true);
        Tell("never", static () => static _ => false);
    }

    private static bool IsGood(LargeNumber soul) => !PrestigeView.IsEarly(GameManager.Instance.Game!, soul, out _);

    private static bool PaysForCandle(LargeNumber soul) =>
        !M.Data.TryGetSoulAltar(UserData.Data.MainGame.SoulAltarLevel + 1, out var candle) || soul >= C.ParseLargeNumberWithCache(candle.Cost);

    private static Func<LargeNumber, bool> AfterTwiceTheTime()
    {
        var (begin, called) = (Timestamp.Now, Timestamp.Max);
        return soul =>
        {
            if (called == Timestamp.Max && IsGood(soul)) called = Timestamp.Now;
            if (called == Timestamp.Max || Timestamp.Now - called < called - begin) return false;
            (begin, called) = (Timestamp.Now, Timestamp.Max);
            return true;
        };
    }

    /// <param name="rule">Whether so much soul is worth a run, for a player who begins now.</param>
    private static void Tell(string when, Func<Func<LargeNumber, bool>> rule)
    {
        var paces = Enumerable.Range(1, Seeds).Select(Live).ToList();
        Console.WriteLine($"{when,-24}{string.Join("   ", _ranks.Select(rank => $"rank {rank}: {Middle(rank)}"))}");

        Pace Live(int seed)
        {
            using var battle = ReckonedBattle.OfNewPlayer(Environment.CurrentDirectory, seed);
            var life = new Life(battle) { IsWorthwhile = rule() };
            life.Play(Hours * 3600);
            return new(life.Steps);
        }

        string Middle(int rank) => paces.Select(pace => pace.TimeOf(StepKind.Rank, rank)).Order().ElementAt(Seeds / 2) / 3600 is var hours && double.IsFinite(hours) ? $"{hours:0.0} h" : "later";
    }
}

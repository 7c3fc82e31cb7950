using QuenAsset;

namespace Balance;

/// <summary>
/// What a player has when he reaches a rank. Hit points, power and the prices of all later systems are measured by it. `pace`
/// prints what these numbers should be after a change that makes players stronger or weaker.
/// </summary>
public static class RankLadder
{
    /// <summary>Up to this rank all is set by hand, for the first day.</summary>
    private const int Begun = 8;

    /// <summary>Prices of the last systems look beyond the last rank.</summary>
    private const int Steps = 130;

    /// <summary>Digits of the hit points of the rank's bricks, of all soul so far and of the gold of an hour.</summary>
    private static readonly (int Rank, double Hp, double Soul, double Gold)[] _marks =
    [
        (10, 11.5, 9.2, 13.2), (12, 13.2, 10.4, 14.4), (15, 15.6, 12.2, 16.0), (18, 18.1, 13.8, 17.9),
        (21, 20.8, 15.4, 19.6), (24, 23.1, 19.8, 22.0), (27, 26.2, 26.5, 26.4), (30, 30.2, 32.0, 31.3),
        (33, 35.6, 38.3, 35.7), (35, 40.6, 44.8, 38.6), (37, 49.5, 55.5, 45.1), (39, 69.2, 77.8, 53.9),
        (41, 85.6, 98.2, 60.8), (43, 101.3, 116.1, 68.1), (45, 117.3, 134.4, 74.5), (47, 130.0, 149.0, 80.5),
        (50, 156.8, 181.6, 92.4), (53, 172.4, 200.0, 98.8), (56, 185.2, 214.1, 104.2), (59, 195.6, 227.7, 109.6),
        (62, 204.8, 237.8, 114.2), (66, 211.5, 245.4, 119.3), (70, 220.0, 254.5, 125.0), (75, 228.5, 264.5, 131.5),
    ];

    private static readonly double[] _hp = new double[Steps], _soul = new double[Steps], _gold = new double[Steps];

    private static readonly Dictionary<double[], int> _led = [];

    static RankLadder()
    {
        _hp[0] = 1;
        for (var field = 2; field <= Ranks.Field(Begun); field++) _hp[field - 1] = _hp[field - 2] + Math.Log10(5.2 + 4.0 * (field - 2) / (field + 22.0));
        for (var rank = 1; rank <= Begun; rank++) (_soul[rank], _gold[rank]) = (Hp(Ranks.Field(rank)) + Math.Log10(15 * rank * rank) - 4, 5.85 + 0.839 * (rank - 1));
        foreach (var (rank, hp, soul, gold) in _marks)
        {
            Lead(_hp, rank + 1, hp);
            Lead(_soul, rank, soul);
            Lead(_gold, rank, gold);
        }
    }

    /// <summary>Digits of a brick's hit points.</summary>
    public static double Hp(int field) => _hp[field - 1];
    public static double Soul(int rank) => _soul[rank];
    public static double Gold(int rank) => _gold[rank];

    public static LargeNumber Number(double digits) => ((LargeNumber)10).Pow(digits);

    /// <summary>Writes down what a player has at a rank, and lets the rest go on as steeply. For trials of a new ladder.</summary>
    public static void Set(int rank, double hp, double soul, double gold)
    {
        Set(_hp, rank + 1, hp);
        Set(_soul, rank, soul);
        Set(_gold, rank, gold);
    }

    private static void Set(double[] ladder, int at, double digits)
    {
        const int before = 6;
        digits = Math.Max(digits, ladder[at - 1] + 0.5);
        Go(ladder, at, digits, Math.Max((digits - ladder[at - before]) / before, 0.6));
    }

    /// <summary>From the last step that is known to this one in a straight line, and on.</summary>
    private static void Lead(double[] ladder, int at, double digits)
    {
        var from = Math.Max(_led.GetValueOrDefault(ladder), ladder == _hp ? Begun + 1 : Begun);
        _led[ladder] = at;
        Go(ladder, from, ladder[from], (digits - ladder[from]) / (at - from));
    }

    private static void Go(double[] ladder, int from, double digits, double slope)
    {
        for (var i = from; i < ladder.Length; i++) ladder[i] = digits + (i - from) * slope;
    }
}

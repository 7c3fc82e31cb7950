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
        (10, 12.0, 9.6, 13.4), (12, 14.2, 11.0, 14.8), (15, 17.2, 13.2, 16.8), (18, 20.2, 15.2, 19.0),
        (21, 23.2, 17.0, 21.0), (24, 26.2, 22.8, 24.1), (27, 29.2, 29.1, 28.3), (30, 32.6, 34.7, 33.3),
        (33, 38.3, 41.7, 37.1), (35, 46.7, 51.6, 41.9), (37, 60.3, 67.4, 48.8), (39, 77.2, 87.3, 56.6),
        (41, 93.9, 107.1, 63.7), (43, 108.5, 124.1, 69.7), (45, 122.0, 139.9, 75.6), (47, 135.7, 156.2, 81.7),
        (50, 155.0, 179.4, 89.7), (53, 172.1, 199.5, 98.1), (56, 187.4, 217.7, 106.9), (59, 196.0, 228.1, 111.3),
        (62, 202.5, 235.5, 115.1), (66, 209.4, 243.3, 120.0), (70, 213.7, 248.4, 123.7), (75, 219.0, 253.8, 126.7),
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

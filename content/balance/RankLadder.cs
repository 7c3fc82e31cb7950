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
        (21, 20.8, 15.4, 19.6), (24, 23.1, 19.8, 22.0), (27, 25.8, 25.3, 25.6), (30, 29.9, 31.6, 31.1),
        (33, 34.6, 37.6, 34.4), (35, 39.6, 43.7, 37.3), (37, 49.0, 54.9, 42.2), (39, 63.0, 71.4, 48.9),
        (41, 81.5, 93.0, 56.9), (43, 98.2, 112.2, 63.8), (45, 110.5, 126.6, 69.2), (47, 121.7, 140.0, 74.2),
        (50, 145.8, 169.0, 84.2), (53, 158.7, 184.1, 90.5), (56, 177.0, 205.8, 101.2), (59, 184.9, 215.5, 105.4),
        (62, 191.2, 222.8, 109.1), (66, 199.6, 232.2, 114.4), (70, 206.2, 240.0, 118.9), (75, 214.2, 248.6, 123.0),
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

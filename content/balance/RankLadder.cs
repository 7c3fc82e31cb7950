using QuenAsset;

namespace Balance;

/// <summary>
/// What a player has when he reaches a rank. Power, hit points and the prices of all later systems are measured by it. `pace`
/// prints what these numbers should be after a change that makes players stronger or weaker.
/// </summary>
public static class RankLadder
{
    /// <summary>Up to this rank all is set by hand, for the first day.</summary>
    private const int Begun = 8;

    /// <summary>Prices of the last systems look beyond the last rank.</summary>
    private const int Steps = 130;

    /// <summary>Digits of the power that opens the rank, of the hit points of its bricks, of all soul so far and of the gold of an hour.</summary>
    private static readonly (int Rank, double Power, double Hp, double Soul, double Gold)[] _marks =
    [
        (10, 14.7, 11.5, 9.2, 13.2), (12, 16.5, 13.2, 10.4, 14.4), (15, 19.1, 15.6, 12.2, 16.0),
        (18, 21.9, 18.1, 13.8, 17.9), (21, 25.2, 20.8, 15.4, 19.6), (24, 28.6, 23.1, 19.8, 22.0),
        (27, 30.2, 26.2, 26.5, 26.4), (30, 34.3, 30.2, 32.0, 31.3), (31, 36.0, 31.8, 34.0, 32.8),
        (32, 37.8, 33.6, 36.0, 34.4), (33, 39.0, 34.8, 39.4, 36.3), (34, 40.6, 36.4, 43.0, 38.2),
        (35, 42.4, 39.1, 45.6, 39.8), (36, 46.7, 41.9, 49.9, 42.5), (37, 51.0, 46.2, 57.4, 45.8),
        (38, 58.5, 51.7, 66.8, 49.8), (39, 69.6, 57.3, 76.0, 53.2), (40, 79.8, 63.6, 85.9, 56.8),
        (41, 89.0, 69.3, 94.9, 59.8), (42, 96.1, 74.8, 103.6, 63.1), (43, 103.1, 80.1, 111.5, 66.1),
        (45, 117.6, 90.4, 127.0, 72.1), (47, 130.1, 101.3, 143.3, 78.6), (49, 147.3, 112.1, 159.8, 85.0),
        (50, 153.6, 117.3, 167.7, 88.2), (52, 163.1, 124.3, 178.8, 92.4), (54, 170.3, 130.5, 187.9, 96.8),
        (56, 180.0, 137.5, 199.0, 101.5), (58, 189.3, 144.9, 210.8, 106.5), (60, 196.7, 150.8, 219.7, 110.7),
        (62, 203.0, 155.5, 226.4, 114.2), (64, 206.9, 159.7, 232.0, 117.9), (66, 211.1, 164.6, 238.9, 121.9),
        (68, 217.5, 169.8, 246.2, 126.1), (70, 224.6, 174.2, 253.0, 130.2), (72, 230.8, 178.8, 259.8, 134.5),
        (75, 241.2, 184.9, 269.2, 140.1),
    ];

    private static readonly double[] _hp = new double[Steps], _power = new double[Steps], _soul = new double[Steps], _gold = new double[Steps];

    private static readonly Dictionary<double[], int> _led = [];

    static RankLadder()
    {
        _hp[0] = 1;
        for (var field = 2; field <= Ranks.Field(Begun); field++) _hp[field - 1] = _hp[field - 2] + Math.Log10(5.2 + 4.0 * (field - 2) / (field + 22.0));
        for (var rank = 1; rank <= Begun; rank++)
        {
            _power[rank] = Hp(Ranks.Field(rank)) + Math.Log10(15 * rank * rank);
            (_soul[rank], _gold[rank]) = (_power[rank] - 4, 5.85 + 0.839 * (rank - 1));
        }
        foreach (var (rank, power, hp, soul, gold) in _marks)
        {
            Lead(_power, rank, power);
            Lead(_hp, rank + 1, hp);
            Lead(_soul, rank, soul);
            Lead(_gold, rank, gold);
        }
    }

    /// <summary>Digits of a brick's hit points.</summary>
    public static double Hp(int field) => _hp[field - 1];

    /// <summary>Digits of the damage, with all bonuses on power, that a run needs for the rank.</summary>
    public static double Power(int rank) => _power[rank];
    public static double Soul(int rank) => _soul[rank];
    public static double Gold(int rank) => _gold[rank];

    public static LargeNumber Number(double digits) => ((LargeNumber)10).Pow(digits);

    /// <summary>Writes down what a player has at a rank, and lets the rest go on as steeply. For trials of a new ladder.</summary>
    public static void Set(int rank, double power, double hp, double soul, double gold)
    {
        Set(_power, rank, power);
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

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
        (27, 34.2, 29.4, 32.2, 30.4), (30, 37.8, 32.4, 36.5, 34.3), (31, 38.7, 33.9, 37.5, 34.8),
        (32, 42.4, 37.2, 41.7, 38.1), (33, 43.9, 38.7, 45.5, 40.1), (34, 45.0, 39.7, 48.5, 41.5),
        (35, 46.2, 41.8, 50.2, 42.5), (36, 51.3, 45.4, 55.1, 46.5), (37, 56.0, 50.1, 63.0, 49.2),
        (38, 66.2, 57.1, 75.8, 53.0), (39, 80.0, 64.7, 88.4, 57.8), (40, 92.4, 73.1, 100.9, 62.2),
        (41, 103.2, 80.1, 112.4, 67.1), (42, 111.9, 86.8, 122.9, 70.7), (43, 119.9, 93.2, 132.2, 74.3),
        (45, 137.3, 105.2, 150.9, 81.3), (47, 150.0, 116.5, 166.6, 87.4), (49, 164.4, 125.3, 180.0, 93.4),
        (50, 171.1, 130.8, 188.1, 96.7), (52, 181.9, 138.5, 200.8, 102.0), (54, 193.2, 147.9, 214.5, 109.3),
        (56, 203.9, 155.7, 226.3, 115.5), (58, 213.1, 163.3, 237.9, 121.3), (60, 225.6, 172.8, 252.6, 128.7),
        (62, 231.9, 177.2, 260.9, 132.4), (64, 235.8, 182.3, 266.2, 135.3), (66, 239.8, 186.4, 273.5, 138.6),
        (68, 244.3, 190.2, 278.8, 141.4), (70, 248.8, 192.5, 282.8, 143.8), (72, 253.1, 195.6, 287.8, 146.9),
        (75, 259.7, 198.9, 292.8, 149.8),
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

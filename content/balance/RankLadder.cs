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
        (27, 32.0, 27.7, 29.1, 28.2), (30, 35.4, 30.9, 33.4, 32.2), (31, 36.9, 32.5, 35.1, 33.4),
        (32, 39.4, 34.8, 38.0, 35.7), (33, 40.8, 36.2, 41.6, 37.7), (34, 42.1, 37.5, 44.9, 39.3),
        (35, 43.9, 40.2, 47.4, 40.9), (36, 49.0, 43.6, 52.5, 44.5), (37, 53.8, 48.4, 60.6, 47.7),
        (38, 62.9, 54.8, 71.9, 51.6), (39, 75.4, 61.5, 83.0, 55.8), (40, 87.2, 69.2, 94.7, 60.0),
        (41, 97.8, 76.0, 105.8, 64.3), (42, 106.0, 82.4, 115.8, 67.9), (43, 113.4, 88.1, 124.2, 71.1),
        (45, 128.8, 98.8, 140.6, 77.3), (47, 140.9, 109.5, 155.9, 83.4), (49, 156.5, 119.2, 170.7, 89.5),
        (50, 163.3, 124.8, 179.0, 92.9), (52, 173.8, 132.3, 191.3, 97.8), (54, 183.0, 140.2, 202.7, 103.7),
        (56, 192.7, 147.2, 213.5, 108.9), (58, 200.7, 153.7, 223.8, 113.6), (60, 210.4, 161.2, 235.3, 119.2),
        (62, 217.5, 166.4, 243.7, 123.3), (64, 222.9, 172.2, 251.0, 127.6), (66, 228.1, 177.5, 259.4, 131.8),
        (68, 234.4, 182.6, 266.7, 135.7), (70, 240.6, 186.3, 272.7, 139.2), (72, 247.0, 191.0, 280.2, 143.5),
        (75, 255.3, 195.6, 287.2, 147.5),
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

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
        (18, 21.8, 18.1, 13.8, 17.9), (21, 24.6, 20.8, 15.4, 19.6), (24, 27.0, 23.1, 19.8, 22.0),
        (27, 30.2, 26.2, 26.5, 26.4), (30, 34.3, 30.2, 32.0, 31.3), (32, 36.2, 32.1, 36.0, 34.4),
        (34, 39.4, 35.1, 43.0, 38.2), (35, 40.9, 39.1, 45.6, 39.8), (36, 45.9, 41.9, 50.7, 42.4),
        (37, 49.9, 45.9, 57.3, 45.6), (38, 58.1, 51.0, 65.7, 49.5), (39, 67.2, 56.6, 75.1, 53.1),
        (40, 76.9, 63.0, 85.1, 57.1), (41, 86.5, 68.7, 94.2, 60.3), (42, 93.5, 74.3, 102.8, 63.5),
        (43, 98.9, 79.5, 110.7, 66.5), (45, 112.9, 89.0, 125.1, 72.2), (47, 121.2, 99.2, 140.4, 78.3),
        (49, 136.6, 109.6, 156.5, 84.3), (50, 144.6, 114.8, 164.6, 87.4), (52, 155.9, 122.7, 176.8, 92.1),
        (54, 162.3, 129.5, 186.6, 96.3), (56, 172.2, 136.7, 197.6, 100.9), (58, 182.4, 143.4, 208.3, 105.7),
        (60, 190.5, 149.2, 217.4, 110.3), (62, 197.3, 154.1, 224.4, 114.0), (64, 200.7, 158.8, 230.8, 117.4),
        (66, 204.1, 163.6, 237.6, 121.2), (68, 210.4, 167.7, 244.1, 124.9), (70, 217.3, 172.3, 251.0, 129.4),
        (72, 223.5, 176.6, 257.5, 133.7), (75, 235.3, 182.3, 267.4, 139.4),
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

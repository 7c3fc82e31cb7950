namespace Content.Simulation;

/// <summary>
/// How a player spends his days: a long first evening, then four times a day half an hour of play, after which the game
/// runs on alone for a while and is closed until the next time. The nights are long.
/// </summary>
public static class Habits
{
    private const double Minute = 60, Hour = 3600;

    /// <summary>After so long a half hour differs little from its first minutes, and the rest of it is reckoned.</summary>
    private const double Settled = 14 * 24 * Hour, Old = 45 * 24 * Hour;

    /// <summary>He comes once a day for half an hour.</summary>
    public static void LookIn(Life life, double days)
    {
        var end = days * 24 * Hour;
        life.Play(Math.Min(end, Hour));
        while (life.Time < end)
        {
            life.Leave(23.5 * Hour);
            life.Play(life.Time > Settled ? 6 * Minute : Hour / 2);
            if (life.Time > Settled) life.Run(24 * Minute);
        }
    }

    /// <param name="write">Is called several times a day.</param>
    /// <param name="isOpenAtNight">The game runs on while he sleeps.</param>
    public static void Live(Life life, double days, Action? write = null, bool isOpenAtNight = false)
    {
        var end = days * 24 * Hour;
        life.Play(Math.Min(end, Hour));
        while (life.Time < end)
        {
            var isSettled = life.Time > Settled;
            var looks = life.Time > Old ? 1 : isSettled ? 2 : 4;
            for (var look = 0; look < looks; look++)
            {
                life.Run(80 * Minute / looks);
                life.Play(Minute);
            }
            var isNight = life.Time % (24 * Hour) > 13 * Hour;
            if (isNight && isOpenAtNight) life.Run(9 * Hour - 1);
            life.Leave(isNight ? isOpenAtNight ? 1 : 9 * Hour : 2 * Hour);
            var played = life.Time > Old ? 2 * Minute : isSettled ? 6 * Minute : Hour / 2;
            life.Play(played);
            if (isSettled) life.Run(Hour / 2 - played);
            write?.Invoke();
        }
    }
}

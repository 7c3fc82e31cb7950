namespace Content.Simulation;

/// <summary>
/// How a player spends his days: a long first evening, then four times a day half an hour of play, after which the game
/// runs on alone for a while and is closed until the next time. The nights are long.
/// </summary>
public static class Habits
{
    private const double Minute = 60, Hour = 3600;

    /// <param name="write">Is called several times a day.</param>
    public static void Live(Life life, double days, Action? write = null)
    {
        var end = days * 24 * Hour;
        life.Play(Math.Min(end, Hour));
        while (life.Time < end)
        {
            for (var look = 0; look < 4; look++)
            {
                life.Run(20 * Minute);
                life.Play(Minute);
            }
            var isNight = life.Time % (24 * Hour) > 13 * Hour;
            life.Leave(isNight ? 9 * Hour : 2 * Hour);
            life.Play(Hour / 2);
            write?.Invoke();
        }
    }
}

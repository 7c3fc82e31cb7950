namespace Content.Sound.Score;

/// <summary>Helps to write long lines of notes.</summary>
public static class Lines
{
    public static string Times(this string line, int count) => string.Concat(Enumerable.Repeat(line, count));
}

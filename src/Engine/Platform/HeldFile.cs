namespace Engine;

/// <summary>Virus scanners and backups hold a file for a moment. That is no fault of the file.</summary>
public static class HeldFile
{
    private static readonly int[] WaitMilliseconds = [20, 80, 200, 400];

    /// <summary>Does what needs a file, and tries again for up to 0.7 seconds while it is in use.</summary>
    public static T Wait<T>(Func<T> act)
    {
        for (var tries = 0; ; tries++)
        {
            try
            {
                return act();
            }
            catch (IOException fault) when (tries < WaitMilliseconds.Length && fault is not (FileNotFoundException or DirectoryNotFoundException))
            {
                Thread.Sleep(WaitMilliseconds[tries]);
            }
        }
    }
}

namespace Engine;

/// <summary>Reads beside the main thread.</summary>
internal static class Aside
{
    /// <summary>
    /// Whoever uses the result hears of a fault. Without a user there is none: then the game has ended, and its files were
    /// closed in the middle of the reading.
    /// </summary>
    public static Task<T> Read<T>(Func<T> read)
    {
        var task = Task.Run(read);
        task.ContinueWith(static lost => lost.Exception, CancellationToken.None, TaskContinuationOptions.OnlyOnFaulted | TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
        return task;
    }
}

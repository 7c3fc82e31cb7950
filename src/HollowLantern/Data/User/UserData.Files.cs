namespace HollowLantern;

/// <summary>
/// The save on this machine: ten files in turn, so that a broken one costs a few seconds of play. The newest is the one
/// that says so itself.
/// </summary>
public partial class UserData
{
    public const string DataFileName = "ud";
    private const int FileCount = 10;

    /// <summary>How every save is written and read.</summary>
    public static readonly DataUtil.Options DataOptions = DataUtil.Options.All;

    /// <summary>Copies that aren't written yet, with their files, the newest last. As many writes are under way.</summary>
    private static readonly List<(string Path, UserData Save, long Number)> _waiting = [];

    private static int _nextFile;
    private static long _copyCount, _newestTried;
    private static Timestamp _lastSaved;

    /// <summary>Ends when every save that was asked for is written.</summary>
    public static Task Saving { get; private set; } = Task.CompletedTask;

    /// <summary>Whether the last one could be written. If not, the one before it is still there.</summary>
    public static bool IsSaved { get; private set; } = true;

    /// <summary>What the last load has found. While it has stopped, nothing is written.</summary>
    public static LoadedSave LastLoad { get; private set; }

    /// <summary>
    /// Writes the save as it is now, on another thread. Saves are written one after the other, and the end of the run waits for
    /// them. When they come faster than the disk takes them, the newest goes first, and one that the next round of files has
    /// overtaken is forgotten.
    /// </summary>
    public static void SaveToFile()
    {
        if (!LastLoad.IsStopped) WriteCopy();
    }

    /// <summary>What is on its way to the disk. Others may read it too.</summary>
    private static UserData WriteCopy()
    {
        Stamp(Data);
        CountWrite();
        var (copy, path) = (Data.Copy(), DataUtil.GetPath("", NextFile()));
        bool isOvertaking;
        lock (_waiting)
        {
            isOvertaking = _waiting.RemoveAll(older => older.Path == path) > 0;
            _waiting.Add((path, copy, ++_copyCount));
        }
        if (!isOvertaking) Saving = Saving.ContinueWith(static _ => WriteNewest(), CancellationToken.None, TaskContinuationOptions.LongRunning, TaskScheduler.Default);
        Surroundings.Scene?.App.Lifetime.Await(Saving);
        return copy;
    }

    private static void WriteNewest()
    {
        (string Path, UserData Save, long Number) newest;
        lock (_waiting)
        {
            newest = _waiting[^1];
            _waiting.RemoveAt(_waiting.Count - 1);
        }
        var isWritten = TryWrite(newest.Path, newest.Save);
        if (newest.Number > _newestTried) (_newestTried, IsSaved) = (newest.Number, isWritten);
    }

    /// <summary>
    /// Puts another save in the place of those on this machine, which go once it is written. What was set aside stays. False
    /// when it couldn't be written; then all is as before.
    /// </summary>
    public static bool ReplaceInFile(UserData save)
    {
        if (LastLoad.IsStopped) return false;
        MainManager.DropReservedSaves();
        Saving.Wait();
        Stamp(save);
        var name = NextFile();
        if (!TryWrite(DataUtil.GetPath("", name), save)) return false;
        IsSaved = true;
        Delete(SaveFolder.NamesInTurn, except: name);
        return true;
    }

    /// <summary>Keeps a save beside the others that the player doesn't go on with.</summary>
    private static bool Keep(UserData save)
    {
        save.Branch();
        return TryWrite(DataUtil.GetPath("", SaveFolder.NextKept()), save);
    }

    /// <summary>Deletes all that this machine has of the player.</summary>
    public static void DeleteInFile()
    {
        L.LogAlways(LogCategory.Data, "Delete in file.");
        MainManager.DropReservedSaves();
        Saving.Wait();
        Delete(SaveFolder.Names);
        IsSaved = true;
    }

    /// <summary>Also when the clock was set back an older save must never look newer.</summary>
    private static void Stamp(UserData save)
    {
        save.SetVersion(Main.VersionString);
        _lastSaved = Math.Max(Timestamp.Now, Math.Max(_lastSaved, save._localSavedTimestamp) + 1);
        save.SetLocalSavedTimestamp(_lastSaved);
    }

    private static string NextFile()
    {
        var name = DataFileName + _nextFile;
        _nextFile = (_nextFile + 1) % FileCount;
        return name;
    }

    private static bool TryWrite(string path, UserData save) => Try(Path.GetFileName(path), () => DataUtil.Write(path, J.Encode(save), DataOptions));

    private static void Delete(Func<IEnumerable<string>> names, string? except = null) => Try("delete", () =>
    {
        foreach (var name in names().Where(name => name != except)) Try(name, () => DataUtil.DeleteFile(name));
    });

    private static bool Try(string name, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception fault)
        {
            L.LogError(LogCategory.Data, $"{name}: {fault}");
            return false;
        }
    }
}

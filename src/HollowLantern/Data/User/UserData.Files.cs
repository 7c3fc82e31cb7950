using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>What a load has found on this machine.</summary>
/// <param name="IsNew">There was no save, or none that could be read: a new game begins.</param>
/// <param name="UnreadableCount">Saves that could not be read. They are kept under other names, and the player should know.</param>
public readonly record struct LoadedSave(bool IsNew, int UnreadableCount);

/// <summary>
/// The save on this machine: ten files in turn, so that a broken one costs a few seconds of play. The newest is the one
/// that says so itself.
/// </summary>
public partial class UserData
{
    public const string DataFileName = "ud";
    private const int FileCount = 10, UnreadableFileCount = 3;

    /// <summary>How every save is written and read.</summary>
    public static readonly DataUtil.Options DataOptions = DataUtil.Options.All;

    /// <summary>The files that may hold a save, the first of them from old versions. Of equally new ones the later counts.</summary>
    private static readonly string[] FileNames = [DataFileName, .. Enumerable.Range(0, FileCount).Select(index => DataFileName + index)];

    private static int _nextFile;
    private static Timestamp _lastSaved;

    /// <summary>Ends when every save that was asked for is written.</summary>
    public static Task Saving { get; private set; } = Task.CompletedTask;

    /// <summary>Whether the last one could be written. If not, the one before it is still there.</summary>
    public static bool IsSaved { get; private set; } = true;

    /// <summary>
    /// Writes the save as it is now, on another thread. Saves are written one after the other, and the end of the run waits for them.
    /// </summary>
    public static void SaveToFile()
    {
        Data.SetVersion(Main.VersionString);
        // Also when the clock was set back: an older save must never look newer.
        _lastSaved = Math.Max(Timestamp.Now, Math.Max(_lastSaved, Data._localSavedTimestamp) + 1);
        Data.SetLocalSavedTimestamp(_lastSaved);

        var (copy, name) = (Data.Copy(), DataFileName + _nextFile);
        _nextFile = (_nextFile + 1) % FileCount;
        Saving = Saving.ContinueWith(_ => IsSaved = Try(name, () => DataUtil.WriteToFile(name, copy, DataOptions)), CancellationToken.None, TaskContinuationOptions.LongRunning, TaskScheduler.Default);
        Surroundings.Scene?.App.Lifetime.Await(Saving);
    }

    /// <summary>Takes the newest save that can be read, or begins a new game.</summary>
    public static LoadedSave LoadFromFile()
    {
        Saving.Wait();
        _nextFile = 0;
        var (found, unreadable) = (new List<FoundSave>(), new List<string>());
        foreach (var name in FileNames.Where(DataUtil.IsExist))
        {
            if (TryRead(name, unreadable, () => Find(name), out var save)) found.Add(save);
        }

        UserData? newest = null;
        foreach (var save in found.OrderByDescending(save => save.Time).ThenByDescending(save => Array.IndexOf(FileNames, save.Name)))
        {
            if (TryRead(save.Name, unreadable, () => J.Decode<UserData>(save.Text), out newest)) break;
        }
        _lastSaved = found.Count > 0 ? found.Max(save => save.Time) : 0;
        SetAside(unreadable);

        Data = newest ?? new();
        Data.Init();
        if (newest is null) SaveToFile();
        return new(newest is null, unreadable.Count);
    }

    /// <summary>Deletes all that this machine has of the player.</summary>
    public static void DeleteInFile()
    {
        L.LogAlways(LogCategory.Data, "Delete in file.");
        MainManager.DropReservedSaves();
        Saving.Wait();
        foreach (var name in FileNames.Concat(Enumerable.Range(0, UnreadableFileCount).Select(UnreadableName))) Try(name, () => DataUtil.DeleteFile(name));
    }

    private sealed record FoundSave(string Name, Timestamp Time, string Text);

    /// <summary>The one member that tells which save is the newest: so only that one is read whole.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    private sealed record SavedTime([property: JsonProperty("t_s_l")] Timestamp Time);

    private static FoundSave Find(string name)
    {
        var text = DataUtil.Read(PathOf(name), DataOptions);
        return new(name, J.Decode<SavedTime>(text).Time, text!);
    }

    private static bool TryRead<T>(string name, List<string> unreadable, Func<T> read, [NotNullWhen(true)] out T? result) where T : class
    {
        T? value = null;
        if (!Try(name, () => value = read())) unreadable.Add(name);
        result = value;
        return value is not null;
    }

    /// <summary>Keeps what can't be read, the newest first, out of the way of the next saves. Perhaps someone can mend it.</summary>
    private static void SetAside(List<string> names)
    {
        foreach (var name in names.OrderBy(name => File.GetLastWriteTimeUtc(PathOf(name))))
        {
            for (var index = UnreadableFileCount - 1; index > 0; index--)
            {
                if (DataUtil.IsExist(UnreadableName(index - 1))) Rename(UnreadableName(index - 1), UnreadableName(index));
            }
            Rename(name, UnreadableName(0));
        }
    }

    private static void Rename(string name, string newName) => Try(name, () => File.Move(PathOf(name), PathOf(newName), overwrite: true));
    private static string PathOf(string name) => DataUtil.GetPath("", name);
    private static string UnreadableName(int index) => $"{DataFileName}_unreadable{index}";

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

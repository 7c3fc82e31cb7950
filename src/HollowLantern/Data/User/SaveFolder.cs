using System.Text.RegularExpressions;
using Engine;
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>
/// The save files as they lie in the data folder: those that are written in turn, and damaged ones that were set aside.
/// Only what is really damaged counts as that. Whatever else stands in the way ends the look with a <see cref="SaveUnreachableException"/>.
/// </summary>
internal static partial class SaveFolder
{
    /// <summary>Of damaged copies of a game that goes on. Those of a lost one are all kept.</summary>
    private const int KeptCount = 3;

    private const string KeptName = UserData.DataFileName + "_kept";
    private const string AsideName = UserData.DataFileName + "_unreadable";

    /// <summary>Half written ones too.</summary>
    [GeneratedRegex(@"^ud(\d?|_unreadable\d+|_kept\d)(_tmp)?$")] private static partial Regex Any { get; }

    [GeneratedRegex(@"^ud\d?$")] private static partial Regex InTurn { get; }
    [GeneratedRegex(@"^ud_unreadable\d+$")] private static partial Regex Aside { get; }

    /// <summary>A file, with what tells saves apart. A damaged one has no text, or turns out to when it is read whole.</summary>
    internal sealed record Found(string Name, DateTime Written, string? Text, Head Head)
    {
        public bool IsAside => Aside.IsMatch(Name);
    }

    /// <summary>The few members that say which save to take: so only that one is read whole.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    internal readonly record struct Head(
        [property: JsonProperty("v")] string? Version,
        [property: JsonProperty("t_s_l")] Timestamp Saved,
        [property: JsonProperty("t_c")] Timestamp Created,
        [property: JsonProperty("t_p")] int PlayTime,
        [property: JsonProperty("id")] string? UserId)
    {
        public bool IsNewer => System.Version.TryParse(Version, out var version) && version > Main.Version;
    }

    /// <summary>Every save that lies here. What was set aside may be readable by now, but is no reason to stop.</summary>
    public static List<Found> Read()
    {
        try
        {
            ShippedSettings.Read();
        }
        catch (Exception fault)
        {
            throw new SaveUnreachableException(LocalSaveState.NoKey, fault);
        }
        var found = new List<Found>();
        var closed = new List<(DateTime Written, SaveUnreachableException Fault)>();
        foreach (var name in Names().Where(static name => InTurn.IsMatch(name) || Aside.IsMatch(name)))
        {
            try
            {
                if (Reach(() => Read(name)) is { } file) found.Add(file);
            }
            catch (SaveUnreachableException fault) when (Aside.IsMatch(name))
            {
                L.LogError(LogCategory.Data, $"{name}: {fault.InnerException}");
            }
            catch (SaveUnreachableException fault) when (fault.State == LocalSaveState.NoAccess)
            {
                closed.Add((File.GetLastWriteTimeUtc(DataUtil.GetPath("", name)), fault));
            }
        }
        // An old one that belongs to somebody else is no reason to stop while a newer one is there.
        var newest = found.Where(static file => file is { IsAside: false, Text: not null }).Select(static file => file.Written).DefaultIfEmpty().Max();
        return closed.Find(file => file.Written >= newest) is { Fault: { } lost } ? throw lost : found;
    }

    /// <summary>All files that belong to saves.</summary>
    public static string[] Names() => Reach(static () =>
    {
        try
        {
            return Directory.GetFiles(DataUtil.DataPath).Select(static path => Path.GetFileName(path)).Where(static name => Any.IsMatch(name)).ToArray();
        }
        catch (DirectoryNotFoundException)
        {
            return [];
        }
    });

    /// <summary>The files that are written in turn; the first of them comes from old versions.</summary>
    public static IEnumerable<string> NamesInTurn() => Names().Where(static name => InTurn.IsMatch(name));

    private static Found? Read(string name)
    {
        var path = DataUtil.GetPath("", name);
        if (!File.Exists(path) || DataUtil.IsLinkToNowhere(path)) return null;
        var written = File.GetLastWriteTimeUtc(path);
        try
        {
            var text = DataUtil.Read(path, UserData.DataOptions);
            return new(name, written, text, J.Decode<Head>(text));
        }
        catch (Exception fault) when (fault is PayloadException || IsOnBrokenDisk(fault))
        {
            if (!Aside.IsMatch(name)) L.LogError(LogCategory.Data, $"{name}: {fault}");
            return new(name, written, null, default);
        }
    }

    /// <summary>A sector that can't be read (the system's errors 5 and 23) stays so: no trying again brings the file back.</summary>
    private static bool IsOnBrokenDisk(Exception fault) =>
        fault is IOException && fault.HResult == (OperatingSystem.IsWindows() ? unchecked((int)0x80070017) : 5);

    private static T Reach<T>(Func<T> act)
    {
        try
        {
            return HeldFile.Wait(act);
        }
        catch (UnauthorizedAccessException fault)
        {
            throw new SaveUnreachableException(LocalSaveState.NoAccess, fault);
        }
        catch (Exception fault)
        {
            throw new SaveUnreachableException(LocalSaveState.Busy, fault);
        }
    }

    /// <summary>Keeps a file out of the way of the next saves. Perhaps a later version can read it, or someone mend it.</summary>
    public static void SetAside(string name)
    {
        var free = Enumerable.Range(0, int.MaxValue).Select(index => AsideName + index).First(static other => !DataUtil.IsExist(other));
        Reach<object?>(() =>
        {
            File.Move(DataUtil.GetPath("", name), DataUtil.GetPath("", free));
            return null;
        });
    }

    /// <summary>Where to keep a save that another was preferred to: in the place of the oldest such one.</summary>
    public static string NextKept() => Enumerable.Range(0, KeptCount).Select(static index => KeptName + index)
        .MinBy(static name => File.GetLastWriteTimeUtc(DataUtil.GetPath("", name)))!; // A missing file counts as from 1601.

    /// <summary>Damaged copies needn't pile up while their game goes on. What is older than the game is all that is left of another.</summary>
    public static void ForgetOld(Timestamp gameBegan)
    {
        var old = Names().Where(name => Aside.IsMatch(name)).Select(static name => DataUtil.GetPath("", name))
            .Where(path => File.GetLastWriteTimeUtc(path) > gameBegan).OrderByDescending(File.GetLastWriteTimeUtc).Skip(KeptCount);
        foreach (var path in old) File.Delete(path);
    }
}

/// <summary>The saves can't be read now, though nothing says that they are damaged.</summary>
internal sealed class SaveUnreachableException(LocalSaveState state, Exception cause) : Exception(cause.Message, cause)
{
    public LocalSaveState State { get; } = state;
}

using static HollowLantern.SaveFolder;

namespace HollowLantern;

/// <summary>Which of the saves on this machine is played. Nothing is touched before that is certain.</summary>
public partial class UserData
{
    /// <summary>Takes the newest save that can be read, or begins a new game. Whoever calls looks first whether it has stopped.</summary>
    public static LoadedSave LoadFromFile()
    {
        _settled = null;
        Saving.Wait();
        if (!IsSaved)
        {
            // What was played since the disk was full is only here.
            SaveToFile();
            Saving.Wait();
            if (!IsSaved) return LastLoad;
        }
        try
        {
            return LastLoad = Load(SaveFolder.Read());
        }
        catch (SaveUnreachableException fault)
        {
            L.LogError(LogCategory.Data, $"The saves can't be read now: {fault.State}. {fault.Message}");
            return LastLoad = new(fault.State);
        }
    }

    /// <summary>Reads a save from its text, wherever that comes from. Once it is <see cref="Data"/> it still wants <see cref="Init"/>.</summary>
    /// <exception cref="PayloadException">The text is no save, or one of a newer version.</exception>
    public static UserData Read(string? text)
    {
        if (J.Decode<Head>(text) is { IsNewer: true, Version: var version }) throw new PayloadException(PayloadFault.Newer, $"The save is from version {version}.");
        var save = J.Decode<UserData>(text);
        save.MendTimes();
        return save;
    }

    private static LoadedSave Load(List<Found> found)
    {
        var damaged = found.Where(static file => file is { Text: null, IsAside: false }).ToList();
        Found? newest = null;
        foreach (var file in found.Where(static file => file.Text is not null).OrderByDescending(static file => file.Head.Saved)
            .ThenBy(static file => file.IsAside).ThenByDescending(static file => file.Name, StringComparer.Ordinal))
        {
            if (file is { Head.IsNewer: true, IsAside: false }) return new(LocalSaveState.Newer);
            if (TryInstall(file))
            {
                newest = file;
                break;
            }
            if (!file.IsAside) damaged.Add(file);
        }

        var lost = damaged.Count(file => newest is null || file.Text is not null || file.Written > newest.Written);
        var begun = Data;
        var isFoundAgain = newest is not null && LostGames(found, newest.Head).Any(TryInstall);
        if (isFoundAgain) Data.Join(begun); // That may lie in the cloud by now.
        if (isFoundAgain && !newest!.IsAside) damaged.Add(newest); // What was played since is kept too.
        foreach (var file in damaged)
        {
            // A new game would be written over the only one there is.
            if (newest is null) SetAside(file.Name);
            else Try(file.Name, () => SetAside(file.Name));
        }

        (_nextFile, _lastSaved) = (0, found.Select(static file => file.Head.Saved).DefaultIfEmpty().Max());
        if (newest is null) Data = new();
        else Try("set aside", () => ForgetOld(Data.CreationTimestamp));
        LastLoad = new(newest is not null ? LocalSaveState.Loaded : found.Count > 0 ? LocalSaveState.OnlyDamaged : LocalSaveState.Nothing, lost);
        if (newest is null || isFoundAgain) SaveToFile();
        return LastLoad;
    }

    /// <summary>
    /// Games of the same player that couldn't be read, so that the present one had to begin. Perhaps the right key is back, or
    /// this version knows what the last one didn't.
    /// </summary>
    private static IEnumerable<Found> LostGames(List<Found> found, Head now) => found
        .Where(file => file is { IsAside: true, Text: not null } && now.Created > file.Head.Saved && now.PlayTime < file.Head.PlayTime)
        .Where(file => string.IsNullOrEmpty(now.UserId) || string.IsNullOrEmpty(file.Head.UserId) || now.UserId == file.Head.UserId)
        .OrderByDescending(static file => file.Head.PlayTime);

    /// <summary>Some records ask for the save that they belong to, so it stands in its place before it is completed.</summary>
    private static bool TryInstall(Found file)
    {
        var before = Data;
        if (Try(file.Name, () => (Data = Read(file.Text)).Init())) return true;
        Data = before;
        return false;
    }
}

namespace HollowLantern;

/// <summary>What a load has found on this machine.</summary>
public enum LocalSaveState
{
    /// <summary>A save; an older one if <see cref="LoadedSave.LostCount"/> says so.</summary>
    Loaded,
    /// <summary>No save: a new game begins.</summary>
    Nothing,
    /// <summary>Saves, but none that can be read. They are kept under other names, and a new game begins.</summary>
    OnlyDamaged,

    // From here on the load has stopped. Everything is as it was, and must stay so until another load has succeeded.
    /// <summary>A newer version of the game has written the save.</summary>
    Newer,
    /// <summary>Another program holds a file, or the disk doesn't answer.</summary>
    Busy,
    /// <summary>This user may not read the files.</summary>
    NoAccess,
    /// <summary>The settings file with the key is missing or spoilt.</summary>
    NoKey,
}

/// <summary>The answer of a load. Who has another save to offer, such as an online service, decides by it.</summary>
/// <param name="LostCount">Damaged saves that were newer than the one that was loaded. The player should know.</param>
public readonly record struct LoadedSave(LocalSaveState State, int LostCount = 0)
{
    /// <summary>There is no save to play yet, and nothing may be compared, sent, written or deleted.</summary>
    public bool IsStopped => State >= LocalSaveState.Newer;

    /// <summary>A new game has begun.</summary>
    public bool IsNew => State is LocalSaveState.Nothing or LocalSaveState.OnlyDamaged;
}

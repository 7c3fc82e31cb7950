namespace HollowLantern;

/// <summary>Where a screen is in its life.</summary>
public enum UIStateType
{
    None = 0,

    /// <summary>Made and prepared, still hidden.</summary>
    Loaded = 1,
    Opening = 2,
    Opened = 3,
    Closing = 4,
    Closed = 5,

    /// <summary>Only handles have it: no screen could be opened.</summary>
    Error = 6,
}

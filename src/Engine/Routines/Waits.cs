namespace Engine;

/// <summary>Something a routine can yield: it is resumed when <see cref="IsWaiting"/> answers false. Asked once per frame.</summary>
public abstract class WaitObject
{
    public abstract bool IsWaiting { get; }
}

/// <summary>Waits that the runner itself understands. They keep no state, so one object serves many routines.</summary>
public abstract class SharedWait;

/// <summary>Waits for a time; 0 or less is the next frame.</summary>
public sealed class WaitForSeconds(float seconds, bool isUnscaled = false) : SharedWait
{
    public float Seconds { get; } = seconds;
    public bool IsUnscaled { get; } = isUnscaled;
}

/// <summary>Goes on at the end of this frame, after drawing.</summary>
public sealed class WaitForEndOfFrame : SharedWait;

/// <summary>Goes on after the next step of the world, which takes one with each frame.</summary>
public sealed class WaitForFixedUpdate : SharedWait;

namespace Engine;

/// <summary>Something a routine can yield: it is resumed when <see cref="IsWaiting"/> answers false. Asked once per frame.</summary>
public abstract class WaitObject
{
    public abstract bool IsWaiting { get; }

    /// <summary>What ended it before its time. Whoever waits for it ends with the same fault, which has been logged.</summary>
    public virtual Exception? Fault => null;

    /// <summary>To go on whatever happened: whoever yields this looks at <see cref="Fault"/> and has an answer to it.</summary>
    public WaitObject AnyEnd => new Ending(this);

    private sealed class Ending(WaitObject wait) : WaitObject
    {
        public override bool IsWaiting => wait.IsWaiting;
    }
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

namespace Engine;

/// <summary>Which clock something follows: the game's, which slows and pauses, or the true one.</summary>
public enum TimeMode { Scaled, Unscaled }

/// <summary>What happens at the end. The numbers are stored.</summary>
public enum WrapMode { Clamp = 0, Loop = 1, PingPong = 2 }

public enum PlayDirection { Forward = 0, Back = 1 }

/// <summary>At which ends something stops by itself. The numbers are stored.</summary>
[Flags]
public enum ArrivalStops { None = 0, Forward = 1, Back = 2, Both = 3 }

public static class ClockTimes
{
    /// <summary>Length of this frame by the chosen clock.</summary>
    public static float DeltaOf(this Clock clock, TimeMode mode) => mode == TimeMode.Unscaled ? clock.UnscaledDelta : clock.Delta;

    /// <summary>Seconds since the start by the chosen clock.</summary>
    public static double TimeOf(this Clock clock, TimeMode mode) => mode == TimeMode.Unscaled ? clock.UnscaledTime : clock.Time;
}

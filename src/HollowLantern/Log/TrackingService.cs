namespace HollowLantern;

/// <summary>A service that hears what players do. While it is off it drops everything.</summary>
internal sealed class TrackingService(string name)
{
    public bool IsOn { get; set; }

    public void Send(string what, params ReadOnlySpan<TrackingData> details)
    {
        if (IsOn) L.WriteEvent(name, what, details);
    }
}

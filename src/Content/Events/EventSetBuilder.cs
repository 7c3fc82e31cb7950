using HollowLantern;
using QuenAsset;

namespace Content.Events;

/// <summary>The last step of all calendars.</summary>
public static class EventSetBuilder
{
    /// <summary>The text for the remote settings.</summary>
    /// <exception cref="InvalidOperationException">An event has no id.</exception>
    public static string Build(object set, EventBasicData[]? elements)
    {
        foreach (var element in elements ?? [])
            element.Id = element.Id?.Trim() is { Length: > 0 } id ? id : throw new InvalidOperationException($"The event that starts on {((DateTime)element.Start).ToLocal():yyyy-MM-dd} has no id.");
        return EventDataText.Encode(set);
    }
}

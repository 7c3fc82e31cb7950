namespace HollowLantern;

/// <summary>Who is told when texts must be written anew.</summary>
public static partial class Localization
{
    private static readonly List<ILocalizationListener> _listeners = [];

    /// <summary>Whoever registers twice hears everything twice.</summary>
    public static void RegisterListener(ILocalizationListener? listener)
    {
        if (listener is not null && listener.IsValid()) _listeners.Add(listener);
    }

    public static void UnregisterListener(ILocalizationListener? listener)
    {
        if (listener is not null && listener.IsValid()) _listeners.Remove(listener);
    }

    private static void Notify()
    {
        Surroundings.Words++;
        _listeners.RemoveAll(static listener => !listener.IsValid());
        // What a text shows may come from a screen that opens or closes something. One that fails holds up no other, and not the start.
        foreach (var listener in _listeners.ToArray()) EventExtension.SafeInvoke(listener.OnChangeLanguage, _language);
    }
}

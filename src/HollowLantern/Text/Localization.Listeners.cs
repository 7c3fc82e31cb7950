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
        _listeners.RemoveAll(static listener => !listener.IsValid());
        foreach (var listener in _listeners) listener.OnChangeLanguage(_language);
    }
}

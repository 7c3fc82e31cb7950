using Engine;

namespace HollowLantern;

/// <summary>The short texts on elements, each put together once: long lists ask for them at every move.</summary>
internal static class ElementTexts
{
    private static readonly Memo<ElementId, string?> _names = new(static id => id.GetNameKey());

    private static readonly Memo<(int Level, int Max), string> _levels = new(static key =>
        Localization.SafeFormat("lv", key.Level) is var level && key.Max >= 1 ? $"{level}/{key.Max}" : level);

    private static readonly Memo<int, string> _pluses = new(static count => $"+{count}");
    private static readonly Memo<int, string> _plainCounts = new(static count => $"x{count:N0}");
    private static readonly Memo<int, string> _stars = new(C.GetExString);
    private static readonly Memo<(LargeNumber Count, bool HasPrefix, bool IsScientific), string> _counts = new(static key => (key.HasPrefix ? "x" : "") + key.Count.DisplayCount());

    private static (LanguageType, bool) _language;

    static ElementTexts() => M.OnLoad += Clear;

    public static void ShowName(LocalizationText? text, ElementId id)
    {
        if (!text.Exists()) return;
        FollowLanguage();
        id.Level = id.Enhance = id.Index = 0;
        if (_names[id] is not { } key) text.SetText(null);
        else if (text.Key != key) text.SetTextKey(key);
    }

    public static string Level(int level, int max)
    {
        FollowLanguage();
        return _levels[(level, Math.Max(0, max))];
    }

    public static string PlainCount(int count) => _plainCounts[count];
    public static string? Plus(int count) => count >= 1 ? _pluses[count] : null;
    public static string? Stars(int count) => count >= 1 ? _stars[count] : null;
    public static string? Count(LargeNumber count, bool hasPrefix) => count > LargeNumber.One ? _counts[(count, hasPrefix, C.UseScientificNotation)] : null;

    private static void FollowLanguage()
    {
        var now = (Localization.Language, Localization.IsDebugMode);
        if (now == _language) return;
        _language = now;
        Clear();
    }

    private static void Clear()
    {
        _names.Clear();
        _levels.Clear();
    }

    private sealed class Memo<TKey, TValue>(Func<TKey, TValue> make) where TKey : notnull
    {
        /// <summary>Amounts change all the time, and there is no end of them.</summary>
        private const int MaxCount = 4096;

        private readonly Dictionary<TKey, TValue> _made = [];

        public TValue this[TKey key]
        {
            get
            {
                if (_made.TryGetValue(key, out var value)) return value;
                if (_made.Count >= MaxCount) _made.Clear();
                return _made[key] = make(key);
            }
        }

        public void Clear() => _made.Clear();
    }
}

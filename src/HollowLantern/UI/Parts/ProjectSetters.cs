/*
 * Sets the content and look of localized texts, icon loaders and element views for callers whose
 * fields may be empty. Each operation comes in two forms: one for a single widget, which acts only
 * if the widget exists, and one for a list, which ends in E.ForEach with that single form. A
 * missing widget is therefore passed over without an error, also in the middle of a list. How a
 * widget is set is decided in the single form alone; the list form follows it.
 */
using Engine;
using static HollowLantern.LocalizationText;

namespace HollowLantern;

/// <summary>What <see cref="E"/> can do with the game's own widgets.</summary>
public static class ProjectSetters
{
    /// <summary>
    /// The receiver has no name, so these are static members of the type itself: they are called as
    /// E.SetText and compete with E's own overloads.
    /// </summary>
    extension(E)
    {
        /// <summary>A text that is the same in all languages; it takes the place of a key or a function.</summary>
        public static void SetText(LocalizationText? target, string? text)
        {
            if (target.Exists()) target.SetText(text);
        }
        public static void SetText(IEnumerable<LocalizationText?>? targets, string? text) => E.ForEach(targets, text, E.SetText);

        /// <summary>The text of a key, filled in with up to any number of arguments.</summary>
        public static void SetTextKey(LocalizationText? target, string? key, params ReadOnlySpan<object?> arguments)
        {
            if (target.Exists()) target.SetTextKey(key, arguments);
        }
        // Takes an array where the single form takes a span, because a span can't be kept in the
        // tuple that carries the values through E.ForEach. The static lambda captures nothing;
        // what it needs comes in by that tuple.
        public static void SetTextKey(IEnumerable<LocalizationText?>? targets, string? key, params object?[] arguments) =>
            E.ForEach(targets, (key, arguments), static (target, to) => E.SetTextKey(target, to.key, to.arguments));

        // An OptionData in third place always lands here and is not filled into the text, since
        // its exact type beats the object of the other overload.
        public static void SetTextKey(LocalizationText? target, string? key, OptionData options, params ReadOnlySpan<object?> arguments)
        {
            if (target.Exists()) target.SetTextKey(key, options, arguments);
        }
        public static void SetTextKey(IEnumerable<LocalizationText?>? targets, string? key, OptionData options, params object?[] arguments) =>
            E.ForEach(targets, (key, options, arguments), static (target, to) => E.SetTextKey(target, to.key, to.options, to.arguments));

        /// <summary>Fills the text in anew; the key stays.</summary>
        public static void SetTextArgument(LocalizationText? target, object? argument)
        {
            if (target.Exists()) target.Argument = argument;
        }
        public static void SetTextArgument(IEnumerable<LocalizationText?>? targets, object? argument) => E.ForEach(targets, argument, E.SetTextArgument);

        // The array is the whole list of arguments; given to SetTextArgument it would count as a
        // single one.
        public static void SetTextArguments(LocalizationText? target, object?[]? arguments)
        {
            if (target.Exists()) target.Arguments = arguments;
        }
        public static void SetTextArguments(IEnumerable<LocalizationText?>? targets, object?[]? arguments) => E.ForEach(targets, arguments, E.SetTextArguments);

        public static void SetOptions(LocalizationText? target, OptionData options)
        {
            if (target.Exists()) target.Options = options;
        }
        public static void SetOptions(IEnumerable<LocalizationText?>? targets, OptionData options) => E.ForEach(targets, options, E.SetOptions);

        /// <summary>Asks for the text now and whenever the language changes.</summary>
        public static void SetLocalizeFunction(LocalizationText? target, Func<string>? function)
        {
            if (target.Exists()) target.SetLocalizeFunction(function);
        }
        public static void SetLocalizeFunction(IEnumerable<LocalizationText?>? targets, Func<string>? function) => E.ForEach(targets, function, E.SetLocalizeFunction);

        // OrNull makes a real null of a widget that no longer exists, which ?. alone would not
        // notice. The colour then goes to the overload for the inner text.
        public static void SetColor(LocalizationText? target, Color color) => E.SetColor(target.OrNull()?.Text, color);
        public static void SetColor(IEnumerable<LocalizationText?>? targets, Color color) => E.ForEach(targets, color, E.SetColor);

        public static void SetAlpha(LocalizationText? target, float alpha) => E.SetAlpha(target.OrNull()?.Text, alpha);
        public static void SetAlpha(IEnumerable<LocalizationText?>? targets, float alpha) => E.ForEach(targets, alpha, E.SetAlpha);

        // Without a size the icon is loaded as IconSizeType.Normal.
        public static void LoadIcon(IconLoader? target, ElementId elementId, Action<Sprite?>? onLoad = null) =>
            E.LoadIcon(target, IconSizeType.Normal, elementId, onLoad);
        public static void LoadIcon(IEnumerable<IconLoader?>? targets, ElementId elementId, Action<Sprite?>? onLoad = null) =>
            E.LoadIcon(targets, IconSizeType.Normal, elementId, onLoad);

        public static void LoadIcon(IconLoader? target, IconSizeType sizeType, ElementId elementId, Action<Sprite?>? onLoad = null)
        {
            // Without a loader nothing is loaded and onLoad is not called, so no caller may wait
            // for it.
            if (target.Exists()) target.Load(sizeType, elementId, onLoad);
        }
        // The loaders share one onLoad, so a call of it speaks for one icon and not for the whole
        // list.
        public static void LoadIcon(IEnumerable<IconLoader?>? targets, IconSizeType sizeType, ElementId elementId, Action<Sprite?>? onLoad = null) =>
            E.ForEach(targets, (sizeType, elementId, onLoad), static (target, to) => E.LoadIcon(target, to.sizeType, to.elementId, to.onLoad));

        /// <summary>Shows another element.</summary>
        public static void SetInfo(ElementView? target, ElementInfo info)
        {
            if (target.Exists()) target.Info = info;
        }
        public static void SetInfo(IEnumerable<ElementView?>? targets, ElementInfo info) => E.ForEach(targets, info, E.SetInfo);
    }
}

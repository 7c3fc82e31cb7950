/*
 * Writes texts, colours, sprites, toggles and gauges to parts of a screen. Each order has a form
 * for one part, which does the work if that part exists, and a form for a list, which hands the
 * first to ForEach as a delegate. ForEach returns on a null list and calls the order for each
 * entry, so a missing entry is passed over and the rest are still set.
 */
using Engine;

namespace QuenAsset;

// What shows something.
public static partial class E
{
    public static void SetText(Text? target, string text)
    {
        if (target.Exists()) target.Content = text;
    }
    /// <summary>
    /// The method group resolves to the overload for one Text, because the list's element type
    /// fixes the delegate's type; the existence check is made there, once per entry.
    /// </summary>
    public static void SetText(IEnumerable<Text?>? targets, string text) => ForEach(targets, text, SetText);

    public static void SetText(WorldText? target, string text)
    {
        if (target.Exists()) target.Content = text;
    }
    public static void SetText(IEnumerable<WorldText?>? targets, string text) => ForEach(targets, text, SetText);

    /// <summary>Of an image, a text or a sprite of the world.</summary>
    public static void SetColor(Drawable? target, Color color)
    {
        if (target.Exists()) target.Color = color;
    }
    public static void SetColor(IEnumerable<Drawable?>? targets, Color color) => ForEach(targets, color, SetColor);

    /// <summary>Keeps the colour itself.</summary>
    public static void SetAlpha(Drawable? target, float alpha)
    {
        // The new colour is built from the target's present one, so in a list each part keeps its
        // own hue and only the alpha becomes equal.
        if (target.Exists()) target.Color = target.Color.WithAlpha(alpha);
    }
    public static void SetAlpha(IEnumerable<Drawable?>? targets, float alpha) => ForEach(targets, alpha, SetAlpha);

    public static void SetAlpha(CanvasGroup? target, float alpha)
    {
        // A group has an alpha of its own, so no colour is read or written here.
        if (target.Exists()) target.Alpha = alpha;
    }
    public static void SetAlpha(IEnumerable<CanvasGroup?>? targets, float alpha) => ForEach(targets, alpha, SetAlpha);

    public static void SetSprite(Image? target, Sprite? sprite)
    {
        // Only the target is checked; a null sprite is passed on and replaces the one that was
        // there.
        if (target.Exists()) target.Sprite = sprite;
    }
    public static void SetSprite(IEnumerable<Image?>? targets, Sprite? sprite) => ForEach(targets, sprite, SetSprite);

    public static void SetTexture(RawImage? target, Texture? texture)
    {
        if (target.Exists()) target.Texture = texture;
    }
    public static void SetTexture(IEnumerable<RawImage?>? targets, Texture? texture) => ForEach(targets, texture, SetTexture);

    /// <summary>Does nothing when the toggle is so already.</summary>
    public static void SetToggle(ToggleComponent? target, bool isOn)
    {
        if (target.Exists()) target.IsOn = isOn;
    }
    public static void SetToggle(IEnumerable<ToggleComponent?>? targets, bool isOn) => ForEach(targets, isOn, SetToggle);

    /// <summary>Shows and tells the value in any case.</summary>
    public static void SetToggleForced(ToggleComponent? target, bool isOn)
    {
        if (target.Exists()) target.SetValue(isOn);
    }
    public static void SetToggleForced(IEnumerable<ToggleComponent?>? targets, bool isOn) => ForEach(targets, isOn, SetToggleForced);

    public static void SetToggle(ToggleGroupComponent? target, string? value)
    {
        // A null value is handed to the group as it is, and does not count as a missing target.
        if (target.Exists()) target.Value = value;
    }
    public static void SetToggle(IEnumerable<ToggleGroupComponent?>? targets, string? value) => ForEach(targets, value, SetToggle);

    public static void SetGauge(Gauge? target, float value)
    {
        if (target.Exists()) target.Value = value;
    }
    public static void SetGauge(IEnumerable<Gauge?>? targets, float value) => ForEach(targets, value, SetGauge);

    public static void SetGauge(Gauge? target, float value, MinMaxFloat range)
    {
        if (target.Exists()) target.Set(value, range);
    }
    /// <summary>
    /// ForEach carries a single value, so value and range travel as one tuple and are unpacked for
    /// each gauge. The lambda is static and captures nothing, so no closure is allocated per call.
    /// </summary>
    public static void SetGauge(IEnumerable<Gauge?>? targets, float value, MinMaxFloat range) =>
        ForEach(targets, (value, range), static (target, to) => SetGauge(target, to.value, to.range));

    /// <summary>Draws in any case, as <see cref="Gauge.Set(float, float, float)"/> does.</summary>
    public static void SetGauge(Gauge? target, float value, float min, float max)
    {
        if (target.Exists()) target.Set(value, min, max);
    }
    /// <summary>
    /// With 3, 0 and 10 the tuple is (3, 0, 10), and each gauge that exists gets Set(3, 0, 10).
    /// </summary>
    public static void SetGauge(IEnumerable<Gauge?>? targets, float value, float min, float max) =>
        ForEach(targets, (value, min, max), static (target, to) => SetGauge(target, to.value, to.min, to.max));

    /// <summary>
    /// Another name for SetGauge, which makes the existence check.
    /// </summary>
    public static void SetValue(Gauge? target, float value) => SetGauge(target, value);
    public static void SetValue(IEnumerable<Gauge?>? targets, float value) => SetGauge(targets, value);
}

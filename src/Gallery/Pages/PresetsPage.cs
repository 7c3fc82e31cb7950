/*
 * Connects a board of lantern switches to a preset panel by way of a text, the mark followed by
 * one '0' or '1' per lantern. State writes that text and Find reads it back, so the two must agree
 * on the format. OnCreate hands the panel all it needs: the current state, a check, Apply, a way
 * to write a preset out, and Draw.
 */
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>Lanterns to light, and named sets of them. Not more than nine burn at a time, so a set from elsewhere may not fit.</summary>
public sealed class PresetsPage : Component
{
    private const string Mark = "lanterns:";
    private const int Columns = 6, Most = 9;

    [Field] private List<ToggleComponent> _lanterns = [];
    [Field] private PresetPanel _presets = null!;

    private string? State => _lanterns.Exists(lantern => lantern.IsOn) ? Mark + string.Concat(_lanterns.Select(lantern => lantern.IsOn ? '1' : '0')) : null;

    public static void Build(SceneObject root) => root.Open("Gallery/PresetBoard");

    protected override void OnCreate()
    {
        M.Load(force: false);
        _presets.Set(() => State, text => Find(text) is not null, Apply, preset => $"{preset.Name} {preset.Data}", Draw);
    }

    /// <summary>The lights that a text tells of, wherever in it they stand.</summary>
    private string? Find(string? text)
    {
        // The last mark counts, so a preset whose name contains the mark is still read from its
        // data. Null text gives -1.
        var start = text?.LastIndexOf(Mark, StringComparison.Ordinal) ?? -1;
        if (start < 0) return null;
        var lights = text!.AsSpan(start + Mark.Length).Trim();
        return lights.Length == _lanterns.Count && lights.IndexOfAnyExcept('0', '1') < 0 ? lights.ToString() : null;
    }

    /// <summary>
    /// Without force, lit lanterns stay lit: lantern 0 burning and a set of only lantern 1 leaves
    /// both on, and the result is false. True means that exactly the wanted set burns.
    /// </summary>
    private bool Apply(string? text, bool force)
    {
        var lights = Find(text) ?? new string('0', _lanterns.Count);
        for (var i = 0; i < _lanterns.Count; i++)
            _lanterns[i].IsOn = (_lanterns[i].IsOn && !force) || (lights[i] == '1' && _lanterns.Count(lantern => lantern.IsOn) < Most);
        return State == (lights.Contains('1') ? Mark + lights : null);
    }

    private PresetPreview.PreviewData Draw(string? text)
    {
        // Unreadable text gives null, and then each cell is drawn as None.
        var lights = Find(text);
        return new(Columns, _lanterns.Count / Columns, [.. _lanterns.Select((_, i) =>
            new PresetPreview.PreviewCellData(IsExpansion: i >= Columns * 3, lights?[i] == '1' ? MasterExtendedGradeType.Legendary : MasterExtendedGradeType.None))]);
    }
}

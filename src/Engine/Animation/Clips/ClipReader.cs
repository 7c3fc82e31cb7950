using System.Globalization;

namespace Engine;

/// <summary>
/// Reads the written form of clips, one thing a line:
/// <code>
/// # A ribbon unrolls.
/// length 0.3
/// scale 0 0.86, 0.24 1 overshoot 0.3
/// at 0.1 Knock soft
/// on Ribbon/Text
/// alpha 0 0, 0.1 1
/// </code>
/// "length" is in seconds and may be left out; "loop" stands alone. A property has its keys behind it: a time, a value
/// and, if it isn't straight, the way there. "at" says a word and what belongs to it, for whoever plays the clip.
/// "on" names an object below; all properties after it are about that one.
/// </summary>
public sealed class ClipReader(Func<string, Sprite?> findSprite, Action<int, string> report, Func<string, bool>? hasSound = null)
{
    /// <summary>The event that plays a sound by its name.</summary>
    private const string PlaySound = "PlaySfx";

    private static readonly Dictionary<string, ClipProperty[]> Properties = new(StringComparer.Ordinal)
    {
        ["x"] = [ClipProperty.X],
        ["y"] = [ClipProperty.Y],
        ["scale"] = [ClipProperty.ScaleX, ClipProperty.ScaleY],
        ["scale.x"] = [ClipProperty.ScaleX],
        ["scale.y"] = [ClipProperty.ScaleY],
        ["turn"] = [ClipProperty.Turn],
        ["width"] = [ClipProperty.Width],
        ["height"] = [ClipProperty.Height],
        ["alpha"] = [ClipProperty.Alpha],
        ["color"] = [ClipProperty.Red, ClipProperty.Green, ClipProperty.Blue],
        ["active"] = [ClipProperty.Active],
        ["sprite"] = [ClipProperty.Sprite],
    };

    private readonly List<ClipTrack> _tracks = [];
    private readonly List<ClipEvent> _events = [];
    private readonly List<Sprite?> _sprites = [];
    private string _path = "";
    private float _length = -1f;
    private bool _isLooping;

    /// <summary>Reads a whole text. Faults are reported with their line, and what can be read is.</summary>
    public static AnimationClip Read(string text, Func<string, Sprite?> findSprite, Action<int, string> report, Func<string, bool>? hasSound = null)
    {
        var reader = new ClipReader(findSprite, report, hasSound);
        var number = 0;
        foreach (var line in text.Split('\n')) reader.ReadLine(++number, line);
        return reader.Finish();
    }

    public void ReadLine(int number, string line)
    {
        line = line.Trim();
        if (line.Length == 0 || line[0] == '#') return;
        var cut = line.IndexOf(' ');
        var (word, rest) = cut < 0 ? (line, "") : (line[..cut], line[cut..].Trim());
        switch (word)
        {
            case "loop": _isLooping = true; break;
            case "on": _path = rest; break;
            case "length" when TryNumber(rest, out _length) && _length > 0f: break;
            case "length": report(number, $"\"{rest}\" is not a length in seconds."); break;
            case "at": ReadEvent(number, rest); break;
            default:
                if (Properties.TryGetValue(word, out var properties)) ReadTrack(number, properties, rest);
                else report(number, $"\"{word}\" is none of {string.Join(", ", Properties.Keys)}, length, loop, on, at.");
                break;
        }
    }

    /// <summary>The clip of all lines so far.</summary>
    public AnimationClip Finish()
    {
        var last = _tracks.Select(static track => track.Keys[^1].Time).Concat(_events.Select(static happens => happens.Time)).DefaultIfEmpty(0f).Max();
        return new AnimationClip(_length > 0f ? _length : last, _isLooping, [.. _tracks], [.. _events.OrderBy(static happens => happens.Time)], [.. _sprites]);
    }

    private void ReadEvent(int number, string text)
    {
        var words = text.Split(' ', 3, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        if (words.Length < 2 || !TryNumber(words[0], out var time))
        {
            report(number, "An event is a time and a name: \"at 0.5 Knock\".");
            return;
        }
        var argument = words.Length > 2 ? words[2] : "";
        if (words[1] == PlaySound && hasSound?.Invoke(argument) == false) report(number, $"There is no sound \"{argument}\".");
        _events.Add(new(time, words[1], argument));
    }

    private void ReadTrack(int number, ClipProperty[] properties, string text)
    {
        var keys = properties.Select(static _ => new List<ClipKey>()).ToArray();
        foreach (var key in text.Split(','))
        {
            var words = key.Split(' ', 3, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            Interpolation easing = default;
            Span<float> values = [0f, 0f, 0f];
            if (words.Length < 2 || !TryNumber(words[0], out var time) || !TryValue(number, properties[0], words[1], values)
                || (words.Length > 2 && !Interpolation.TryParse(words[2], out easing)))
            {
                report(number, $"\"{key.Trim()}\" is not a time, a value and perhaps the way there, like \"0.24 1 overshoot\".");
                return;
            }
            if (keys[0].Count > 0 && time < keys[0][^1].Time)
            {
                report(number, $"The key at {words[0]} comes after a later one.");
                return;
            }
            for (var i = 0; i < properties.Length; i++) keys[i].Add(new(time, values[i], easing));
        }
        for (var i = 0; i < properties.Length; i++) _tracks.Add(new(_path, properties[i], [.. keys[i]]));
    }

    private bool TryValue(int number, ClipProperty property, string text, Span<float> values)
    {
        if (property == ClipProperty.Sprite)
        {
            values.Fill(_sprites.Count);
            _sprites.Add(findSprite(text));
            if (_sprites[^1] is null) report(number, $"There is no sprite \"{text}\".");
            return true;
        }
        if (property == ClipProperty.Red)
        {
            var isColor = Color.TryParse(text, out var color);
            (values[0], values[1], values[2]) = (color.R, color.G, color.B);
            return isColor;
        }
        var isNumber = TryNumber(text, out var value);
        values.Fill(value);
        return isNumber;
    }

    private static bool TryNumber(string text, out float value) => float.TryParse(text, CultureInfo.InvariantCulture, out value) && float.IsFinite(value);
}

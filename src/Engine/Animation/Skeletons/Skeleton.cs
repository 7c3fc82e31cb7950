using System.Numerics;

namespace Engine;

/// <summary>A picture of a figure where it rests, in the figure's units from its foot.</summary>
/// <param name="Pivot">The point that stands there and that it turns around, as a fraction of the picture.</param>
public sealed record SkeletonPart(string Name, Sprite? Sprite, Vector2 Place, Vector2 Pivot);

/// <summary>
/// A figure of loose parts, drawn in their order, with named animations. In these, places, turns and scales count from
/// the part's rest; what is on no part moves the whole figure around its foot.
/// </summary>
public sealed class Skeleton(SkeletonPart[] parts, AnimationClip[] animations) : EngineObject
{
    public IReadOnlyList<SkeletonPart> Parts { get; } = parts;
    public IReadOnlyList<AnimationClip> Animations { get; } = animations;

    /// <summary>The animation of this name; null for an empty or unknown one.</summary>
    public AnimationClip? FindAnimation(string? name) =>
        string.IsNullOrEmpty(name) ? null : Array.Find(animations, animation => animation.Name == name);

    /// <summary>
    /// Reads the written form: "part ear Spirit/ear 12 80 0.5 0" gives a name, a sprite, a place and, if it isn't the
    /// middle, a pivot; "animation idle" begins an animation, whose lines are those of a clip.
    /// </summary>
    public static Skeleton Read(string text, Func<string, Sprite?> findSprite, Action<int, string> report, Func<string, bool>? hasSound = null)
    {
        var parts = new List<SkeletonPart>();
        var animations = new List<AnimationClip>();
        ClipReader? reader = null;
        var (name, number) = ("", 0);
        foreach (var line in text.Split('\n').Append("animation"))
        {
            number++;
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words is ["animation", .. var names])
            {
                if (reader?.Finish() is { } finished)
                {
                    finished.Name = name;
                    animations.Add(finished);
                    foreach (var path in finished.Tracks.Select(static track => track.Path).Distinct())
                        if (path.Length > 0 && parts.All(part => part.Name != path)) report(number - 1, $"The animation {name} moves \"{path}\", which is no part.");
                }
                (reader, name) = (new ClipReader(findSprite, report, hasSound), string.Join(' ', names));
            }
            else if (reader is not null) reader.ReadLine(number, line);
            else if (words is ["part", var part, var sprite, .. var numbers] && ReadNumbers(numbers) is { } at)
            {
                parts.Add(new(part, findSprite(sprite), new(at[0], at[1]), new(at[2], at[3])));
                if (parts[^1].Sprite is null) report(number, $"There is no sprite \"{sprite}\".");
            }
            else if (words.Length > 0 && !words[0].StartsWith('#'))
                report(number, "Before the first animation stand parts: \"part ear Spirit/ear 12 80 0.5 0\".");
        }
        return new Skeleton([.. parts], [.. animations]);
    }

    private static float[]? ReadNumbers(string[] words)
    {
        float[] numbers = [0f, 0f, 0.5f, 0.5f];
        if (words.Length is not (2 or 4)) return null;
        for (var i = 0; i < words.Length; i++)
            if (!float.TryParse(words[i], System.Globalization.CultureInfo.InvariantCulture, out numbers[i])) return null;
        return numbers;
    }
}

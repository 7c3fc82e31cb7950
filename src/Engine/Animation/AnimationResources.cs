using System.Text;

namespace Engine;

/// <summary>Clips and figures as resources: their written form, read when they are first asked for.</summary>
public static class AnimationResources
{
    /// <summary>The kinds of resource, which are also the extensions of their files in <c>content/animations</c>.</summary>
    public const string ClipKind = "clip", SkeletonKind = "skeleton";

    private delegate T Reading<out T>(string text, Func<string, Sprite?> findSprite, Action<int, string> report, Func<string, bool>? hasSound);

    internal static void Register(ResourceStore store, Templates templates)
    {
        store.Register(ClipKind, (entry, bytes) => Read<AnimationClip>(ClipReader.Read, entry, bytes));
        store.Register(SkeletonKind, (entry, bytes) => Read<Skeleton>(Skeleton.Read, entry, bytes));

        T Read<T>(Reading<T> read, ResourceEntry entry, ReadOnlyMemory<byte> bytes)
        {
            var faults = new List<Fault>();
            var made = read(Encoding.UTF8.GetString(bytes.Span), path => store.Load<Sprite>(path, log: false), (line, fault) => faults.Add(new(entry.Path, line, fault)), name => templates.Knows("sound", name));
            templates.Report(faults);
            return made;
        }
    }
}

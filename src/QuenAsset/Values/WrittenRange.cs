using Engine;

namespace QuenAsset;

internal static class WrittenRange
{
    /// <summary>Both ends of a range in a template, or one number that is both.</summary>
    public static (T Min, T Max) Read<T>(Given given) where T : struct
    {
        var words = given.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length is not (1 or 2)) throw new FieldException($"\"{given.Text}\" is neither one number nor two");
        return (given.With(words[0]).Read<T>(), given.With(words[^1]).Read<T>());
    }
}

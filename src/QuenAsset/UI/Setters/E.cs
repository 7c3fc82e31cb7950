using System.Diagnostics.CodeAnalysis;
using Engine;

namespace QuenAsset;

/// <summary>
/// One-line orders to parts of a screen, any of which may be missing or destroyed: then nothing happens. Each order is
/// there for one part and for a list of them. The game adds those for its own widgets.
/// </summary>
public static partial class E
{
    /// <summary>Missing, or destroyed.</summary>
    public static bool IsNull([NotNullWhen(false)] object? value) => value is null || (value is EngineObject target && !target.Exists());

    public static bool IsNotNull([NotNullWhen(true)] object? value) => !IsNull(value);

    /// <summary>The pointer is over the game's picture, edges included.</summary>
    public static bool IsMouseOnScreen()
    {
        if (Surroundings.Scene?.App is not { } app) return false;
        var (mouse, size) = (app.Pointer.Position, app.Screen.Size);
        return mouse.X >= 0f && mouse.Y >= 0f && mouse.X <= size.X && mouse.Y <= size.Y;
    }

    /// <summary>Gives the same order to each of several parts. Lists may change under way and are walked without garbage.</summary>
    public static void ForEach<T, TValue>(IEnumerable<T?>? targets, TValue value, Action<T?, TValue> order)
    {
        switch (targets)
        {
            case null: return;
            case IList<T?> list:
                for (var i = 0; i < list.Count; i++) order(list[i], value);
                break;
            case IReadOnlyList<T?> list:
                for (var i = 0; i < list.Count; i++) order(list[i], value);
                break;
            default:
                foreach (var target in targets) order(target, value);
                break;
        }
    }

    private static void ForEach<T>(IEnumerable<T?>? targets, Action<T?> order) =>
        ForEach(targets, order, static (target, order) => order(target));
}

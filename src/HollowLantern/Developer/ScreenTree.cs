using System.Numerics;
using System.Text;
using Engine;

namespace HollowLantern;

/// <summary>Writes down what is on the screen: each part that says something or can be tapped, with the path that leads to it.</summary>
internal sealed class ScreenTree(Application app)
{
    private readonly StringBuilder _lines = new();

    /// <summary>What the commands find at each end of a path.</summary>
    private readonly Dictionary<string, SceneObject> _found = new(StringComparer.Ordinal);

    /// <param name="part">The name of a screen or of anything in it; without one, all is told.</param>
    public string Describe(string part)
    {
        foreach (var root in app.Scene.Roots) Index(root);
        foreach (var root in app.Scene.Roots) Write(root, root.Name, part.Length == 0, part);
        return _lines.Length > 0 ? _lines.ToString().TrimEnd() : part.Length > 0 ? $"There is no \"{part}\" on the screen." : "There is nothing to read or to tap.";
    }

    private void Index(SceneObject at)
    {
        if (!at.IsActive) return;
        var path = at.Path;
        for (var i = 0; i >= 0; i = path.IndexOf('/', i) + 1)
        {
            _found.TryAdd(path[i..], at);
            if (path.IndexOf('/', i) < 0) break;
        }
        foreach (var child in at.Children) Index(child);
    }

    private void Write(SceneObject at, string path, bool isWanted, string part, bool isOnKey = false)
    {
        if (!at.IsActive || at.Get<CanvasGroup>() is { IsLive: true, Alpha: 0f }) return;
        if (at.Get<UIBase>() is not null) path = at.Name; // A screen's name says enough.
        isWanted |= at.Name == part;
        var isTapped = IsTapped(at);
        if (isWanted && at.Rect is not null && (isTapped || (!isOnKey && at.Get<Text>() is { IsLive: true, Content.Length: > 0 })))
        {
            var words = new List<string>();
            AddWords(at, words);
            _lines.Append(isTapped ? "* " : "  ").Append(_found.GetValueOrDefault(path) == at ? path : at.Path);
            if (words.Count > 0) _lines.Append(" \"").AppendJoin(" | ", words).Append('"');
            if (_found.GetValueOrDefault(at.Path) != at) _lines.Append(" (not the first of this name)");
            if (isTapped) _lines.Append(Hindrance(at));
            _lines.Append('\n');
        }
        foreach (var child in at.Children) Write(child, $"{path}/{child.Name}", isWanted, part, isTapped || isOnKey);
    }

    private static bool IsTapped(SceneObject at) => at.Components.Any(static component => component is IPointerClick and not TextLinks && component.IsLive);

    /// <summary>Its text, and of a key also what stands on it.</summary>
    private static void AddWords(SceneObject at, List<string> words)
    {
        if (at.Get<Text>() is { IsLive: true } text && !string.IsNullOrWhiteSpace(text.Content)) words.Add(text.Content.ReplaceLineEndings(" "));
        if (at.Get<Text>() is not null) return;
        foreach (var child in at.Children)
            if (child.IsActive && !IsTapped(child)) AddWords(child, words);
    }

    /// <summary>Why a tap on it wouldn't reach it.</summary>
    private string Hindrance(SceneObject at)
    {
        var place = app.Canvases.PlaceOf(at);
        if (Vector2.Clamp(place, Vector2.Zero, app.Screen.Size) != place) return " (outside the window)";
        var hit = app.Canvases.HitAt(place);
        var taker = hit;
        while (taker is not null && taker != at && !IsTapped(taker)) taker = taker.Parent;
        return taker == at ? "" : hit is null ? " (lets taps through)" : $" (behind {(taker ?? hit).Name})";
    }
}

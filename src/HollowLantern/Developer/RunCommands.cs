using System.Collections;
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Commands that act on the run itself, as the player at the window does.</summary>
public static class RunCommands
{
    private static Application App => Surroundings.Scene!.App;

    [Command("touches the object at a path, or at the end of one, such as UITitle/Image; waits some seconds for it to come")]
    public static IEnumerator Tap(string path)
    {
        var target = Find(path);
        for (var end = App.Clock.UnscaledTime + 5; !target.Exists() && App.Clock.UnscaledTime < end; target = Find(path)) yield return null;
        if (!target.Exists()) throw new FormatException($"There is no \"{path}\" in the scene.");
        var place = App.Canvases.PlaceOf(target);
        App.Input.Add(new(InputKind.PointerDown, place));
        yield return null;
        App.Input.Add(new(InputKind.PointerUp, place));
        yield return null;
    }

    [Command("moves from an object by a distance, held down: drag UIMainGame/List 0 300")]
    public static IEnumerator Drag(string path, float x, float y)
    {
        const int Steps = 10;
        var target = Find(path) ?? throw new FormatException($"There is no \"{path}\" in the scene.");
        var (start, end) = (App.Canvases.PlaceOf(target), App.Canvases.PlaceOf(target, x, y));
        App.Input.Add(new(InputKind.PointerDown, start));
        for (var i = 1; i <= Steps; i++)
        {
            yield return null;
            App.Input.Add(new(InputKind.PointerMove, Vector2.Lerp(start, end, i / (float)Steps)));
        }
        yield return null;
        App.Input.Add(new(InputKind.PointerUp, end));
        yield return null;
    }

    [Command("types into the field that has the focus")]
    public static IEnumerator Type(string text)
    {
        App.Input.Add(new(InputKind.Text, Text: text));
        yield return null;
    }

    [Command("presses a key; Escape goes back")]
    public static IEnumerator Press(Key key)
    {
        App.Input.Add(new(InputKind.KeyDown, Key: key));
        App.Input.Add(new(InputKind.KeyUp, Key: key));
        yield return null;
    }

    [Command("lets some seconds of the game pass")]
    public static IEnumerator Wait(float seconds)
    {
        yield return new WaitForSeconds(seconds, isUnscaled: true);
    }

    [Command("writes what is seen as a PNG file")]
    public static IEnumerator Picture(string file)
    {
        yield return new WaitForEndOfFrame();
        App.Renderer.ReadPicture().Save(file);
    }

    [Command("opens a screen by its class, such as UIMine, or a page by its path, such as UI/Bag/UIBag, and waits until it stands")]
    public static IEnumerator Open(string screen)
    {
        var isOpen = false;
        if (screen.LastIndexOf('/') is > 0 and var slash) UIManager.Instance.OpenUI<UIGeneral>(screen[..slash], screen[(slash + 1)..], onEnd: _ => isOpen = true);
        else
        {
            var type = App.Types.Find<UIBase>(screen) ?? throw new FormatException($"There is no screen \"{screen}\".");
            if (Command.IsComing(type)) App.Log.Info($"{type.Name} is still being built.");
            UIManager.Instance.OpenUI(type, onEnd: _ => isOpen = true);
        }
        while (!isOpen) yield return null;
    }

    [Command("tells what is on the screen, with the paths that tap takes: what reacts is marked with *. A name tells only of that part")]
    public static string Tree(string part = "") => new ScreenTree(App).Describe(part);

    [Command("opens the sheet for a report")] public static void Report() => UIManager.Instance.ShowReportPanel();

    [Command("ends the game")]
    public static void Quit() => App.Lifetime.Quit();

    [Command("tells what commands there are, or what one does")]
    public static string Help(string name = "") =>
        string.Join('\n', CommandRunner.Instance.Book.Complete(name).Select(command => $"{command.Usage}: {command.Help}{(name.Length > 0 ? command.Choices : "")}"));

    private static SceneObject? Find(string path) =>
        App.Scene.Find(path) ?? App.Scene.Roots.Select(root => FindBelow(root, "/" + path)).FirstOrDefault(found => found is not null);

    private static SceneObject? FindBelow(SceneObject at, string end) =>
        at.IsActive && at.Path.EndsWith(end, StringComparison.Ordinal) ? at : at.Children.Select(child => FindBelow(child, end)).FirstOrDefault(found => found is not null);
}

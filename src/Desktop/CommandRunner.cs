/*
 * Plays a line of commands as one routine. Run starts Steps, which splits the line, looks up each
 * command by name and passes on whatever that command yields, so the next begins only when the one
 * before has ended. An unknown name is found when its turn comes, after the earlier commands have
 * been carried out.
 */
using System.Collections;
using System.Globalization;
using Engine;
using Gallery;

namespace HollowLantern.Desktop;

/// <summary>Carries out commands one after the other while the game goes on.</summary>
public sealed class CommandRunner : Component
{
    /// <summary>
    /// Each command gets the rest of its text, or an empty one, and returns its steps. The keys are
    /// also listed when a name is unknown.
    /// </summary>
    private readonly Dictionary<string, Func<string, IEnumerator>> _commands;

    public CommandRunner() => _commands = new(StringComparer.OrdinalIgnoreCase)
    {
        ["page"] = ShowPage,
        ["tap"] = Tap,
        ["wait"] = Wait,
        ["picture"] = Shoot,
        ["quit"] = Quit,
    };

    /// <summary>Starts commands that are separated by ";". One that fails is told in the log, and the rest is left out.</summary>
    public void Run(string commands) => StartRoutine(Steps(commands));

    private IEnumerator Steps(string commands)
    {
        foreach (var command in commands.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            // Only the first space parts the name from the rest, so "picture my file.png" keeps
            // "my file.png" whole.
            var parts = command.Split(' ', 2, StringSplitOptions.TrimEntries);
            if (!_commands.TryGetValue(parts[0], out var act)) throw new FormatException($"There is no command \"{parts[0]}\", only {string.Join(", ", _commands.Keys)}.");
            // This call only makes the iterator. The command's own code, and any exception from
            // it, comes with MoveNext.
            var steps = act(parts.Length > 1 ? parts[1] : "");
            while (steps.MoveNext()) yield return steps.Current;
        }
    }

    private IEnumerator ShowPage(string name)
    {
        var index = Array.FindIndex(PageList.All, page => page.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        if (index < 0) throw new FormatException($"There is no page \"{name}\", only {string.Join(", ", PageList.All.Select(page => page.Name))}.");
        // A GalleryFrame must be in the scene, so this command needs the gallery to be open.
        Scene.FindAny<GalleryFrame>()!.Show(index);
        yield return null;
    }

    private IEnumerator Tap(string path)
    {
        // The place is worked out once, before the press, and the release uses it again. A target
        // that moves in between isn't followed.
        var target = Scene.Find(path) ?? throw new FormatException($"There is no \"{path}\" in the scene.");
        var place = App.Canvases.PlaceOf(target);
        // Press and release are put in with a yield between them, so that they don't arrive in the
        // same step.
        App.Input.Add(new(InputKind.PointerDown, place));
        yield return null;
        App.Input.Add(new(InputKind.PointerUp, place));
        yield return null;
    }

    private static IEnumerator Wait(string seconds)
    {
        // Unscaled, so a changed speed of game time doesn't stretch or shorten the wait. Text that
        // is no number, or none at all, throws.
        yield return new WaitForSeconds(float.Parse(seconds, CultureInfo.InvariantCulture), isUnscaled: true);
    }

    private IEnumerator Shoot(string file)
    {
        // The picture is read only after this wait, so that it shows a finished frame.
        yield return new WaitForEndOfFrame();
        App.Renderer.ReadPicture().Save(file);
    }

    /// <summary>
    /// The argument is ignored; it is there to fit the type of the dictionary.
    /// </summary>
    private IEnumerator Quit(string _)
    {
        App.Lifetime.Quit();
        yield break;
    }
}

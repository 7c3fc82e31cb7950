using Engine;
using HollowLantern;
using QuenAsset;

namespace Bench;

/// <summary>A hand that goes after whatever is lit: it takes gifts, and follows each mark from key to key to what waits there.</summary>
/// <param name="isHurried">It also does what the lantern spirit points at, and searches no lists.</param>
internal sealed class Follower(Driver run, bool isHurried = false)
{
    /// <summary>What is written on that which can be taken or looked at for the first time.</summary>
    private static readonly string[] _gifts = [.. new[] { "claim", "claim_all", "free", "cheer", "new_mark", "forge_take" }.Select(static key => Localization.Get(key))];

    private readonly Dictionary<SceneObject, int> _tried = [], _seen = [];
    private readonly SceneObject _screens = run.Find("UIManager");

    /// <summary>What is seen now was scrolled through without finding a gift.</summary>
    private bool _isSearched;
    private int _turn;

    public int Followed => _tried.Count;
    public int Taken { get; private set; }
    public string Left => string.Join(", ", Lit().Select(PathOf).DefaultIfEmpty("none"));

    public void Follow(int turns)
    {
        for (var rest = 0; turns > 0 && rest < 3; turns--)
        {
            if (Act()) continue;
            rest++; // A greeting may be on its way.
            run.Run(3);
        }
    }

    /// <summary>False once nothing is lit any more and the hand is back in the main room.</summary>
    public bool Act()
    {
        if (isHurried && Wanted() is { } wanted) Tap(wanted);
        else if (Gift() is { } gift || !isHurried && !_isSearched && Scroll() && (gift = Gift()!) is not null)
        {
            Taken++;
            Tap(gift);
        }
        else if (Next() is { } next)
        {
            _tried[next] = _tried.GetValueOrDefault(next) + 1;
            Tap(ControlOf(next)!);
        }
        else return Leave();
        return true;
    }

    /// <summary>What the lantern spirit points at.</summary>
    private SceneObject? Wanted() => Below().Select(static part => part.Get<HelpBubble>() is { State: UIPanel.StateType.Shown, Data.ConnectedObject: { } meant } ? ControlOf(meant) : null)
        .FirstOrDefault(key => key is not null && IsInReach(key));

    private SceneObject? Gift() => Below().Where(static part => part.Get<Text>() is { } text && _gifts.Contains(text.Content)).Select(ControlOf).FirstOrDefault(key => key is not null && IsInReach(key));

    /// <summary>The mark that came into sight last, as it lies behind the one before.</summary>
    private SceneObject? Next()
    {
        _turn++;
        foreach (var mark in Lit()) _seen.TryAdd(mark, _turn);
        return Lit().Where(mark => _tried.GetValueOrDefault(mark) < 8 && ControlOf(mark) is { } key && IsInReach(key))
            .OrderBy(mark => _tried.GetValueOrDefault(mark)).ThenByDescending(mark => _seen[mark]).FirstOrDefault();
    }

    /// <summary>Lists may hide what can be taken.</summary>
    private bool Scroll()
    {
        _isSearched = true;
        foreach (var list in Below().Where(part => part.Get<ScrollPanel>() is not null && run.App.Canvases.HitAt(run.App.Canvases.PlaceOf(part)) is { } hit && IsBelow(hit, part)).ToArray())
            for (var turn = 0; turn < 14; turn++)
            {
                run.Wheel(list, turn == 0 ? 200 : -5);
                run.Run(0.7);
                if (Gift() is not null) return true;
            }
        return false;
    }

    private bool Leave()
    {
        if (!UIManager.Instance.IsDimmedScreenOn && UILobby.CurrentMenu == LobbyWindow.MenuType.Main) return false;
        run.Press(Key.Escape);
        run.Run(1);
        return true;
    }

    private void Tap(SceneObject key)
    {
        run.Tap(key);
        run.Run(1.2);
        _isSearched = false;
        for (var i = 0; i < 5 && UIManager.Instance.GetOpenedUI<UIReward>().Exists(); i++)
        {
            run.Press(Key.Escape);
            run.Run(1);
        }
    }

    /// <summary>Red marks, and the calls of mail and news. Quiet ones are offers, which may stay.</summary>
    private IEnumerable<SceneObject> Lit() => Below().Where(static part => part.Get<RedDot>() is not null && part.Children.Any(static dot => dot is { Name: "main", IsActive: true }) || part.Get<Text>()?.Content == "!");

    /// <summary>All that is seen, the topmost last screens first.</summary>
    private IEnumerable<SceneObject> Below()
    {
        List<SceneObject> found = [];
        Add(_screens);
        found.Reverse();
        return found;

        void Add(SceneObject part)
        {
            if (!part.IsActive) return;
            found.Add(part);
            foreach (var child in part.Children) Add(child);
        }
    }

    private bool IsInReach(SceneObject key) => run.App.Canvases.HitAt(run.App.Canvases.PlaceOf(key)) is { } hit && ControlOf(hit) == key;

    private static SceneObject? ControlOf(SceneObject? part)
    {
        while (part is not null && !part.Components.Any(static component => component is IPointerDown or IPointerClick)) part = part.Parent;
        return part;
    }

    private static bool IsBelow(SceneObject? part, SceneObject whole)
    {
        while (part is not null && part != whole) part = part.Parent;
        return part is not null;
    }

    private static string PathOf(SceneObject part)
    {
        var path = part.Name;
        for (var above = part.Parent; above is not null; above = above.Parent) path = above.Name + "/" + path;
        return path;
    }
}

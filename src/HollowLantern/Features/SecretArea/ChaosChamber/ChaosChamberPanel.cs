using Engine;

namespace HollowLantern;

/// <summary>The chaos chamber: three gates through which things come into the challenges, and what makes more of them fall.</summary>
public sealed class ChaosChamberPanel : GameContentsUI
{
    [Field] private ToggleComponent? _toggleExpansion;
    [Field] private ToggleGroupComponent _toggleTab = null!;
    [Field] private ToggleComponent? _toggleMapUnlock, _toggleRuinUnlock, _toggleLagrangeUnlock;

    [Field] private WiredEvent _onUnlockMap, _onUnlockRuin, _onUnlockLagrange;

    public void OnClickUnlockMap() => Unlock(static game => game.UnlockChaosChamberMap(), _onUnlockMap);
    public void OnClickUnlockRuin() => Unlock(static game => game.UnlockChaosChamberRuin(), _onUnlockRuin);
    public void OnClickUnlockLagrange() => Unlock(static game => game.UnlockChaosChamberLagrange(), _onUnlockLagrange);

    protected override void OnCreate()
    {
        base.OnCreate();
        _toggleTab.Value = "enhance";
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnUnlockedContentsChanged -= OnUnlockedContentsChanged;
        save.OnNumberStateChanged -= OnNumberStateChanged;
        if (!isOn) return;
        save.OnUnlockedContentsChanged += OnUnlockedContentsChanged;
        save.OnNumberStateChanged += OnNumberStateChanged;
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is not { } data) return;
        E.SetToggle(_toggleExpansion, ExpandingContents.IsExpandedBy(UserState.Content_Omega));
        E.SetToggle(_toggleMapUnlock, data.ChaosChamberMapUnlock > 0);
        E.SetToggle(_toggleRuinUnlock, data.ChaosChamberRuinUnlock > 0);
        E.SetToggle(_toggleLagrangeUnlock, data.ChaosChamberLagrangeUnlock > 0);
    }

    private void Unlock(Func<Game, ResultCode> command, WiredEvent onUnlock)
    {
        if (!Do(command)) return;
        Refresh(Game);
        onUnlock.Invoke();
    }

    private void OnUnlockedContentsChanged() => Refresh(Game);

    private void OnNumberStateChanged(long key)
    {
        if (key == UserState.Content_Omega) Refresh(Game);
    }
}

using Engine;

namespace HollowLantern;

/// <summary>
/// A place of the altar that is built on one day. Several may get their second half at once, but the player steps into each
/// by himself: a notice tells of it until he does.
/// </summary>
public abstract class ExpandingContents : GameContentsUI, IStepBack
{
    [Field] private ToggleComponent? _toggleExpansion;
    [Field] private UIPanel? _expansionPanel;

    /// <summary>Where the save keeps that the notice was seen.</summary>
    protected abstract long NoticeState { get; }

    /// <summary>What the building site opens.</summary>
    protected virtual ContentsType Expansion => ContentsType.SecretAreaExpansion;

    protected bool IsExpanded => UserData.Data.IsUnlockedContents(Expansion) && UserData.Data.GetNumberStateValue(NoticeState) > 0;

    /// <summary>The same for contents of the secret area.</summary>
    /// <param name="noticeState">One of <see cref="UserState"/>'s.</param>
    public static bool IsExpandedBy(long noticeState) =>
        UserData.Data.IsUnlockedContents(ContentsType.SecretAreaExpansion) && UserData.Data.GetNumberStateValue(noticeState) > 0;

    /// <summary>For the notice's key: steps into the second half.</summary>
    public virtual void OnClickExpansion()
    {
        if (UserData.Data.GetNumberStateValue(NoticeState) > 0) return;
        UserData.Data.SetNumberState(NoticeState, 1);
        E.SetToggle(_toggleExpansion, true);
        if (_expansionPanel.Exists()) _expansionPanel.Hide();
    }

    public virtual bool GoBack()
    {
        if (_expansionPanel.OrNull() is not { State: UIPanel.StateType.Showing or UIPanel.StateType.Shown }) return false;
        OnClickExpansion();
        return true;
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnUnlockedContentsChanged -= OnUnlockedContentsChanged;
        if (isOn) save.OnUnlockedContentsChanged += OnUnlockedContentsChanged;
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        E.SetToggle(_toggleExpansion, IsExpanded);
        if (!_expansionPanel.Exists()) return;
        var isNew = UserData.Data.IsUnlockedContents(Expansion) && UserData.Data.GetNumberStateValue(NoticeState) == 0;
        _expansionPanel.Set(isNew, isImmediately: true);
    }

    private void OnUnlockedContentsChanged() => Refresh(Game);
}

using Engine;

namespace HollowLantern;

/// <summary>A depth on the line of the dive's ranks.</summary>
public sealed class ChallengeDiveRankSwipeComponent : SwipeComponent
{
    [Field] private LocalizationText? _textRank;
    [Field] private ToggleComponent? _toggleCurrent, _toggleFocused;
    [Field] private ToggleGroupComponent? _toggleState;

    public event Action<ChallengeDiveRankSwipeComponent>? OnSelect;

    public int Rank { get; private set; }
    public bool IsFocused { set => E.SetToggle(_toggleFocused, value); }

    public void RefreshState()
    {
        E.SetToggle(_toggleCurrent, GameManager.Instance.Game?.GameData.Rank == Rank);
        E.SetToggle(_toggleState, ChallengeDiveRankUpPanel.GetInfo(Rank).State.ToSnakeCase());
    }

    public void OnClickButton() => OnSelect.SafeInvoke(this);

    protected override void OnIndexChanged()
    {
        base.OnIndexChanged();
        Rank = Index;
        if (Rank < 1) return;
        E.SetText(_textRank, $"{Rank}");
        RefreshState();
    }
}

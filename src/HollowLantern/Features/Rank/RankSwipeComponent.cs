using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A medal on the string of ranks, larger the nearer it is to the middle.</summary>
public sealed class RankSwipeComponent : SwipeComponent
{
    private const float SmallScale = 0.62f;

    [Field] private IconLoader? _icon;
    [Field] private ToggleComponent? _toggleCurrent, _toggleFocused;
    [Field] private ToggleGroupComponent? _toggleState;

    /// <summary>Here begins the next tier.</summary>
    [Field] private ToggleComponent? _toggleDivider;

    /// <summary>What grows in the middle.</summary>
    [Field] private RectTransform? _medal;

    private UIRankUp? _ui;

    public event Action<RankSwipeComponent>? OnSelect;

    public int Rank { get; private set; }
    public bool IsFocused { set => E.SetToggle(_toggleFocused, value); }

    /// <summary>Forgets what it showed.</summary>
    public void Init(UIRankUp ui)
    {
        _ui = ui;
        Clear();
    }

    public void RefreshState() => E.SetToggle(_toggleState, UIRankUp.GetInfo(Rank).State.ToSnakeCase());
    public void OnClickButton() => OnSelect.SafeInvoke(this);

    protected override void OnRefresh()
    {
        base.OnRefresh();
        if (!_medal.Exists()) return;
        var away = Math.Min(MathF.Abs(rectTransform.AnchoredPosition.X) / rectTransform.Size.X, 1f);
        _medal.LocalScale = new(new Vector2(1f + (SmallScale - 1f) * away), 1f);
    }

    protected override void OnIndexChanged()
    {
        base.OnIndexChanged();
        Rank = Index;
        if (Rank < 1) return;
        if (_icon.Exists()) _icon.Load(IconSizeType.Large, new() { Type = MasterElementType.Rank, Id = Rank });
        E.SetToggle(_toggleCurrent, GameManager.Instance.Game?.GameData.Rank == Rank);
        E.SetToggle(_toggleDivider, _ui.Exists() && Rank > _ui.GameRankRange.Max);
        RefreshState();
    }
}

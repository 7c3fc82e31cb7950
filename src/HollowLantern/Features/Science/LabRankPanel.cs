using Engine;

namespace HollowLantern;

/// <summary>The ranks of a <see cref="Lab"/> on its stage: <c>&lt;LabRankPanel&gt;&lt;lab&gt;&lt;DevilOrder/&gt;&lt;/lab&gt;…</c>. The page that it stands on shows its currency on the top bar.</summary>
public sealed class LabRankPanel : GameContentsUI
{
    [Field] private Lab _lab = null!;

    /// <summary>One for each currency. In each frame the first one that gains a rank is the last one served.</summary>
    [Field] private List<LabChargeView> _charges = [];
    [Field] private LocalizationText? _textRank, _textBonus;
    [Field] private ToggleComponent? _toggleMaxRank;

    /// <summary>Something that follows the rank, such as eyes that open one after the other.</summary>
    [Field] private List<ToggleComponent> _signs = [];
    [Field] private WiredEvent _onRankUp;

    private int _shownRank = -1;

    protected override void OnEnable()
    {
        base.OnEnable();
        AltarMenuPanel.SetDisplayCurrency(_lab.DisplayCurrency);
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        _shownRank = -1;
        foreach (var charge in _charges) charge.Forget();
        if (GameData is not null) Show();
    }

    protected override void OnUpdate()
    {
        if (GameData is null) return;
        var deltaTime = App.Clock.Delta * Math.Max(1, UserData.Data.InjectionSpeed);
        foreach (var charge in _charges)
        {
            if (!charge.Charge(_lab, Game!, deltaTime)) continue;
            _onRankUp.Invoke();
            break;
        }
        Show();
    }

    private void Show()
    {
        foreach (var charge in _charges) charge.Show(_lab, Game!);
        var rank = _lab.RankOf(GameData!);
        if (rank == _shownRank) return;
        _shownRank = rank;
        E.SetText(_textRank, $"{rank}");
        E.SetText(_textBonus, $"+{_lab.BonusOf(rank).ToPercent().Display()}%");
        E.SetToggle(_toggleMaxRank, rank >= _lab.MaxRank);
        for (var i = 0; i < _signs.Count; i++) E.SetToggle(_signs[i], rank > i);
    }
}

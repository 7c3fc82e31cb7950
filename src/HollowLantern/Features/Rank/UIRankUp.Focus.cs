using Engine;

namespace HollowLantern;

// The rank in the middle of the row.
public partial class UIRankUp
{
    [Field] private LocalizationText? _textRank, _textName, _textGoldBonus, _textPower;
    [Field] private ToggleGroupComponent? _toggleState;

    /// <summary>Of the power that a rank asks for: while it is there, and while it is missing.</summary>
    [Field] private Color _powerColor, _missingPowerColor;

    /// <summary>It belongs to a higher tier than the player has ever reached.</summary>
    [Field] private ToggleComponent? _toggleTierUp;

    [Field] private ToggleComponent? _toggleNewContent;
    [Field] private NewContentLabel _newContentLabel = null!;

    /// <summary>For what the lantern spirit introduces: no rank has more than one.</summary>
    [Field] private NewContentLabel _introduction = null!;

    /// <summary>One for each tier.</summary>
    [Field] private ToggleComponent?[] _toggleTier = [];

    private int _index = -1;
    private RankInfo _info;
    private FlexibleList<NewContentLabel>? _labels;

    public void RefreshState()
    {
        var isLast = _info.State == RankStateType.Achieved && _info.Rank >= (_game?.RankRange.Max ?? 0);
        E.SetToggle(_toggleState, isLast ? "max" : _info.State.ToSnakeCase());
        E.SetColor(_textPower, _info.State == RankStateType.Unlocked ? _missingPowerColor : _powerColor);
        foreach (var card in Cards)
        {
            card.IsFocused = card.Index == _index;
            if (card.Index == _index) card.RefreshState();
        }
        E.SetToggle(_toggleTierUp, _game is not null && M.Data.TryGetRank(_game.GameData.AchievedRank, out var achieved)
            && M.Data.TryGetRank(_info.Rank, out var row) && achieved.Tier < row.Tier);
    }

    /// <summary>After every step of a swipe: another rank may be in the middle now.</summary>
    private void OnRefresh(SwipePanel swipePanel)
    {
        if (swipePanel.Index == _index) return;
        _index = swipePanel.Index;
        _info = GetInfo(_index);
        C.SetRankNumberName(_textRank, _index, skipCommonRankName: true);
        E.SetTextKey(_textName, _info.State == RankStateType.Locked ? "???" : Localization.GetNameKey(_info.Name));
        E.SetText(_textGoldBonus, "×" + _info.GoldBonus.Display(true));
        E.SetText(_textPower, _info.Power.Display());
        ShowNewContents();
        for (var i = 0; i < _toggleTier.Length; i++) E.SetToggle(_toggleTier[i], C.GetRankTier(_index) == i + 1);
        RefreshState();
    }

    private void ShowNewContents()
    {
        _newContentLabel.Object.SetActive(false);
        _introduction.Object.SetActive(false);
        _labels ??= new(_newContentLabel, static label => label.Object.SetActive(false));
        _labels.Begin();
        if (M.Data.TryGetRank(_index, out var row))
        {
            foreach (var contents in row.ForEachUnlockContents())
            {
                var introduction = "intro_" + contents;
                var isIntroduced = M.Data.TryGetText(introduction, out _);
                var label = isIntroduced ? _introduction : _labels.Next;
                label.Set("content_" + contents, isIntroduced ? introduction : "");
                label.Object.SetActive(true);
            }
        }
        _labels.End();
        E.SetToggle(_toggleNewContent, _labels.ActiveIndex > 0 || _introduction.Object.IsActiveSelf);
    }
}

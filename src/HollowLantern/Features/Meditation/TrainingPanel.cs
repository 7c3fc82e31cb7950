using Engine;

namespace HollowLantern;

/// <summary>
/// A ladder whose levels multiply what the garden brings. Three trainings fill one after the other, also while the game is
/// closed; then ex-stars pay for the level.
/// </summary>
public abstract class TrainingPanel : GameContentsUI
{
    /// <summary>On at the highest level.</summary>
    [Field] private ToggleComponent? _toggleMax;

    /// <summary>On once all trainings are full and the ex-stars are there.</summary>
    [Field] private ToggleComponent? _toggleReady;
    [Field] private LocalizationText? _textTitle, _textBonus;

    /// <summary>What a find of each grade brings.</summary>
    [Field] private GradeValues? _finds;
    [Field] private List<TrainingView> _trainings = [];
    [Field] private ValueLabel? _labelCost;
    [Field] private ScrollView? _scroll;
    [Field] private WiredEvent _onLevelUp;

    private int _shownLevel;

    // Texts: the ladder's name, that of a level, and the question before the next one.
    protected abstract string NameKey { get; }
    protected abstract string LevelKey { get; }
    protected abstract string QuestionKey { get; }
    protected abstract int LevelMax { get; }
    protected abstract MasterUpgradeType MysticStat { get; }
    protected abstract IReadOnlyList<Training> Trainings { get; }

    protected abstract int LevelOf(UserData.IReadOnlyGameData data);
    protected abstract bool HasLevel(int level);

    /// <summary>The factor of a level that is there.</summary>
    protected abstract double BonusOf(int level);
    protected abstract int ExStars(int level);

    /// <summary>0 for grades that bring nothing on any level.</summary>
    protected abstract int FindOf(int level, MasterStandardGradeType grade);
    protected abstract LargeNumber SpeedOf(int level);
    protected abstract ResultCode CanRise(Game game);
    protected abstract ResultCode Rise(Game game);

    /// <summary>For the key that lights up when all trainings are full.</summary>
    public void OnClickLevelUp()
    {
        if (GameData is null) return;
        var result = CanRise(Game!);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        UICommon.OpenButton2TextKey(NameKey, QuestionKey, _ => RaiseLevel());
    }

    protected override void OnCreate()
    {
        foreach (var view in _trainings) view.OnBuy += Buy;
    }

    protected override void Refresh(Game? game)
    {
        if (Game is not null) Game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        base.Refresh(game);
        if (GameData is null) return;
        Game!.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
        Show();
    }

    protected override void OnUpdate()
    {
        if (GameData is null) return;
        if (LevelOf(GameData) != _shownLevel) Show();
        else ShowProgress();
    }

    /// <summary>Mystic grades may have opened.</summary>
    private void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary) => _shownLevel = -1;

    private void Show()
    {
        var (data, level) = (GameData!, LevelOf(GameData!));
        _shownLevel = level;
        var (next, isMax) = (level + 1, level >= LevelMax || !HasLevel(level + 1));
        E.SetTextKey(_textTitle, LevelKey, level);
        E.SetToggle(_toggleMax, isMax);
        E.SetLocalizeFunction(_textBonus, () => isMax ? Factor(level) : $"{Factor(level)} → {Factor(next)}");
        _finds?.Set(Game!.UpgradeStatus.Get(MysticStat, 0) > 0, grade =>
            FindOf(LevelMax, grade) == 0 ? "" : isMax ? $"{FindAt(level, grade)}" : $"{FindAt(level, grade)} → {FindAt(next, grade)}");
        if (isMax) return;
        if (_labelCost.Exists()) _labelCost.Set(new ElementId { Type = MasterElementType.ExStar }, ExStars(next));
        for (var i = 0; i < _trainings.Count; i++) _trainings[i].Show(Trainings[i], SpeedOf, data, GameMode, next);
        ShowProgress();
    }

    private void ShowProgress()
    {
        var next = LevelOf(GameData!) + 1;
        if (next > LevelMax || !HasLevel(next)) return;
        var isFull = true;
        for (var i = 0; i < _trainings.Count; i++) isFull = _trainings[i].ShowProgress(Trainings[i], SpeedOf, GameData!, next, isOpen: isFull) && isFull;
        E.SetToggle(_toggleReady, isFull && UserData.Data.ExStar >= ExStars(next));
    }

    private string Factor(int level) => Localization.SafeFormat("multiplier", HasLevel(level) ? BonusOf(level) : 1.0);
    private int FindAt(int level, MasterStandardGradeType grade) => HasLevel(level) ? FindOf(level, grade) : 0;

    private void Buy(TrainingView view)
    {
        if (GameData is null) return;
        var result = Trainings[_trainings.IndexOf(view)].Buy(Game!);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        Show();
        view.OnBought();
    }

    private void RaiseLevel()
    {
        if (GameData is null) return;
        var result = Rise(Game!);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        if (_scroll.Exists()) _scroll.NormalizedPosition = _scroll.NormalizedPosition with { Y = 1f };
        _onLevelUp.Invoke();
        Show();
    }
}

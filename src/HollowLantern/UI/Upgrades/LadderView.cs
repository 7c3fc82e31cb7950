using Engine;

namespace HollowLantern;

/// <summary>The row of any <see cref="Ladder"/>.</summary>
public sealed class LadderView : UpgradeListRow<LadderView.ViewData>
{
    /// <summary>Another line of the same thing, with a price of its own.</summary>
    [Field] private LadderView? _secondLine;

    /// <summary>On once the player has a level of it.</summary>
    [Field] private ToggleComponent? _toggleOwned;
    [Field] private ToggleComponent? _toggleNew;

    /// <summary>Stands where no words tell how it opens.</summary>
    [Field] private SceneObject? _lockSign;

    [Field] private GradeValues? _grades;

    /// <summary>There while the ladder lets this row be introduced. A purchase ends that, and is told.</summary>
    [Field] private SceneObject? _introduced;
    [Field] private WiredEvent _onIntroduced;

    private (Game Game, ViewData Data, int Level)? _last;

    /// <param name="Line">Of a thing with two lines.</param>
    public readonly record struct ViewData(Ladder? Ladder, int Id, int Line);

    protected override bool HasRow => Data.Ladder is not null;
    protected override bool IsCounted => Data.Ladder!.IsCounted;

    public override void OnMoneyChanged()
    {
        base.OnMoneyChanged();
        if (_secondLine.Exists()) _secondLine.OnMoneyChanged();
    }

    protected override void Show(Game game)
    {
        var (ladder, id, line) = Data;
        var (level, maxLevel) = (ladder!.LevelOf(game, id, line), ladder.MaxLevelOf(game, id));
        (IsLocked, IsMaxLevel) = (ladder.IsLocked(game, id), level >= maxLevel);

        E.LoadIcon(View.Icon, ladder.IconOf(game, id));
        E.LoadIcon(View.CostIcon, new ElementId { Type = ladder.Money });
        E.SetLocalizeFunction(View.TextName, () => ladder.NameOf(id, line));
        E.SetLocalizeFunction(View.TextDesc, ladder.Describe(game, id, line, level, !IsMaxLevel));
        E.SetText(View.TextValue, ladder.ValueOf(game, id, line, level));
        View.SetLevel(level, maxLevel, "lv", isShowMaxLevel: true);
        if (_grades.Exists()) ladder.ShowGrades(_grades, game, id, level);
        if (IsLocked)
        {
            var words = ladder.LockedWords(game, id);
            E.SetText(View.TextLocked, words);
            E.SetActive(_lockSign, words.Length == 0);
        }
        E.SetToggle(_toggleOwned, ladder.IsOwned(game, id));
        E.SetToggle(_toggleNew, ladder.IsNew(game, id));
        if (_secondLine.Exists()) _secondLine.Set(Data with { Line = 1 });

        // By a tap or by an assist: the same row has risen.
        var hasRisen = _last is { } last && last.Game == game && last.Data == Data && last.Level < level;
        _last = (game, Data, level);
        if (hasRisen) base.OnUpgraded();
        if (hasRisen && _introduced is { IsActive: true }) _onIntroduced.Invoke();
        E.SetActive(_introduced, ladder.IsIntroduced(game, id));
    }

    protected override LargeNumber GetMoney(Game game) => Data.Ladder!.MoneyOf(game);

    protected override void GetPrice(Game game, LargeNumber money, int count, out LargeNumber cost, out int levels)
    {
        var (ladder, id, line) = Data;
        ladder!.GetPrice(game, id, line, ladder.LevelOf(game, id, line), money, count, out cost, out levels);
    }

    protected override ResultCode Upgrade(Game game, int count) => Data.Ladder!.Buy(game, Data.Id, Data.Line, count);

    /// <summary>It has been seen to when the level was drawn.</summary>
    protected override void OnUpgraded() { }
}

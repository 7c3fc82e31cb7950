using Engine;

namespace HollowLantern;

/// <summary>A player's cards, a shelf for each grade. Cards of another mode have a shelf of their own.</summary>
public sealed class ProfileCardInfoPanel : ProfileGridPanel
{
    /// <summary>Cards that stand together under a heading.</summary>
    public sealed record ModeData(MasterGameModeType GameMode, List<GradeData> Grades);
    public sealed record GradeData(MasterStandardGradeType Grade, List<MasterCard> Cards);

    [Field] private CardCategoryView _categoryView = null!;

    private readonly List<ModeData> _modeDataList = [];
    private readonly List<object> _dataList = [];

    public override void Refresh()
    {
        _dataList.Clear();
        if (PlatformManager.Instance.GetUserStatistics(UserId) is { } statistics)
        {
            Sort();
            foreach (var mode in _modeDataList)
            {
                if (mode.GameMode != MasterGameModeType.None) _dataList.Add(new CardCategoryView.ViewData(mode.GameMode, MasterStandardGradeType.None));
                foreach (var grade in mode.Grades)
                {
                    if (mode.GameMode == MasterGameModeType.None) _dataList.Add(new CardCategoryView.ViewData(MasterGameModeType.None, grade.Grade));
                    AddCards(grade, statistics);
                }
            }
        }
        _scrollPanel.Clear(false);
        _scrollPanel.MarkDataUpdated();
    }

    public override int GetDataCount() => _dataList.Count;
    public override object? GetData(int index) => index >= 0 && index < _dataList.Count ? _dataList[index] : null;

    public override ScrollComponent? GetTemplate(int index) => GetData(index) switch
    {
        CardCategoryView.ViewData => _categoryView,
        ElementScrollComponent.ViewData => _viewRow,
        _ => null,
    };

    private void AddCards(GradeData grade, ServiceUserStatistics statistics)
    {
        var added = 0;
        foreach (var card in grade.Cards)
        {
            var owned = statistics.GetCardData(card.Id);
            if (card.IsUltimate && !owned.IsHave) continue;
            var info = new ElementInfo { Type = MasterElementType.Card, Id = card.Id, Grade = card.Grade.ToExtended(), Level = owned.Level, IsDimmed = !owned.IsHave };
            _dataList.Add(new ElementScrollComponent.ViewData { Info = info });
            added++;
        }
        // The next grade begins on a shelf of its own.
        for (; RowItemCount > 0 && added % RowItemCount != 0; added++) _dataList.Add(default(ElementScrollComponent.ViewData));
    }

    private void Sort()
    {
        foreach (var grade in _modeDataList.SelectMany(mode => mode.Grades)) grade.Cards.Clear();
        foreach (var card in M.Data.CardList)
        {
            var mode = _modeDataList.Find(mode => mode.GameMode == MasterGameModeType.None || mode.GameMode == card.Mode);
            if (mode is null) _modeDataList.Add(mode = new(card.Mode, []));
            var grade = mode.Grades.Find(grade => grade.Grade == card.Grade);
            if (grade is null) mode.Grades.Add(grade = new(card.Grade, []));
            grade.Cards.Add(card);
        }
        foreach (var mode in _modeDataList)
        {
            mode.Grades.Sort(static (a, b) => a.Grade.CompareTo(b.Grade));
            foreach (var grade in mode.Grades) grade.Cards.Sort(static (a, b) => a.Id.CompareTo(b.Id));
        }
        _modeDataList.Sort(static (a, b) => a.GameMode.CompareTo(b.GameMode));
    }
}

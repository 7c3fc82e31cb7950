using static MasterData.MasterGameModeType;

namespace HollowLantern;

// What stands in the racks: cards by mode, grade and number.
public sealed partial class CardPanel
{
    public sealed class ModeData
    {
        public MasterGameModeType GameMode;
        public List<GradeData> Grades = [];
    }

    public sealed class GradeData
    {
        public MasterStandardGradeType Grade;
        public List<MasterCard> Cards = [];
    }

    private readonly List<ModeData> _modeDataList = [];
    private bool _isFirstFound;

    private void RefreshData()
    {
        _isChanged = false;
        _isFirstFound = false;
        _dataList.Clear();
        if (GameData is not null)
        {
            Group();
            foreach (var mode in _modeDataList)
                if (!GameMode.IsNewWorldMode() || mode.GameMode == None || mode.GameMode == GameMode) Add(mode);
        }
        _scrollPanel.Refresh();
    }

    /// <summary>A card without a mode begins a group that takes all later ones.</summary>
    private void Group()
    {
        foreach (var mode in _modeDataList)
            foreach (var grade in mode.Grades) grade.Cards.Clear();
        foreach (var card in M.Data.CardList)
        {
            if (card.Grade == MasterStandardGradeType.Mystic) continue;
            var mode = _modeDataList.Find(mode => mode.GameMode == None || mode.GameMode == card.Mode);
            if (mode is null) _modeDataList.Add(mode = new() { GameMode = card.Mode });
            var grade = mode.Grades.Find(grade => grade.Grade == card.Grade);
            if (grade is null) mode.Grades.Add(grade = new() { Grade = card.Grade });
            grade.Cards.Add(card);
        }
        foreach (var mode in _modeDataList)
        {
            foreach (var grade in mode.Grades) grade.Cards.Sort(static (a, b) => a.Id.CompareTo(b.Id));
            mode.Grades.Sort(static (a, b) => a.Grade.CompareTo(b.Grade));
        }
        _modeDataList.Sort(static (a, b) => a.GameMode.CompareTo(b.GameMode));
    }

    private void Add(ModeData mode)
    {
        if (mode.GameMode != None) _dataList.Add(new CardCategoryView.ViewData(mode.GameMode, MasterStandardGradeType.None));
        foreach (var grade in mode.Grades)
        {
            if (mode.GameMode == None) _dataList.Add(new CardCategoryView.ViewData(None, grade.Grade));
            var count = 0;
            foreach (var card in grade.Cards)
            {
                var data = GameData!.GetCardData(card.Id);
                if (card.IsUltimate && !data.IsHave) continue;
                var isNew = data.IsHave && (_seen.Contains(card.Id) || UserData.Data.GetNumberStateValue(card.Id) == 0);
                _dataList.Add(new CardView.ViewData { Info = InfoOf(card, data), IsFirst = data.IsHave && !_isFirstFound, IsNew = isNew });
                _isFirstFound |= data.IsHave;
                count++;
            }
            Fill(count);
        }
    }

    /// <summary>Empty places to the end of the row, so that the next heading doesn't stand among cards.</summary>
    private void Fill(int count)
    {
        var rest = _rowItemCount > 0 ? count % _rowItemCount : count;
        if (rest < 1) return;
        do _dataList.Add(default(CardView.ViewData));
        while (++rest < _rowItemCount);
    }

    private ElementInfo InfoOf(MasterCard card, UserData.CardData data) => new()
    {
        Type = MasterElementType.Card, Id = card.Id, Grade = card.Grade.ToExtended(), Level = data.Level, FreeCount = data.Count,
        IsDimmed = !data.IsHave, IsSelected = card.Id == _selectedId,
    };

    private (bool, bool) FindEdges(int index) => (IsHeading(index - 1), index + _rowItemCount >= _dataList.Count || IsHeading(index + _rowItemCount));

    private bool IsHeading(int index) => _dataList.SafeGet(index) is not CardView.ViewData;
}

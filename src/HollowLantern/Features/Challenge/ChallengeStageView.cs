using Engine;

namespace HollowLantern;

/// <summary>A stage of a challenge: its monsters, or what they drop.</summary>
public abstract class ChallengeStageView : ScrollComponent<ChallengeStageView.ViewData>
{
    public record struct ViewData(MasterBlockBattle Master, int Stage, bool IsLocked, bool IsSelected, bool IsViewDropInfo, double DropMap, double DropRuinShard);

    /// <summary>Where the chance of a grade stands.</summary>
    public sealed class GradeInfo
    {
        public MasterExtendedGradeType Grade;
        public ToggleComponent? Toggle;
        public LocalizationText? Text;
    }

    [Field] private ToggleComponent? _toggleLocked, _toggleSelected, _toggleDropInfo, _toggleDropMap, _toggleDropRuinShard;
    [Field] private LocalizationText? _textStage, _textDropMap, _textDropRuinShard;
    [Field] private BattleBrickView? _brickView;
    [Field] private List<MonsterPicture> _monsters = [];
    [Field] private GradeInfo[] _dropInfos = [];

    private readonly Dictionary<MasterExtendedGradeType, double> _dropInfoMap = [];

    public event Action<ChallengeStageView>? OnSelect;

    private protected abstract ChallengeStageTable Table { get; }

    /// <summary>A closed stage can't be taken: winning it would open all before it.</summary>
    public void OnClickButton()
    {
        if (Data is { Stage: > 0, IsLocked: false }) OnSelect.SafeInvoke(this);
    }

    public override void Refresh()
    {
        if (Data.Stage < 1) return;
        var row = Data.Master;
        E.SetToggle(_toggleLocked, Data.IsLocked);
        E.SetToggle(_toggleSelected, Data.IsSelected);
        E.SetText(_textStage, $"{Data.Stage}");
        if (_brickView.Exists())
        {
            _brickView.SetIcon(row);
            _brickView.SetHpInfo(Table.HpOf(row));
            _brickView.SetAtkInfo(Table.AtkOf(row));
        }
        foreach (var monster in _monsters) monster.Show(row);
        E.SetToggle(_toggleDropInfo, Data.IsViewDropInfo);
        if (!Data.IsViewDropInfo) return;

        _dropInfoMap.Clear();
        var sum = 0.0;
        foreach (var (grade, weight) in Table.GradesOf(row)) sum += _dropInfoMap[grade] = weight;
        foreach (var info in _dropInfos)
        {
            var isThere = _dropInfoMap.TryGetValue(info.Grade, out var weight);
            var share = sum > 0.0 ? weight / sum : 0.0;
            if (isThere) E.SetText(info.Text, $"{share * 100:0.000}%");
            E.SetToggle(info.Toggle, share > 0.0);
        }
        ShowFind(_toggleDropMap, _textDropMap, Data.DropMap);
        ShowFind(_toggleDropRuinShard, _textDropRuinShard, Data.DropRuinShard);
    }

    private static void ShowFind(ToggleComponent? toggle, LocalizationText? text, double chance)
    {
        E.SetToggle(toggle, chance > 0.0);
        E.SetText(text, $"{Math.Min(chance, 1) * 100:0.000}%"); // One falls at a time, however much bonuses add.
    }
}

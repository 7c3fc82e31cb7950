using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A field under snow. Each move leads to a neighbouring square and uncovers it.</summary>
public sealed class TreasureHuntPanel : TokenPanel, IStepBack
{
    /// <summary>The squares hide the bundles of this name, "_" and a number from 0 on.</summary>
    [Field] private string _rewardId = null!;

    [Field] private Point _size = new(5, 5);

    /// <summary>So many squares must be open before a new field can be bought.</summary>
    [Field] private int _revealCountForReset = 5;

    /// <summary>Buys a new field. The other product of the stall buys a move.</summary>
    [Field] private ProductView _productReset = null!;

    /// <summary>Row after row.</summary>
    [Field] private TreasureHuntCellView[] _cells = [];

    /// <summary>On while moves wait. They can be bought ahead.</summary>
    [Field] private ToggleComponent? _togglePlaying;
    [Field] private LocalizationText? _textMove;

    /// <summary>What is still hidden.</summary>
    [Field] private ElementCountPanel? _rewardInfo;
    [Field] private ToggleComponent? _toggleRewardInfo;

    [Field] private FxPlayer? _fxPlay, _fxMove, _fxReward, _fxAllClear;

    private UserEvent.TreasureHuntData Data
    {
        get
        {
            var data = Festival.TreasureHunt ?? Festival.CreateTreasureHuntData(_size);
            data.Ready(_size);
            return data;
        }
    }

    public override void Refresh() => Refresh(true);

    /// <summary>Uncovers all squares but one at the player's side.</summary>
    public void RevealAll()
    {
        Data.RevealAll();
        Refresh(true);
    }

    /// <summary>For the key: a new field, in place of what still lies under the snow of this one.</summary>
    public void OnClickReset()
    {
        if (!IsPlaying) _productReset.BuyAndLose("hunt_new", "hunt_new_question", C.Merge(null, Data.Hidden));
    }

    /// <summary>For the key: opens and closes the list of what is still hidden.</summary>
    public void OnClickRewardInfo()
    {
        if (!App.Pointer.IsDoubleClick) ToggleList();
    }

    /// <summary>Closes the list of what is still hidden.</summary>
    public bool GoBack()
    {
        if (_toggleRewardInfo.OrNull() is not { IsOn: true }) return false;
        ToggleList();
        return true;
    }

    protected override void OnInit()
    {
        _productReset.SkipRewardUI = true;
        _productReset.OnPurchaseSucceeded += (_, _) => Reset();
        for (var i = 0; i < _cells.Length; i++)
        {
            _cells[i].Position = new(i % _size.X, i / _size.X);
            _cells[i].OnClick += OnClickCell;
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        E.SetToggle(_toggleRewardInfo, false);
    }

    protected override void OnBought()
    {
        Data.SetMove(Data.Move + 1);
        E.Play(_fxPlay);
        MainManager.ReserveLocalSave();
        Refresh(true);
    }

    /// <summary>All was found: a new field lies there.</summary>
    protected override void OnPlayed()
    {
        if (Data.IsEmpty) E.Play(_fxAllClear);
        Refresh(true);
    }

    protected override void OnPrizeOpened(UIReward popup) { }

    private void Refresh(bool createIfEmpty)
    {
        var data = Data;
        if (createIfEmpty && data.IsEmpty && !IsPlaying)
        {
            data.CreateRewards(_rewardId);
            MainManager.ReserveLocalSave();
        }
        RefreshBonus(data.Stack);
        RefreshPlays(data.Move);
        E.SetToggle(_togglePlaying, data.Move > 0);
        E.SetText(_textMove, $"x{data.Move}");
        var place = data.Position;
        foreach (var cell in _cells)
        {
            var index = GetIndex(cell.Position);
            var reward = index < data.Rewards.Count ? data.Rewards[index] : default;
            var way = (cell.Position - place).Abs;
            cell.IsEmpty = !reward.IsValidAndNotEmpty;
            if (!cell.IsEmpty) E.SetInfo(cell.Reward, reward);
            cell.IsHidden = !data.IsRevealed(cell.Position);
            cell.IsHighlight = data.Move > 0 && cell.Position != place && way is { X: <= 1, Y: <= 1 };
            cell.IsActivated = cell.Position == place;
            cell.SetRewardAnimation(isFinished: true);
        }
        _productReset.IsCustomConditionValid = data.Revealed.Count(static isOpen => isOpen) >= _revealCountForReset;
        ShowHidden(data);
        StandOn(_cells[GetIndex(place)].Transform);
    }

    private void ToggleList()
    {
        if (_toggleRewardInfo.Exists()) _toggleRewardInfo.Toggle();
        ShowHidden(Data);
    }

    private void ShowHidden(UserEvent.TreasureHuntData data)
    {
        if (!_rewardInfo.Exists() || !_rewardInfo.Object.IsActive) return;
        List<ElementCountView.ViewData> hidden = [];
        foreach (var prize in data.Hidden) C.MergeElementCount(hidden, new ElementCountView.ViewData { Info = prize, Count = 1 });
        _rewardInfo.Set(hidden.OrderByDescending(static row => TicketRank(row.Info)).ThenByDescending(static row => row.Info.Grade).ThenBy(static row => row.Info));
    }

    private static int TicketRank(in ElementInfo info) => info.Type != MasterElementType.CardTicket ? 0 : (MasterGachaTicketType)info.Id switch
    {
        MasterGachaTicketType.LegendGacha => 2,
        MasterGachaTicketType.EpicGacha => 1,
        _ => 0,
    };

    private int GetIndex(Point place) => place.Y * _size.X + place.X;

    private void Reset()
    {
        Data.CreateRewards(_rewardId);
        MainManager.ReserveLocalSave();
        E.Play(_fxAllClear);
        Refresh(true);
    }

    private void OnClickCell(TreasureHuntCellView view)
    {
        var data = Data;
        if (IsPlaying || !view.IsHighlight || data.Move <= 0) return;
        data.SetMove(data.Move - 1);
        var start = data.Position;
        data.SetPosition(view.Position);
        data.Play(view.Position, BonusRewardId, BonusRewardStack, out var reward, out var bonus);
        MainManager.ReserveLocalSave();
        Play(ProcessAnimationRoutine(start, view.Position, reward is not null), reward, bonus);
    }

    private IEnumerator ProcessAnimationRoutine(Point start, Point end, bool isPaid)
    {
        var (from, to) = (_cells[GetIndex(start)], _cells[GetIndex(end)]);
        E.Play(_fxMove);
        yield return Step(from.Transform, to.Transform);
        from.IsActivated = false;
        to.IsActivated = true;
        to.PlayFxActivated();
        if (isPaid) to.PlayFxReward();
        Refresh(false);
        if (!isPaid) yield break;
        to.SetRewardAnimation(isFinished: false);
        yield return Effect(_fxReward);
    }
}

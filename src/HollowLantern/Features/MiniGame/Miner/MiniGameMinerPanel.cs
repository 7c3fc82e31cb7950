using System.Collections;
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A field in which the player has treasure buried, and digs up what a circle holds.</summary>
public sealed class MiniGameMinerPanel : MiniGamePanel
{
    /// <summary>The draw of what is buried.</summary>
    [Field] private string _gachaId = null!;

    /// <summary>Buries some more. The other product of the stall buys a dig.</summary>
    [Field] private ProductView _productCreation = null!;

    /// <summary>Where something may land, from the middle of the field.</summary>
    [Field] private MinMaxFloat _objRangeX, _objRangeY;

    [Field] private RectTransform _objRoot = null!;
    [Field] private MiniGameMinerObject _obj = null!;

    /// <summary>Where new treasure flies from, and a mark that is put where it lands.</summary>
    [Field] private RectTransform _objCreationStart = null!, _objCreationRefer = null!;

    /// <summary>Seconds from one flight to the next.</summary>
    [Field] private float _objCreationDelay = 0.08f;

    [Field] private MiniGameMinerField _field = null!;
    [Field] private float _selectionAreaRadius = 100f;

    /// <summary>On while digs wait that were bought. Digs can be bought ahead.</summary>
    [Field] private ToggleComponent? _toggleSelect;
    [Field] private LocalizationText? _textPlay;

    /// <summary>What the circle holds, and what is counted while it is dug up.</summary>
    [Field] private LocalizationText? _textSelected, _textPoint;

    [Field] private TweenController? _tweenBonus, _tweenPoint;
    [Field] private FxPlayer? _fxCreate, _fxSelect, _fxFinish;

    private readonly List<MiniGameMinerObject> _selected = [];
    private FlexibleList<MiniGameMinerObject> _objs = null!;
    private Vector2? _selectionAreaPosition;

    private UserEvent.MinerData Data => Festival.Miner ?? Festival.CreateMinerData();
    private RectTransform SelectionArea => _field.SelectionArea;

    public override void Refresh()
    {
        var data = Data;
        RefreshBonus(data.Stack);
        RefreshPlays(data.Play);
        E.SetToggle(_toggleSelect, data.Play > 0);
        E.SetText(_textPlay, $"x{data.Play}");
        _productCreation.IsCustomConditionValid = data.Rewards.Count < M.Data.MiniGameMinerSetting.RewardCountMax;
        Product.IsCustomConditionValid = data.Rewards.Count > 0;
        _objs.Set(data.Rewards, static (view, reward) =>
        {
            view.Object.SetActive(true);
            view.Set(reward);
        });
        if (_tweenPoint.Exists()) _tweenPoint.HideImmediately();
        E.Clear(_fxSelect); // Its spade would stand in the ring the next time.
        _field.Clear();
        _selectionAreaPosition = null;
    }

    public void OnPurchaseCreation()
    {
        if (IsPlaying) return;
        if (Data.Rewards.Count < M.Data.MiniGameMinerSetting.RewardCountMax) _productCreation.BuyWithoutQuestion();
        else UIManager.Instance.ShowToast(Localization.Get("event_miner_creation_count_max"));
    }

    public void OnPurchaseMine()
    {
        if (Data.Rewards.Count > 0) OnClickPlay();
        else UIManager.Instance.ShowToast(Localization.Get("event_miner_no_reward"));
    }

    /// <summary>For the key: digs where the circle lies. Without a dig nothing happens, and where nothing lies the dig stays.</summary>
    public void OnClickSelect()
    {
        if (IsPlaying || Data.Play <= 0) return;
        if (Data.Rewards.Count == 0)
        {
            UIManager.Instance.ShowToast(Localization.Get("event_miner_no_reward"));
            return;
        }
        SelectWithin();
        if (_selected.Count == 0)
        {
            UIManager.Instance.ShowToast(Localization.Get("event_miner_no_select"));
            return;
        }
        Data.Select([.. _selected.Select(static view => view.Id ?? -1)], BonusRewardId, BonusRewardStack, out var reward, out var bonus);
        MainManager.ReserveLocalSave();
        Play(Dig(), reward, bonus);
    }

    protected override void OnInit()
    {
        _productCreation.SkipRewardUI = true;
        _productCreation.OnPurchaseSucceeded += (_, _) => Bury();
        _obj.Object.SetActive(false);
        _objs = new(_obj, _objRoot, 0);
        if (_tweenBonus.Exists()) _tweenBonus.HideImmediately();
    }

    protected override void OnBought()
    {
        if (Data.Mine() == ResultCode.Success) MainManager.ReserveLocalSave();
        Refresh();
    }

    protected override void OnAfterUpdate()
    {
        if (!SelectionArea.Object.IsActive || IsPlaying || SelectionArea.AnchoredPosition == _selectionAreaPosition) return;
        SelectWithin();
    }

    /// <summary>Lights up what the circle holds, and counts it.</summary>
    private void SelectWithin()
    {
        _selected.Clear();
        _selectionAreaPosition = SelectionArea.AnchoredPosition;
        for (var i = 0; i < _objs.ActiveIndex; i++)
        {
            var view = _objs.List[i];
            var isWithin = SelectionArea.Object.IsActive && Vector2.DistanceSquared(view.Place, SelectionArea.AnchoredPosition) <= _selectionAreaRadius * _selectionAreaRadius;
            view.SetHighlight(isWithin);
            if (isWithin) _selected.Add(view);
        }
        E.SetText(_textSelected, $"{_selected.Count}");
    }

    private void Bury()
    {
        Data.Create(_objRangeX, _objRangeY, _gachaId, out var created);
        MainManager.ReserveLocalSave();
        if (created is not null) Play(Show(created), null);
    }

    private IEnumerator Show(List<UserEvent.MinerData.RewardInfo> created)
    {
        yield return Effect(_fxCreate);
        Refresh();
        if (_tweenBonus.Exists() && created.Count > M.Data.MiniGameMinerSetting.RewardCreationCount)
        {
            _tweenBonus.HideImmediately();
            _tweenBonus.Show();
        }
        for (var i = 0; i < created.Count; i++)
        {
            for (var place = 0; place < _objs.ActiveIndex; place++)
            {
                var view = _objs.List[place];
                if (view.Id != created[i].Id) continue;
                _objCreationRefer.AnchoredPosition = view.Place;
                view.Play(new(null, _objCreationStart.Position), new(null, _objCreationRefer.Position), new(Delay: _objCreationDelay * i));
                break;
            }
        }
    }

    private IEnumerator Dig()
    {
        E.SetText(_textPoint, "0");
        yield return Effect(_fxSelect);
        for (var i = 0; i < _selected.Count; i++)
        {
            E.SetText(_textPoint, $"{i + 1}");
            if (_tweenPoint.Exists())
            {
                _tweenPoint.HideImmediately();
                _tweenPoint.Show();
            }
            yield return Effect(_selected[i].FxCounting);
        }
        yield return Effect(_fxFinish);
    }
}

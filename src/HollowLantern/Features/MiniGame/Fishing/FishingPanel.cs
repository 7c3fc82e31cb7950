using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>
/// A pond with a fish in each row. A cast goes down and up once, and the first fish whose mouth it touches is caught. All swim at
/// one speed on equal ways, so that their pattern comes again and again; it must leave a moment for each of them.
/// </summary>
public sealed class FishingPanel : MiniGamePanel
{
    /// <summary>What a fish looks like.</summary>
    public sealed class FishViewInfo
    {
        public string Key = "";
        public FishingView View = null!;
    }

    /// <summary>Seconds that the hook moves at most between two looks at the fish.</summary>
    private const float Step = 1f / 120;

    [Field] private string _gachaId = "";

    /// <summary>Fish of a full pond, and its rows.</summary>
    [Field] private int _fishCount = 5;
    [Field] private MinMaxFloat _fishRangeX, _fishRangeY;
    [Field] private float _fishSpeed;
    [Field] private FishViewInfo[] _fishViewInfos = [];

    /// <summary>What the rows swim in, from the ground up.</summary>
    [Field] private RectTransform[] _rows = [];

    /// <summary>The way of the hook from the rod to the ground.</summary>
    [Field] private TweenController _fishingTween = null!;
    [Field] private RectTransform _fishingHook = null!;

    /// <summary>Seconds down, and as many up.</summary>
    [Field] private float _fishingHookTime = 1f;
    [Field] private float _fishingHookRadius;

    /// <summary>Seconds in which a fish is pulled out.</summary>
    [Field] private float _landingTime = 0.6f;

    [Field] private FxPlayer? _fxPlay, _fxCatch, _fxReward, _fxMiss;

    /// <summary>One tone for each row that the hook passes.</summary>
    [Field] private VaryingSound? _depthSound;

    /// <summary>The empty pond is put away, the new one comes.</summary>
    [Field] private TweenController? _animationHide, _animationShow;

    private readonly Dictionary<string, FlexibleList<FishingView>?> _fishViewContainerMap = [];
    private readonly List<FishingView> _fishes = [];
    private bool _isFishing;
    private float _fishingTime;
    private int _catchIndex = -1;

    private int RowsPassed => (int)(_fishingTime / _fishingHookTime * _fishCount);

    private UserEvent.FishingData Data => Festival.Fishing ?? Festival.CreateFishingData();

    /// <summary>While a play goes on, an empty pond stays empty.</summary>
    public override void Refresh() => Refresh(!IsPlaying);

    public void Refresh(bool createIfEmpty)
    {
        var data = Data;
        if (createIfEmpty && data.IsEmpty)
        {
            data.CreateFishes(_gachaId, _fishCount);
            MainManager.ReserveLocalSave();
        }
        RefreshBonus(data.Stack);
        foreach (var list in _fishViewContainerMap.Values) list?.Begin();
        _fishes.Clear();
        for (var i = 0; i < data.Fishes.Count; i++)
        {
            if (data.Fishes[i] is not { Length: > 0 } fish || ListOf(fish) is not { } list) continue;
            var view = list.Next;
            view.Set(i, fish, data.Positions[i], data.Timestamp);
            if (i < _rows.Length) view.Object.SetParent(_rows[i].Object);
            _fishes.Add(view);
        }
        foreach (var list in _fishViewContainerMap.Values) list?.End();
        RefreshPlays(data.Play);
        foreach (var view in _fishes) view.SetCatchPosition(data.Play > 0);
        if (_catchIndex < 0) Swim();
    }

    /// <summary>For the key: a cast, if one was bought.</summary>
    public void OnClickFishing()
    {
        if (IsPlaying || Data.Play <= 0) return;
        Data.SetPlay(Data.Play - 1);
        Data.AddStack(BonusRewardId, BonusRewardStack, out var bonus);
        MainManager.ReserveLocalSave();
        foreach (var view in _fishes) view.SetCatchPosition(false);
        ResetHook();
        _isFishing = true;
        Play(Cast(), null, bonus);
    }

    public void OnClickInfo() => UIGachaInfo.Open(MasterGameModeType.Main, _gachaId);

    /// <summary>Fills the pond anew, also when there are fish left.</summary>
    public void Reset()
    {
        Data.CreateFishes(_gachaId, _fishCount);
        MainManager.ReserveLocalSave();
        Refresh(true);
    }

    /// <summary>The fish that a cast in so many seconds would catch, or -1.</summary>
    public int Foresee(double wait)
    {
        var caught = -1;
        for (var time = 0f; caught < 0 && time < 2 * _fishingHookTime; time += Step) caught = TouchAt(time, wait + time);
        _fishingTween.NormalizedTime = 0f;
        Swim();
        return caught;
    }

    protected override void OnBought()
    {
        Data.SetPlay(Data.Play + 1);
        MainManager.ReserveLocalSave();
        Refresh();
    }

    protected override void OnInit()
    {
        foreach (var info in _fishViewInfos) info.View.Object.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (_catchIndex >= 0) return; // A fish has bitten, and all hold their breath.
        if (_isFishing) Fish(App.Clock.UnscaledDelta);
        if (_catchIndex >= 0) return;
        Swim();
        if (!IsPlaying && _fishes.Count == 0 && Data.IsEmpty) Play(Restock(), null);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ResetHook();
    }

    // However long the frame was, the hook passes every mouth on its way.
    private void Fish(float delta)
    {
        var row = RowsPassed;
        for (var left = delta; left > 0f && _isFishing; left -= Step)
        {
            _fishingTime += Math.Min(left, Step);
            _catchIndex = TouchAt(_fishingTime, Math.Min(0f, Step - left));
            _isFishing = _catchIndex < 0 && _fishingTime < 2 * _fishingHookTime;
        }
        if (_isFishing && RowsPassed != row && _depthSound.Exists()) _depthSound.Play();
    }

    /// <param name="time">Since the cast.</param>
    /// <param name="later">Seconds from now.</param>
    private int TouchAt(float time, double later)
    {
        _fishingTween.NormalizedTime = (time <= _fishingHookTime ? time : 2 * _fishingHookTime - time) / _fishingHookTime;
        var radius = _fishingHookRadius * Transform.WorldScale.X;
        var place = _fishingHook.Position;
        Swim(later);
        foreach (var view in _fishes)
        {
            if (view.IsHooked(place, radius)) return view.Index;
        }
        return -1;
    }

    private void Swim(double later = 0)
    {
        foreach (var view in _fishes) view.RefreshPosition(_fishSpeed, _fishRangeX, _fishRangeY, _fishCount, later);
    }

    private IEnumerator Cast()
    {
        E.Play(_fxPlay);
        while (_isFishing) yield return null;
        if (_catchIndex < 0)
        {
            yield return Effect(_fxMiss);
            ResetHook();
            yield break;
        }
        var bite = Timestamp.Now;
        Data.CatchFish(_catchIndex, out var reward);
        MainManager.ReserveLocalSave();
        Win(reward);
        var fish = _fishes.Find(view => view.Index == _catchIndex)!;
        fish.PlayFxCatch();
        yield return Effect(_fxCatch);

        var (depth, hold) = (_fishingTween.NormalizedTime, fish.Transform.Position - _fishingHook.Position);
        for (var time = 0f; time < _landingTime; time += App.Clock.UnscaledDelta)
        {
            _fishingTween.NormalizedTime = depth * (1f - time / _landingTime);
            fish.Transform.Position = _fishingHook.Position + hold;
            yield return null;
        }
        fish.Object.SetActive(false);
        yield return Effect(_fxReward);
        Data.Rest(Timestamp.Now - bite);
        ResetHook();
        Refresh();
    }

    private IEnumerator Restock()
    {
        yield return Move(_animationHide);
        if (_animationShow.Exists()) _animationShow.HideImmediately();
        Refresh(true);
        yield return Move(_animationShow);
    }

    private static IEnumerator Move(TweenController? animation)
    {
        if (!animation.Exists()) yield break;
        animation.HideImmediately();
        animation.Show();
        while (animation.State == TweenController.StateType.Showing) yield return null;
    }

    private void ResetHook()
    {
        (_isFishing, _fishingTime, _catchIndex) = (false, 0f, -1);
        _fishingTween.NormalizedTime = 0f;
    }

    private FlexibleList<FishingView>? ListOf(string fish)
    {
        if (!_fishViewContainerMap.TryGetValue(fish, out var list))
        {
            var info = Array.Find(_fishViewInfos, info => info.Key == fish);
            _fishViewContainerMap[fish] = list = info is null ? null : new(info.View);
        }
        return list;
    }
}

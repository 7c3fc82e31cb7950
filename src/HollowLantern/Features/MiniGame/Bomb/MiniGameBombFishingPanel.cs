using System.Collections;
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A pond seen from above, into which one bomb falls. It goes off after a while: aim where the shoal will be.</summary>
public sealed class MiniGameBombFishingPanel : ShotPanel
{
    /// <summary>Fish decide so often, whatever the frame rate; and a long frame makes up for no more than this.</summary>
    private const float Step = 1f / 60, LongestFrame = 0.25f;

    /// <summary>Steps before a new pond is shown: the shoals have found together by then.</summary>
    private const int Settling = 480;

    [Field] private int _totalFishCount = 60;

    /// <summary>Shoals, and the part of all fish that keep to one.</summary>
    [Field] private int _fishFlockCount = 4;
    [Field] private float _flockingRatio = 0.6f;

    /// <summary>The water.</summary>
    [Field] private RectTransform _fishRoot = null!;

    /// <summary>One kind for each shoal in turn, and those that swim alone.</summary>
    [Field] private MiniGameBombFishingObject[] _flockFishObject = [], _fishObjects = [];

    [Field] private MiniGameBombFishingField _bombArea = null!;
    [Field] private RectTransform _bombPosition = null!;
    [Field] private float _bombAreaRadius;

    /// <summary>Seconds.</summary>
    [Field] private float _bombDelay = 2f;

    [Field] private ToggleComponent? _toggleBoom;
    [Field] private FxPlayer? _fxBombPlace, _fxTick, _fxBoom;

    private readonly Dictionary<MiniGameBombFishingObject, FlexibleList<MiniGameBombFishingObject>> _copies = [];
    private readonly List<MiniGameBombFishingObject> _fishes = [], _shoals = [];
    private bool _isBombPlacing, _isStill;
    private float _time, _fuse, _nextTick;

    public IReadOnlyList<MiniGameBombFishingObject> Fishes => _fishes;

    /// <summary>Those of them that keep to a shoal.</summary>
    internal List<MiniGameBombFishingObject> Shoals => _shoals;

    private UserEvent.BombFishingData Data => Festival.BombFishing ?? Festival.CreateBombFishingData();

    public override void Refresh() => Refresh(createObject: _fishes.Count == 0);

    public void Refresh(bool createObject)
    {
        RefreshBonus(Data.Stack);
        RefreshPlays(Data.Play);
        RefreshShot();
        E.SetToggle(_toggleBoom, false);
        if (_fuse <= 0f) TakeBack();
        if (createObject) Fill();
    }

    /// <summary>The finger was lifted over the pond.</summary>
    public void OnBombPlace()
    {
        _bombArea.Clear(); // The ring has followed the finger, whether there is something to throw or not.
        if (!_isBombPlacing || IsPlaying) return;
        _isBombPlacing = false;
        _bombPosition.Position = _bombArea.SelectionArea.Position;
        _bombPosition.Object.SetActive(true);
        _fuse = _nextTick = _bombDelay;
        E.Play(_fxBombPlace);
    }

    protected override void OnBought()
    {
        Data.SetPlay(Data.Play + 1);
        BeginPlay(M.Data.MiniGameSetting.BombFishingDoubleChance);
        Refresh(false);
    }

    protected override void OnInit()
    {
        foreach (var fish in _flockFishObject.Concat(_fishObjects)) fish.Object.SetActive(false);
        _bombArea.OnPointUp += OnBombPlace;
    }

    // Who turns away before the bomb goes off has it back.
    protected override void OnDisable()
    {
        base.OnDisable();
        _fuse = 0f;
        _fishes.Clear(); // Next time there are others.
    }

    protected override void OnUpdate()
    {
        if (_isStill) return;
        var clock = App.Clock;
        for (_time += Math.Min(clock.Delta, LongestFrame); _time >= Step; _time -= Step) Swim();
        foreach (var fish in _fishes) fish.Show(_time);
        if (_fuse <= 0f) return;
        _fuse -= clock.Delta;
        if (_fuse <= 0f) Explode();
        else if (_fuse < _nextTick) Tick();
    }

    // Faster and faster.
    private void Tick()
    {
        _nextTick = _fuse - Math.Max(0.07f, _fuse * 0.22f);
        E.Play(_fxTick);
    }

    private void Explode()
    {
        if (Data.Play <= 0)
        {
            TakeBack(); // The festival has begun anew.
            return;
        }
        var bomb = _fishRoot.FromWorld(_bombPosition.Position).AsVector2();
        List<MiniGameBombFishingObject> dead = [];
        foreach (var fish in _fishes)
        {
            fish.StopAnim();
            if (Vector2.DistanceSquared(fish.rectTransform.AnchoredPosition, bomb) > _bombAreaRadius * _bombAreaRadius) continue;
            fish.PlayDie();
            dead.Add(fish);
        }
        _isStill = true;
        Data.Finish(dead.Count * Worth, BonusRewardId, BonusRewardStack, out var bonus);
        MainManager.ReserveLocalSave();
        Play(Boom(dead), null, bonus);
    }

    private IEnumerator Boom(List<MiniGameBombFishingObject> dead)
    {
        E.SetToggle(_toggleBoom, true);
        yield return Count(dead, _fxBoom);
        Refresh(true);
    }

    private void TakeBack()
    {
        _bombArea.Clear();
        _bombPosition.Object.SetActive(false);
        _isBombPlacing = Data.Play > 0;
    }

    private void Fill()
    {
        _isStill = false;
        _fishes.Clear();
        _shoals.Clear();
        foreach (var list in _copies.Values) list.Begin();
        var size = _fishRoot.Size;
        var pond = new Rect(-size.X / 2f, -size.Y / 2f, size.X, size.Y);
        for (var id = 0; id < _totalFishCount; id++)
        {
            var shoal = _flockingRatio * _totalFishCount > id ? id % _fishFlockCount : -1;
            var kind = shoal >= 0 ? _flockFishObject[shoal % _flockFishObject.Length] : _fishObjects[UserData.Rand.Next(_fishObjects.Length)];
            if (!_copies.TryGetValue(kind, out var list)) _copies[kind] = list = new(kind, _fishRoot);
            var fish = list.Next;
            fish.Set(this, id, shoal, pond, pond.RandomPosition(new Vector2(50f), UserData.Rand));
            _fishes.Add(fish);
            if (shoal >= 0) _shoals.Add(fish);
        }
        foreach (var list in _copies.Values) list.End();
        for (var steps = 0; steps < Settling; steps++) Swim();
        foreach (var fish in _fishes) fish.Show(0f);
    }

    /// <summary>All fish take one step.</summary>
    public void Swim()
    {
        var time = App.Clock.Time;
        foreach (var fish in _fishes) fish.Swim(Step, time);
    }
}

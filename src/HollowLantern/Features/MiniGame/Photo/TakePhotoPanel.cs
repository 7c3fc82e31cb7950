using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A sky full of kites and one photograph of it: what stands in the frame as the shutter clicks is counted.</summary>
public sealed class TakePhotoPanel : ShotPanel
{
    /// <summary>The sky, and how many drift in it at first.</summary>
    [Field] private RectTransform _rect = null!;
    [Field] private MinMaxInt _objCount;

    /// <summary>The kinds, and where they fly.</summary>
    [Field] private TakePhotoObject[] _obj = [];
    [Field] private RectTransform _objRoot = null!;

    /// <summary>What the camera sees.</summary>
    [Field] private RectTransform _frame = null!;

    /// <summary>The finished picture takes up what it shows. At first it lies exactly over the frame.</summary>
    [Field] private RectTransform _print = null!;

    [Field] private ToggleComponent? _toggleTakePhoto;
    [Field] private FxPlayer? _fxTakePhoto;

    private readonly List<TakePhotoObject> _objList = [];

    /// <summary>Those of the play that waits are in the sky.</summary>
    private bool _isCreated;

    /// <summary>What a photograph would show now.</summary>
    public IEnumerable<ShotTarget> InFrame
    {
        get
        {
            var area = _frame.GetWorldRect();
            return _objList.Where(target => IsSeenIn(area, target));
        }
    }

    private UserEvent.TakePhotoData Data => Festival.TakePhoto ?? Festival.CreateTakePhotoData();

    public override void Refresh()
    {
        RefreshBonus(Data.Stack);
        RefreshPlays(Data.Play);
        RefreshShot();
        E.SetToggle(_toggleTakePhoto, false);
        Spawn();
    }

    /// <summary>For the key: the shutter.</summary>
    public void OnClickTakePhoto()
    {
        if (IsPlaying || Data.Play <= 0) return;
        List<ShotTarget> taken = [.. InFrame];
        foreach (var target in _objList)
        {
            target.StopAnim();
            target.Enabled = false;
        }
        Data.Finish(taken.Count * Worth, BonusRewardId, BonusRewardStack, out var bonus);
        MainManager.ReserveLocalSave();
        Play(Develop(taken), null, bonus);
    }

    protected override void OnBought()
    {
        Data.SetPlay(Data.Play + 1);
        _isCreated = false;
        BeginPlay(M.Data.MiniGameSetting.TakePhotoDoubleChance);
        Refresh();
    }

    protected override void OnInit()
    {
        foreach (var target in _obj) target.Object.SetActive(false);
    }

    // Who waits too long sees the last one leave; then others come.
    protected override void OnUpdate()
    {
        if (IsPlaying || Data.Play <= 0) return;
        var sky = _rect.GetWorldRect();
        foreach (var target in _objList)
        {
            if (IsSeenIn(sky, target)) return;
        }
        _isCreated = false;
        Spawn();
    }

    private static bool IsSeenIn(Rect area, TakePhotoObject target) => target.Object.IsActive && area.Overlaps(target.rectTransform.GetWorldRect());

    private IEnumerator Develop(List<ShotTarget> taken)
    {
        E.SetToggle(_toggleTakePhoto, true);
        foreach (var target in taken) target.Object.SetParent(_print.Object, keepWorldPlace: true);
        yield return Count(taken, _fxTakePhoto);
        Clear();
        Refresh();
    }

    private void Spawn()
    {
        if (_isCreated && Data.Play > 0) return;
        Clear();
        if (Data.Play <= 0) return;
        _isCreated = true;
        var (place, size) = (_rect.AnchoredPosition - _rect.SizeDelta / 2f, _rect.SizeDelta);
        var sky = new Rect(place.X, place.Y, size.X, size.Y);
        for (var left = _objCount.Rand(UserData.Rand); left > 0; left--)
        {
            var target = Object.Scene.Instantiate(_obj[UserData.Rand.Next(_obj.Length)], _objRoot.Object);
            target.rectTransform.AnchoredPosition = sky.RandomPosition(UserData.Rand);
            target.PlayAnim();
            target.Object.SetActive(true);
            _objList.Add(target);
        }
    }

    private void Clear()
    {
        foreach (var target in _objList) Object.Scene.Destroy(target.Object);
        _objList.Clear();
        _isCreated = false;
    }
}

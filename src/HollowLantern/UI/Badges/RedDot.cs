using Engine;

namespace HollowLantern;

/// <summary>
/// A small mark on a key: behind it something waits. It only looks, in the next frame in which the screens are settled,
/// however much has happened; whoever shows the place puts it out.
/// </summary>
public sealed partial class RedDot : UIComponent
{
    /// <summary>Seconds after which it looks again by itself.</summary>
    private const int Period = 9;

    /// <summary>What the checks are about; for events their id.</summary>
    [Field] private string _id = "";
    [Field] private List<CheckType> _types = [];
    [Field] private List<CheckInfo> _infos = [];

    /// <summary>Seen while something waits.</summary>
    [Field] private List<SceneObject> _targets = [];

    /// <summary>Seen while there is an offer and nothing else.</summary>
    [Field] private List<SceneObject> _subTargets = [];
    [Field] private ToggleComponent? _toggle;

    private bool _isReady, _isDirty;
    private int _time;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData? _save;
    private UserMission? _missions;

    public string Id
    {
        get => _id;
        set
        {
            if (value == _id) return;
            _id = value;
            Refresh();
        }
    }

    public void MarkDirty() => _isDirty = true;

    public void Refresh()
    {
        var result = TargetTypeFlag.None;
        foreach (var type in _types) result |= Check(type, _id);
        foreach (var info in _infos) result |= Check(info, _id);
        Set(result);
    }

    public void Set(TargetTypeFlag result)
    {
        foreach (var target in _targets) target.SetActiveSafe((result & TargetTypeFlag.Main) != 0);
        foreach (var target in _subTargets) target.SetActiveSafe(result == TargetTypeFlag.Sub);
        E.SetToggle(_toggle, result != TargetTypeFlag.None);
    }

    protected override void OnEnable()
    {
        Set(TargetTypeFlag.None);
        (_isReady, _isDirty) = (false, true);
        UIManager.Instance.OnUpdate += OnFrame;
    }

    protected override void OnDisable()
    {
        UIManager.Instance.OnUpdate -= OnFrame;
        Unsubscribe();
    }

    private void OnFrame()
    {
        if (_isReady && !_isDirty || !Main.IsSystemReady || !UIManager.Instance.IsSafety) return;
        if (!_isReady)
        {
            _isReady = true;
            Subscribe();
        }
        _isDirty = false;
        Refresh();
    }

    private void Subscribe()
    {
        Unsubscribe();
        (_save, _missions) = (UserData.Data, UserData.Data.Mission);
        MainManager.Instance.OnRedDotUpdate += MarkDirty;
        MainManager.Instance.OnMainEventChanged += MarkDirty;
        MainManager.Instance.OnCloseUIReward += MarkDirty;
        MainManager.Instance.OnNoticeRead += MarkDirty;
        MonetizationManager.OnPurchased += MarkDirty;
        UIManager.Instance.OnTimeSeconds += OnTimeSeconds;
        _save.OnUnlockedContentsChanged += MarkDirty;
        _save.OnTutorialChanged += OnTutorialChanged;
        _save.OnStateChanged += OnStateChanged;
        _save.OnNumberStateChanged += OnNumberStateChanged;
        _save.OnChaosChamberUnlockStateChanged += OnPlaceChanged;
        _save.OnNetworkHubConnectionStateChanged += OnPlaceChanged;
        _missions.OnGetReward += OnGetReward;
    }

    private void Unsubscribe()
    {
        if (_save is not { } save) return;
        MainManager.Instance.OnRedDotUpdate -= MarkDirty;
        MainManager.Instance.OnMainEventChanged -= MarkDirty;
        MainManager.Instance.OnCloseUIReward -= MarkDirty;
        MainManager.Instance.OnNoticeRead -= MarkDirty;
        MonetizationManager.OnPurchased -= MarkDirty;
        UIManager.Instance.OnTimeSeconds -= OnTimeSeconds;
        save.OnUnlockedContentsChanged -= MarkDirty;
        save.OnTutorialChanged -= OnTutorialChanged;
        save.OnStateChanged -= OnStateChanged;
        save.OnNumberStateChanged -= OnNumberStateChanged;
        save.OnChaosChamberUnlockStateChanged -= OnPlaceChanged;
        save.OnNetworkHubConnectionStateChanged -= OnPlaceChanged;
        _missions!.OnGetReward -= OnGetReward;
        (_save, _missions) = (null, null);
    }

    private void OnTimeSeconds()
    {
        if (++_time <= Period) return;
        (_time, _isDirty) = (0, true);
    }

    private void OnTutorialChanged(int id) => MarkDirty();
    private void OnStateChanged(string id) => MarkDirty();
    private void OnNumberStateChanged(long id) => MarkDirty();
    private void OnPlaceChanged(UserData.IReadOnlyGameData data) => MarkDirty();
    private void OnGetReward(int id, int stage) => MarkDirty();
}

using Engine;

namespace HollowLantern;

/// <summary>Shows parts of a screen only while contents, mode, tutorial and remembered states allow it.</summary>
public sealed class ContentsChecker : GameContentsUI
{
    /// <summary>Steps of a tutorial between which the parts show; without steps, only before the tutorial began.</summary>
    public sealed class TutorialSetting
    {
        public ToggleValue<int> Id, StepMin, StepMax;

        internal bool Holds()
        {
            if (!Id.IsEnabled || PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked) return true;
            if (!StepMin.IsEnabled && !StepMax.IsEnabled) return !UserData.Data.TryGetTutorial(Id.Value, out _);
            var step = UserData.Data.GetTutorialStep(Id.Value);
            return (!StepMin.IsEnabled || step >= StepMin.Value) && (!StepMax.IsEnabled || step <= StepMax.Value);
        }
    }

    /// <summary>What the save must remember: all of the first, and one of the second if there are any.</summary>
    public sealed class StateSetting
    {
        public StateInfo[] AndCondition = [];
        public StateInfo[] OrCondition = [];

        internal bool Holds() =>
            Array.TrueForAll(AndCondition, static state => state.Holds()) && (OrCondition.Length == 0 || Array.Exists(OrCondition, static state => state.Holds()));
    }

    public sealed class StateInfo
    {
        public string Id = "";
        public long Value;

        internal bool Holds() => UserData.Data.GetStateValue(Id.Trim()) == Value;
    }

    /// <summary>All of them must be unlocked.</summary>
    [Field] private ContentsType[] _contentsTypes = [];

    /// <summary>None stands for any.</summary>
    [Field] private MasterGameModeType[] _gameModes = [];
    [Field] private TutorialSetting? _tutorial;
    [Field] private StateSetting? _state;
    [Field] private ToggleComponent? _toggle;
    [Field] private SceneObject[] _objects = [];

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _data = null!;
    private bool _isChanged;

    /// <summary>What the last look found.</summary>
    public bool IsValid { get; private set; }

    /// <summary>Looks again, and shows or hides the parts.</summary>
    public void Refresh()
    {
        _isChanged = false;
        IsValid = Check();
        E.SetToggle(_toggle, IsValid);
        E.SetActive(_objects, IsValid);
    }

    public bool Check() =>
        Array.TrueForAll(_contentsTypes, UserData.Data.IsUnlockedContents)
        && (_gameModes.Length == 0 || _gameModes.Contains(GameManager.Instance.GameMode))
        && _tutorial?.Holds() != false
        && _state?.Holds() != false;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        Refresh();
    }

    protected override void OnStart() => Refresh(Game);

    protected override void OnEnable()
    {
        base.OnEnable();
        _data = UserData.Data;
        _data.OnUnlockedContentsChanged += MarkChanged;
        _data.OnTutorialChanged += OnTutorialChanged;
        _data.OnStateChanged += OnStateChanged;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _data.OnUnlockedContentsChanged -= MarkChanged;
        _data.OnTutorialChanged -= OnTutorialChanged;
        _data.OnStateChanged -= OnStateChanged;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_isChanged) Refresh();
    }

    /// <summary>Many contents open at once: it looks when all of them have.</summary>
    private void MarkChanged() => _isChanged = true;
    private void OnTutorialChanged(int id) => MarkChanged();
    private void OnStateChanged(string id) => MarkChanged();
}

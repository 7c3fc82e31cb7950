using Engine;

namespace HollowLantern;

/// <summary>
/// Shows the player one thing and waits until he has done it, or until one of the steps inside it is done. What came before
/// it began doesn't count.
/// </summary>
public partial class TutorialStep : UIComponent
{
    /// <summary>Held by any step that blocks taps, until another one frees them.</summary>
    private static readonly object _interactionKey = new();

    /// <summary>The step is passed over once the player's progress is this far.</summary>
    [Field] private ToggleValue<int> _skipStep;

    /// <summary>The player's progress when the step begins, and when it is done.</summary>
    [Field] private ToggleValue<int> _activateStep, _doneStep;

    /// <summary>What it counts, and how often that must happen.</summary>
    [Field] private string _eventKey = "";
    [Field] private int _eventCount = 1;

    /// <summary>Seconds that it lasts at least.</summary>
    [Field] private float _wait;

    /// <summary>Whether taps are heard from here on. Another step must free them again.</summary>
    [Field] private ToggleValue<bool> _interaction;

    private TutorialStep[] _subSteps = [];
    private double _time;
    private int _eventInvokeCount;

    public bool IsActive { get; private set; }
    public int TutorialId { get; private set; }

    /// <summary>It waits for somebody who isn't there.</summary>
    internal virtual bool IsUnattended => Array.Exists(_subSteps, static step => step.Exists() && step.IsUnattended);

    public virtual void Activate(int tutorialId)
    {
        (IsActive, TutorialId) = (true, tutorialId);
        _subSteps = Below(Object);
        _isPraised = false;
        ShowBubble();
        _time = App.Clock.UnscaledTime;
        Save(_activateStep);
        if (_interaction.IsEnabled) UIManager.Instance.SetInteraction(_interactionKey, _interaction.Value);
        OnActivate();
        Object.SetActive(true);
        foreach (var step in _subSteps) step.Activate(tutorialId);
    }

    public virtual void OnActivate() { }

    public virtual void Deactivate()
    {
        if (!IsActive) return;
        IsActive = false;
        HideBubble();
        OnDeactivate();
        Object.SetActive(false);
        foreach (var step in _subSteps)
            if (step.Exists()) step.Deactivate();
    }

    public virtual void OnDeactivate() { }

    public virtual bool IsDone()
    {
        foreach (var step in _subSteps)
            if (step.Exists() && step.IsDone()) return true;
        return App.Clock.UnscaledTime >= _time + _wait && _eventInvokeCount >= _eventCount;
    }

    public virtual void OnDone()
    {
        if (HasHeard) Praise();
        Deactivate();
        Save(_doneStep);
    }

    public virtual void OnEvent()
    {
        _eventInvokeCount++;
        RefreshTagMessage();
    }

    public bool IsSkip(int tutorialId) => _skipStep.IsEnabled && UserData.Data.GetTutorialStep(tutorialId) >= _skipStep.Value;

    /// <summary>The steps right below an object, hidden ones too.</summary>
    internal static TutorialStep[] Below(SceneObject at) => [.. at.Children.Select(static child => child.Get<TutorialStep>()).OfType<TutorialStep>()];

    internal static void ReleaseInteraction() => UIManager.Instance.SetInteraction(_interactionKey, true);

    protected override void OnEnable() => TutorialManager.OnEvent += OnTutorialEvent;

    protected override void OnDisable()
    {
        Deactivate();
        TutorialManager.OnEvent -= OnTutorialEvent;
    }

    protected override void OnUpdate() => RefreshBubble();

    private void OnTutorialEvent(string key)
    {
        if (_eventKey == key) OnEvent();
    }

    private void Save(in ToggleValue<int> step)
    {
        if (step.IsEnabled) UserData.Data.SetTutorial(new() { Id = TutorialId, Step = step.Value });
    }
}

using Engine;

namespace HollowLantern;

// The lantern spirit says what the step is about. It is there while the control can be used, and goes with it.
public partial class TutorialStep
{
    /// <summary>Seconds between two looks at the control, and how long it may be gone before the bubble goes too: gold comes and goes around a price.</summary>
    private const double Look = 0.1, Patience = 0.3;

    public sealed class BubbleSetting
    {
        [Field] public DirectionType Direction { get; set; }
        [Field(Names = "text")] public string? MessageKey { get; set; }
        [Field(Names = "text")] public string? SubMessageKey { get; set; }

        /// <summary>Gets how often it has happened, and how often it must.</summary>
        [Field(Names = "text")] public string? TagMessageKey { get; set; }
    }

    /// <summary>The <see cref="TutorialObject"/> that the bubble points at.</summary>
    [Field] private string _objectKey = "";

    /// <summary>When given, this step's control only leads to those: it is shown while one of them is there, but none in reach.</summary>
    [Field] private string[] _wayTo = [];
    [Field] private BubbleSetting _bubbleSetting = new();

    private HelpBubble? _bubble;
    private TutorialObject? _target;
    private double _nextLook, _lastSeen;
    private bool _isPraised;

    /// <summary>The player has done something for it.</summary>
    private bool HasHeard => _eventInvokeCount > 0 || Array.Exists(_subSteps, static step => step.Exists() && step.HasHeard);

    public virtual void RefreshTagMessage()
    {
        if (_bubble.Exists() && !string.IsNullOrEmpty(_bubbleSetting.TagMessageKey))
            _bubble.SetTagMessage(Localization.SafeFormat(_bubbleSetting.TagMessageKey.Trim(), _eventInvokeCount, _eventCount));
    }

    private void RefreshBubble()
    {
        if (!IsActive || _objectKey.Length == 0 || App.Clock.UnscaledTime < _nextLook) return;
        _nextLook = App.Clock.UnscaledTime + Look;
        if (!_bubble.Exists()) ShowBubble();
        else if (FindTarget() is { } target && target == _target) _lastSeen = App.Clock.UnscaledTime;
        else if (App.Clock.UnscaledTime - _lastSeen > Patience) HideBubble();
    }

    private void ShowBubble()
    {
        if (FindTarget() is not { } target || target.Transform is not RectTransform rect) return;
        (_target, _lastSeen) = (target, App.Clock.UnscaledTime);
        _bubble = UIManager.Instance.ShowHelpBubble(rect, _bubbleSetting.Direction, new HelpBubble.ViewData
        {
            Message = Text(_bubbleSetting.MessageKey), SubMessage = Text(_bubbleSetting.SubMessageKey), ConnectedObject = target.Object,
        });
        RefreshTagMessage();

        static string Text(string? key) => string.IsNullOrWhiteSpace(key) ? "" : Localization.Get(key.Trim());
    }

    private void HideBubble()
    {
        if (_bubble.Exists())
        {
            if (_isPraised) _bubble.HideHappily();
            else _bubble.Hide();
        }
        (_bubble, _target) = (null, null);
    }

    private void Praise()
    {
        _isPraised = true;
        foreach (var step in _subSteps)
            if (step.Exists()) step.Praise();
    }

    private TutorialObject? FindTarget() =>
        _objectKey.Length > 0 && TutorialManager.TryGetObject(_objectKey, out var found) && found.IsInReach
        && (_wayTo.Length == 0 || IsWayOpen()) ? found : null;

    private bool IsWayOpen()
    {
        var isThere = false;
        foreach (var key in _wayTo)
        {
            if (!TutorialManager.TryGetObject(key, out var goal)) continue;
            if (goal.IsInReach) return false;
            isThere = true;
        }
        return isThere;
    }
}

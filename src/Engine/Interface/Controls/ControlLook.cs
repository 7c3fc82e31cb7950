using System.Numerics;

namespace Engine;

/// <summary>Shows with sprites whether the control on the same object is pressed, off or written in.</summary>
[Requires(typeof(Image))]
public sealed class ControlLook : Component
{
    private const float OffAlpha = 0.5f;

    /// <summary>A field, since a copy may be made of a control that is off just now.</summary>
    [Field] private Sprite? _resting;

    private Selectable? _control;
    private bool _isDown, _looksOff;

    public Sprite? Pressed { get; set; }

    /// <summary>While the control's own switch is off. A block of the whole interface doesn't show.</summary>
    public Sprite? Off { get; set; }

    /// <summary>Shows it as if it were off. It takes taps all the same, and what lies on its face keeps its colours.</summary>
    public bool LooksOff
    {
        get => _looksOff;
        set
        {
            _looksOff = value;
            Show();
        }
    }

    /// <summary>While an input field has the keys.</summary>
    public Sprite? Focused { get; set; }

    /// <summary>What lies on the face: goes down with it, and pales while the control is off.</summary>
    public RectTransform? Face { get; set; }

    /// <summary>How far it goes down, in canvas units.</summary>
    public float Depth { get; set; }

    protected override void OnCreate()
    {
        _resting ??= Get<Image>()!.Sprite;
        _control = Get<Selectable>();
        if (_control is not null) _control.StateChanged += Show;
        Show();
    }

    protected override void OnDestroy()
    {
        if (_control is not null) _control.StateChanged -= Show;
    }

    private void Show()
    {
        if (_control is null || Get<Image>() is not { } image) return;
        var special = _looksOff || !_control.IsInteractable ? Off : _control is InputField { IsFocused: true } ? Focused : _control.IsPressed ? Pressed : null;
        image.Sprite = special ?? _resting;
        if (!Face.Exists()) return;
        if (_isDown != _control.IsPressed)
        {
            _isDown = _control.IsPressed;
            Face.AnchoredPosition += new Vector2(0f, _isDown ? -Depth : Depth);
        }
        if (Face.Get<CanvasGroup>() is { } group) group.Alpha = _control.IsInteractable ? 1f : OffAlpha;
        else if (!_control.IsInteractable) Face.Object.Add<CanvasGroup>().Alpha = OffAlpha;
    }
}

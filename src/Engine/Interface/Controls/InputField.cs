namespace Engine;

/// <summary>
/// One line that the player writes. It takes the keys from a tap on it, or from <see cref="Focus"/>, until Enter, Escape
/// or a tap elsewhere; Escape then isn't the back key.
/// </summary>
public partial class InputField : Selectable, IDrag
{
    private const double DoubleClickSeconds = 0.35;

    [Field(Name = "change")] private WiredEvent<string> _wiredChange;
    [Field(Name = "submit")] private WiredEvent<string> _wiredSubmit;
    [Field(Name = "end")] private WiredEvent<string> _wiredEnd;

    private readonly TextEditor _editor = new();
    private double _pressedAt = double.MinValue;

    /// <summary>Shows what is written. It lies in a clip, since a long text moves under it.</summary>
    public Text? Line
    {
        get;
        set
        {
            field = value;
            PrepareLine();
        }
    }

    /// <summary>Active while nothing is written.</summary>
    public SceneObject? Placeholder { get; set; }

    /// <summary>The most characters that it takes; 0 is no limit.</summary>
    public int Limit { get => _editor.Limit; set => _editor.Limit = value; }

    public Color CaretColor { get; set; } = Color.Parse("#2090DD");

    public string Value
    {
        get => _editor.Text;
        set
        {
            if (_editor.Text == value) return;
            _editor.Text = value;
            if (Object is not null) ReportChange();
        }
    }

    /// <summary>Whether the player is writing here.</summary>
    public bool IsFocused => Object is not null && App.Keys.Focus == this;

    /// <summary>Asked first about every key that goes down: true keeps it from the field.</summary>
    public Func<Key, bool>? KeyTaker { get; set; }

    /// <summary>Raised with the text after every change, whoever made it.</summary>
    public event Action<string>? Changed;

    /// <summary>Raised with the text when the player presses Enter.</summary>
    public event Action<string>? Submitted;

    /// <summary>Raised with the text whenever writing ends, in whatever way.</summary>
    public event Action<string>? Ended;

    /// <summary>Begins writing, with all that stands there selected.</summary>
    public void Focus()
    {
        if (!IsLive || !AcceptsInput) return;
        _editor.SelectAll();
        TakeKeys();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!IsPressed) return;
        var isDouble = IsFocused && App.Clock.UnscaledTime - _pressedAt < DoubleClickSeconds;
        _pressedAt = App.Clock.UnscaledTime;
        if (isDouble) _editor.SelectWord(IndexAt(pointer));
        else _editor.MoveTo(IndexAt(pointer));
        TakeKeys();
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!IsPressed || !IsFocused) return;
        _editor.MoveTo(IndexAt(pointer), isSelecting: true);
        Show();
    }

    protected override void OnCreate()
    {
        PrepareLine();
        Show();
    }

    protected override void OnDisable()
    {
        if (IsFocused) App.Keys.Focus = null;
        base.OnDisable();
    }

    protected override void OnRectChange() => Show();

    private void PrepareLine()
    {
        if (Line.Exists()) (Line.IsRich, Line.IsWrapped, Line.IsSqueezed) = (false, false, false);
    }

    private int IndexAt(PointerEvent pointer) => Line.Exists() ? Line.IndexAt(pointer.PositionIn(Line.Transform)) : 0;

    private void TakeKeys()
    {
        App.Keys.Focus = this;
        Show();
        RaiseState();
    }

    private void ReportChange()
    {
        Show();
        _wiredChange.Invoke(Value);
        Changed.Raise(Value, App.Log);
    }
}

namespace Engine;

/// <summary>A switch with two states that a click turns over. A double click is one click.</summary>
public class Toggle : Selectable, IPointerClick
{
    [Field] private bool _isOn;
    [Field] private SceneObject? _onPart, _offPart;
    [Field(Name = "change")] private WiredEvent<bool> _wiredChange;

    /// <summary>Active while the toggle is on.</summary>
    public SceneObject? OnPart { get => _onPart; set { _onPart = value; Show(); } }

    /// <summary>Active while the toggle is off.</summary>
    public SceneObject? OffPart { get => _offPart; set { _offPart = value; Show(); } }

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value) return;
            _isOn = value;
            Show();
            _wiredChange.Invoke(value);
            if (Changed is not null) Changed.Raise(value, App.Log);
        }
    }

    /// <summary>Raised with the new state, whoever changed it.</summary>
    public event Action<bool>? Changed;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (AcceptsInput && !App.Pointer.IsDoubleClick) IsOn = !IsOn;
    }

    protected override void OnCreate() => Show();

    private void Show()
    {
        _onPart.OrNull()?.SetActive(_isOn);
        _offPart.OrNull()?.SetActive(!_isOn);
    }
}

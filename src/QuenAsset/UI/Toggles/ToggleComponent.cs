using Engine;

namespace QuenAsset;

/// <summary>A switch between two sets of objects: one is seen while it is on, the other while it is off.</summary>
public class ToggleComponent : Component
{
    [Field] private List<SceneObject> objectsOn = [];
    [Field] private List<SceneObject> objectsOff = [];
    [Field] private bool _isOn;

    public event Action<bool>? OnValueChanged;

    /// <summary>Setting what it is already does nothing.</summary>
    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (value != _isOn) SetValue(value);
        }
    }

    /// <summary>Shows and tells the value even if it is the same.</summary>
    public void SetValue(bool value)
    {
        SetValueWithoutNotify(value);
        OnValueChanged.SafeInvoke(value);
    }

    public void SetValueWithoutNotify(bool value)
    {
        _isOn = value;
        Refresh();
    }

    public void Toggle() => IsOn = !IsOn;

    protected virtual void Refresh()
    {
        E.SetActive(objectsOn, _isOn);
        E.SetActive(objectsOff, !_isOn);
    }

    protected override void OnEnable() => Refresh();
}

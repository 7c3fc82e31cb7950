using Engine;

namespace HollowLantern;

/// <summary>Where an element flies to when it is gained.</summary>
public readonly record struct UIElementTargetInfo(ElementId ElementId, Transform? Target);

/// <summary>Has what is gained of an element fly here while it is live.</summary>
public class UIElementTarget : Component
{
    /// <summary>Its own place, if it names no other.</summary>
    [Field] private UIElementTargetInfo _info;

    private bool _isRegistered;

    /// <summary>Known while it is live, and still when the manager goes first.</summary>
    private protected UIManager Manager { get; private set; } = null!;

    public UIElementTargetInfo Info
    {
        get => _info;
        set
        {
            if (_isRegistered) Manager.UnregisterElementTarget(_info);
            _info = value;
            if (_isRegistered) Manager.RegisterElementTarget(_info);
        }
    }

    protected override void OnEnable()
    {
        if (!_info.Target.Exists()) _info = _info with { Target = Transform };
        Manager = UIManager.Instance;
        Manager.RegisterElementTarget(_info);
        _isRegistered = true;
    }

    protected override void OnDisable()
    {
        Manager.UnregisterElementTarget(_info);
        _isRegistered = false;
    }
}

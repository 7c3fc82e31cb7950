using Engine;

namespace QuenAsset;

/// <summary>Shows a controller while its own object is there, and hides it with it.</summary>
public sealed class TweenControllerSwitch : Component
{
    [Field] private TweenController? _tweenController;

    /// <summary>Without a way in or out.</summary>
    [Field] public bool IsImmediately { get; set; }

    /// <summary>The other way round.</summary>
    [Field] public bool IsReversed { get; set; }

    protected override void OnEnable() => Set(!IsReversed);
    protected override void OnDisable() => Set(IsReversed);

    private void Set(bool isShow)
    {
        if (_tweenController.Exists()) _tweenController.Set(isShow, IsImmediately);
    }
}

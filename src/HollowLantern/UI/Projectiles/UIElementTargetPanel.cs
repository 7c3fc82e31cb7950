using Engine;

namespace HollowLantern;

/// <summary>Such a place that is seen only while something flies to it.</summary>
public sealed class UIElementTargetPanel : UIElementTarget
{
    [Field] private TweenController _tweenController = null!;

    protected override void OnEnable()
    {
        base.OnEnable();
        Manager.OnAnimatingCurrencyChanged += Follow;
        if (_tweenController.Exists()) _tweenController.HideImmediately();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Manager.OnAnimatingCurrencyChanged -= Follow;
    }

    private void Follow(ElementId elementId, int? id, LargeNumber value)
    {
        if (!Info.ElementId.CheckOnlyValidData(elementId) || !_tweenController.Exists()) return;
        var isMine = value > LargeNumber.Zero && Manager.GetElementTarget(elementId).Target == Info.Target;
        _tweenController.Set(isMine, isImmediately: false);
    }
}

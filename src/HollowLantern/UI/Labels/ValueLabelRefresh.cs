using Engine;

namespace HollowLantern;

/// <summary>Refreshes labels every second, for values that depend on the time.</summary>
public sealed class ValueLabelRefresh : Component
{
    [Field] private ValueLabel[] _labels = [];

    public void Refresh()
    {
        foreach (var label in _labels)
            if (label.Exists()) label.Refresh(isImmediately: false);
    }

    protected override void OnEnable() => UIManager.Instance.OnTimeSeconds += Refresh;
    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= Refresh;
}

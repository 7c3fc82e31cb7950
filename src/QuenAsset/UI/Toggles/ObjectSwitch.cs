using Engine;

namespace QuenAsset;

/// <summary>Lets other objects come and go with its own.</summary>
public sealed class ObjectSwitch : Component
{
    /// <summary>The moments at which it acts.</summary>
    [Flags]
    public enum ExecuteModeType { None = 0, Created = 1, Started = 2, Enabled = 4, Disabled = 8, All = -1 }

    [Field] private ExecuteModeType _executeMode = ExecuteModeType.All;
    [Field] private List<SceneObject> _targets = [];

    /// <summary>They are there while its own object isn't.</summary>
    [Field] private bool _reverse;

    /// <summary>Shows or hides the targets.</summary>
    public void Set(bool isEnabled) => E.SetActive(_targets, isEnabled);

    protected override void OnCreate() => Follow(ExecuteModeType.Created, Object.IsActiveSelf);
    protected override void OnStart() => Follow(ExecuteModeType.Started, Object.IsActiveSelf);
    protected override void OnEnable() => Follow(ExecuteModeType.Enabled, true);
    protected override void OnDisable() => Follow(ExecuteModeType.Disabled, false);

    private void Follow(ExecuteModeType moment, bool isThere)
    {
        if ((_executeMode & moment) != 0) Set(isThere != _reverse);
    }
}

using Engine;

namespace QuenAsset;

/// <summary>Shows and switches things by the state that a panel is in.</summary>
public sealed class UIPanelState : Component
{
    [Field] private UIPanel? _uiPanel;
    [Field] private StateToggleInfo[] _stateToggles = [];

    /// <summary>What is on in some states and off in all others.</summary>
    public sealed class StateToggleInfo
    {
        [Field] public UIPanel.StateType[] States = [];
        [Field] public ToggleComponent[] Toggles = [];
        [Field] public SceneObject[] Objects = [];
    }

    public void Refresh()
    {
        if (!_uiPanel.Exists()) return;
        foreach (var info in _stateToggles)
        {
            var isOn = Array.IndexOf(info.States, _uiPanel.State) >= 0;
            E.SetToggle(info.Toggles, isOn);
            E.SetActive(info.Objects, isOn);
        }
    }

    protected override void OnEnable()
    {
        if (_uiPanel.Exists()) _uiPanel.OnStateChanged += OnStateChanged;
        Refresh();
    }

    protected override void OnDisable()
    {
        if (_uiPanel is not null) _uiPanel.OnStateChanged -= OnStateChanged;
    }

    private void OnStateChanged(UIPanel.StateType state) => Refresh();
}

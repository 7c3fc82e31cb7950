using Engine;

namespace QuenAsset;

/// <summary>A switch between any number of groups, by their keys: tabs, or the states of a decoration.</summary>
public class ToggleGroupComponent : Component
{
    /// <summary>What is on while the group's key is the value.</summary>
    public sealed class GroupData
    {
        public string Key = "";
        public List<ToggleComponent> Toggles = [];
        public List<SceneObject> OnObjects = [];
        public List<SceneObject> OffObjects = [];
    }

    /// <summary>A value that has no group of its own and takes that of another.</summary>
    public sealed class FallBackData
    {
        public string Key = "";
        public string Fallback = "";
    }

    [Field] private List<GroupData> _groups = [];
    [Field] private List<FallBackData> _fallbacks = [];
    [Field] private string? _value;

    /// <summary>Only the chosen group touches its objects; those of the others stay as they are.</summary>
    [Field] private bool _individualMode;

    private Dictionary<string, string>? _fallbackMap;

    public event Action<string?>? OnValueChanged;

    /// <summary>Setting what it is already does nothing.</summary>
    public string? Value
    {
        get => _value;
        set
        {
            if (value == _value) return;
            SetValueWithoutNotify(value);
            OnValueChanged.SafeInvoke(value);
        }
    }

    public void SetValueWithoutNotify(string? value)
    {
        _value = value;
        Refresh();
    }

    /// <summary>Has a toggle on while the value is the given one.</summary>
    public void Add(string key, ToggleComponent toggle)
    {
        var group = _groups.Find(group => group.Key == key);
        if (group is null) _groups.Add(group = new() { Key = key });
        if (!group.Toggles.Contains(toggle)) group.Toggles.Add(toggle);
        E.SetToggle(toggle, Resolve(_value) == key);
    }

    protected virtual void Refresh()
    {
        var key = Resolve(_value);
        foreach (var group in _groups)
        {
            var isChosen = group.Key == key;
            E.SetToggle(group.Toggles, isChosen);
            if (_individualMode && !isChosen) continue;
            E.SetActive(group.OnObjects, isChosen);
            E.SetActive(group.OffObjects, !isChosen);
        }
    }

    protected override void OnEnable() => Refresh();

    private string? Resolve(string? value)
    {
        if (value is null || _fallbacks.Count == 0) return value;
        if (_fallbackMap is null)
        {
            _fallbackMap = [];
            foreach (var (key, fallback) in _fallbacks.Select(static f => (f.Key, f.Fallback)))
                if (key.Length > 0) _fallbackMap[key] = fallback;
        }
        return _fallbackMap.GetValueOrDefault(value, value);
    }
}

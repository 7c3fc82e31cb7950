using Engine;

namespace QuenAsset;

/// <summary>Shows objects exactly while others are there: all of them, or at least one.</summary>
public sealed class ObjectActivator : Component
{
    public enum ConditionMode { And = 0, Or = 1 }

    [Field] private ConditionMode _condition;

    /// <summary>Only their own switches count, not those above.</summary>
    [Field] private List<SceneObject> _checkList = [];

    [Field] private List<SceneObject> _targets = [];

    /// <summary>Shows them while the condition does not hold.</summary>
    [Field] private bool _reverse;

    private bool _isInit;
    private bool[] _cachedStates = [];
    private bool _lastResult;

    /// <summary>Holds until one of the watched objects comes or goes.</summary>
    public void Set(bool isEnabled)
    {
        if (isEnabled == _lastResult) return;
        _lastResult = isEnabled;
        E.SetActive(_targets, isEnabled);
    }

    protected override void OnEnable() => Check();
    protected override void OnUpdate() => Check();

    private void Check()
    {
        if (!_isInit) Init();
        else if (ReadStates() || _cachedStates.Length == 0) Set(Evaluate());
    }

    private void Init()
    {
        _isInit = true;
        _cachedStates = new bool[_checkList.Count];
        ReadStates();
        _lastResult = Evaluate();
        E.SetActive(_targets, _lastResult);
    }

    /// <summary>True when one of them changed.</summary>
    private bool ReadStates()
    {
        var isChanged = false;
        for (var i = 0; i < _cachedStates.Length; i++)
        {
            var isThere = _checkList[i].Exists() && _checkList[i].IsActiveSelf;
            isChanged |= isThere != _cachedStates[i];
            _cachedStates[i] = isThere;
        }
        return isChanged;
    }

    private bool Evaluate()
    {
        var holds = _cachedStates.Length == 0 || (_condition == ConditionMode.And ? !_cachedStates.Contains(false) : _cachedStates.Contains(true));
        return holds != _reverse;
    }
}

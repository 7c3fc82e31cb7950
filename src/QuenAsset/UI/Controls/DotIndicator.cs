using Engine;

namespace QuenAsset;

/// <summary>One of the dots that count pages.</summary>
public sealed class Dot : Component
{
    [Field] private ToggleComponent? _toggle;

    public void Set(bool isEnabled) => E.SetToggle(_toggle, isEnabled);
}

/// <summary>A dot for each page, of which one is lit. What is missing is copied from the first dot below it.</summary>
public sealed class DotIndicator : UIComponent
{
    [Field] private int _count;
    [Field] private int _activeIndex;

    private readonly List<Dot> _dots = [];
    private bool _isInit;

    public int Count
    {
        get => _count;
        set
        {
            value = Math.Max(value, 0);
            if (value != _count) Set(value, _activeIndex);
        }
    }

    public int ActiveIndex
    {
        get => _activeIndex;
        set
        {
            if (value != _activeIndex) Set(_count, value);
        }
    }

    public void Set(int count, int activeIndex)
    {
        (_count, _activeIndex) = (count, activeIndex);
        Refresh();
    }

    public void Refresh()
    {
        if (!_isInit) Object.GetAllBelow(_dots, includeInactive: true);
        _isInit = true;
        if (_dots.Count == 0) return;
        while (_dots.Count < _count) _dots.Add(Scene.Instantiate(_dots[0], _dots[0].Object.Parent));
        for (var i = 0; i < _dots.Count; i++)
        {
            if (i < _count) _dots[i].Set(i == _activeIndex);
            _dots[i].Object.SetActive(i < _count);
        }
    }

    protected override void OnCreate() => Refresh();
}

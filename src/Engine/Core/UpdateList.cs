namespace Engine;

/// <summary>
/// The components that want one call per frame, in the order in which they became live. They may come and go
/// while the list is walked: a newcomer waits for the next frame, one that left gets no call.
/// </summary>
internal sealed class UpdateList(Func<Component, int> slotOf, Action<Component, int> setSlot)
{
    private Component?[] _items = new Component?[64];
    private int _count, _holes;
    private bool _isRunning;

    public void Add(Component component)
    {
        if (slotOf(component) >= 0) return;
        if (_count == _items.Length) Array.Resize(ref _items, _count * 2);
        setSlot(component, _count);
        _items[_count++] = component;
    }

    public void Remove(Component component)
    {
        var slot = slotOf(component);
        if (slot < 0) return;
        setSlot(component, -1);
        _items[slot] = null;
        _holes++;
    }

    public void Run(Scene scene, Action<Component> hook)
    {
        if (_isRunning) return;
        _isRunning = true;
        var count = _count;
        for (var i = 0; i < count; i++)
            if (_items[i] is { IsStarted: true } component) scene.Run(component, hook);
        _isRunning = false;
        if (_holes > 0) Close();
    }

    private void Close()
    {
        var to = 0;
        for (var from = 0; from < _count; from++)
        {
            if (_items[from] is not { } component) continue;
            if (to != from)
            {
                _items[to] = component;
                setSlot(component, to);
            }
            to++;
        }
        Array.Clear(_items, to, _count - to);
        (_count, _holes) = (to, 0);
    }
}

namespace HollowLantern;

/// <summary>What comes onto the field, is stepped there and leaves it.</summary>
public interface IFieldElement : IPoolable
{
    bool IsValid { get; }
    void Process(float deltaTime);

    /// <summary>Ends it now. It stays in the game's list until that is stepped.</summary>
    bool Deactivate();

    /// <summary>It has left the list and may be used again.</summary>
    void OnRemoved();
}

/// <summary>
/// Elements of one kind that are on the field, in the order in which they came. New ones may join at any time, also while
/// the list is stepped: then they have their first step at once.
/// </summary>
internal sealed class FieldList<T>(Action<T>? onLeave = null) where T : GameElement, IFieldElement
{
    private readonly List<T> _elements = [];
    private readonly List<T> _leaving = [];

    public IReadOnlyList<T> Elements => _elements;

    public void Add(T element) => _elements.Add(element);

    /// <summary>Steps what is valid; what isn't leaves afterwards, all at once.</summary>
    public void Process(float deltaTime)
    {
        for (var i = 0; i < _elements.Count; i++)
        {
            var element = _elements[i];
            if (element.IsValid) element.Process(deltaTime);
            else _leaving.Add(element);
        }
        if (_leaving.Count == 0) return;

        var (stay, next) = (0, 0);
        for (var i = 0; i < _elements.Count; i++)
            if (next < _leaving.Count && _elements[i] == _leaving[next]) next++;
            else _elements[stay++] = _elements[i];
        _elements.RemoveRange(stay, _elements.Count - stay);
        Release();
    }

    /// <summary>Takes everything off the field.</summary>
    /// <param name="isDeactivating">Else they just go, as when the whole scene ends.</param>
    public void Clear(bool isDeactivating = true)
    {
        if (isDeactivating)
            for (var i = 0; i < _elements.Count; i++) _elements[i].Deactivate();
        _leaving.AddRange(_elements);
        _elements.Clear();
        Release();
    }

    private void Release()
    {
        foreach (var element in _leaving)
        {
            onLeave?.Invoke(element);
            element.OnRemoved();
            element.Pool?.TakeBack(element);
        }
        _leaving.Clear();
    }
}

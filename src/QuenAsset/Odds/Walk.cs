namespace QuenAsset;

/// <summary>Walks over a sequence for "foreach": lists by position, which needs no enumerator on the heap.</summary>
internal ref struct Walk<T>(IEnumerable<T> sequence)
{
    private readonly IList<T>? _list = sequence as IList<T>;
    private readonly IReadOnlyList<T>? _view = sequence is IList<T> ? null : sequence as IReadOnlyList<T>;
    private readonly IEnumerator<T>? _others = sequence is IList<T> or IReadOnlyList<T> ? null : sequence.GetEnumerator();
    private int _index = -1;

    public readonly Walk<T> GetEnumerator() => this;

    public readonly T Current => _list is not null ? _list[_index] : _view is not null ? _view[_index] : _others!.Current;

    public bool MoveNext() => _others?.MoveNext() ?? ++_index < (_list?.Count ?? _view!.Count);

    public readonly void Dispose() => _others?.Dispose();
}

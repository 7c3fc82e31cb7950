namespace QuenAsset;

/// <summary>Remembers what a getter answered last and reports when it answers differently.</summary>
public sealed class CheckValue<T>(Func<T> valueFunc, Action<T>? onUpdate)
{
    private readonly Func<T> _valueFunc = valueFunc ?? throw new ArgumentNullException(nameof(valueFunc));

    public T? Value { get; private set; }

    /// <summary>Asks once. True when the answer is new; the callback has run then.</summary>
    public bool Update()
    {
        var value = _valueFunc();
        if (EqualityComparer<T>.Default.Equals(value, Value)) return false;
        Value = value;
        onUpdate?.Invoke(value);
        return true;
    }
}

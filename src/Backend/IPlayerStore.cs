using System.Globalization;

namespace Backend;

/// <summary>Values by key, of the signed-in player.</summary>
public interface IPlayerStore
{
    /// <summary>Writes all of them or none. Other keys stay.</summary>
    /// <param name="expected">A number that must still be there as it was last seen, or the store refuses: another game has written meanwhile. One that is gone is no hindrance.</param>
    /// <exception cref="StoreException"/>
    Task Save(IReadOnlyDictionary<string, StoredValue> values, ExpectedNumber? expected = null);

    /// <summary>Those of the keys that exist. Null when the service answers with nothing at all.</summary>
    /// <exception cref="StoreException"/>
    Task<IReadOnlyDictionary<string, StoredValue>?> Load(IEnumerable<string> keys);

    /// <summary>A key that doesn't exist is none to worry about.</summary>
    /// <exception cref="StoreException"/>
    Task Delete(string key);
}

/// <param name="Value">Null when the key didn't exist.</param>
public readonly record struct ExpectedNumber(string Key, long? Value);

/// <summary>A text, bytes or a number. It reads back as what was written, and as the others where that has a meaning.</summary>
public sealed class StoredValue
{
    private StoredValue(object value) => Value = value;

    /// <summary>A string, byte[], long or decimal.</summary>
    internal object Value { get; }

    public static implicit operator StoredValue(string text) => new(text);
    public static implicit operator StoredValue(byte[] bytes) => new(bytes);
    public static implicit operator StoredValue(long number) => new(number);
    public static implicit operator StoredValue(decimal number) => new(number);

    /// <summary>Bytes as Base64.</summary>
    public string AsText() => Value switch
    {
        string text => text,
        byte[] bytes => Convert.ToBase64String(bytes),
        var number => Convert.ToString(number, CultureInfo.InvariantCulture)!,
    };

    /// <summary>A text is read as Base64, so an empty one gives no bytes.</summary>
    /// <exception cref="FormatException">It holds no bytes.</exception>
    public byte[] AsBytes() => Value as byte[] ?? Convert.FromBase64String(AsText());

    /// <exception cref="FormatException">It holds no whole number.</exception>
    public long AsNumber() => Value switch
    {
        long number => number,
        _ => long.Parse(AsText(), CultureInfo.InvariantCulture),
    };

    public decimal AsDecimal() => decimal.Parse(AsText(), CultureInfo.InvariantCulture);
}

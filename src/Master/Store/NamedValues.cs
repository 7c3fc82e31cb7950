using System.Globalization;
using System.Reflection;
using Google.FlatBuffers;

namespace MasterData;

/// <summary>
/// Reads tables and their fields by name, for texts that show numbers of the game. Nothing but master data can be reached:
/// an owner is the root or a row, and a name is that of a table or a field.
/// </summary>
public static class NamedValues
{
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance;
    private const NumberStyles Number = NumberStyles.Integer | NumberStyles.AllowDecimalPoint | NumberStyles.AllowExponent;

    /// <summary>"WeaponMap" of the root, "Name" of a row; null when there is none.</summary>
    public static object? Read(object? owner, string name) =>
        IsMasterData(owner) && name != nameof(MasterText.ByteBuffer) ? owner!.GetType().GetProperty(name, Own)?.GetValue(owner) : null;

    /// <summary>
    /// The row of a map with a key, or an item of a list field; null when there is none. What has no keys is given as it is.
    /// </summary>
    /// <exception cref="IndexOutOfRangeException">The list is shorter.</exception>
    public static object? Read(object? owner, string name, string key)
    {
        var isNumber = int.TryParse(key, Number, CultureInfo.InvariantCulture, out var number);
        if (Read(owner, name) is { } value) return value is IRowMap map ? map.Find(isNumber ? number : key) : value;
        if (Read(owner, name + "Length") is not int length || owner!.GetType().GetMethod(name, Own, [typeof(int)]) is not { } item) return null;
        return number >= 0 && number < length ? item.Invoke(owner, [number]) : throw new IndexOutOfRangeException($"{name} has {length} items, not {key}.");
    }

    private static bool IsMasterData(object? owner) => owner is M.Root or IFlatbufferObject { ByteBuffer: not null };
}

/// <summary>A table whose rows are found by a number or a text, whichever its keys are.</summary>
internal interface IRowMap
{
    object? Find(object key);
}

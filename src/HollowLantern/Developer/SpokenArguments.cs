/*
 * Turns words into the argument array for a method found by reflection. Read walks the parameters
 * in order: some types are filled in by Own, by-ref ones get an empty place, and the rest take one
 * word each through TryRead or fall back on their default. TryRead and ReadPackedId call each
 * other for values made of two parts. A null from Read means that the words don't fit, which lets
 * SpokenCall go on to the next overload.
 */
using System.Globalization;
using System.Reflection;

namespace HollowLantern;

/// <summary>Words as the arguments of an operation, for commands and scripts. "8001.Rare" is an item of a grade.</summary>
public static class SpokenArguments
{
    /// <summary>
    /// Nothing when the words don't fit. A text at the end takes all that is left. What no words can give, such as the save
    /// itself, the operation gets without asking.
    /// </summary>
    public static object?[]? Read(MethodInfo method, IEnumerable<string> words)
    {
        var (given, arguments) = (new Queue<string>(words), new List<object?>());
        var parameters = method.GetParameters();
        foreach (var parameter in parameters)
        {
            if (Own(parameter.ParameterType) is { } own) arguments.Add(own);
            else if (parameter.ParameterType.IsByRef) arguments.Add(null);
            else if (given.TryDequeue(out var word))
            {
                if (parameter.ParameterType == typeof(string) && parameter == parameters[^1])
                {
                    word = string.Join(' ', given.Prepend(word));
                    given.Clear();
                }
                if (!TryRead(word, parameter.ParameterType, out var value)) return null;
                arguments.Add(value);
            }
            else if (parameter.HasDefaultValue) arguments.Add(parameter.DefaultValue);
            else return null;
        }
        // Words left over count as a mismatch, so that a shorter overload doesn't swallow a longer
        // command.
        return given.Count == 0 ? [.. arguments] : null;
    }

    private static object? Own(Type type) =>
        type == typeof(UserData) ? UserData.Data
        : type == typeof(RewardResultInfo) ? new RewardResultInfo()
        : type == typeof(UpgradeStatus) ? GameManager.Instance.Game?.UpgradeStatus
        : null;

    private static bool TryRead(string word, Type type, out object? value)
    {
        value = null;
        try
        {
            // Enums come first because they are IConvertible as well, yet ChangeType can't make
            // one from a text. The invariant culture reads "0.5" alike on every machine.
            value = type switch
            {
                { IsEnum: true } => Enum.Parse(type, word, ignoreCase: true),
                _ when type == typeof(LargeNumber) => LargeNumber.Parse(word),
                _ when type == typeof(ElementInfo) => J.Decode<ElementInfo>(word),
                _ when type == typeof(ElementId) => J.Decode<ElementId>(word),
                _ when typeof(IConvertible).IsAssignableFrom(type) => Convert.ChangeType(word, type, CultureInfo.InvariantCulture),
                _ => ReadPackedId(word, type),
            };
        }
        catch (Exception e) when (e is FormatException or ArgumentException or OverflowException or PayloadException)
        {
            // Only the errors of unreadable words become a mismatch; anything else goes on to the
            // caller.
            return false;
        }
        return value is not null;
    }

    private static object? ReadPackedId(string word, Type type)
    {
        var parts = word.Split('.');
        // Only two parts are accepted: "8001.Rare" looks for a public constructor with two
        // parameters and reads "8001" and "Rare" by their types. A word without a point finds none
        // and doesn't fit.
        var constructor = type.GetConstructors().FirstOrDefault(constructor => constructor.GetParameters().Length == parts.Length && parts.Length == 2);
        if (constructor is null) return null;
        var values = constructor.GetParameters().Select((parameter, i) => TryRead(parts[i], parameter.ParameterType, out var value) ? value : null).ToArray();
        return values.Contains(null) ? null : constructor.Invoke(values);
    }
}

using Engine;
using Newtonsoft.Json;

namespace QuenAsset;

public interface IToggleValue
{
    bool IsEnabled { get; }
}

public interface IToggleValue<out T> : IToggleValue
{
    T Value { get; }
}

/// <summary>A setting that may not apply. What it would be is kept, and saved, all the same.</summary>
[JsonObject(MemberSerialization.OptIn)]
public struct ToggleValue<T> : IToggleValue<T>, IWritten<ToggleValue<T>>
{
    [JsonProperty("e")] public bool IsEnabled;
    [JsonProperty("v")] public T Value;

    readonly bool IToggleValue.IsEnabled => IsEnabled;
    readonly T IToggleValue<T>.Value => Value;

    /// <summary>In templates the value alone, which switches it on; an empty text leaves it off.</summary>
    static ToggleValue<T> IWritten<ToggleValue<T>>.Read(Given given)
    {
        var current = given.Current is ToggleValue<T> toggle ? toggle.Value : default;
        return given.IsText(out var text) && text.Length == 0 ? default : new() { IsEnabled = true, Value = given.Read(current)! };
    }
}

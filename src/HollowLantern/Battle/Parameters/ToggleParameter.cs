using Engine;

namespace HollowLantern;

/// <summary>A value to tune that may not apply. Copies share what it would be.</summary>
public struct ToggleParameter : IToggleValue<ParameterValue>, IWritten<ToggleParameter>
{
    public bool IsEnabled;
    public ParameterValue Value;

    public ToggleParameter(ParameterValue value) => Value = value;
    public ToggleParameter(object? value) : this(new ParameterValue(value)) { }

    readonly bool IToggleValue.IsEnabled => IsEnabled;
    readonly ParameterValue IToggleValue<ParameterValue>.Value => Value;

    /// <summary>Missing while it is off.</summary>
    public readonly GenericValue? Get() => IsEnabled ? Value?.Get() : null;

    public readonly ToggleParameter Copy() => this;
    public readonly void ClearCache() => Value?.ClearCache();

    /// <summary>In templates the value alone, which switches it on; an empty text leaves it off.</summary>
    static ToggleParameter IWritten<ToggleParameter>.Read(Given given) =>
        given.Text.Length == 0 ? new() { Value = new() } : new() { IsEnabled = true, Value = given.Read<ParameterValue>()! };
}

namespace HollowLantern;

/// <summary>A value to tune under a name of its own.</summary>
public sealed class Parameter
{
    [NullError] public string Name = "";
    public ParameterValue? Value;

    public GenericValue? Get() => Value?.Get();
    public Parameter Copy() => new() { Name = Name, Value = Value?.Copy() };
    public void ClearCache() => Value?.ClearCache();
    public override string ToString() => $"Name: {Name}, Value: {Value}";
}

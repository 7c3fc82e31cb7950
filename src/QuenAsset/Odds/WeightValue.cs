using Newtonsoft.Json;

namespace QuenAsset;

/// <summary>An entry of a table of odds.</summary>
public interface IWeightValue
{
    float Weight { get; }
}

public interface IWeightValue<out T> : IWeightValue
{
    T Value { get; }
}

/// <summary>An entry of a table of exact odds, as gachas and rewards need them.</summary>
public interface IDecWeightValue
{
    decimal Weight { get; }
}

public interface IDecWeightValue<out T> : IDecWeightValue
{
    T Value { get; }
}

[JsonObject(MemberSerialization.OptIn)]
public struct WeightValue<T> : IWeightValue<T>
{
    [JsonProperty("v")] public T Value;
    [JsonProperty("w")] public float Weight;

    readonly T IWeightValue<T>.Value => Value;
    readonly float IWeightValue.Weight => Weight;
}

public struct DecWeightValue<T> : IDecWeightValue<T>
{
    public T Value;
    public decimal Weight;

    readonly T IDecWeightValue<T>.Value => Value;
    readonly decimal IDecWeightValue.Weight => Weight;
}

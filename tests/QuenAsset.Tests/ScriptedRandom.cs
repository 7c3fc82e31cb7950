namespace QuenAsset.Tests;

/// <summary>A generator that gives the draws a test wants, and counts them.</summary>
public sealed class ScriptedRandom(params double[] draws) : Random
{
    public int Count { get; private set; }

    protected override double Sample() => draws[Count++ % draws.Length];
    public override double NextDouble() => Sample();
    public override int Next(int maxValue) => (int)(Sample() * maxValue);
}

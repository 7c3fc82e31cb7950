namespace QuenAsset;

public static partial class MathUtil
{
    /// <summary>The density of the normal distribution.</summary>
    public static float Gaussian(float x, float mean, float sigma) =>
        MathF.Exp(-(x - mean) * (x - mean) / (2f * sigma * sigma)) / (sigma * 2.5066283f);

    /// <summary>One draw from a normal distribution.</summary>
    public static float SampleGaussian(Random? random, float mean, float sigma)
    {
        random ??= Surroundings.NewGenerator();
        // A draw may be 0 but never 1, and 0 has no logarithm.
        var a = 1f - (float)random.NextDouble();
        var b = 1f - (float)random.NextDouble();
        return MathF.Sqrt(-2f * MathF.Log(a)) * MathF.Cos(b * MathF.Tau) * sigma + mean;
    }

    /// <summary>One draw from the normal distribution around 0 with deviation 1.</summary>
    public static double SampleStandardNormal(Random random)
    {
        var u1 = 1.0 - random.NextDouble();
        var u2 = random.NextDouble();
        return Math.Sqrt(-2.0 * Math.Log(u1)) * Math.Cos(u2 * Math.Tau);
    }

    /// <summary>How often something happens that happens lambda times on average. Meant for small averages.</summary>
    public static int SamplePoisson(double lambda, Random random)
    {
        var limit = Math.Exp(-lambda);
        if (limit >= 1.0) return 0;
        var (product, count) = (1.0, -1);
        do
        {
            product *= random.NextDouble();
            count++;
        }
        while (product > limit);
        return count;
    }

    /// <summary>How many of n trials with a chance of p succeed, in one step for any n.</summary>
    public static int BinomialSample(int n, double p, Random? random)
    {
        // What is certain needs no luck; the approximations below would let some fail.
        if (p >= 1.0) return Math.Max(0, n);
        random ??= Surroundings.NewGenerator();
        var mean = n * p;
        if (mean < 10.0) return Math.Min(SamplePoisson(mean, random), Math.Max(0, n));
        var successes = Math.Round(mean + Math.Sqrt(mean * (1.0 - p)) * SampleStandardNormal(random));
        return (int)Math.Clamp(successes, 0.0, n);
    }
}

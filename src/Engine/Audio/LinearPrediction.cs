namespace Engine;

/// <summary>Finds the weights with which the samples before a sample foretell it best.</summary>
internal static class LinearPrediction
{
    /// <summary>Whole numbers to be divided by 2 to the power of the shift.</summary>
    public static (int[] Coefficients, int Shift) Of(int[] values)
    {
        var most = Math.Min(SoundPacking.MostOrder, values.Length / 8);
        var likeness = Likeness(values, most);
        if (likeness[0] == 0 || most == 0) return ([], 0);

        // Levinson's way: each order from the one before. An order is worth its coefficients only if it saves more bits.
        var weights = new double[most];
        double[] best = [];
        double error = likeness[0], least = values.Length * 0.5 * Math.Log2(error);
        for (var order = 1; order <= most && error > likeness[0] * 1e-11; order++)
        {
            var sum = likeness[order];
            for (var j = 0; j < order - 1; j++) sum -= weights[j] * likeness[order - 1 - j];
            var reflection = sum / error;
            var old = weights[..(order - 1)];
            for (var j = 0; j < order - 1; j++) weights[j] = old[j] - reflection * old[order - 2 - j];
            weights[order - 1] = reflection;
            error *= 1 - reflection * reflection;
            if (error <= 0) break;
            var bits = values.Length * 0.5 * Math.Log2(error) + order * (SoundPacking.CoefficientBits + SoundPacking.FirstBits);
            if (bits < least) (least, best) = (bits, weights[..order]);
        }
        return Round(best);
    }

    /// <summary>How much the samples are like those before them, at each distance; the ends count less.</summary>
    private static double[] Likeness(int[] values, int most)
    {
        var faded = new double[values.Length];
        for (var i = 0; i < values.Length; i++)
        {
            var edge = Math.Min(1.0, Math.Min(i + 1, values.Length - i) / (0.12 * values.Length));
            faded[i] = values[i] * Math.Sin(Math.PI / 2 * edge);
        }
        var likeness = new double[most + 1];
        for (var distance = 0; distance <= most; distance++)
            for (var i = distance; i < faded.Length; i++) likeness[distance] += faded[i] * faded[i - distance];
        likeness[0] *= 1 + 1e-9;
        return likeness;
    }

    private static (int[] Coefficients, int Shift) Round(double[] weights)
    {
        if (weights.Length == 0) return ([], 0);
        const int limit = (1 << (SoundPacking.CoefficientBits - 1)) - 1;
        var largest = weights.Max(Math.Abs);
        var shift = (1 << SoundPacking.ShiftBits) - 1;
        while (shift > 0 && largest * (1 << shift) > limit) shift--;
        var coefficients = new int[weights.Length];
        var carried = 0.0; // What rounding took from one is given to the next.
        for (var i = 0; i < weights.Length; i++)
        {
            var exact = weights[i] * (1 << shift) + carried;
            coefficients[i] = (int)Math.Clamp(Math.Round(exact), -limit, limit);
            carried = exact - coefficients[i];
        }
        return (coefficients, shift);
    }
}

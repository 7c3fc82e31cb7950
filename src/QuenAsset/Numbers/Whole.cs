using System.Numerics;

namespace QuenAsset;

internal static class Whole
{
    /// <summary>Whole division that never fails: by zero it gives 0, and the smallest number by -1 wraps to itself.</summary>
    public static T Divide<T>(T a, T b) where T : IBinaryInteger<T>, ISignedNumber<T> =>
        T.IsZero(b) ? T.Zero : b == T.NegativeOne ? unchecked(-a) : a / b;

    /// <summary>What such a division leaves over; by zero that is the number itself.</summary>
    public static T Remainder<T>(T a, T b) where T : IBinaryInteger<T>, ISignedNumber<T> => unchecked(a - Divide(a, b) * b);
}

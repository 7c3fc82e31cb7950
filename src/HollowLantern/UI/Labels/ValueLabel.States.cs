namespace HollowLantern;

public partial class ValueLabel
{
    /// <summary>What is true of a value, by itself and beside the one that it is compared with.</summary>
    [Flags]
    public enum ValueStateTypeFlag
    {
        None = 0,
        Zero = 1,
        OverZero = 2,
        Less = 4,
        Greater = 8,
        Equal = 16,
        NotEqual = 32,
        All = -1,
    }
}

public static partial class Extensions
{
    public static bool IsEqualOrGreater(this ValueLabel.ValueStateTypeFlag state) =>
        (state & (ValueLabel.ValueStateTypeFlag.Equal | ValueLabel.ValueStateTypeFlag.Greater)) != 0;

    public static bool IsEqualOrLess(this ValueLabel.ValueStateTypeFlag state) =>
        (state & (ValueLabel.ValueStateTypeFlag.Equal | ValueLabel.ValueStateTypeFlag.Less)) != 0;
}

namespace HollowLantern.Tests.UI;

public class GrowingGaugeTests
{
    [Theory]
    [InlineData(0.0, 0, 0f)]
    [InlineData(0.42, 3, 0.42f)]
    [InlineData(1.0, 4, 0.1f)]
    [InlineData(99.0, 5, 0.99f)]
    [InlineData(100.0, 6, 0.1f)]
    [InlineData(5000.0, 6, 1f)]
    public void What_takes_long_is_poured_into_larger_glasses(double current, int scale, float value)
    {
        var (_, shown, filled) = GrowingGauge.Measure(current, 1000.0);
        Assert.Equal(scale, shown);
        Assert.Equal(value, filled, 4);
    }
}

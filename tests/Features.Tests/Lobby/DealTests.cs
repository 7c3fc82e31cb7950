namespace HollowLantern.Features.Tests.Lobby;

public class DealTests
{
    [Theory]
    [InlineData(0.75f, 2, 0.75f)]
    [InlineData(0.25f, 2, 0.25f)]
    [InlineData(0f, 2, 0f)]
    [InlineData(0.25f, 4, 0.5f)]
    [InlineData(1f, 1, 0.5f)] // Nothing to compare with.
    [InlineData(0f, 0, 0.5f)]
    public void A_shares_colour_tells_how_far_it_is_from_an_even_one(float share, int weapons, float position) =>
        Assert.Equal(position, DealView.ColorPosition(share, weapons), 3);
}

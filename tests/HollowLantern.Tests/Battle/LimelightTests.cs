namespace HollowLantern.Tests.Battle;

/// <summary>What is seen and heard of a crowd of bullets.</summary>
public sealed class LimelightTests
{
    private const int Weapon = 1, Other = 2, Crowd = 1000, WideBoard = 12;

    private readonly Limelight _light = new();

    [Fact]
    public void A_ring_is_seen_whole_and_a_ball_that_was_seen_stays_so_on_its_next_hop()
    {
        _light.Process(Crowd, WideBoard);
        for (var i = 0; i < 4; i++) Assert.True(_light.Enter(Weapon, isToy: true, area: 2f));
        _light.Process(Crowd, WideBoard);
        Assert.False(_light.Enter(Weapon, isToy: true, area: 2f));
        Assert.True(_light.Enter(Weapon, isToy: false, area: 2f));
        Assert.True(_light.Enter(Other, isToy: true, area: 2f));
        for (var i = 0; i < 2; i++) _light.Leave(Weapon, isToy: true, area: 2f);
        Assert.True(_light.Enter(Weapon, isToy: true, area: 2f));
    }

    [Fact]
    public void A_quick_weapon_calls_now_and_then()
    {
        Assert.Equal([true, false, false, true], new[] { 0, 0.3, 0.6, 0.9 }.Select(time => _light.Call(Weapon, time)));
        Assert.True(_light.Call(Other, 0.9));
    }
}

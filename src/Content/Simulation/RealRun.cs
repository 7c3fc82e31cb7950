using HollowLantern;
using QuenAsset;

namespace Content.Simulation;

/// <summary>A challenge in the whole game, for a player who decides as in a reckoned one.</summary>
internal sealed class RealRun(WholeGame whole, TimedGame game) : IBattle
{
    public Game Game => game;
    public IHand Hand { get; } = new CommandingHand(game);
    public LargeNumber Dps => game.Dps;

    public void PlaySecond(bool isTouching)
    {
        for (var end = whole.Run.Time.GetUtcNow().AddSeconds(1); game.IsActive && whole.Run.Time.GetUtcNow() < end; whole.Run.Step())
            if (isTouching) whole.FireAtAny(game);
    }

    public void Pass(double seconds) => throw new NotSupportedException("A real run leaves nothing out.");

    public void Begin() { }
}

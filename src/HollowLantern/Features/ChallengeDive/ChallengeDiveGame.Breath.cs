namespace HollowLantern;

// Science and the wheel of life earn by the clock on the wall. In a dive only time counts in which it runs.
public sealed partial class ChallengeDiveGame
{
    /// <summary>No frame takes so long. After a pause, a sleep or a restart both begin anew.</summary>
    private static readonly TimeSpan LongestFrame = TimeSpan.FromSeconds(1);

    private Timestamp _lastFrame;

    public override void Produce()
    {
        if (!_lastFrame.IsValid || Timestamp.Now - _lastFrame > LongestFrame) _gameData.RestartDiveClocks();
        base.Produce();
    }
}

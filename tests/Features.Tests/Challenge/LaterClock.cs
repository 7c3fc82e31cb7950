namespace HollowLantern.Features.Tests.Challenge;

/// <summary>The machine has slept, or a day has passed.</summary>
internal sealed class LaterClock(TimeProvider usual, TimeSpan by) : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => usual.GetUtcNow() + by;
}

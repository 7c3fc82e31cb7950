namespace HollowLantern;

/// <summary>The clock of a game.</summary>
public sealed class GameTime
{
    public float Time { get; private set; }
    public float DeltaTime { get; private set; }
    public bool IsPaused { get; set; }

    public void Process(float deltaTime) => Time += DeltaTime = IsPaused ? 0f : deltaTime;
}

using Engine;

namespace HollowLantern;

/// <summary>Put into a scene to try a game out: whatever is launched there, it is this one.</summary>
public sealed class GameTester : Component
{
    [Field] private GameSetting _setting;

    public GameSetting Setting => _setting;

    /// <summary>The game that runs for it.</summary>
    public Game? Game { get; private set; }

    public void SetGame(Game? game) => Game = game;
}

using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>Fights the stages of chaos in the real game, as fast as the machine goes, with players of any strength.</summary>
public sealed class DuelRing : IDisposable
{
    private readonly WholeGame _game;

    public DuelRing(string content, int seed)
    {
        _game = new(content, seed);
        for (var slot = 0; slot < M.TempleOfChaosDeckSize; slot++)
        {
            UserData.Data.LevelUpDivineBeast(M.Data.DivineBeastList[slot].Id);
            Record.SetDivineBeast(slot, M.Data.DivineBeastList[slot].Id);
        }
    }

    /// <summary>The chance of the last fight.</summary>
    public int Seed { get; private set; }

    private static UserData.ChallengeChaosData Record => UserData.Data.ChallengeChaos;

    /// <returns>How it ended, and after how many seconds.</returns>
    public (bool IsWon, double Seconds) Fight(int stage, LargeNumber hp, LargeNumber atk)
    {
        Record.SetUnlockedStage(stage);
        Record.SetSelectedStage(stage);
        GameManager.Instance.Launch(GameSetting.Default with { GameMode = MasterGameModeType.Challenge_Chaos, NewGame = true });
        _game.Run.RunUntil(static () => GameManager.Instance.Game is ChallengeChaosGame { IsActive: true }, limit: 30);
        var game = (ChallengeChaosGame)GameManager.Instance.Game!;
        game.SetStrength(hp, atk);
        Seed = Record.Seed;
        while (game.IsActive) _game.Run.Step();
        _game.Close<UIChallengeChaosGameResult>();
        return (Record.UnlockedStage > stage, game.PlayTime - game.RemainedPlayTime);
    }

    public void Dispose() => _game.Dispose();
}

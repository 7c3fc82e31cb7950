using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>Fights the stages of chaos and Lagrange in the real game, as fast as the machine goes, with players of any strength.</summary>
public sealed class DuelRing : IDisposable
{
    private readonly WholeGame _game;

    public DuelRing(string content, int seed)
    {
        _game = new(content, seed);
        foreach (var beast in M.Data.DivineBeastList) Data.LevelUpDivineBeast(beast.Id);
        for (var slot = 0; slot < M.TempleOfChaosDeckSize; slot++) Data.ChallengeChaos.SetDivineBeast(slot, M.Data.DivineBeastList[slot].Id);
        foreach (var weapon in M.Data.WeaponList)
            if (!weapon.IsDefault) ((UserData.GameData)Data.MainGame).SetWeaponLevel(weapon.Id, 1);
    }

    /// <summary>The chance of the last fight.</summary>
    public int Seed { get; private set; }

    public QuenAsset.LargeNumber Left { get; private set; }

    private static UserData Data => UserData.Data;

    public void Take(IEnumerable<int> weapons)
    {
        foreach (var (slot, id) in weapons.Index()) Data.ChallengeLagrange.SetDeck(slot, id);
    }

    /// <returns>How it ended, and after how many seconds.</returns>
    public (bool IsWon, double Seconds) Fight(MasterGameModeType mode, int stage, LargeNumber hp, LargeNumber atk)
    {
        var isChaos = mode == MasterGameModeType.Challenge_Chaos;
        SetStage(isChaos, stage);
        GameManager.Instance.Launch(GameSetting.Default with { GameMode = mode, NewGame = true });
        _game.Run.RunUntil(() => GameManager.Instance.Game is DuelGame { IsActive: true } begun && begun.GameMode == mode, limit: 30);
        var game = (DuelGame)GameManager.Instance.Game!;
        game.SetStrength(hp, atk);
        Seed = Data.ChallengeChaos.Seed;
        while (game.IsActive) _game.Run.Step();
        var isWon = (isChaos ? Data.ChallengeChaos.UnlockedStage : Data.ChallengeLagrange.UnlockedStage) > stage;
        Left = game.PlayerStat.Hp;
        var seconds = game.PlayTime - game.RemainedPlayTime;
        if (isChaos) _game.Close<UIChallengeChaosGameResult>();
        else _game.Close<UIChallengeLagrangeGameResult>();
        return (isWon, seconds);
    }

    public void Dispose() => _game.Dispose();

    private static void SetStage(bool isChaos, int stage)
    {
        if (isChaos)
        {
            Data.ChallengeChaos.SetUnlockedStage(stage);
            Data.ChallengeChaos.SetSelectedStage(stage);
        }
        else
        {
            Data.ChallengeLagrange.SetUnlockedStage(stage);
            Data.ChallengeLagrange.SetSelectedStage(stage);
        }
    }
}

/*
 * Maps each game mode to the state that holds its progress, and prepares beasts and challenges for
 * play. ReadyGame replaces the state if the game is new, initialises it, copies in what the main
 * game has and only then readies it. The five challenge modes share one state, so beginning one of
 * them drops the progress that another had there.
 */
using static MasterData.MasterGameModeType;

namespace HollowLantern;

/// <summary>Four game states serve all modes.</summary>
public partial class UserData
{
    /// <summary>The progress in a mode; missing for modes that keep none.</summary>
    public IReadOnlyGameData? GetGameData(MasterGameModeType gameMode) => GetGameDataInternal(gameMode);

    internal GameData? GetGameDataInternal(MasterGameModeType gameMode) => gameMode switch
    {
        MasterGameModeType.Main => _mainGame,
        DivineBeast => _divineBeastGame,
        NewWorld_Fire or NewWorld_Water or NewWorld_Magic => _newWorldGame,
        Challenge_Wall or Challenge_Licence or Challenge_Chaos or Challenge_Lagrange or Challenge_Dive => _challengeGame,
        _ => null,
    };

    public ResultCode SetGameMode(MasterGameModeType gameMode)
    {
        // Only notes the mode; the state isn't prepared here, which is the work of ReadyGame.
        _gameMode = gameMode;
        return ResultCode.Success;
    }

    /// <summary>
    /// Prepares the state of a mode that is about to be played. Beasts and challenges take over what the main game has,
    /// also when they go on.
    /// </summary>
    public ResultCode ReadyGame(MasterGameModeType gameMode, bool isNewGame)
    {
        // Main and the new worlds end here with success and stay untouched, even when a new game
        // is asked for.
        if (gameMode != DivineBeast && GetGameDataInternal(gameMode) != _challengeGame) return ResultCode.Success;
        if (isNewGame) BeginGame(gameMode);

        // Looked up only now, because BeginGame may have put a new object in place of the old one.
        var game = GetGameDataInternal(gameMode)!;
        game.Init(gameMode);
        if (gameMode == Challenge_Dive) game.SetDive(_mainGame);
        else if (gameMode == Challenge_Licence) game.CopyPermanentPlayData(_mainGame);
        else game.CopyAllPlayData(_mainGame);
        game.Ready();
        return ResultCode.Success;
    }

    private void BeginGame(MasterGameModeType gameMode)
    {
        // A fresh object, so nothing of an earlier run or of another challenge is left in it.
        if (gameMode == DivineBeast) _divineBeastGame = new();
        else _challengeGame = new();
        // The challenges' own records lie outside the game state, so they are reset one by one.
        // The beast has none to reset here.
        switch (gameMode)
        {
            case Challenge_Wall:
                _challengeWall.SetTime(0);
                break;
            case Challenge_Licence:
                _challengeLicence.SetTime(0);
                break;
            case Challenge_Chaos:
                // Drawn once for each new game. Going on with a game skips BeginGame and so keeps
                // its seed.
                _challengeChaos.SetSeed(Surroundings.Random.Range(0, int.MaxValue));
                _challengeChaos.SetTime(0);
                _challengeChaos.SetMonsterIndex(0);
                _challengeChaos.ClearAllItems();
                break;
            case Challenge_Lagrange:
                _challengeLagrange.SetSeed(Surroundings.Random.Range(0, int.MaxValue));
                _challengeLagrange.SetTime(0);
                _challengeLagrange.SetBattleIndex(0);
                _challengeLagrange.ClearRewards();
                break;
            case Challenge_Dive:
                _challengeDive.SetMissionId(0);
                _challengeDive.SetMissionValue(default);
                _challengeDive.SetTime(0);
                break;
        }
    }

    /// <summary>
    /// Changes nothing: the state stays as it is until a new game replaces it.
    /// </summary>
    public ResultCode FinishGame(MasterGameModeType gameMode) => ResultCode.Success;
}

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
}

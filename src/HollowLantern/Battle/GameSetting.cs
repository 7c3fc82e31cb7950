namespace HollowLantern;

/// <summary>Which game to start, and how.</summary>
public struct GameSetting
{
    public MasterGameModeType GameMode;

    /// <summary>Begins anew instead of going on.</summary>
    public bool NewGame;
    public int Seed;
    public bool NoLoadingScreen;
    public DivineBeastGameSetting DivineBeastGame;
    public ChallengeDiveGameSetting ChallengeDiveGame;

    public static GameSetting Default => new() { GameMode = MasterGameModeType.Main, Seed = Surroundings.Random.Range(0, int.MaxValue) };
}

public struct DivineBeastGameSetting { public int Id; }
public struct ChallengeDiveGameSetting { public int SpecialMissionId; }

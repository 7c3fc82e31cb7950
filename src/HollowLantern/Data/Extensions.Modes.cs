using static MasterData.MasterGameModeType;

namespace HollowLantern;

public static partial class Extensions
{
    public static bool IsNewWorldMode(this MasterGameModeType mode) => mode is >= NewWorld_Fire and <= NewWorld_Magic;
    public static bool IsChallengeMode(this MasterGameModeType mode) => mode is >= Challenge_Wall and <= Challenge_Dive;
}

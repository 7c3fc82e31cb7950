using MasterData;

namespace Balance;

public static class Modes
{
    public static void Add(MasterTables tables) =>
        tables.Game.AddRange(Enum.GetValues<MasterGameModeType>().Where(mode => mode != MasterGameModeType.None).Select(mode => new GameRow { Mode = mode }));
}

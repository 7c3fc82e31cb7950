using MasterData;

namespace Content.Tables;

/// <summary>The content as the game sees it, for commands that ask the game's own code.</summary>
public static class GameContent
{
    public static void Load(string root)
    {
        M.UseSource(() => TableSource.Read(root).Tables.ToBytes());
        M.Load(force: true);
    }
}

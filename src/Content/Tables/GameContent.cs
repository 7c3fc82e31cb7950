using MasterData;

namespace Content.Tables;

/// <summary>The content as the game sees it, for commands that ask the game's own code.</summary>
public static class GameContent
{
    /// <summary>Only the tables: what the game derives from them needs all to be there, and these may be half written.</summary>
    public static void Load(string root) => M.Load(TableSource.Read(root).Tables.ToBytes());
}

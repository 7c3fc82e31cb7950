using Newtonsoft.Json;

namespace Backend.Local;

internal static class AccountFunctions
{
    private const int LongestName = 24;

    /// <summary>Always an object: the game waits for one before it lets events begin.</summary>
    public static string LoadInfo(Visit visit) => JsonConvert.SerializeObject(new { ban = visit.File.One<long>($"SELECT ban FROM player WHERE id = {visit.Player}") });

    public static string SetNickname(Visit visit)
    {
        var name = string.Concat(visit.Text("nickname").Where(letter => !char.IsControl(letter))).Trim();
        // Never half a letter.
        if (name.Length > LongestName) name = name[..(char.IsHighSurrogate(name[LongestName - 1]) ? LongestName - 1 : LongestName)];
        visit.File.Run($"UPDATE player SET name = {name} WHERE id = {visit.Player}");
        return JsonConvert.SerializeObject(new { Nickname = name });
    }

    /// <summary>Whether somebody has deleted that player: his game shall not go on under another one.</summary>
    public static string IsDeleted(Visit visit) => visit.File.One<string>($"SELECT id FROM gone WHERE id = {visit.Text("userId")}") is null ? "0" : "1";

    /// <summary>The id is remembered, so that a session of another game doesn't bring the player back.</summary>
    public static string Delete(Visit visit)
    {
        var (file, player) = (visit.File, visit.Player);
        file.Run($"DELETE FROM identity WHERE player = {player}");
        file.Run($"DELETE FROM value WHERE player = {player}");
        file.Run($"DELETE FROM score WHERE player = {player}");
        file.Run($"DELETE FROM given WHERE player = {player}");
        file.Run($"DELETE FROM sent WHERE player = {player}");
        file.Run($"DELETE FROM notice WHERE player = {player}");
        file.Run($"DELETE FROM pick WHERE player = {player}");
        file.Run($"DELETE FROM player WHERE id = {player}");
        file.Run($"INSERT INTO gone VALUES ({player})");
        ServiceFile.WantCopy(file);
        return "0";
    }
}

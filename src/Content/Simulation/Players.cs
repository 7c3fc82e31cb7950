using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>A life's player as he was at each rank, in the hour in which his weapons were at their best. The challenges are played by these.</summary>
public sealed class Players
{
    private readonly SortedDictionary<int, (LargeNumber Strength, string Save)> _players = [];

    public IEnumerable<(int Rank, string Save)> All => _players.Select(static player => (player.Key, player.Value.Save));

    /// <summary>A few of them, from the first weeks to the last.</summary>
    public IEnumerable<(int Rank, string Save)> Some => All.Where((_, i) => i % 16 == 4);

    /// <summary>Those of an earlier life.</summary>
    public static Players Read(string folder)
    {
        var players = new Players();
        foreach (var file in Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : [])
            players._players[int.Parse(Path.GetFileNameWithoutExtension(file), null)] = (LargeNumber.Zero, File.ReadAllText(file));
        return players;
    }

    public void Write(string folder)
    {
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);
        foreach (var (rank, save) in All) File.WriteAllText(Path.Combine(folder, $"{rank}.json"), save);
    }

    /// <summary>Keeps the player as he is now if he has never been so strong at this rank.</summary>
    public void Look(Game game)
    {
        var (data, rank) = (game.GameData, game.GameData.AchievedRank);
        var strength = data.GetAllWeaponPower(game.UpgradeStatus);
        if (!UserData.Data.IsUnlockedContents(ContentsType.Event) || (_players.TryGetValue(rank, out var before) && before.Strength >= strength)) return;
        _players[rank] = (strength, J.Encode(UserData.Data));
    }
}

using Microsoft.Data.Sqlite;
using Newtonsoft.Json;

namespace Backend.Local;

/// <summary>The boards: scores of players here and of the invented ones, in one order.</summary>
internal sealed class Board(ServiceOptions options, KeptContent content)
{
    private const int InvalidArgument = 900;

    /// <summary>The share of the board that a tier ends with, from the top.</summary>
    private static readonly (string Tier, double End)[] Tiers =
        [("brickgod", 0.01), ("grandmaster", 0.03), ("master", 0.08), ("diamond", 0.18), ("platinum", 0.32), ("gold", 0.5), ("silver", 0.7), ("bronze", 0.88)];

    /// <summary>The whole board, the first place first. Of equal scores the older one stands above.</summary>
    public List<RankEntry> Read(SqliteConnection file, string board)
    {
        var crowd = CrowdOf(file);
        var scores = file.All($"SELECT player, name, score, updated, metadata FROM score JOIN player ON player.id = score.player WHERE board = {board}",
            row => (Id: row.GetString(0), Name: row.GetString(1), Score: row.GetDouble(2), Time: DateTime.FromFileTimeUtc(row.GetInt64(3)), Metadata: row.GetString(4)));
        foreach (var player in crowd.Players)
        {
            if (crowd.ScoreOf(player, board) is { } score) scores.Add((player.Id, player.Name, score, DateTime.UnixEpoch, ""));
        }
        return [.. scores.OrderByDescending(entry => entry.Score).ThenBy(entry => entry.Time).ThenBy(entry => entry.Id, StringComparer.Ordinal).Select((entry, place) => new RankEntry
        {
            PlayerId = entry.Id, PlayerName = entry.Name, Rank = place, Score = entry.Score, Tier = TierOf(place, scores.Count), UpdatedTime = entry.Time, Metadata = entry.Metadata,
        })];
    }

    /// <summary>The invented players as of now. They began with the first player here.</summary>
    public Crowd CrowdOf(SqliteConnection file)
    {
        var begun = file.One<long?>($"SELECT MIN(created) FROM player") ?? options.Now;
        return new(content.Value, Math.Max(0, TimeSpan.FromTicks(options.Now - begun).TotalDays));
    }

    public string LoadScores(Visit visit)
    {
        var id = visit.Text("userId");
        var entries = content.Value.Boards.Select(board => (board, Entry: Read(visit.File, board).Find(entry => entry.PlayerId == id))).Where(found => found.Entry is not null);
        return JsonConvert.SerializeObject(entries.ToDictionary(found => found.board, found => found.Entry));
    }

    /// <summary>Keeps the best score.</summary>
    public string TakeScore(Visit visit)
    {
        var (board, score) = (visit.Text("leaderboard"), visit.Number("score"));
        var isValid = content.Value.Boards.Contains(board) && double.IsFinite(score);
        if (isValid)
        {
            visit.File.Run($"""
                INSERT INTO score VALUES ({board}, {visit.Player}, {score}, {visit.Now}, {visit.Text("metadata")})
                ON CONFLICT (board, player) DO UPDATE SET score = excluded.score, updated = excluded.updated, metadata = excluded.metadata WHERE excluded.score > score.score
                """);
        }
        return JsonConvert.SerializeObject(new { Code = isValid ? 0 : InvalidArgument });
    }

    private static string TierOf(int place, int count)
    {
        foreach (var (tier, end) in Tiers)
        {
            if (place < end * count) return tier;
        }
        return "brick";
    }
}

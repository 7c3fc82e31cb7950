namespace Backend.Local;

/// <summary>Where the invented players stand on the road by now. They go on by the clock, each at a pace of its own.</summary>
public sealed class Crowd(ServiceContent content, double days)
{
    private readonly IReadOnlyList<RoadMark> _road = content.Road;

    public IEnumerable<InventedPlayer> Players => _road.Count == 0 ? [] : content.Players;

    public InventedPlayer? Find(string id) => Players.FirstOrDefault(player => player.Id == id);

    /// <summary>The last mark that the player has passed.</summary>
    public RoadMark MarkOf(InventedPlayer player) => _road[IndexOf(DayOf(player))];

    /// <summary>Null before the board has opened for the player.</summary>
    public double? ScoreOf(InventedPlayer player, string board)
    {
        var day = DayOf(player);
        var index = IndexOf(day);
        if (!_road[index].Scores.TryGetValue(board, out var score)) return null;
        if (index + 1 >= _road.Count || !_road[index + 1].Scores.TryGetValue(board, out var next)) return score;
        var way = Math.Clamp((day - _road[index].Day) / (_road[index + 1].Day - _road[index].Day), 0, 1);
        return score + (next - score) * way;
    }

    private double DayOf(InventedPlayer player) => player.Start + player.Pace * days;

    private int IndexOf(double day)
    {
        var index = 0;
        while (index + 1 < _road.Count && _road[index + 1].Day <= day) index++;
        return index;
    }
}

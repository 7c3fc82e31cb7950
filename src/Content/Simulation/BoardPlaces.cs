using Backend.Local;

namespace Content.Simulation;

/// <summary>Where a life stands on the board among the invented players, day by day.</summary>
public static class BoardPlaces
{
    private const string Board = "rank_v2";

    /// <summary>The last entry of each day; the place from 1, and how many there are.</summary>
    public static IEnumerable<(int Day, int Place, int Count)> Of(IEnumerable<Diary.Entry> life, ServiceContent content) =>
        life.GroupBy(entry => (int)entry.Day).Select(day =>
        {
            var entry = day.Last();
            var crowd = new Crowd(content, entry.Day);
            var scores = crowd.Players.Select(player => crowd.ScoreOf(player, Board)).OfType<double>().ToArray();
            return (day.Key + 1, 1 + scores.Count(score => score > entry.Power), scores.Length + 1);
        });
}

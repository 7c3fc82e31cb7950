/*
 * Answers each question by reading the board anew and cutting the wanted entries from the list in
 * memory.
 */
namespace Backend.Local;

internal sealed class LocalRanks(LocalService service, Board board) : IRanks
{
    public Task<RankEntry?> LoadOwn(string name) => service.Call((file, player) => board.Read(file, name).Find(entry => entry.PlayerId == player));

    public Task<IReadOnlyList<RankEntry>> LoadAround(string name, int range) => service.Call<IReadOnlyList<RankEntry>>((file, player) =>
    {
        var entries = board.Read(file, name);
        var own = entries.FindIndex(entry => entry.PlayerId == player);
        // Near the top fewer stand before the player: own 2 and range 5 skip none and take 2 + 1 +
        // 5 = 8.
        return own < 0 ? [] : [.. entries.Skip(own - range).Take(Math.Min(own, range) + 1 + range)];
    });

    public Task<IReadOnlyList<RankEntry>> LoadPage(string name, int offset, int limit) =>
        service.Call<IReadOnlyList<RankEntry>>((file, _) => [.. board.Read(file, name).Skip(offset).Take(limit)]);
}

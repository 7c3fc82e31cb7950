using Content.Sound.Music;
using MasterData;

namespace Content.Sound;

/// <summary>All sounds. What is on a shelf is made again together.</summary>
public static class SoundList
{
    public static readonly Shelf[] All =
    [
        new("Interface", "Interface.cs", Interface.All),
        new("Rewards", "Rewards.cs", Rewards.All),
        new("Battle", "Battle.cs", Battle.All),
        new("Items", "Items.cs", static () => Items.All(UsableItems)) { Data = UsableItems },
        Piece("Title", TitleTheme.Play),
        Piece("Lobby", LobbyTheme.Play),
        Piece("Calm", CalmTheme.Play),
        Piece("Challenge", ChallengeTheme.Play),
    ];

    private static List<ItemRow> UsableItems => field ??= Balance.BalanceList.Make().Item;

    /// <summary>A piece of music has a shelf of its own, so that nothing else waits for it.</summary>
    private static Shelf Piece(string name, Func<Tape> play) =>
        new("Music" + name, $"Music/{name}Theme.cs", () => [new Recording($"bgm/bgm_{name.ToLowerInvariant()}", play) { Loudness = -20 }]);
}

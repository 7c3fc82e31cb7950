using Content.Sound.Music;
using Content.Sound.Score;
using Content.Sound.Skills;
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
        new("SkillBounces", "Skills/Bounces.cs", Bounces.All),
        new("SkillOrbits", "Skills/Orbits.cs", Orbits.All),
        new("SkillVolleys", "Skills/Volleys.cs", Volleys.All),
        new("SkillFragments", "Skills/Fragments.cs", Fragments.All),
        new("SkillEmitters", "Skills/Emitters.cs", Emitters.All),
        new("SkillFollowUps", "Skills/FollowUps.cs", FollowUps.All),
        new("Items", "Items.cs", static () => Items.All(UsableItems)) { Data = UsableItems },
        Piece("Title", TitleTheme.Write),
        // Heard for hours, so it goes on with two more. In this order the keys lead into each other.
        new("MusicLobby", "Music", static () => [Music("lobby", static () => LobbyTheme.Write().Play(TitleTheme.Write(), CalmTheme.Write()))]),
        Piece("Calm", CalmTheme.Write),
        Piece("Hunt", HuntTheme.Write),
        Piece("Wall", WallTheme.Write),
        Piece("Licence", LicenceTheme.Write),
        Piece("Chaos", ChaosTheme.Write, -22), // Foot and bass strike together.
        Piece("Lagrange", LagrangeTheme.Write),
        Piece("Dive", DiveTheme.Write),
    ];

    private static List<ItemRow> UsableItems => field ??= Balance.BalanceList.Make().Item;

    /// <summary>A piece of music has a shelf of its own, so that nothing else waits for it.</summary>
    private static Shelf Piece(string name, Func<Song> write, double loudness = -20) =>
        new("Music" + name, $"Music/{name}Theme.cs", () => [Music(name.ToLowerInvariant(), () => write().Play(), loudness)]);

    private static Recording Music(string name, Func<Tape> play, double loudness = -20) => new("bgm/bgm_" + name, play) { Loudness = loudness };
}

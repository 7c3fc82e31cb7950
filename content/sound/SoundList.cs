using Content.Sound.Music;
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
        Piece("Title", TitleTheme.Play),
        Piece("Lobby", LobbyTheme.Play),
        Piece("Calm", CalmTheme.Play),
        Piece("Hunt", HuntTheme.Play),
        Piece("Wall", WallTheme.Play),
        Piece("Licence", LicenceTheme.Play),
        Piece("Chaos", ChaosTheme.Play),
        Piece("Lagrange", LagrangeTheme.Play),
        Piece("Dive", DiveTheme.Play),
    ];

    private static List<ItemRow> UsableItems => field ??= Balance.BalanceList.Make().Item;

    /// <summary>A piece of music has a shelf of its own, so that nothing else waits for it.</summary>
    private static Shelf Piece(string name, Func<Tape> play) =>
        new("Music" + name, $"Music/{name}Theme.cs", () => [new Recording($"bgm/bgm_{name.ToLowerInvariant()}", play) { Loudness = -20 }]);
}

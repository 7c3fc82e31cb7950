/*
 * Reads the balance tables and gathers what needs an icon into one Things, which the drawing code,
 * such as Upgrades, works from. Of fills the lists in one go and keeps the order of the rows; the
 * other methods pick rows by number range, leave out nameless ones, or dig icon names out of text.
 * That order matters, since research takes its material and quantum upgrades their shape from the
 * position in the list.
 */
using MasterData;
using QuenAsset;

namespace Content.Art.Icons;

/// Everything that needs an icon, read from the balance. A new row has its picture with the next build.
public static class TableThings
{
    /// Bricks that pay something or stand on boards of their own, by the last word of their name.
    private static readonly string[] SpecialBricks = ["gold", "gem", "trace", "beast_board", "last_wall"];

    /// <summary>
    /// The spreads run the queries at once, so the result no longer depends on later changes to the
    /// tables. Gachas that share a picture name are kept once, with the background of the first
    /// row. The two frame lists split the same rows at FirstOwnFrame, so a frame lands in exactly
    /// one of them.
    /// </summary>
    public static Things Of(MasterTables t) => new()
    {
        Weapons = [.. t.Weapon.Select(row => new Thing(row.Name!))],
        Cards = [.. t.Card.Select(row => new Thing(row.Name!, row.Grade.ToSnakeCase()))],
        Research = [.. Upgrades(t, DataIdType.Research)],
        EpicUpgrades = [.. Upgrades(t, DataIdType.EpicUpgrade)],
        Innovations = [.. Named(t.Innovation, row => row.Name, row => row.TypeList)],
        QuantumUpgrades = [.. Named(t.QuantumUpgrade, row => row.Name, row => row.TypeList)],
        Artifacts = [.. t.Artifact.Select(row => new Thing(row.Name!, Stat: $"{row.Type}"))],
        Gears = [.. t.DimensionalGear.Select(row => new Thing(row.Name!))],
        Beasts = [.. t.DivineBeast.Select(row => new Thing(row.Name!))],
        Items = [.. t.Item.Select(row => new Thing(row.Name!, Stat: $"{row.Type}"))],
        Bricks = [.. t.Block.Select(row => new Thing(row.Name!, Stat: KindOf(row)))],
        Ranks = [.. t.Rank.Select(row => new RankThing(row.Name!, row.Frame!, row.Tier, row.TierRank))],
        RankFrames = [.. Profiles(t, DataIdType.ProfileFrame).Where(row => row.Id < FirstOwnFrame).Select(row => new Thing(row.Name!))],
        ProfileFrames = [.. Profiles(t, DataIdType.ProfileFrame).Where(row => row.Id >= FirstOwnFrame).Select(row => new Thing(row.Name!))],
        ProfileIcons = [.. Profiles(t, DataIdType.ProfileIcon).Select(row => new Thing(row.Name!))],
        ProfileBanners = [.. Profiles(t, DataIdType.ProfileBanner).Select(row => new Thing(row.Name!))],
        Events = [.. t.MainEvent.Select(row => (row.Id!, row.EventId))],
        Gachas = [.. t.Gacha.Select(row => new Thing(row.ReplacedIcon is { Length: > 0 } icon ? icon : "gacha_" + row.Id, row.IconBackground.ToSnakeCase())).DistinctBy(thing => thing.Name)],
        Bullets = [.. t.Weapon.SelectMany(row => row.InfoData).SelectMany(BulletIcons).Distinct().Select(icon => new Thing(icon))],
        Boxes = [.. Boxes(t).Distinct().Select(tag => new Thing(tag))],
    };

    /// Frames of ranks come first and lie with the ranks.
    private const int FirstOwnFrame = 12100;

    /// <summary>
    /// The thousands of an Id tell its kind: integer division makes 12100 and 12999 both 12.
    /// </summary>
    private static IEnumerable<Thing> Upgrades(MasterTables t, DataIdType kind) =>
        Named(t.Upgrade.Where(row => row.Id / 1000 == (int)kind), row => row.Name, row => row.TypeList);

    /// Rows without a name belong to a thing that has its icon elsewhere.
    private static IEnumerable<Thing> Named<T>(IEnumerable<T> rows, Func<T, string?> name, Func<T, List<MasterUpgradeType>> stats) =>
        rows.Where(row => !string.IsNullOrEmpty(name(row))).Select(row => new Thing(name(row)!, Stat: $"{stats(row).FirstOrDefault()}"));

    /// <summary>
    /// The same rule of thousands as for upgrades, but nameless rows are not dropped here.
    /// </summary>
    private static IEnumerable<ProfileRow> Profiles(MasterTables t, DataIdType kind) => t.Profile.Where(row => row.Id / 1000 == (int)kind);

    /// <summary>
    /// An event wins over everything else, even on a special brick. The kind is found by the end of
    /// the name, so a special "brick_gold" gives "gold", and one that ends in none of the kinds
    /// gives "chest". A plain brick gets the empty string.
    /// </summary>
    private static string KindOf(BlockRow row) =>
        row.EventId > 0 ? "event" : row.IsSpecial ? SpecialBricks.FirstOrDefault(kind => row.Name!.EndsWith(kind)) ?? "chest" : "";

    /// "i:flame/c/a" shows the icon "flame"; "i" alone that of any bullet.
    private static IEnumerable<string> BulletIcons(string info) =>
        from entry in info.Split('/')
        let parts = entry.Split(':')
        where parts[0].Trim(' ', '!', '$', '#') == "i"
        select parts.Length > 1 ? parts[1].Trim() : "st_we";

    /// <summary>
    /// Tags of ordinary rewards come first, then those of gachas. Rows without a tag fall out at
    /// OfType; repeated tags stay in and are removed by the caller.
    /// </summary>
    private static IEnumerable<string> Boxes(MasterTables t) =>
        t.Reward.Where(row => row.ItemType == MasterElementType.RewardBox).Select(row => row.ItemTag)
            .Concat(t.GachaReward.Where(row => row.Type == MasterElementType.RewardBox).Select(row => row.ItemTag))
            .OfType<string>();
}

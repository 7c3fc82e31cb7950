/*
 * Checks that what rewards, gacha rewards and forge recipes give can be given and exists, and that
 * bundles and gachas don't contain themselves. `Check` maps the three row types to `Thing`, so
 * that `Given` can apply one set of rules to them. `Given` asks `Known` for valid ids and `Named`
 * for valid tags; null from either means that the type has no such list. `Circles` then follows
 * rewards and gachas as a graph. A new element type must join one of the two sets before a row may
 * give it.
 */
using MasterData;
using static MasterData.MasterElementType;

namespace Content.Tables.Rules;

/// <summary>What rewards, gachas and recipes give: a kind that can be given, with an id that exists.</summary>
public static class Things
{
    /// <summary>
    /// These can be given without a game mode. A type in neither this set nor `_ofMode` is reported
    /// as one that can't be given.
    /// </summary>
    private static readonly HashSet<MasterElementType> _ofAccount =
    [
        Gem, PrismKey, Mileage, MileageExp, BoosterPoint, ChallengeTicket, EventPoint, Rune, TracePiece, Blessing, ExStar, EventCoin, MagicClock, Map,
        RuinShard, RuinStone, PrismCard, DShard, PrismTicket, ChallengeExTicket, DStar, PrismPass, MissionPoint, ProfileFrame, ProfileIcon, ProfileBanner,
        Booster, ConsumableItem, EventBuff, Membership, RewardBox, ShopRefresh,
    ];

    /// <summary>
    /// These need a row whose mode is not None.
    /// </summary>
    private static readonly HashSet<MasterElementType> _ofMode =
    [
        Gold, Power, Soul, SpellBook, CardTicket, SciencePoint, PrestigeBonusPoint, Ether, TruthSeed, PrismCrystal, DStone, Tachyon, PrismStone,
        TruthCrystal, MysticToken, EternalToken, TruthStone, BlessEnergy, MiracleCrystal, RevelationLight, DestinyEnergy, QuantumPoint, TCrystal, Ash,
        WheelOfLifeAccel, Card, CardMold, Artifact, DimensionalGear, Gacha,
    ];

    /// <summary>
    /// The fields that the rules need, whatever the columns of the source table are called.
    /// </summary>
    private readonly record struct Thing(MasterGameModeType Mode, MasterElementType Type, int Id, MasterExtendedGradeType Grade, string? Tag);

    public static void Check(Checker check, MasterTables t)
    {
        Given(check, t, t.Reward, row => new(row.ItemGameMode, row.ItemType, row.ItemId, row.ItemGrade, row.ItemTag));
        // Of the points of divine beasts only the number counts.
        Given(check, t, t.GachaReward.FindAll(row => row.Type != ExPoint), row => new(row.RewardMode, row.Type, row.ItemId, row.Grade, row.ItemTag));
        Given(check, t, t.ForgeRecipe, row => new(row.ItemGameMode, row.ItemType, row.ItemId, row.ItemGrade, row.ItemTag));
        Circles(check, t);
    }

    private static void Given<T>(Checker check, MasterTables t, List<T> rows, Func<T, Thing> thing) where T : IRow
    {
        // Converted in the order of `rows`, so one index serves both lists and a fault names the
        // row it came from.
        var all = rows.ConvertAll(row => thing(row));
        for (var i = 0; i < rows.Count; i++)
        {
            var (mode, type, id, grade, tag) = all[i];
            if (!_ofAccount.Contains(type) && !_ofMode.Contains(type)) check.Fault(rows, i, $"gives {type}, which can't be given");
            if (_ofMode.Contains(type) && mode == MasterGameModeType.None) check.Fault(rows, i, $"gives {type}, which needs a game mode");
            // Ids of 0 or less name no particular thing and skip this check, as do types for which
            // `Known` has no list. An empty table is different from null: every positive id is
            // then a fault.
            if (Known(t, type) is { } known && id > 0 && !known.Contains(id)) check.Fault(rows, i, $"gives {type} {id}, which does not exist");
            // The `or` patterns group before `&&`, so the conditions on id and grade hold for all
            // four types. Without an id the grade may stay None.
            if (type is ConsumableItem or EventBuff or Artifact or DimensionalGear && id > 0 && grade == MasterExtendedGradeType.None)
            {
                check.Fault(rows, i, $"gives {type} {id} without a grade, by which it is kept");
            }
            // A bought pass is a membership without a row.
            var isPass = type == Membership && tag?.Contains("_pass") == true;
            // These types are found by the row's Key instead of a number. Unlike an id of 0, an
            // empty tag is not excused, unless the table has such a key.
            if (!isPass && Named(t, type) is { } named && !named.Any(row => Equals(row.Key, tag)))
            {
                check.Fault(rows, i, $"gives {type} \"{tag}\", which does not exist");
            }
        }
    }

    /// <summary>
    /// Most types come from a table's ids; the two tickets take their ids from the values of an
    /// enumeration.
    /// </summary>
    private static IEnumerable<int>? Known(MasterTables t, MasterElementType type) => type switch
    {
        Card or CardMold => t.Card.Select(row => row.Id),
        Artifact => t.Artifact.Select(row => row.Id),
        DimensionalGear => t.DimensionalGear.Select(row => row.Id),
        ConsumableItem => t.Item.Select(row => row.Id),
        EventBuff => t.ItemStat.Select(row => row.Id),
        TracePiece => t.DivineBeast.Select(row => row.Id),
        ProfileFrame or ProfileBanner => t.Profile.Select(row => row.Id),
        EventPoint => t.MainEvent.Select(row => row.EventId),
        ChallengeTicket => Enum.GetValues<MasterChallengeModeType>().Cast<int>(),
        CardTicket => Enum.GetValues<MasterGachaTicketType>().Cast<int>(),
        _ => null,
    };

    private static IEnumerable<IRow>? Named(MasterTables t, MasterElementType type) => type switch
    {
        RewardBox => t.Reward,
        Gacha => t.Gacha,
        Membership => t.Membership,
        _ => null,
    };

    /// <summary>No bundle and no gacha leads back to itself.</summary>
    private static void Circles(Checker check, MasterTables t)
    {
        // A line from each container to what it gives. The prefixes keep a reward and a gacha with
        // equal ids apart. A gacha leads on in two ways: through its rows in GachaReward and
        // through its bonus reward.
        var leads = t.Reward.Where(row => row.ItemType is RewardBox or Gacha).Select(row => (From: "reward " + row.RewardId, To: (row.ItemType == Gacha ? "gacha " : "reward ") + row.ItemTag))
            .Concat(t.GachaReward.Where(row => row.Type is RewardBox or Gacha).Select(row => (From: "gacha " + row.Id, To: (row.Type == Gacha ? "gacha " : "reward ") + row.ItemTag)))
            .Concat(t.Gacha.Where(row => !string.IsNullOrEmpty(row.BonusRewardId)).Select(row => (From: "gacha " + row.Id, To: "reward " + row.BonusRewardId)))
            .ToLookup(lead => lead.From, lead => lead.To);
        foreach (var start in leads.Select(lead => lead.Key))
        {
            // `start` itself is left out, so it can get in here only when some path leads back to
            // it.
            var seen = new HashSet<string>();
            var open = new Stack<string>(leads[start]);
            while (open.TryPop(out var next))
            {
                // Expanding a container once is enough, and it ends the walk in circles that don't
                // include `start`.
                if (!seen.Add(next)) continue;
                // The lookup gives an empty sequence for a container that leads nowhere.
                foreach (var further in leads[next]) open.Push(further);
            }
            // If reward A gives gacha B and B's bonus is A, both are reported. A reward that
            // merely leads into that circle is not.
            if (seen.Contains(start)) check.Faults.Add($"Reward: {start} must not contain itself");
        }
    }
}

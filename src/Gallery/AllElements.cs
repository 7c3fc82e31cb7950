/*
 * Lists sample elements for each kind in MasterElementType and finds the pictures they lack.
 * ByKind calls Of for each kind, and Of picks the source of the ids: an enum, a list in M.Data or
 * a few fixed values, which the helpers at the end wrap into ElementIds. ByKind is a lazy query,
 * so the data is read while it is gone through, and again each time. Missing tries each layer with
 * each icon size; layers other than Icon count just when Find gives a name.
 */
using HollowLantern;
using MasterData;
using static MasterData.MasterElementType;
using Extended = MasterData.MasterExtendedGradeType;

namespace Gallery;

/// <summary>Everything in the game that has an icon, by kind.</summary>
public static class AllElements
{
    /// <summary>
    /// None and Max are the bounds and no grades of their own.
    /// </summary>
    private static readonly Extended[] Grades = [.. Enum.GetValues<Extended>().Where(grade => grade is > Extended.None and < Extended.Max)];

    /// <summary>
    /// Each kind is turned into an array at once, so that empty ones can be left out without
    /// running the query twice.
    /// </summary>
    public static IEnumerable<(MasterElementType Kind, ElementId[] Elements)> ByKind() =>
        from kind in Enum.GetValues<MasterElementType>()
        let elements = Of(kind).ToArray()
        where elements.Length > 0
        select (kind, elements);

    /// <summary>The paths of pictures that an element asks for and that aren't there.</summary>
    public static IEnumerable<string> Missing(Engine.ResourceStore resources, ElementId element) =>
        from layer in Enum.GetValues<ElementLayer>()
        from size in Enum.GetValues<IconSizeType>()
        let place = ElementPictures.Find(layer, size, element)
        where place.Name is not null || layer == ElementLayer.Icon
        let path = place.Atlas is null ? place.Name : $"{place.Atlas}/{place.Name}"
        where !resources.Has(path)
        select path ?? element.ToString();

    /// <summary>
    /// Gives one kind's elements, or none if it has no arm of its own and no normal icon. So a kind
    /// added to the enum shows up by itself, with Id 0, as soon as IconOf finds something for it.
    /// </summary>
    private static IEnumerable<ElementId> Of(MasterElementType kind)
    {
        var data = M.Data;
        // Arms that set more than an id do so to vary the picture. Weapons climb 60 levels a row,
        // so the third has level 120. Graded deals out grades in turn and starts over: were the
        // first 2 and Max 6, five rows would get 2, 3, 4, 5 and 2. MainGrade finds the extended
        // grade by name, so each name must exist in both enums, or Parse throws. ProfileIcon takes
        // the first row of six lists, none of which may be empty. Cards and consumable items get
        // one extra element with the id -1.
        return kind switch
        {
            MagicClock or Map => Ids(kind, [0, 1]),
            CardTicket => Named<MasterGachaTicketType>(kind),
            ChallengeTicket or Challenge => Named<MasterChallengeModeType>(kind),
            Booster => Named<MasterBoosterType>(kind),
            LeaderboardTier => Named<MasterLeaderboardTierType>(kind),
            Bonus => Named<MasterUpgradeType>(kind),
            Status => Named<StatusType>(kind).Where(element => element.Id != (int)StatusType.All),
            MainGrade => Enum.GetValues<MasterStandardGradeType>().Where(grade => grade is > 0 and not MasterStandardGradeType.Max)
                .Select(grade => new ElementId { Type = kind, Id = (int)grade, Grade = Enum.Parse<Extended>($"{grade}") }),
            ExtendedGrade => Grades.Select(grade => new ElementId { Type = kind, Id = (int)grade, Grade = grade }),

            Weapon => data.WeaponList.Select((row, i) => new ElementId { Type = kind, Id = row.Id, Level = i * 60 }),
            Research => Upgrades(kind, DataIdType.Research),
            EpicUpgrade or EpicWeaponUpgrade => Upgrades(kind, DataIdType.EpicUpgrade),
            Innovation => Ids(kind, data.InnovationList.Select(row => row.Id).Where(id => C.GetDataIdType(id) == DataIdType.Innovation)),
            QuantumUpgrade => Ids(kind, data.QuantumUpgradeList.Select(row => row.Id)),
            AshUpgrade => Ids(kind, data.AshUpgradeList.Select(row => row.Id)),
            DivineBeast => Ids(kind, data.DivineBeastList.Select(row => row.Id)),
            Card or CardMold => data.CardList.Select(row => new ElementId { Type = kind, Id = row.Id, Grade = row.Grade.ToExtended() })
                .Append(new ElementId { Type = kind, Id = -1, Grade = Extended.Epic }),
            Artifact => Graded(kind, data.ArtifactList.Select(row => row.Id), Extended.Common),
            DimensionalGear => Graded(kind, data.DimensionalGearList.Select(row => row.Id), Extended.Rare),
            ConsumableItem => Graded(kind, data.ItemList.Select(row => row.Id).Append(-1), Extended.Rare),
            EventBuff => data.ItemStatList.Select(row => new ElementId { Type = kind, Id = row.Id, Grade = row.Grade.ToExtended() }),

            Rank or RankIcon or RankFrame => Ids(kind, data.RankList.Select(row => row.Rank)),
            Brick => Ids(kind, data.BlockList.Select(row => row.Id)),
            ProfileFrame => Profiles(kind, DataIdType.ProfileFrame),
            ProfileBanner => Profiles(kind, DataIdType.ProfileBanner),
            ProfileIcon => Profiles(kind, DataIdType.ProfileIcon).Concat(Ids(kind,
                [data.BlockList[0].Id, data.WeaponList[0].Id, data.CardList[0].Id, data.DivineBeastList[0].Id, data.InnovationList[0].Id, data.RankList[0].Rank])),

            EventPoint => Ids(kind, data.MainEventList.Select(row => row.EventId)),
            Event => Tags(kind, data.MainEventList.Select(row => row.Id)),
            Gacha => Tags(kind, data.GachaList.Select(row => row.Id)),
            Membership => Tags(kind, data.MembershipList.Select(row => row.Id).Append("epic")),
            RewardBox => Tags(kind, data.RewardList.Where(row => row.ItemType == kind).Select(row => row.ItemTag)
                .Concat(data.GachaRewardList.Where(row => row.Type == kind).Select(row => row.ItemTag)).Distinct()),
            SystemAssist => Ids(kind, data.SystemAssistList.Select(row => row.Id)),
            Bullet => Tags(kind, ["st_we"]),

            // Currencies and the like are one of a kind; what has no icon is left out.
            _ => ElementPictures.IconOf(new() { Type = kind }, IconSizeType.Normal) == default ? [] : Ids(kind, [0]),
        };
    }

    /// <summary>
    /// The kind is taken as given: the same ids may serve several kinds, as with Rank, RankIcon and
    /// RankFrame.
    /// </summary>
    private static IEnumerable<ElementId> Ids(MasterElementType kind, IEnumerable<int> ids) => ids.Select(id => new ElementId { Type = kind, Id = id });
    /// <summary>
    /// For kinds that are told apart by a text; Id keeps its default and the game mode is Main.
    /// </summary>
    private static IEnumerable<ElementId> Tags(MasterElementType kind, IEnumerable<string?> tags) =>
        tags.Select(tag => new ElementId { Type = kind, Tag = tag, GameMode = MasterGameModeType.Main });
    /// <summary>
    /// Takes the ids from the values of an enum and drops 0. Convert is needed because a type
    /// parameter can't be cast straight to int.
    /// </summary>
    private static IEnumerable<ElementId> Named<T>(MasterElementType kind) where T : struct, Enum =>
        Ids(kind, Enum.GetValues<T>().Select(value => Convert.ToInt32(value)).Where(id => id != 0));
    /// <summary>
    /// UpgradeList holds several sorts in one list, and GetDataIdType tells from the id which sort
    /// a row is.
    /// </summary>
    private static IEnumerable<ElementId> Upgrades(MasterElementType kind, DataIdType ids) =>
        Ids(kind, M.Data.UpgradeList.Select(row => row.Id).Where(id => C.GetDataIdType(id) == ids));
    /// <summary>
    /// Sifts ProfileList in the same way, for frames, banners and icons.
    /// </summary>
    private static IEnumerable<ElementId> Profiles(MasterElementType kind, DataIdType ids) =>
        Ids(kind, M.Data.ProfileList.Select(row => row.Id).Where(id => C.GetDataIdType(id) == ids));

    /// <summary>Goes through the grades from the lowest that the kind has.</summary>
    private static IEnumerable<ElementId> Graded(MasterElementType kind, IEnumerable<int> ids, Extended first) =>
        ids.Select((id, i) => new ElementId { Type = kind, Id = id, Grade = (Extended)((int)first + i % (Extended.Max - first)) });
}

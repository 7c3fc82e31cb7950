using Element = MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>How much the player has of an element, or how far it is. False for what can't be asked so.</summary>
public partial class UserData
{
    /// <summary>A count, or a large number where the element has one. Missions have both.</summary>
    public bool TryGetValue(out long? value, out LargeNumber? largeNumber, ElementId element)
    {
        (value, largeNumber) = (AccountValueOf(element), null);
        if (element.Type == Element.Mission && _mission.TryGetMissionData(element.Id, out var mission)) (value, largeNumber) = (mission.Value, mission.LargeNumberValue);
        if (value is null && GetGameData(element.GameMode) is { } game)
        {
            largeNumber = LargeValueOf(game, element);
            if (largeNumber is null) value = ValueOf(game, element);
        }
        return value is not null || largeNumber is not null;
    }

    public bool TryGetValue(
        out long? value, out LargeNumber? largeNumber, MasterGameModeType gameMode, MasterElementType type, int id = 0, int subId = 0,
        MasterExtendedGradeType grade = MasterExtendedGradeType.None, string? tag = null) =>
        TryGetValue(out value, out largeNumber, new ElementId { GameMode = gameMode, Type = type, Id = id, SubId = subId, Grade = grade, Tag = tag });

    /// <summary>The value as a whole number, whichever it is.</summary>
    public bool TryGetValue(out long value, ElementId element)
    {
        var isFound = TryGetValue(out var count, out var largeNumber, element);
        value = count ?? largeNumber?.ToLong() ?? 0;
        return isFound;
    }

    public bool TryGetValue(
        out long value, MasterGameModeType gameMode, MasterElementType type, int id = 0, int subId = 0,
        MasterExtendedGradeType grade = MasterExtendedGradeType.None, string? tag = null) =>
        TryGetValue(out value, new ElementId { GameMode = gameMode, Type = type, Id = id, SubId = subId, Grade = grade, Tag = tag });

    /// <summary>The same for the main game.</summary>
    public bool TryGetValue(
        out long value, MasterElementType type, int id = 0, int subId = 0, MasterExtendedGradeType grade = MasterExtendedGradeType.None, string? tag = null) =>
        TryGetValue(out value, MasterGameModeType.Main, type, id, subId, grade, tag);

    /// <summary>The value as a large number, whichever it is.</summary>
    public bool TryGetLargeNumberValue(out LargeNumber value, ElementId element)
    {
        var isFound = TryGetValue(out var count, out var largeNumber, element);
        value = count ?? largeNumber ?? LargeNumber.Zero;
        return isFound;
    }

    public bool TryGetLargeNumberValue(
        out LargeNumber value, MasterGameModeType gameMode, MasterElementType type, int id = 0, int subId = 0,
        MasterExtendedGradeType grade = MasterExtendedGradeType.None, string? tag = null) =>
        TryGetLargeNumberValue(out value, new ElementId { GameMode = gameMode, Type = type, Id = id, SubId = subId, Grade = grade, Tag = tag });

    /// <summary>The same for the main game.</summary>
    public bool TryGetLargeNumberValue(
        out LargeNumber value, MasterElementType type, int id = 0, int subId = 0, MasterExtendedGradeType grade = MasterExtendedGradeType.None, string? tag = null) =>
        TryGetLargeNumberValue(out value, MasterGameModeType.Main, type, id, subId, grade, tag);

    /// <summary>What the missions of the sage have brought.</summary>
    public long GetTruthSeedTotalCount()
    {
        var count = 0L;
        foreach (var id in M.TombstoneOfSageMissions) count += _mission.GetMissionData(id).Stage;
        return count;
    }

    private long? AccountValueOf(ElementId element) => element.Type switch
    {
        Element.Gem => _gem.TotalCount,
        Element.Mileage => _shop.Mileage,
        Element.MileageRank => _shop.MileageRank,
        Element.MileageExp => _shop.MileageExp,
        Element.PrismPass => _prismPass.Value,
        Element.BoosterPoint => _boosterPoint,
        Element.ChallengeTicket => GetChallengeTicket((MasterChallengeModeType)element.Id),
        Element.EventPoint => GetEventPoint(element.Id),
        Element.Rune => _rune,
        Element.TracePiece => GetDivineBeastData(element.Id).TracePiece,
        Element.Blessing => _blessing,
        Element.ExStar => _exStar,
        Element.ExPoint => GetDivineBeastData(element.Id).ExPoint,
        Element.EventCoin => _eventCoin,
        Element.MagicClock => element.Id == 1 ? _magicClockGold : _magicClock,
        Element.Map => element.Id == 1 ? _mapGold : _map,
        Element.RuinShard => _ruinShard,
        Element.RuinStone => _ruinStone,
        Element.PrismKey => _prismKey.TotalCount,
        Element.PrismCard => _prismCard,
        Element.DShard => _dShard,
        Element.PrismTicket => _prismTicket,
        Element.ChallengeExTicket => _challengeExTicket,
        Element.DStar => _dStar,
        Element.NicknameTicket => _nicknameTicket,
        Element.EpicUpgrade => LevelOf(_epicUpgrades, element.Id),
        Element.EpicWeaponUpgrade => LevelOf(_epicWeaponUpgrades, element.Id),
        Element.CommonUpgrade => LevelOf(_commonUpgrades, element.Id),
        Element.Booster => _boosters.TryGetValue((MasterBoosterType)element.Id, out var booster) ? booster.Level : null,
        Element.ConsumableItem => _items.TryGetValue(new StandardGradeItemId(element.Id, element.Grade.ToStandard()), out var item) ? item.Count : null,
        Element.Membership => GetStateValue(element.Tag ?? ""),
        Element.DivineBeast => GetDivineBeastData(element.Id).Level,
        Element.ForgeLevel => _forgeLevel,
        _ => null,
    };

    private static long? LevelOf(Dictionary<int, UpgradeData> upgrades, int id) => upgrades.TryGetValue(id, out var data) ? data.Level : null;

    private static LargeNumber? LargeValueOf(IReadOnlyGameData game, ElementId element) => element.Type switch
    {
        Element.Gold => game.Gold,
        Element.Power => game.Power,
        Element.Soul => game.Soul,
        Element.SciencePoint => game.SciencePoint,
        Element.DStone => game.DStone,
        Element.Tachyon => game.Tachyon,
        Element.WheelOfLifeAccel => game.WheelOfLifeMissionSeconds,
        Element.BlessEnergy => game.BlessingEnergy,
        Element.MiracleCrystal => game.MiracleCrystal,
        Element.RevelationLight => game.RevelationLight,
        Element.DestinyEnergy => game.DestinyEnergy,
        Element.QuantumPoint => game.QuantumPoint,
        Element.TCrystal => game.TCrystal,
        Element.Ash => game.Ash,
        Element.TruthPath => game.TruthPathBonuses.GetValueOrDefault(element.Id),
        Element.Exploration => game.GetExplorationDimensionData(element.Id).CompletedZoneCount,
        Element.SimulationRoom => game.GetExplorationDimensionData(element.Id).SimulationUpgradeLevel,
        Element.KardashevDevice => game.GetExplorationDimensionData(element.Id).CivilLevel,
        Element.OracleBlessing => game.BlessingTimeSeconds,
        Element.OracleDestiny => game.DestinyUpgrades.GetValueOrDefault(element.Id),
        _ => null,
    };

    private long? ValueOf(IReadOnlyGameData game, ElementId element) => element.Type switch
    {
        Element.SpellBook => game.SpellBook,
        Element.CardTicket => game.GetCardTicket((MasterGachaTicketType)element.Id),
        Element.PrestigeBonusPoint => game.PrestigeBonusPoint,
        Element.Ether => game.Ether,
        // What the tree has not taken of the sage's seeds.
        Element.TruthSeed => GetTruthSeedTotalCount() - game.TruthTreeUpgrades.Count,
        Element.PrismCrystal => game.PrismCrystal,
        Element.DTechPoint => game.DimensionTechPoint,
        Element.PrismStone => game.PrismStone,
        Element.TruthCrystal => game.TruthCrystal,
        Element.MysticToken => game.MysticToken,
        Element.EternalToken => game.EternalToken,
        Element.TruthStone => game.TruthStone,
        Element.Card or Element.CardMold => game.GetCardData(element.Id).Count,
        Element.Research => game.GetResearchData(element.Id).Level,
        Element.Weapon => game.GetWeaponData(element.Id).Level,
        Element.SoulUpgrade => LevelOf(game.GetSoulUpgradeData(element.Id), element.SubId),
        Element.SoulEnhance => LevelOf(game.GetSoulEnhanceData(element.Id), element.SubId),
        Element.SoulAltar => game.SoulAltarLevel,
        Element.Innovation => game.GetInnovationUpgradeData(element.Id).Level,
        Element.DevilOrderUpgrade => game.GetDevilOrderUpgradeData(element.Id).Level,
        Element.WarAIUpgrade => game.GetWarAIUpgradeData(element.Id).Level,
        Element.GoldenCubeUpgrade => game.GetGoldenCubeUpgradeData(element.Id).Level,
        Element.TruthTreeUpgrade => game.GetTruthTreeUpgradeData(element.Id).Level,
        Element.MeditationUpgrade => game.GetMeditationUpgradeData(element.Id).Level,
        Element.MysticCube => game.GetMysticCubeData(element.Id).Slots?.Count(slot => slot.IsUnlockedValue > 0) ?? 0,
        Element.EternityCube => game.GetEternityCubeData(element.Id).IsAllCompleted ? 1 : 0,
        Element.Enlighten => game.EnlightenLevel,
        Element.Ascension => game.AscensionLevel,
        Element.DimensionUpgrade => game.GetDimensionTechUpgradeData(element.Id).Level,
        Element.OracleRevelation => game.GetRevelationUpgradeData(element.Id).Level,
        Element.QuantumUpgrade => game.GetQuantumUpgradeData(element.Id).Level,
        Element.Doomfire => game.RuneIncineration,
        Element.DimensionalSystem => game.GetDimensionalSystemData(element.Id).Slots?.Count(slot => slot.IsUnlockedValue > 0) ?? 0,
        Element.Tier => game.Tier,
        Element.Rank => game.Rank,
        Element.Field => game.Field,
        Element.ScienceRank => game.ScienceRank,
        Element.DevilOrderRank => game.DevilOrderRank,
        Element.WarAIRank => game.WarAIRank,
        Element.GoldenCubeRank => game.GoldenCubeRank,
        Element.DimensionRank => game.DimensionRank,
        Element.DestinyRank => game.DestinyRank,
        Element.QuantumRank => game.QuantumRank,
        Element.DoomRank => game.DoomRank,
        Element.Brick => game.GetBlockData(element.Id).Count,
        _ => null,
    };

    private static long? LevelOf(SoulUpgradeData data, int subId) => subId switch
    {
        1 => data.DmgBonusLevel,
        2 => data.EnhanceCostDownLevel,
        _ => null,
    };
}

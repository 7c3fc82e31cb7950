using static MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>What the game adds to the values of the master data and to its own.</summary>
public static partial class Extensions
{
    /// <summary>Whether two lines become one with the sum of their amounts.</summary>
    public static bool CanMerge(this ElementInfo elementInfo, ElementInfo other)
    {
        if (elementInfo.Type != other.Type) return false;
        var isSameMode = elementInfo.GameMode == other.GameMode;
        var isSameId = elementInfo.Id == other.Id;
        var isSameGrade = elementInfo.Grade == other.Grade;
        return elementInfo.Type switch
        {
            Gem or Mileage or MileageExp or PrismPass or Rune or Blessing or ExStar or RuinShard or RuinStone or PrismKey or
            PrismCard or DShard or PrismTicket or ChallengeExTicket or DStar or MysticToken or EternalToken or SoulAltar or
            ShopRefresh or PiggyBankPoint => true,

            BoosterPoint or MissionPoint or ChallengeTicket or EventPoint or TracePiece or MagicClock or Map or Character or
            ProfileFrame or ProfileIcon or DivineBeast => isSameId,

            Gold or Power or Soul or SpellBook or SciencePoint or PrestigeBonusPoint or Ether or TruthSeed or PrismCrystal or
            DStone or DTechPoint or Tachyon or PrismStone or TruthCrystal or TruthStone or BlessEnergy or MiracleCrystal or
            RevelationLight or DestinyEnergy or QuantumPoint or TCrystal or Ash => isSameMode,

            CardTicket or CardMold or Research or Weapon or Card => isSameMode && isSameId,
            Artifact or DimensionalGear => isSameMode && isSameId && isSameGrade,
            ConsumableItem => isSameId && isSameGrade,
            RewardBox or Membership => elementInfo.EqualTag(other),
            Gacha => isSameMode && elementInfo.EqualTag(other),
            _ => false,
        };
    }
}

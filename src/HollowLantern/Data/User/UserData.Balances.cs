using static HollowLantern.ResultCode;
using Element = MasterData.MasterElementType;

namespace HollowLantern;

public partial class UserData
{
    /// <summary>Whether <see cref="ModifyBalance"/> knows it.</summary>
    private static bool IsBalance(Element type) =>
        type is Element.Gem or (>= Element.BoosterPoint and <= Element.DStar and not (Element.MissionPoint or Element.TracePiece or Element.ExPoint or Element.DCube))
            or (>= Element.Gold and <= Element.Ash and not (Element.DTechPoint or Element.WheelOfLifeAccel or Element.CardMold or Element.DFuel));

    /// <summary>Gains or, with a negative amount, spends any currency by its element. What comes so counts as earned, not bought.</summary>
    internal ResultCode ModifyBalance(ElementId element, LargeNumber amount)
    {
        var count = amount.ToLong();
        return element.Type switch
        {
            Element.Gem => count < 0 ? SpendGem(-count) : AddGem(0, count),
            Element.PrismKey => count < 0 ? SpendPrismKey(-count) : AddPrismKey(0, count),
            Element.BoosterPoint => ModifyBoosterPoint(count),
            Element.ChallengeTicket => ModifyChallengeTicket((MasterChallengeModeType)element.Id, count),
            Element.EventPoint => ModifyEventPoint(element.Id, count),
            Element.Rune => ModifyRune(count),
            Element.Blessing => ModifyBlessing(count),
            Element.ExStar => ModifyExStar(count),
            Element.EventCoin => ModifyEventCoin(count),
            Element.MagicClock => ModifyMagicClock(element.Id == 1, count),
            Element.Map => ModifyMap(element.Id == 1, count),
            Element.RuinShard => ModifyRuinShard(count),
            Element.RuinStone => ModifyRuinStone(count),
            Element.PrismCard => ModifyPrismCard(count),
            Element.DShard => ModifyDShard(count),
            Element.PrismTicket => ModifyPrismTicket(count),
            Element.ChallengeExTicket => ModifyChallengeExTicket(count),
            Element.DStar => ModifyDStar(count),
            >= Element.Gold and <= Element.Ash => GetGameDataInternal(element.GameMode) is { } game ? game.ModifyBalance(element, amount) : InvalidGameModeType,
            _ => InvalidElementType,
        };
    }

    public partial class GameData
    {
        internal ResultCode ModifyBalance(ElementId element, LargeNumber amount)
        {
            var count = amount.ToLong();
            return element.Type switch
            {
                Element.Gold => ModifyGold(amount),
                Element.Power => ModifyPower(amount),
                Element.Soul => ModifySoul(amount),
                Element.SpellBook => ModifySpellBook(count),
                Element.CardTicket => ModifyCardTicket((MasterGachaTicketType)element.Id, count),
                Element.SciencePoint => ModifySciencePoint(amount),
                Element.PrestigeBonusPoint => ModifyPrestigeBonusPoint(count),
                Element.Ether => ModifyEther(count),
                Element.TruthSeed => ModifyTruthSeed(count),
                Element.PrismCrystal => ModifyPrismCrystal(count),
                Element.DStone => ModifyDStone(amount),
                Element.Tachyon => ModifyTachyon(amount),
                Element.PrismStone => ModifyPrismStone(count),
                Element.TruthCrystal => ModifyTruthCrystal(count),
                Element.MysticToken => ModifyMysticToken(count),
                Element.EternalToken => ModifyEternalToken(count),
                Element.TruthStone => ModifyTruthStone(count),
                Element.BlessEnergy => ModifyBlessingEnergy(amount),
                Element.MiracleCrystal => ModifyMiracleCrystal(amount),
                Element.RevelationLight => ModifyRevelationLight(amount),
                Element.DestinyEnergy => ModifyDestinyEnergy(amount),
                Element.QuantumPoint => ModifyQuantumPoint(amount),
                Element.TCrystal => ModifyTCrystal(amount),
                Element.Ash => ModifyAsh(amount),
                _ => InvalidElementType,
            };
        }
    }
}

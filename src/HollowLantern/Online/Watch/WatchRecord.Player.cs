namespace HollowLantern;

/// <summary>What the record takes from a save.</summary>
public sealed partial class WatchRecord
{
    public void Set(UserData userData)
    {
        var game = userData.MainGame;
        var status = new UpgradeStatus(MasterGameModeType.Main, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.None, isInfoIncluded: false);
        PlayTimeSeconds = userData.PlayTimeSeconds;
        PrismPass = (int)Math.Clamp(userData.PrismPassRemainSeconds, 0, int.MaxValue);
        SetCurrencies(userData, game);
        SetAmounts(game);
        SetRanks(userData, game, status);
        SetBelongings(userData, game);
        SetShop(userData);
    }

    private void SetCurrencies(UserData userData, UserData.IReadOnlyGameData game)
    {
        (PrismKey, Gem) = (userData.PrismKey.TotalCount, userData.Gem.TotalCount);
        (PrismCard, PrismTicket, BoosterPoint, Rune) = (userData.PrismCard, userData.PrismTicket, userData.BoosterPoint, userData.Rune);
        (MagicClock, MagicClockGold, Map, MapGold) = (userData.MagicClock, userData.MagicClockGold, userData.Map, userData.MapGold);
        (Blessing, ExStar, RuinShard, RuinStone) = (userData.Blessing, userData.ExStar, userData.RuinShard, userData.RuinStone);
        (DShard, DStar, ChallengeExTicket) = (userData.DShard, userData.DStar, userData.ChallengeExTicket);
        (SpellBook, PrismCrystal, PrismStone) = (game.SpellBook, game.PrismCrystal, game.PrismStone);
        (MysticToken, EternalToken) = (game.MysticToken, game.EternalToken);
        CardTickets ??= [];
        foreach (var (type, count) in game.CardTickets) CardTickets[(int)type] = count;
        ChallengeTicket ??= [];
        foreach (var (type, count) in userData.ChallengeTicket)
        {
            if (type != MasterChallengeModeType.None) ChallengeTicket[(int)type] = count;
        }
    }

    private void SetAmounts(UserData.IReadOnlyGameData game)
    {
        Gold = new(game.Gold, game.GoldMax, game.GoldTotalAllTime);
        Power = new(game.Power, game.PowerMax, game.PowerTotalAllTime);
        Soul = new(game.Soul, game.SoulMax, game.SoulTotalAllTime);
        SciencePoint = new(game.SciencePoint, game.SciencePointMax, game.SciencePointTotalAllTime);
        Ether = new(game.Ether, game.EtherMax, game.EtherTotalAllTime);
        (TruthCrystal, TruthStone) = (game.TruthCrystal, game.TruthStone);
        Tachyon = new(game.Tachyon, game.TachyonMax, game.TachyonTotalAllTime);
        DFuel = new(LargeNumber.Zero, LargeNumber.Zero, LargeNumber.Zero); // Or the table would show one.
        DStone = new(game.DStone, game.DStoneMax, game.DStoneTotalAllTime);
        DestinyEnergy = new(game.DestinyEnergy, game.DestinyEnergyMax, game.DestinyEnergyTotalAllTime);
        QuantumPoint = new(game.QuantumPoint, game.QuantumPointMax, game.QuantumPointTotalAllTime);
        Ash = new(game.Ash, game.AshMax, game.AshTotalAllTime);
    }

    private void SetRanks(UserData userData, UserData.IReadOnlyGameData game, UpgradeStatus status)
    {
        (AchievedRank, AchievedSoulAltarLevel) = (game.AchievedRank, game.AchievedSoulAltarLevel);
        ScienceRank = IfOpen(ContentsType.Science, game.GetScienceRank(status));
        DevilOrderRank = IfOpen(ContentsType.DevilOrder, game.DevilOrderRank);
        WarAIRank = IfOpen(ContentsType.WarAI, game.WarAIRank);
        GoldenCubeRank = IfOpen(ContentsType.GoldenCube, game.GoldenCubeRank);
        EnlightenLevel = IfOpen(ContentsType.TruthGardenExpansion, game.EnlightenLevel);
        AscensionLevel = IfOpen(ContentsType.TruthGardenExpansion, game.AscensionLevel);
        DimensionRank = IfOpen(ContentsType.Dimension, game.DimensionRank);
        DestinyRank = game.IsOracleActivated ? IfOpen(ContentsType.OracleExpansion, game.DestinyRank) : -1;
        QuantumRank = game.IsNexusActivated ? game.QuantumRank : -1;
        DoomRank = game.IsRagnarokActivated ? game.DoomRank : -1;

        int IfOpen(ContentsType contents, int value) => userData.IsUnlockedContents(contents) ? value : -1;
    }

    private void SetBelongings(UserData userData, UserData.IReadOnlyGameData game)
    {
        Cards = game.Cards.Where(pair => pair.Value.Level > 0).ToDictionary(pair => pair.Key, pair => new CardData(pair.Value.Level, 0));
        DivineBeasts = userData.DivineBeasts.Where(pair => pair.Value.Level > 0).ToDictionary(pair => pair.Key, pair => new DivineBeastData(pair.Value.Level, pair.Value.Ex));
        BoostItems = Sum(userData.Items.Values.Select(item => ((int)item.Grade, item.Count)));
        Artifacts = Sum(game.Artifacts.Values.Select(artifact => ((int)artifact.Id.Grade, artifact.Count)));
        DimensionalGears = Sum(game.DimensionalGears.Values.Select(gear => ((int)gear.Id.Grade, gear.Count)));
    }

    private void SetShop(UserData userData)
    {
        GoldBoosterLevel = userData.Boosters.GetValueOrDefault(MasterBoosterType.Gold).Level;
        PowerBoosterLevel = userData.Boosters.GetValueOrDefault(MasterBoosterType.Power).Level;
        DamageBoosterLevel = userData.Boosters.GetValueOrDefault(MasterBoosterType.Damage).Level;
        (MileageRank, Mileage, EventCoin) = (userData.Shop.MileageRank, userData.Shop.Mileage, userData.EventCoin);
        (IAP, AdsCount) = (userData.Shop.TotalIAPRevenue, userData.Shop.TotalAdsCount);
    }

    /// <summary>How many there are of each grade.</summary>
    private static Dictionary<int, int> Sum(IEnumerable<(int Grade, int Count)> things)
    {
        var counts = new Dictionary<int, int>();
        foreach (var (grade, count) in things)
        {
            if (count > 0) counts[grade] = counts.GetValueOrDefault(grade) + count;
        }
        return counts;
    }
}

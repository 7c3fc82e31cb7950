using static MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>Which things the bag lists, in their order.</summary>
public static class ItemBag
{
    private const MasterGameModeType OfAccount = MasterGameModeType.None, InMain = MasterGameModeType.Main;
    private const int ChaosTicket = 3, LagrangeTicket = 4, GoldenKind = 1;

    /// <summary>Locked marks an amount for letters or powers of ten, selected one that isn't told.</summary>
    public static void Fill(List<ElementInfo> list, UserData data, UserData.IReadOnlyGameData mode)
    {
        Add(PrismKey);
        Add(Gem);
        Add(SpellBook, InMain);
        Add(BoosterPoint);
        Add(Mileage);
        AddIf(data.PrismCard > 0 || Has(ContentsType.MysticCard), PrismCard);
        AddIf(mode.MysticToken > 0 || Has(ContentsType.Sanctum), MysticToken, InMain);
        foreach (var id in (ReadOnlySpan<int>)[1, 4, 2, 3]) Add(CardTicket, InMain, id);
        AddIf(data.PrismTicket > 0 || Has(ContentsType.MysticCard), PrismTicket);
        Add(ChallengeExTicket);
        AddIf(Has(ContentsType.ChallengeChaos), ChallengeTicket, id: ChaosTicket);
        AddIf(Has(ContentsType.ChallengeLagrange), ChallengeTicket, id: LagrangeTicket);
        Add(Rune);
        Add(MagicClock);
        Add(MagicClock, id: GoldenKind);
        AddIf(data.Map > 0 || Has(ContentsType.SecretArea), Map);
        AddIf(data.MapGold > 0 || Has(ContentsType.SecretArea), Map, id: GoldenKind);
        AddIf(mode.PrismCrystal > 0 || Has(ContentsType.Sanctum), PrismCrystal, InMain);
        AddIf(mode.PrismStone > 0 || Has(ContentsType.Sanctum), PrismStone, InMain);
        AddIf(data.Blessing > 0 || Has(ContentsType.DivineBeastEx), Blessing);
        AddIf(data.ExStar > 0 || Has(ContentsType.DivineBeastEx), ExStar);
        AddIf(data.RuinShard > 0 || Has(ContentsType.DivineBeastEx), RuinShard);
        AddIf(data.RuinStone > 0 || Has(ContentsType.DivineBeastEx), RuinStone);
        AddIf(data.DShard > 0 || Has(ContentsType.DimensionGear), DShard);
        AddIf(data.DStar > 0 || Has(ContentsType.DimensionGear), DStar);
        AddLarge(true, Gold);
        AddLarge(true, Power);
        AddLarge(Has(ContentsType.Prestige), Soul);
        AddLarge(Has(ContentsType.Science), SciencePoint);
        AddIf(Has(ContentsType.ArtSociety), Ether, InMain);
        AddIf(Has(ContentsType.TruthGardenExpansion), TruthCrystal, InMain);
        AddIf(Has(ContentsType.TruthGardenExpansion), TruthStone, InMain);
        AddLarge(Has(ContentsType.SecretArea), Tachyon);
        AddLarge(Has(ContentsType.Dimension), DStone);
        var hasOracle = Has(ContentsType.Oracle) && mode.IsOracleActivated;
        AddLarge(hasOracle, BlessEnergy);
        AddLarge(hasOracle, MiracleCrystal);
        AddLarge(hasOracle, RevelationLight);
        AddLarge(hasOracle && Has(ContentsType.OracleExpansion), DestinyEnergy);
        AddLarge(Has(ContentsType.Nexus) && mode.IsNexusActivated, QuantumPoint);
        AddLarge(Has(ContentsType.Ragnarok) && mode.IsRagnarokActivated, Ash);
        Add(EventCoin);
        foreach (var running in PlatformManager.Instance.RemoteConfig.MainEventDataSet?.Elements ?? [])
            if (running is { IsVersionValid: true, Start.IsOver: true, Delete.IsNotOver: true } && M.Data.TryGetMainEvent(running.Id, out var row)) Add(EventPoint, id: row.EventId);

        bool Has(ContentsType content) => data.IsUnlockedContents(content);
        void Add(MasterElementType type, MasterGameModeType gameMode = OfAccount, int id = 0) => list.Add(new() { Type = type, GameMode = gameMode, Id = id });

        void AddIf(bool condition, MasterElementType type, MasterGameModeType gameMode = OfAccount, int id = 0)
        {
            if (condition) Add(type, gameMode, id);
        }

        void AddLarge(bool condition, MasterElementType type)
        {
            if (condition) list.Add(new() { Type = type, GameMode = InMain, IsLocked = true });
        }
    }
}

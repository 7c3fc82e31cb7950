using static HollowLantern.RedDot.CheckType;
using static MasterData.ContentsType;
using Flag = HollowLantern.RedDot.TargetTypeFlag;

namespace HollowLantern;

// What waits where. Each check looks anew and changes nothing; what is missing means that nothing waits.
public sealed partial class RedDot
{
    /// <summary>The missions of the day, of the day with the membership, and for life.</summary>
    private const int Daily = 10001, DailyEpic = 10101, Achievements = 10201, GroupSize = 99;

    /// <summary>The first mission of the dive and the number of them.</summary>
    private const int DiveMission = 10503, DiveMissions = 7;

    /// <summary>The first missions of the passes. Each pass has two.</summary>
    private const int RankPassMission = 10301, FieldPassMission = 10311;

    private const string FirstYearEvent = "ev_main_year_1";

    public static Flag Check(CheckType type, string id) => Check(new CheckInfo { Type = type }, id);

    /// <param name="id">What it is about, for events.</param>
    public static Flag Check(CheckInfo info, string id) => C.DisableRedDot ? Flag.None : info.Type switch
    {
        Announcement => When(PlatformManager.Instance.RemoteConfig.IsHigherAnnouncedVersionExist),

        AltarMenu => Any(SoulMenu, ScienceMenu, CheckType.SystemManager, ArtSocietyMenu),
        SoulMenu => IsNew(SoulUpgrade, "dot_soul_menu") ? Flag.Main : Any(CheckType.SoulEnhance),
        CheckType.SoulEnhance => When(IsNew(ContentsType.SoulEnhance, "dot_soul_enhance")),
        CardMenu => Any(CheckType.Card, CheckType.MysticCard),
        CheckType.Card => When(IsOpen(ContentsType.Card) && IsCardNew()),
        CheckType.MysticCard => When(IsNew(ContentsType.MysticCard, "dot_mystic_card")),

        EventMenu => !IsOpen(Event) ? Flag.None : CheckTickets() | Any(CheckType.ChallengeLicence, CheckType.ChallengeChaos, CheckType.ChallengeLagrange, CheckType.ChallengeDive),
        CheckType.ChallengeLicence => When(IsOpen(ContentsType.ChallengeLicence) && IsAnyMissionReady(10501, 2)),
        CheckType.ChallengeChaos => Offer(ContentsType.ChallengeChaos, "ch_chaos", 0),
        CheckType.ChallengeLagrange => Offer(ContentsType.ChallengeLagrange, "ch_lagrange", 0),
        CheckType.ChallengeDive => When(IsOpen(ContentsType.ChallengeDive) && IsAnyMissionReady(DiveMission, DiveMissions)),
        ChallengeDiveSpecial => When(IsOpen(ContentsType.ChallengeDive) && IsDiveSpecialReady()),

        ScienceMenu => IsNew(Science, "dot_science_menu") ? Flag.Main : Any(CheckType.DevilOrder, CheckType.WarAI, CheckType.GoldenCube),
        CheckType.DevilOrder => IsNew(ContentsType.DevilOrder, "dot_devil_order") ? Flag.Main : Any(CheckType.DevilOrderCurse),
        CheckType.DevilOrderCurse => When(IsNew(ContentsType.DevilOrderCurse, "dot_devil_order_curse")),
        CheckType.WarAI => IsNew(ContentsType.WarAI, "dot_war_ai") ? Flag.Main : Any(CheckType.WarAISoulAltar),
        CheckType.WarAISoulAltar => When(IsNew(ContentsType.WarAISoulAltar, "dot_war_ai_soul_altar")),
        CheckType.SystemManager => When(IsOpen(ContentsType.SystemManager) && (IsUnseen("dot_system_manager") || IsAssistNew())),
        CheckType.GoldenCube => IsNew(ContentsType.GoldenCube, "dot_golden_cube") ? Flag.Main : Any(CheckType.GoldenCubeInnovation),
        CheckType.GoldenCubeInnovation => When(IsNew(ContentsType.GoldenCubeInnovation, "dot_golden_cube_innovation")),

        ArtSocietyMenu => IsNew(ArtSociety, "dot_art_society_menu") ? Flag.Main : Any(TruthGarden, CheckType.Sanctum, CheckType.SecretArea),
        TruthGardenTombstoneOfSage or CheckType.TruthTree => When(IsOpen(ArtSociety) && IsAnyStageReady(M.TombstoneOfSageMissions)),
        CheckType.Sanctum => When(IsNew(ContentsType.Sanctum, "dot_sanctum")),
        TruthGarden => !IsOpen(ArtSociety) ? Flag.None
            : IsNew(TruthGardenExpansionReady, UserState.ContentExpansionReady_TruthGarden) || IsNew(TruthGardenExpansion, UserState.Content_TruthGardenExpansion) ? Flag.Main
            : Any(CheckType.TruthTree, TruthGardenTombstoneOfSage, TruthGardenWisdomFountain, PathOfTruth),
        TruthGardenWisdomFountain => !IsOpen(ArtSociety) ? Flag.None : Any(Enlighten),
        PathOfTruth => When(IsNew(TruthGardenExpansion, "dot_path_of_truth")),
        Enlighten => When(IsNew(TruthGardenExpansion, "dot_enlighten")),

        CheckType.SecretArea => !IsOpen(ContentsType.SecretArea) ? Flag.None
            : IsUnseen("dot_secret_area") || IsNew(SecretAreaExpansionReady, UserState.ContentExpansionReady_SecretArea) ? Flag.Main
            : Any(Sigma, AreaExploration, Conqueror),
        Sigma => !IsOpen(ContentsType.SecretArea) ? Flag.None
            : IsNew(SecretAreaExpansion, UserState.Content_Omega) ? Flag.Main : Any(TachyonLab, ChaosChamber),
        ChaosChamber or ChaosChamberDropEnhance => When(IsOpen(ContentsType.SecretArea) && IsChaosChamberNew()),
        AreaExploration => When(IsOpen(ContentsType.SecretArea) && IsNew(SecretAreaExpansion, UserState.Content_DimensionExploration)),
        Conqueror => !IsOpen(ContentsType.SecretArea) ? Flag.None
            : IsNew(SecretAreaExpansion, UserState.Content_Ruler) ? Flag.Main : Any(KardashevDevice),
        KardashevDevice => When(IsNew(SecretAreaExpansion, "dot_kardashev_device")),

        DimensionMenu => IsNew(Dimension, "dot_dimension_menu") ? Flag.Main : Any(DimensionGate, CheckType.Oracle, CheckType.Nexus, CheckType.Ragnarok),
        DimensionGate => !IsOpen(Dimension) ? Flag.None : Any(DimensionTech, DimensionLab),
        DimensionTech or DimensionMilestone => When(IsNew(DimensionExpansion, "dot_dimension_milestone")),
        Warframe => When(IsOpen(DimensionGear) && (IsUnseen("dot_dimension_warframe")
            || IsNew(WarframeExpansionReady, UserState.ContentExpansionReady_Warframe) || IsNew(WarframeExpansion, UserState.Content_WarframeExpansion))),
        CheckType.Oracle => !IsOpen(ContentsType.Oracle) ? Flag.None
            : IsNew(OracleExpansionReady, UserState.ContentExpansionReady_Oracle) || IsNew(OracleExpansion, UserState.Content_OracleExpansion) ? Flag.Main
            : Any(OracleBlessing, OracleMiracle, OracleRevelation, OracleDestiny),
        OracleDestiny => When(IsNew(OracleExpansion, "dot_oracle_destiny")),
        CheckType.Nexus => !IsOpen(ContentsType.Nexus) ? Flag.None : Any(NexusQuantumCore, NexusNetworkHub, NexusTranscendenceEngine, NexusOvermind),
        NexusNetworkHub => When(IsOpen(ContentsType.Nexus) && IsHubIncomplete()),
        CheckType.Ragnarok => !IsOpen(Dimension) ? Flag.None : Any(RagnarokFire, RagnarokAsh, RagnarokRequiem, RagnarokEclipse),

        CheckType.Mission => Any(Mission_Daily, Mission_DailyEpic, Mission_Achievement),
        Mission_Daily => When(IsOpen(ContentsType.Mission) && IsGroupReady(Daily)),
        Mission_DailyEpic => When(IsOpen(ContentsType.Mission) && !IsUnseen(UserState.Membership_Mission) && IsGroupReady(DailyEpic)),
        Mission_Achievement => When(IsOpen(ContentsType.Mission) && IsGroupReady(Achievements)),
        CheckType.Pass => !IsOpen(ContentsType.Pass) ? Flag.None : Any(Pass_Field, Pass_Rank, Pass_Traveler),
        Pass_Field => !IsOpen(ContentsType.Pass) ? Flag.None : Any(Pass_Field_1, Pass_Field_2, Pass_Field_3, Pass_Field_4, Pass_Field_5),
        Pass_Rank => !IsOpen(ContentsType.Pass) ? Flag.None : Any(Pass_Rank_1, Pass_Rank_2, Pass_Rank_3, Pass_Rank_4, Pass_Rank_5),
        Pass_Traveler => When(IsOpen(ContentsType.Pass) && IsAnyStageReady(M.TravelerMissions)),
        >= Pass_Field_1 and <= Pass_Rank_5 => When(IsPassReady((int)info.Type - (int)Pass_Field_1)),

        CheckType.PiggyBank => !IsOpen(ContentsType.PiggyBank) ? Flag.None : IsPiggyBankFull(0) ? Flag.Sub : When(IsPiggyBankFull(1)),
        CheckType.Mine => When(IsOpen(ContentsType.Mine) && IsMineFull()),
        CheckType.Booster => Offer(ContentsType.Booster, "booster", 0),
        CheckType.Forge => When(IsOpen(ContentsType.Forge) && (IsUnseen("dot_forge") || UserData.Data.IsAnyForgeFinished())),
        LobbySubMenu => Any(CheckType.Mine, CheckType.Forge),

        CheckType.Shop => Any(NormalShop, SpecialShop, PrismShop),
        NormalShop => !IsSaleOpen ? Flag.None : CheckProduct("gacha", 0) | CheckProduct("gem", 0) | CheckProduct("spell_book", 0),
        SpecialShop => !IsSaleOpen ? Flag.None : Any(MonthlyShop, WeeklyShop, DailyShop),
        WeeklyShop => !IsSaleOpen ? Flag.None : CheckProduct("weekly", 100),
        DailyShop => !IsSaleOpen ? Flag.None : CheckProduct("daily", 100),
        FreeGoods => When(IsOpen(ContentsType.Shop) && (CheckProduct("gacha", 0) | CheckProduct("daily", 100)).HasFlag(Flag.Main)), // From the first day of the shop on.
        CheckType.Membership => Offer(ContentsType.Membership, "ms", 0),

        MainEventTop => !IsOpen(GameEvent) ? Flag.None : CheckMainEvents(),
        MainEvent => !IsOpen(GameEvent) || !IsMainEventExist(id) ? Flag.None
            : Check(MainEvent_Pass, id) | Check(MainEvent_Shop, id) | (id == FirstYearEvent ? Flag.None : Check(MainEvent_Mission, id)),
        MainEvent_Pass => When(IsOpen(GameEvent) && IsMainEventExist(id) && IsEventPassReady(id)),
        MainEvent_Shop => !IsOpen(GameEvent) || !IsMainEventActive(id) ? Flag.None : CheckEventShop(id),
        MainEvent_Mission => When(IsOpen(GameEvent) && IsMainEventActive(id) && IsGroupReady(id + "_mission", onlyPoints: false)),
        WeekendSupplyEvent => When(IsOpen(GameEvent) && IsWeekendReady(id)),
        _ => Flag.None,
    };

    /// <summary>The states that it asked for, while someone wants to know.</summary>
    private static HashSet<string>? _visits;

    /// <summary>All visits that a check may ever wait for. It opens all contents of the present save to find them.</summary>
    public static IReadOnlyCollection<string> VisitsOf(CheckType type)
    {
        foreach (var contents in Enum.GetValues<ContentsType>()) UserData.Data.UnlockContents(contents);
        _visits = [];
        int known;
        do // Behind each place that was seen there may be others.
        {
            known = _visits.Count;
            Check(type, "");
            foreach (var state in _visits) UserData.Data.SetState(new() { Id = state, Value = 1 });
        }
        while (_visits.Count > known);
        var found = _visits.Where(static state => state.StartsWith("dot_")).ToArray();
        _visits = null;
        return found;
    }

    private static bool IsSaleOpen => IsOpen(ContentsType.Shop) && IsOpen(SaleShop);

    private static Flag When(bool holds) => holds ? Flag.Main : Flag.None;

    private static Flag Any(params ReadOnlySpan<CheckType> types)
    {
        var result = Flag.None;
        foreach (var type in types) result |= Check(type, "");
        return result;
    }

    private static Flag Offer(ContentsType contents, string shopId, int placementId) => IsOpen(contents) ? CheckProduct(shopId, placementId) : Flag.None;

    private static bool IsOpen(ContentsType contents) => UserData.Data.IsUnlockedContents(contents);

    /// <summary>It is open, and the player hasn't been there.</summary>
    private static bool IsNew(ContentsType contents, string state) => IsOpen(contents) && IsUnseen(state);
    private static bool IsNew(ContentsType contents, long state) => IsOpen(contents) && IsUnseen(state);

    private static bool IsUnseen(string state)
    {
        _visits?.Add(state);
        return UserData.Data.GetStateValue(state) == 0;
    }

    private static bool IsUnseen(long state) => UserData.Data.GetNumberStateValue(state) == 0;
}

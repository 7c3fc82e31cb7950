using Engine;

namespace HollowLantern;

public sealed partial class RedDot
{
    [Flags]
    public enum TargetTypeFlag
    {
        None = 0,

        /// <summary>Something to take or to see.</summary>
        Main = 1,

        /// <summary>An offer.</summary>
        Sub = 2,
        All = -1,
    }

    /// <summary>A place that something can wait in. A menu's type asks for all that lies below it.</summary>
    public enum CheckType
    {
        None = 0, Announcement = 1,
        AltarMenu = 100, SoulMenu = 120, SoulEnhance = 121,
        CardMenu = 130, Card = 131, MysticCard = 132,
        EventMenu = 140, ChallengeLicence = 141, ChallengeChaos = 142, ChallengeLagrange = 143, ChallengeDive = 144, ChallengeDiveSpecial = 145,
        ScienceMenu = 150, DevilOrder = 151, WarAI = 152, DevilOrderCurse = 153, SystemManager = 154, WarAISoulAltar = 155, GoldenCube = 156, GoldenCubeInnovation = 157,
        ArtSocietyMenu = 160, TruthGardenTombstoneOfSage = 161, Sanctum = 162, TruthGarden = 163, TruthGardenWisdomFountain = 164, PathOfTruth = 165, Enlighten = 166, TruthTree = 167,
        SecretArea = 170, Sigma = 171, TachyonLab = 172, ChaosChamber = 173, AreaExploration = 174, Conqueror = 175, KardashevDevice = 176, ChaosChamberDropEnhance = 177,
        DimensionMenu = 180, DimensionGate = 181, DimensionTech = 182, Warframe = 183, DimensionLab = 184, DimensionMilestone = 185,
        Mission = 200, Mission_Daily = 201, Mission_DailyEpic = 202, Mission_Achievement = 203,
        Pass = 210, Pass_Field = 211, Pass_Rank = 212, Pass_Traveler = 213,
        PiggyBank = 220, Mine = 230, Booster = 240, Forge = 250, LobbySubMenu = 290,
        Shop = 300, NormalShop = 301, SpecialShop = 302, MonthlyShop = 303, WeeklyShop = 304, DailyShop = 305, FreeGoods = 306, Membership = 310, PrismShop = 350,
        MainEventTop = 400, MainEvent = 401, MainEvent_Pass = 402, MainEvent_Shop = 403, MainEvent_Mission = 404,
        WeekendSupplyEvent = 500,
        Oracle = 600, OracleBlessing = 601, OracleMiracle = 602, OracleRevelation = 603, OracleDestiny = 604,
        Nexus = 610, NexusQuantumCore = 611, NexusNetworkHub = 612, NexusTranscendenceEngine = 613, NexusOvermind = 614,
        Ragnarok = 620, RagnarokFire = 621, RagnarokAsh = 622, RagnarokRequiem = 623, RagnarokEclipse = 624,
        Pass_Field_1 = 1001, Pass_Rank_1 = 1002, Pass_Field_2 = 1003, Pass_Rank_2 = 1004, Pass_Field_3 = 1005,
        Pass_Rank_3 = 1006, Pass_Field_4 = 1007, Pass_Rank_4 = 1008, Pass_Field_5 = 1009, Pass_Rank_5 = 1010,
    }

    /// <summary>A type with details, which no check needs yet.</summary>
    public record struct CheckInfo
    {
        [Field] public CheckType Type;
        [Field] public List<Parameter>? Parameters;

        public readonly Parameter? GetParameter(string name) => Parameters?.Find(parameter => parameter.Name == name);
    }
}

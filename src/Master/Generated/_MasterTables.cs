// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>All tables as authors fill them. The order of rows is kept.</summary>
public sealed class MasterTables
{
    /// <summary>Every text of the game.</summary>
    public List<TextRow> Text = [];
    /// <summary>What stats begin with.</summary>
    public DefaultValuesRow? DefaultValues;
    /// <summary>Boosters.</summary>
    public BoosterSettingRow? BoosterSetting;
    /// <summary>The main board.</summary>
    public GameSettingRow? GameSetting;
    /// <summary>Rules for all weapons.</summary>
    public WeaponSettingRow? WeaponSetting;
    /// <summary>Soul upgrades of weapons.</summary>
    public SoulMenuSettingRow? SoulMenuSetting;
    /// <summary>Epic upgrades of weapons.</summary>
    public EpicMenuSettingRow? EpicMenuSetting;
    /// <summary>Prestige.</summary>
    public PrestigeSettingRow? PrestigeSetting;
    /// <summary>The mine.</summary>
    public MiningSettingRow? MiningSetting;
    /// <summary>Surprise boxes.</summary>
    public SurpriseSettingRow? SurpriseSetting;
    /// <summary>The two piggy banks.</summary>
    public PiggyBankSettingRow? PiggyBankSetting;
    /// <summary>Catching and exceeding.</summary>
    public DivineBeastSettingRow? DivineBeastSetting;
    /// <summary>Clocks in the forge.</summary>
    public ForgeSettingRow? ForgeSetting;
    /// <summary>How monsters differ, in percent of their stage's values.</summary>
    public BattleSettingRow? BattleSetting;
    /// <summary>The wall.</summary>
    public ChellengeWallSettingRow? ChellengeWallSetting;
    /// <summary>The licence challenge.</summary>
    public ChallengeLicenceSettingRow? ChallengeLicenceSetting;
    /// <summary>Chaos.</summary>
    public ChallengeChaosSettingRow? ChallengeChaosSetting;
    /// <summary>Lagrange.</summary>
    public ChallengeLagrangeSettingRow? ChallengeLagrangeSetting;
    /// <summary>The dive.</summary>
    public ChallengeDiveSettingRow? ChallengeDiveSetting;
    /// <summary>Production upgrades of the dive's own science.</summary>
    public ModeContentScienceSettingRow? ModeContentScienceSetting;
    /// <summary>The dive's wheel of life.</summary>
    public ModeContentDimensionSettingRow? ModeContentDimensionSetting;
    /// <summary>Science points and their four production upgrades.</summary>
    public ScienceSettingRow? ScienceSetting;
    /// <summary>Values of all innovations.</summary>
    public InnovationSettingRow? InnovationSetting;
    /// <summary>The devil order.</summary>
    public DevilOrderSettingRow? DevilOrderSetting;
    /// <summary>The war AI.</summary>
    public WarAISettingRow? WarAISetting;
    /// <summary>The golden cube.</summary>
    public GoldenCubeSettingRow? GoldenCubeSetting;
    /// <summary>Giving nodes back.</summary>
    public TruthTreeSettingRow? TruthTreeSetting;
    /// <summary>Meditation.</summary>
    public MeditationSettingRow? MeditationSetting;
    /// <summary>Training for enlightenment.</summary>
    public EnlightenSettingRow? EnlightenSetting;
    /// <summary>Walking the truth path.</summary>
    public TruthPathSettingRow? TruthPathSetting;
    /// <summary>Training for ascension.</summary>
    public AscensionSettingRow? AscensionSetting;
    /// <summary>Dissolving and merging.</summary>
    public ArtifactSettingRow? ArtifactSetting;
    /// <summary>Slots of mystic cubes.</summary>
    public MysticCubeSettingRow? MysticCubeSetting;
    /// <summary>Tachyons; the four lists have one entry for each tier of the upgrade.</summary>
    public TachyonSettingRow? TachyonSetting;
    /// <summary>All areas.</summary>
    public ExplorationSettingRow? ExplorationSetting;
    /// <summary>The wheel of life.</summary>
    public WheelOfLifeSettingRow? WheelOfLifeSetting;
    /// <summary>Warping.</summary>
    public DimensionWarpSettingRow? DimensionWarpSetting;
    /// <summary>Giving techs back, and the expansion.</summary>
    public DimensionTechSettingRow? DimensionTechSetting;
    /// <summary>Dissolving and merging.</summary>
    public DimensionalGearSettingRow? DimensionalGearSetting;
    /// <summary>Slots of dimensional systems.</summary>
    public DimensionalSystemSettingRow? DimensionalSystemSetting;
    /// <summary>The oracle.</summary>
    public OracleSettingRow? OracleSetting;
    /// <summary>The nexus and its quantum points.</summary>
    public NexusSettingRow? NexusSetting;
    /// <summary>Ragnarok: burning runes to ash.</summary>
    public RagnarokSettingRow? RagnarokSetting;
    /// <summary>Chances of the mini-games, in percent.</summary>
    public MiniGameSettingRow? MiniGameSetting;
    /// <summary>The miner.</summary>
    public MiniGameMinerSettingRow? MiniGameMinerSetting;
    /// <summary>Choosing a reward.</summary>
    public MiniGameRewardSelectGameSettingRow? MiniGameRewardSelectGameSetting;
    /// <summary>The box of special buffs.</summary>
    public BuffBoxSettingRow? BuffBoxSetting;
    /// <summary>The game's modes.</summary>
    public List<GameRow> Game = [];
    /// <summary>The player's ranks.</summary>
    public List<RankRow> Rank = [];
    /// <summary>The fields.</summary>
    public List<FieldRow> Field = [];
    /// <summary>All bricks.</summary>
    public List<BlockRow> Block = [];
    /// <summary>Monsters of the chaos and Lagrange challenges.</summary>
    public List<BlockBattleRow> BlockBattle = [];
    /// <summary>Researches, epic upgrades and common upgrades.</summary>
    public List<UpgradeRow> Upgrade = [];
    /// <summary>The tiers of research.</summary>
    public List<TierRow> Tier = [];
    /// <summary>Weapons, in the order in which they open.</summary>
    public List<WeaponRow> Weapon = [];
    /// <summary>Cards.</summary>
    public List<CardRow> Card = [];
    /// <summary>What a card's next level takes.</summary>
    public List<CardLevelRow> CardLevel = [];
    /// <summary>What an ultimate card's next level takes; the last row holds for ever.</summary>
    public List<UltimateCardLevelRow> UltimateCardLevel = [];
    /// <summary>Named values of skills, bullets and texts.</summary>
    public List<ParameterRow> Parameter = [];
    /// <summary>Divine beasts.</summary>
    public List<DivineBeastRow> DivineBeast = [];
    /// <summary>What a divine beast's next level takes.</summary>
    public List<DivineBeastLevelRow> DivineBeastLevel = [];
    /// <summary>Levels of the soul altar; all that are reached count.</summary>
    public List<SoulAltarRow> SoulAltar = [];
    /// <summary>Levels of the licence challenge.</summary>
    public List<LicenceRow> Licence = [];
    /// <summary>Innovations: of stats, of single bricks and of single weapons.</summary>
    public List<InnovationRow> Innovation = [];
    /// <summary>Orders on ranks, bricks and divine beasts; each acts on its target and all later ones.</summary>
    public List<DevilOrderRow> DevilOrder = [];
    /// <summary>What the war AI can learn.</summary>
    public List<WarAILearningRow> WarAILearning = [];
    /// <summary>Upgrades of researches and soul altar levels.</summary>
    public List<WarAIRow> WarAI = [];
    /// <summary>Powers that grow with the gold paid into them.</summary>
    public List<GoldenCubePowerRow> GoldenCubePower = [];
    /// <summary>Upgrades of divine beasts and innovations.</summary>
    public List<GoldenCubeRow> GoldenCube = [];
    /// <summary>Artifacts; each kind has a mystic cube with nine slots.</summary>
    public List<ArtifactRow> Artifact = [];
    /// <summary>Gears; each kind has a dimensional system with nine slots.</summary>
    public List<DimensionalGearRow> DimensionalGear = [];
    /// <summary>What chaos and Lagrange can drop, and how its weight is raised.</summary>
    public List<DropControlRow> DropControl = [];
    /// <summary>Nodes on square rings, the first above the centre, then clockwise.</summary>
    public List<TruthTreeRow> TruthTree = [];
    /// <summary>Skills of meditation, each adding to a lasting bonus.</summary>
    public List<MeditationRow> Meditation = [];
    /// <summary>Levels of enlightenment: what they give, and what reaching them takes.</summary>
    public List<EnlightenRow> Enlighten = [];
    /// <summary>Cells of the path, each adding to a lasting bonus.</summary>
    public List<TruthPathRow> TruthPath = [];
    /// <summary>Upgrades bought with truth stones.</summary>
    public List<TruthUpgradeRow> TruthUpgrade = [];
    /// <summary>Levels of ascension: what they give, and what reaching them takes.</summary>
    public List<AscensionRow> Ascension = [];
    /// <summary>Sets of artifacts to hand in.</summary>
    public List<EternityCubeRow> EternityCube = [];
    /// <summary>Areas.</summary>
    public List<ExplorationRow> Exploration = [];
    /// <summary>Nodes on square rings, the first above the centre, then clockwise; the expansion lies outside.</summary>
    public List<DimensionTechRow> DimensionTech = [];
    /// <summary>Bonuses for owning many nodes of the expansion.</summary>
    public List<DimensionMilestoneRow> DimensionMilestone = [];
    /// <summary>Levels of the dive's seven tracks; level 1 is the base and has no targets.</summary>
    public List<DimensionDiveObjectiveRow> DimensionDiveObjective = [];
    /// <summary>Runs under special conditions.</summary>
    public List<DimensionDiveSpecialMissionRow> DimensionDiveSpecialMission = [];
    /// <summary>Nodes on square rings, the first above the centre, then clockwise.</summary>
    public List<RevelationRow> Revelation = [];
    /// <summary>Lasting bonuses bought with blessings.</summary>
    public List<DestinyRow> Destiny = [];
    /// <summary>Upgrades bought with quantum points.</summary>
    public List<QuantumUpgradeRow> QuantumUpgrade = [];
    /// <summary>Upgrades that grow with a count.</summary>
    public List<NetworkHubRow> NetworkHub = [];
    /// <summary>Upgrades of gears and artifacts.</summary>
    public List<AshUpgradeRow> AshUpgrade = [];
    /// <summary>Upgrades of the dive's own science.</summary>
    public List<ModeScienceRow> ModeScience = [];
    /// <summary>Upgrades of the dive's own dimension.</summary>
    public List<ModeDimensionRow> ModeDimension = [];
    /// <summary>Levels of the forge.</summary>
    public List<ForgeRow> Forge = [];
    /// <summary>Recipes.</summary>
    public List<ForgeRecipeRow> ForgeRecipe = [];
    /// <summary>Materials of recipes.</summary>
    public List<ForgeRecipeSourceRow> ForgeRecipeSource = [];
    /// <summary>Missions.</summary>
    public List<MissionRow> Mission = [];
    /// <summary>Stages of missions; the first row that covers a stage holds.</summary>
    public List<MissionStageRow> MissionStage = [];
    /// <summary>Items to use.</summary>
    public List<ItemRow> Item = [];
    /// <summary>Items and event buffs by grade.</summary>
    public List<ItemStatRow> ItemStat = [];
    /// <summary>Special buffs.</summary>
    public List<SpecialBuffRow> SpecialBuff = [];
    /// <summary>Switches of the system manager.</summary>
    public List<SystemAssistRow> SystemAssist = [];
    /// <summary>Profile frames, icons and banners.</summary>
    public List<ProfileRow> Profile = [];
    /// <summary>Main events.</summary>
    public List<MainEventRow> MainEvent = [];
    /// <summary>Events that raise a stat.</summary>
    public List<BuffEventRow> BuffEvent = [];
    /// <summary>Not used.</summary>
    public List<MiningEventRow> MiningEvent = [];
    /// <summary>Places of the shops; several rows of one place are its stages.</summary>
    public List<ShopRow> Shop = [];
    /// <summary>What can be bought.</summary>
    public List<ProductRow> Product = [];
    /// <summary>Bundles; all rows with one RewardId make a bundle.</summary>
    public List<RewardRow> Reward = [];
    /// <summary>Memberships.</summary>
    public List<MembershipRow> Membership = [];
    /// <summary>Bonuses of memberships and of the prism pass.</summary>
    public List<MembershipStatRow> MembershipStat = [];
    /// <summary>Draws.</summary>
    public List<GachaRow> Gacha = [];
    /// <summary>What gachas give; ids 0 in both stand for a whole family.</summary>
    public List<GachaRewardRow> GachaReward = [];
    /// <summary>Ranks of the mileage ladder.</summary>
    public List<MileageRow> Mileage = [];
    /// <summary>Tutorials, in the order in which they are offered; contents open here only.</summary>
    public List<TutorialRow> Tutorial = [];

    /// <summary>Every table in its order, for tools that treat all alike. A setting is a table of one row, or of none when it is missing.</summary>
    public IEnumerable<AuthoredTable> All =>
    [
        new("Text", TableKind.Keyed, Text),
        new("DefaultValues", TableKind.Setting, DefaultValues is null ? [] : [DefaultValues]),
        new("BoosterSetting", TableKind.Setting, BoosterSetting is null ? [] : [BoosterSetting]),
        new("GameSetting", TableKind.Setting, GameSetting is null ? [] : [GameSetting]),
        new("WeaponSetting", TableKind.Setting, WeaponSetting is null ? [] : [WeaponSetting]),
        new("SoulMenuSetting", TableKind.Setting, SoulMenuSetting is null ? [] : [SoulMenuSetting]),
        new("EpicMenuSetting", TableKind.Setting, EpicMenuSetting is null ? [] : [EpicMenuSetting]),
        new("PrestigeSetting", TableKind.Setting, PrestigeSetting is null ? [] : [PrestigeSetting]),
        new("MiningSetting", TableKind.Setting, MiningSetting is null ? [] : [MiningSetting]),
        new("SurpriseSetting", TableKind.Setting, SurpriseSetting is null ? [] : [SurpriseSetting]),
        new("PiggyBankSetting", TableKind.Setting, PiggyBankSetting is null ? [] : [PiggyBankSetting]),
        new("DivineBeastSetting", TableKind.Setting, DivineBeastSetting is null ? [] : [DivineBeastSetting]),
        new("ForgeSetting", TableKind.Setting, ForgeSetting is null ? [] : [ForgeSetting]),
        new("BattleSetting", TableKind.Setting, BattleSetting is null ? [] : [BattleSetting]),
        new("ChellengeWallSetting", TableKind.Setting, ChellengeWallSetting is null ? [] : [ChellengeWallSetting]),
        new("ChallengeLicenceSetting", TableKind.Setting, ChallengeLicenceSetting is null ? [] : [ChallengeLicenceSetting]),
        new("ChallengeChaosSetting", TableKind.Setting, ChallengeChaosSetting is null ? [] : [ChallengeChaosSetting]),
        new("ChallengeLagrangeSetting", TableKind.Setting, ChallengeLagrangeSetting is null ? [] : [ChallengeLagrangeSetting]),
        new("ChallengeDiveSetting", TableKind.Setting, ChallengeDiveSetting is null ? [] : [ChallengeDiveSetting]),
        new("ModeContentScienceSetting", TableKind.Setting, ModeContentScienceSetting is null ? [] : [ModeContentScienceSetting]),
        new("ModeContentDimensionSetting", TableKind.Setting, ModeContentDimensionSetting is null ? [] : [ModeContentDimensionSetting]),
        new("ScienceSetting", TableKind.Setting, ScienceSetting is null ? [] : [ScienceSetting]),
        new("InnovationSetting", TableKind.Setting, InnovationSetting is null ? [] : [InnovationSetting]),
        new("DevilOrderSetting", TableKind.Setting, DevilOrderSetting is null ? [] : [DevilOrderSetting]),
        new("WarAISetting", TableKind.Setting, WarAISetting is null ? [] : [WarAISetting]),
        new("GoldenCubeSetting", TableKind.Setting, GoldenCubeSetting is null ? [] : [GoldenCubeSetting]),
        new("TruthTreeSetting", TableKind.Setting, TruthTreeSetting is null ? [] : [TruthTreeSetting]),
        new("MeditationSetting", TableKind.Setting, MeditationSetting is null ? [] : [MeditationSetting]),
        new("EnlightenSetting", TableKind.Setting, EnlightenSetting is null ? [] : [EnlightenSetting]),
        new("TruthPathSetting", TableKind.Setting, TruthPathSetting is null ? [] : [TruthPathSetting]),
        new("AscensionSetting", TableKind.Setting, AscensionSetting is null ? [] : [AscensionSetting]),
        new("ArtifactSetting", TableKind.Setting, ArtifactSetting is null ? [] : [ArtifactSetting]),
        new("MysticCubeSetting", TableKind.Setting, MysticCubeSetting is null ? [] : [MysticCubeSetting]),
        new("TachyonSetting", TableKind.Setting, TachyonSetting is null ? [] : [TachyonSetting]),
        new("ExplorationSetting", TableKind.Setting, ExplorationSetting is null ? [] : [ExplorationSetting]),
        new("WheelOfLifeSetting", TableKind.Setting, WheelOfLifeSetting is null ? [] : [WheelOfLifeSetting]),
        new("DimensionWarpSetting", TableKind.Setting, DimensionWarpSetting is null ? [] : [DimensionWarpSetting]),
        new("DimensionTechSetting", TableKind.Setting, DimensionTechSetting is null ? [] : [DimensionTechSetting]),
        new("DimensionalGearSetting", TableKind.Setting, DimensionalGearSetting is null ? [] : [DimensionalGearSetting]),
        new("DimensionalSystemSetting", TableKind.Setting, DimensionalSystemSetting is null ? [] : [DimensionalSystemSetting]),
        new("OracleSetting", TableKind.Setting, OracleSetting is null ? [] : [OracleSetting]),
        new("NexusSetting", TableKind.Setting, NexusSetting is null ? [] : [NexusSetting]),
        new("RagnarokSetting", TableKind.Setting, RagnarokSetting is null ? [] : [RagnarokSetting]),
        new("MiniGameSetting", TableKind.Setting, MiniGameSetting is null ? [] : [MiniGameSetting]),
        new("MiniGameMinerSetting", TableKind.Setting, MiniGameMinerSetting is null ? [] : [MiniGameMinerSetting]),
        new("MiniGameRewardSelectGameSetting", TableKind.Setting, MiniGameRewardSelectGameSetting is null ? [] : [MiniGameRewardSelectGameSetting]),
        new("BuffBoxSetting", TableKind.Setting, BuffBoxSetting is null ? [] : [BuffBoxSetting]),
        new("Game", TableKind.Keyed, Game),
        new("Rank", TableKind.Keyed, Rank),
        new("Field", TableKind.Keyed, Field),
        new("Block", TableKind.Keyed, Block),
        new("BlockBattle", TableKind.Keyed, BlockBattle),
        new("Upgrade", TableKind.Keyed, Upgrade),
        new("Tier", TableKind.Keyed, Tier),
        new("Weapon", TableKind.Keyed, Weapon),
        new("Card", TableKind.Keyed, Card),
        new("CardLevel", TableKind.Keyed, CardLevel),
        new("UltimateCardLevel", TableKind.Keyed, UltimateCardLevel),
        new("Parameter", TableKind.Keyed, Parameter),
        new("DivineBeast", TableKind.Keyed, DivineBeast),
        new("DivineBeastLevel", TableKind.Keyed, DivineBeastLevel),
        new("SoulAltar", TableKind.Keyed, SoulAltar),
        new("Licence", TableKind.Keyed, Licence),
        new("Innovation", TableKind.Keyed, Innovation),
        new("DevilOrder", TableKind.Keyed, DevilOrder),
        new("WarAILearning", TableKind.Keyed, WarAILearning),
        new("WarAI", TableKind.Keyed, WarAI),
        new("GoldenCubePower", TableKind.Keyed, GoldenCubePower),
        new("GoldenCube", TableKind.Keyed, GoldenCube),
        new("Artifact", TableKind.Keyed, Artifact),
        new("DimensionalGear", TableKind.Keyed, DimensionalGear),
        new("DropControl", TableKind.Keyed, DropControl),
        new("TruthTree", TableKind.Keyed, TruthTree),
        new("Meditation", TableKind.Keyed, Meditation),
        new("Enlighten", TableKind.Keyed, Enlighten),
        new("TruthPath", TableKind.Keyed, TruthPath),
        new("TruthUpgrade", TableKind.Keyed, TruthUpgrade),
        new("Ascension", TableKind.Keyed, Ascension),
        new("EternityCube", TableKind.Keyed, EternityCube),
        new("Exploration", TableKind.Keyed, Exploration),
        new("DimensionTech", TableKind.Keyed, DimensionTech),
        new("DimensionMilestone", TableKind.Keyed, DimensionMilestone),
        new("DimensionDiveObjective", TableKind.Keyed, DimensionDiveObjective),
        new("DimensionDiveSpecialMission", TableKind.Keyed, DimensionDiveSpecialMission),
        new("Revelation", TableKind.Keyed, Revelation),
        new("Destiny", TableKind.Keyed, Destiny),
        new("QuantumUpgrade", TableKind.Keyed, QuantumUpgrade),
        new("NetworkHub", TableKind.Keyed, NetworkHub),
        new("AshUpgrade", TableKind.Keyed, AshUpgrade),
        new("ModeScience", TableKind.Keyed, ModeScience),
        new("ModeDimension", TableKind.Keyed, ModeDimension),
        new("Forge", TableKind.Keyed, Forge),
        new("ForgeRecipe", TableKind.Keyed, ForgeRecipe),
        new("ForgeRecipeSource", TableKind.Listed, ForgeRecipeSource),
        new("Mission", TableKind.Keyed, Mission),
        new("MissionStage", TableKind.Listed, MissionStage),
        new("Item", TableKind.Keyed, Item),
        new("ItemStat", TableKind.Listed, ItemStat),
        new("SpecialBuff", TableKind.Keyed, SpecialBuff),
        new("SystemAssist", TableKind.Keyed, SystemAssist),
        new("Profile", TableKind.Keyed, Profile),
        new("MainEvent", TableKind.Keyed, MainEvent),
        new("BuffEvent", TableKind.Keyed, BuffEvent),
        new("MiningEvent", TableKind.Keyed, MiningEvent),
        new("Shop", TableKind.Listed, Shop),
        new("Product", TableKind.Keyed, Product),
        new("Reward", TableKind.Listed, Reward),
        new("Membership", TableKind.Keyed, Membership),
        new("MembershipStat", TableKind.Listed, MembershipStat),
        new("Gacha", TableKind.Listed, Gacha),
        new("GachaReward", TableKind.Listed, GachaReward),
        new("Mileage", TableKind.Keyed, Mileage),
        new("Tutorial", TableKind.Keyed, Tutorial),
    ];

    /// <summary>Makes the buffer that the game reads. The same tables always give the same bytes.</summary>
    public byte[] ToBytes()
    {
        var builder = new FlatBufferBuilder(1 << 20);
        var root = Master.CreateMaster(
            builder,
            builder.Rows<MasterText>(Text),
            builder.Setting<MasterDefaultValues>(DefaultValues),
            builder.Setting<MasterBoosterSetting>(BoosterSetting),
            builder.Setting<MasterGameSetting>(GameSetting),
            builder.Setting<MasterWeaponSetting>(WeaponSetting),
            builder.Setting<MasterSoulMenuSetting>(SoulMenuSetting),
            builder.Setting<MasterEpicMenuSetting>(EpicMenuSetting),
            builder.Setting<MasterPrestigeSetting>(PrestigeSetting),
            builder.Setting<MasterMiningSetting>(MiningSetting),
            builder.Setting<MasterSurpriseSetting>(SurpriseSetting),
            builder.Setting<MasterPiggyBankSetting>(PiggyBankSetting),
            builder.Setting<MasterDivineBeastSetting>(DivineBeastSetting),
            builder.Setting<MasterForgeSetting>(ForgeSetting),
            builder.Setting<MasterBattleSetting>(BattleSetting),
            builder.Setting<MasterChellengeWallSetting>(ChellengeWallSetting),
            builder.Setting<MasterChallengeLicenceSetting>(ChallengeLicenceSetting),
            builder.Setting<MasterChallengeChaosSetting>(ChallengeChaosSetting),
            builder.Setting<MasterChallengeLagrangeSetting>(ChallengeLagrangeSetting),
            builder.Setting<MasterChallengeDiveSetting>(ChallengeDiveSetting),
            builder.Setting<MasterModeContentScienceSetting>(ModeContentScienceSetting),
            builder.Setting<MasterModeContentDimensionSetting>(ModeContentDimensionSetting),
            builder.Setting<MasterScienceSetting>(ScienceSetting),
            builder.Setting<MasterInnovationSetting>(InnovationSetting),
            builder.Setting<MasterDevilOrderSetting>(DevilOrderSetting),
            builder.Setting<MasterWarAISetting>(WarAISetting),
            builder.Setting<MasterGoldenCubeSetting>(GoldenCubeSetting),
            builder.Setting<MasterTruthTreeSetting>(TruthTreeSetting),
            builder.Setting<MasterMeditationSetting>(MeditationSetting),
            builder.Setting<MasterEnlightenSetting>(EnlightenSetting),
            builder.Setting<MasterTruthPathSetting>(TruthPathSetting),
            builder.Setting<MasterAscensionSetting>(AscensionSetting),
            builder.Setting<MasterArtifactSetting>(ArtifactSetting),
            builder.Setting<MasterMysticCubeSetting>(MysticCubeSetting),
            builder.Setting<MasterTachyonSetting>(TachyonSetting),
            builder.Setting<MasterExplorationSetting>(ExplorationSetting),
            builder.Setting<MasterWheelOfLifeSetting>(WheelOfLifeSetting),
            builder.Setting<MasterDimensionWarpSetting>(DimensionWarpSetting),
            builder.Setting<MasterDimensionTechSetting>(DimensionTechSetting),
            builder.Setting<MasterDimensionalGearSetting>(DimensionalGearSetting),
            builder.Setting<MasterDimensionalSystemSetting>(DimensionalSystemSetting),
            builder.Setting<MasterOracleSetting>(OracleSetting),
            builder.Setting<MasterNexusSetting>(NexusSetting),
            builder.Setting<MasterRagnarokSetting>(RagnarokSetting),
            builder.Setting<MasterMiniGameSetting>(MiniGameSetting),
            builder.Setting<MasterMiniGameMinerSetting>(MiniGameMinerSetting),
            builder.Setting<MasterMiniGameRewardSelectGameSetting>(MiniGameRewardSelectGameSetting),
            builder.Setting<MasterBuffBoxSetting>(BuffBoxSetting),
            builder.Rows<MasterGame>(Game),
            builder.Rows<MasterRank>(Rank),
            builder.Rows<MasterField>(Field),
            builder.Rows<MasterBlock>(Block),
            builder.Rows<MasterBlockBattle>(BlockBattle),
            builder.Rows<MasterUpgrade>(Upgrade),
            builder.Rows<MasterTier>(Tier),
            builder.Rows<MasterWeapon>(Weapon),
            builder.Rows<MasterCard>(Card),
            builder.Rows<MasterCardLevel>(CardLevel),
            builder.Rows<MasterUltimateCardLevel>(UltimateCardLevel),
            builder.Rows<MasterParameter>(Parameter),
            builder.Rows<MasterDivineBeast>(DivineBeast),
            builder.Rows<MasterDivineBeastLevel>(DivineBeastLevel),
            builder.Rows<MasterSoulAltar>(SoulAltar),
            builder.Rows<MasterLicence>(Licence),
            builder.Rows<MasterInnovation>(Innovation),
            builder.Rows<MasterDevilOrder>(DevilOrder),
            builder.Rows<MasterWarAILearning>(WarAILearning),
            builder.Rows<MasterWarAI>(WarAI),
            builder.Rows<MasterGoldenCubePower>(GoldenCubePower),
            builder.Rows<MasterGoldenCube>(GoldenCube),
            builder.Rows<MasterArtifact>(Artifact),
            builder.Rows<MasterDimensionalGear>(DimensionalGear),
            builder.Rows<MasterDropControl>(DropControl),
            builder.Rows<MasterTruthTree>(TruthTree),
            builder.Rows<MasterMeditation>(Meditation),
            builder.Rows<MasterEnlighten>(Enlighten),
            builder.Rows<MasterTruthPath>(TruthPath),
            builder.Rows<MasterTruthUpgrade>(TruthUpgrade),
            builder.Rows<MasterAscension>(Ascension),
            builder.Rows<MasterEternityCube>(EternityCube),
            builder.Rows<MasterExploration>(Exploration),
            builder.Rows<MasterDimensionTech>(DimensionTech),
            builder.Rows<MasterDimensionMilestone>(DimensionMilestone),
            builder.Rows<MasterDimensionDiveObjective>(DimensionDiveObjective),
            builder.Rows<MasterDimensionDiveSpecialMission>(DimensionDiveSpecialMission),
            builder.Rows<MasterRevelation>(Revelation),
            builder.Rows<MasterDestiny>(Destiny),
            builder.Rows<MasterQuantumUpgrade>(QuantumUpgrade),
            builder.Rows<MasterNetworkHub>(NetworkHub),
            builder.Rows<MasterAshUpgrade>(AshUpgrade),
            builder.Rows<MasterModeScience>(ModeScience),
            builder.Rows<MasterModeDimension>(ModeDimension),
            builder.Rows<MasterForge>(Forge),
            builder.Rows<MasterForgeRecipe>(ForgeRecipe),
            builder.Rows<MasterForgeRecipeSource>(ForgeRecipeSource),
            builder.Rows<MasterMission>(Mission),
            builder.Rows<MasterMissionStage>(MissionStage),
            builder.Rows<MasterItem>(Item),
            builder.Rows<MasterItemStat>(ItemStat),
            builder.Rows<MasterSpecialBuff>(SpecialBuff),
            builder.Rows<MasterSystemAssist>(SystemAssist),
            builder.Rows<MasterProfile>(Profile),
            builder.Rows<MasterMainEvent>(MainEvent),
            builder.Rows<MasterBuffEvent>(BuffEvent),
            builder.Rows<MasterMiningEvent>(MiningEvent),
            builder.Rows<MasterShop>(Shop),
            builder.Rows<MasterProduct>(Product),
            builder.Rows<MasterReward>(Reward),
            builder.Rows<MasterMembership>(Membership),
            builder.Rows<MasterMembershipStat>(MembershipStat),
            builder.Rows<MasterGacha>(Gacha),
            builder.Rows<MasterGachaReward>(GachaReward),
            builder.Rows<MasterMileage>(Mileage),
            builder.Rows<MasterTutorial>(Tutorial));
        Master.FinishMasterBuffer(builder, root);
        return builder.SizedByteArray();
    }
}

// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>All tables as authors fill them. The order of rows is kept.</summary>
public sealed class MasterTables
{
    /// <summary>every text of the game</summary>
    public List<TextRow> Text = [];
    /// <summary>what stats begin with</summary>
    public DefaultValuesRow? DefaultValues;
    /// <summary>boosters</summary>
    public BoosterSettingRow? BoosterSetting;
    /// <summary>the main board</summary>
    public GameSettingRow? GameSetting;
    /// <summary>rules for all weapons</summary>
    public WeaponSettingRow? WeaponSetting;
    /// <summary>soul upgrades of weapons</summary>
    public SoulMenuSettingRow? SoulMenuSetting;
    /// <summary>epic upgrades of weapons</summary>
    public EpicMenuSettingRow? EpicMenuSetting;
    /// <summary>prestige</summary>
    public PrestigeSettingRow? PrestigeSetting;
    /// <summary>the mine</summary>
    public MiningSettingRow? MiningSetting;
    /// <summary>surprise boxes</summary>
    public SurpriseSettingRow? SurpriseSetting;
    /// <summary>the two piggy banks</summary>
    public PiggyBankSettingRow? PiggyBankSetting;
    /// <summary>catching and exceeding</summary>
    public DivineBeastSettingRow? DivineBeastSetting;
    /// <summary>clocks in the forge</summary>
    public ForgeSettingRow? ForgeSetting;
    /// <summary>how monsters differ, in percent of their stage's values</summary>
    public BattleSettingRow? BattleSetting;
    /// <summary>the wall</summary>
    public ChellengeWallSettingRow? ChellengeWallSetting;
    /// <summary>the licence challenge</summary>
    public ChallengeLicenceSettingRow? ChallengeLicenceSetting;
    /// <summary>chaos</summary>
    public ChallengeChaosSettingRow? ChallengeChaosSetting;
    /// <summary>Lagrange</summary>
    public ChallengeLagrangeSettingRow? ChallengeLagrangeSetting;
    /// <summary>the dive</summary>
    public ChallengeDiveSettingRow? ChallengeDiveSetting;
    /// <summary>production upgrades of the dive's own science</summary>
    public ModeContentScienceSettingRow? ModeContentScienceSetting;
    /// <summary>the dive's wheel of life</summary>
    public ModeContentDimensionSettingRow? ModeContentDimensionSetting;
    /// <summary>science points and their four production upgrades</summary>
    public ScienceSettingRow? ScienceSetting;
    /// <summary>values of all innovations</summary>
    public InnovationSettingRow? InnovationSetting;
    /// <summary>the devil order</summary>
    public DevilOrderSettingRow? DevilOrderSetting;
    /// <summary>the war AI</summary>
    public WarAISettingRow? WarAISetting;
    /// <summary>the golden cube</summary>
    public GoldenCubeSettingRow? GoldenCubeSetting;
    /// <summary>giving nodes back</summary>
    public TruthTreeSettingRow? TruthTreeSetting;
    /// <summary>meditation</summary>
    public MeditationSettingRow? MeditationSetting;
    /// <summary>training for enlightenment</summary>
    public EnlightenSettingRow? EnlightenSetting;
    /// <summary>walking the truth path</summary>
    public TruthPathSettingRow? TruthPathSetting;
    /// <summary>training for ascension</summary>
    public AscensionSettingRow? AscensionSetting;
    /// <summary>dissolving and merging</summary>
    public ArtifactSettingRow? ArtifactSetting;
    /// <summary>slots of mystic cubes</summary>
    public MysticCubeSettingRow? MysticCubeSetting;
    /// <summary>tachyons; the four lists have one entry for each tier of the upgrade</summary>
    public TachyonSettingRow? TachyonSetting;
    /// <summary>all areas</summary>
    public ExplorationSettingRow? ExplorationSetting;
    /// <summary>the wheel of life</summary>
    public WheelOfLifeSettingRow? WheelOfLifeSetting;
    /// <summary>warping</summary>
    public DimensionWarpSettingRow? DimensionWarpSetting;
    /// <summary>giving techs back, and the expansion</summary>
    public DimensionTechSettingRow? DimensionTechSetting;
    /// <summary>dissolving and merging</summary>
    public DimensionalGearSettingRow? DimensionalGearSetting;
    /// <summary>slots of dimensional systems</summary>
    public DimensionalSystemSettingRow? DimensionalSystemSetting;
    /// <summary>the oracle</summary>
    public OracleSettingRow? OracleSetting;
    /// <summary>the nexus and its quantum points</summary>
    public NexusSettingRow? NexusSetting;
    /// <summary>ragnarok: burning runes to ash</summary>
    public RagnarokSettingRow? RagnarokSetting;
    /// <summary>chances of the mini-games, in percent</summary>
    public MiniGameSettingRow? MiniGameSetting;
    /// <summary>the miner</summary>
    public MiniGameMinerSettingRow? MiniGameMinerSetting;
    /// <summary>choosing a reward</summary>
    public MiniGameRewardSelectGameSettingRow? MiniGameRewardSelectGameSetting;
    /// <summary>the box of special buffs</summary>
    public BuffBoxSettingRow? BuffBoxSetting;
    /// <summary>the game's modes</summary>
    public List<GameRow> Game = [];
    /// <summary>the player's ranks</summary>
    public List<RankRow> Rank = [];
    /// <summary>the fields</summary>
    public List<FieldRow> Field = [];
    /// <summary>all bricks</summary>
    public List<BlockRow> Block = [];
    /// <summary>monsters of the chaos and Lagrange challenges</summary>
    public List<BlockBattleRow> BlockBattle = [];
    /// <summary>researches, epic upgrades and common upgrades</summary>
    public List<UpgradeRow> Upgrade = [];
    /// <summary>the tiers of research</summary>
    public List<TierRow> Tier = [];
    /// <summary>weapons, in the order in which they open</summary>
    public List<WeaponRow> Weapon = [];
    /// <summary>cards</summary>
    public List<CardRow> Card = [];
    /// <summary>what a card's next level takes</summary>
    public List<CardLevelRow> CardLevel = [];
    /// <summary>what an ultimate card's next level takes; the last row holds for ever</summary>
    public List<UltimateCardLevelRow> UltimateCardLevel = [];
    /// <summary>named values of skills, bullets and texts</summary>
    public List<ParameterRow> Parameter = [];
    /// <summary>divine beasts</summary>
    public List<DivineBeastRow> DivineBeast = [];
    /// <summary>what a divine beast's next level takes</summary>
    public List<DivineBeastLevelRow> DivineBeastLevel = [];
    /// <summary>levels of the soul altar; all that are reached count</summary>
    public List<SoulAltarRow> SoulAltar = [];
    /// <summary>levels of the licence challenge</summary>
    public List<LicenceRow> Licence = [];
    /// <summary>innovations: of stats, of single bricks and of single weapons</summary>
    public List<InnovationRow> Innovation = [];
    /// <summary>orders on ranks, bricks and divine beasts; each acts on its target and all later ones</summary>
    public List<DevilOrderRow> DevilOrder = [];
    /// <summary>what the war AI can learn</summary>
    public List<WarAILearningRow> WarAILearning = [];
    /// <summary>upgrades of researches and soul altar levels</summary>
    public List<WarAIRow> WarAI = [];
    /// <summary>powers that grow with the gold paid into them</summary>
    public List<GoldenCubePowerRow> GoldenCubePower = [];
    /// <summary>upgrades of divine beasts and innovations</summary>
    public List<GoldenCubeRow> GoldenCube = [];
    /// <summary>artifacts; each kind has a mystic cube with nine slots</summary>
    public List<ArtifactRow> Artifact = [];
    /// <summary>gears; each kind has a dimensional system with nine slots</summary>
    public List<DimensionalGearRow> DimensionalGear = [];
    /// <summary>what chaos and Lagrange can drop, and how its weight is raised</summary>
    public List<DropControlRow> DropControl = [];
    /// <summary>nodes on square rings, the first above the centre, then clockwise</summary>
    public List<TruthTreeRow> TruthTree = [];
    /// <summary>skills of meditation, each adding to a lasting bonus</summary>
    public List<MeditationRow> Meditation = [];
    /// <summary>levels of enlightenment: what they give, and what reaching them takes</summary>
    public List<EnlightenRow> Enlighten = [];
    /// <summary>cells of the path, each adding to a lasting bonus</summary>
    public List<TruthPathRow> TruthPath = [];
    /// <summary>upgrades bought with truth stones</summary>
    public List<TruthUpgradeRow> TruthUpgrade = [];
    /// <summary>levels of ascension: what they give, and what reaching them takes</summary>
    public List<AscensionRow> Ascension = [];
    /// <summary>sets of artifacts to hand in</summary>
    public List<EternityCubeRow> EternityCube = [];
    /// <summary>areas</summary>
    public List<ExplorationRow> Exploration = [];
    /// <summary>nodes on square rings, the first above the centre, then clockwise; the expansion lies outside</summary>
    public List<DimensionTechRow> DimensionTech = [];
    /// <summary>bonuses for owning many nodes of the expansion</summary>
    public List<DimensionMilestoneRow> DimensionMilestone = [];
    /// <summary>levels of the dive's seven tracks; level 1 is the base and has no targets</summary>
    public List<DimensionDiveObjectiveRow> DimensionDiveObjective = [];
    /// <summary>runs under special conditions</summary>
    public List<DimensionDiveSpecialMissionRow> DimensionDiveSpecialMission = [];
    /// <summary>nodes on square rings, the first above the centre, then clockwise</summary>
    public List<RevelationRow> Revelation = [];
    /// <summary>lasting bonuses bought with blessings</summary>
    public List<DestinyRow> Destiny = [];
    /// <summary>upgrades bought with quantum points</summary>
    public List<QuantumUpgradeRow> QuantumUpgrade = [];
    /// <summary>upgrades that grow with a count</summary>
    public List<NetworkHubRow> NetworkHub = [];
    /// <summary>upgrades of gears and artifacts</summary>
    public List<AshUpgradeRow> AshUpgrade = [];
    /// <summary>upgrades of the dive's own science</summary>
    public List<ModeScienceRow> ModeScience = [];
    /// <summary>upgrades of the dive's own dimension</summary>
    public List<ModeDimensionRow> ModeDimension = [];
    /// <summary>levels of the forge</summary>
    public List<ForgeRow> Forge = [];
    /// <summary>recipes</summary>
    public List<ForgeRecipeRow> ForgeRecipe = [];
    /// <summary>materials of recipes</summary>
    public List<ForgeRecipeSourceRow> ForgeRecipeSource = [];
    /// <summary>missions</summary>
    public List<MissionRow> Mission = [];
    /// <summary>stages of missions; the first row that covers a stage holds</summary>
    public List<MissionStageRow> MissionStage = [];
    /// <summary>items to use</summary>
    public List<ItemRow> Item = [];
    /// <summary>items and event buffs by grade</summary>
    public List<ItemStatRow> ItemStat = [];
    /// <summary>special buffs</summary>
    public List<SpecialBuffRow> SpecialBuff = [];
    /// <summary>switches of the system manager</summary>
    public List<SystemAssistRow> SystemAssist = [];
    /// <summary>profile frames, icons and banners</summary>
    public List<ProfileRow> Profile = [];
    /// <summary>main events</summary>
    public List<MainEventRow> MainEvent = [];
    /// <summary>events that raise a stat</summary>
    public List<BuffEventRow> BuffEvent = [];
    /// <summary>not used</summary>
    public List<MiningEventRow> MiningEvent = [];
    /// <summary>places of the shops; several rows of one place are its stages</summary>
    public List<ShopRow> Shop = [];
    /// <summary>what can be bought</summary>
    public List<ProductRow> Product = [];
    /// <summary>bundles; all rows with one RewardId make a bundle</summary>
    public List<RewardRow> Reward = [];
    /// <summary>memberships</summary>
    public List<MembershipRow> Membership = [];
    /// <summary>bonuses of memberships and of the prism pass</summary>
    public List<MembershipStatRow> MembershipStat = [];
    /// <summary>draws</summary>
    public List<GachaRow> Gacha = [];
    /// <summary>what gachas give; ids 0 in both stand for a whole family</summary>
    public List<GachaRewardRow> GachaReward = [];
    /// <summary>ranks of the mileage ladder</summary>
    public List<MileageRow> Mileage = [];
    /// <summary>tutorials, in the order in which they are offered; contents open here only</summary>
    public List<TutorialRow> Tutorial = [];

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

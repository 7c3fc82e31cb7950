namespace HollowLantern;

/// <summary>The fixed keys under which the save remembers things: names and numbers.</summary>
public static class UserState
{
    public const string Terms = "terms";
    public const string Welcome = "welcome";
    public const string Welcome_CheerUp = "welcome_cheer_up";
    public const string StoreReview = "store_review";
    public const string Consent_Analytics = "c_analytics";

    /// <summary>Which transfer this save came with, until the cloud knows of it.</summary>
    public const string TransferTaken = "transfer";

    // What the save knows of the machine's clock: the latest moment it has seen, by how many ticks the clock went back since,
    // where it stood before, and when that was.
    public const string Clock_Latest = "clock_latest";
    public const string Clock_SetBack = "clock_set_back";
    public const string Clock_SetBackUntil = "clock_set_back_until";
    public const string Clock_SetBackSince = "clock_set_back_since";

    // Since when the service has been asked for a mail, a message or what a code brings.
    public const string Asked_Mail = "mail_claim_";
    public const string Asked_Messages = "message_asked";
    public const string Asked_Coupon = "coupon_asked_";

    /// <summary>The service compares these with its own times, which stay where they are when the clock is set.</summary>
    public static bool IsAsked(string id) =>
        id.StartsWith(Asked_Mail, StringComparison.Ordinal) || id == Asked_Messages || id.StartsWith(Asked_Coupon, StringComparison.Ordinal);

    /// <summary>From when on a new day brings a stamp.</summary>
    public const string Stamp_Next = "stamp_next";

    /// <summary>The highest level of the oracle's blessing that was celebrated.</summary>
    public const string Feast_Blessing = "feast_blessing";

    // Offers of the shop wait for these.
    public const string First_Prestige = "first_prestige";
    public const string First_LegendCard = "first_legend_card";

    public const string Membership_Ads = "ms_ads";
    public const string Membership_Booster = "ms_booster";
    public const string Membership_Mission = "ms_mission";
    public const string Membership_Power = "ms_power";
    public const string Membership_Soul = "ms_soul";
    public const string Membership_Science = "ms_science";

    public static readonly IReadOnlyList<string> AllMemberships =
        [Membership_Ads, Membership_Booster, Membership_Mission, Membership_Power, Membership_Soul, Membership_Science];

    // Whose first help was seen.
    public const string Help_ChallengeWall = "help_challenge_wall";
    public const string Help_ChallengeLicence = "help_challenge_licence";
    public const string Help_ChallengeDive = "help_challenge_dive";
    public const string Help_ChallengeDiveSpecial = "help_challenge_dive_special";
    public const string Help_ChallengeChaos = "help_challenge_chaos";
    public const string Help_ChallengeLagrange = "help_challenge_lagrange";
    public const string Help_WheelOfLife = "help_wheel_of_life";
    public const string Help_DivineBeast = "help_divine_beast";

    public const long SystemAssist = 1000;

    public const long System_PrismPass_Alert = 100001;
    public const long Game_ChallengeGameSpeed = 100100;

    public const long ContentExpansionReady_TruthGarden = 101001;
    public const long ContentExpansionReady_SecretArea = 101002;
    public const long ContentExpansionReady_Oracle = 101003;
    public const long ContentExpansionReady_Nexus = 101004;
    public const long ContentExpansionReady_Ragnarok = 101005;
    public const long ContentExpansionReady_Dimension = 101006;
    public const long ContentExpansionReady_Warframe = 101007;

    public const long Content_TruthGardenExpansion = 102000;
    public const long Content_Omega = 102100;
    public const long Content_DimensionExploration = 102101;
    public const long Content_Ruler = 102102;
    public const long Content_OracleExpansion = 102200;
    public const long Content_NexusExpansion = 102300;
    public const long Content_RagnarokExpansion = 102400;
    public const long Content_WarframeExpansion = 102401;
    public const long Content_DimensionExpansion = 102500;

    /// <summary>The day on which the last weekend event began that restarted its missions.</summary>
    public const long Event_WeekendSupply = 190000;
    public const long Leaderboard_Auto_Summit = 200000;

    public const long UI_Sort_Artifact = 201000;
    public const long UI_Artifact_AutoMerge = 201001;
    public const long UI_Artifact_Dissolve_AutoSelect = 201002;
    public const long UI_TruthTree_Zoom = 201003;
    public const long UI_TruthTree_OneTouch = 201004;
    public const long UI_Challenge_Chaos_AutoPlay = 201005;
    public const long UI_DimensionTech_Zoom = 201006;
    public const long UI_DimensionTech_OneTouch = 201007;
    public const long UI_Lobby_SubMenus = 201008;
    public const long UI_Preset_DataOnly = 201009;
    public const long UI_TruthPath_Quick_Move = 201010;
    public const long UI_Challenge_Lagrange_AutoPlay = 201011;
    public const long UI_Revelation_Zoom = 201012;
    public const long UI_Sort_DimensionalGear = 201013;
    public const long UI_DimensionalGear_AutoMerge = 201014;
    public const long UI_DimensionalGear_Dissolve_AutoSelect = 201015;
    public const long UI_Field_Locked = 201016;
    public const long UI_Item_SubMode = 201017;

    /// <summary>With the id of a chart added: a bit for each of its squares that the player has seen known.</summary>
    public const long UI_Exploration_Seen = 202000;

    // Rewards for ranks: whether they were taken, and the bundles.
    public const long RankTier_Reward_Pro = 210000;
    public const long RankTier_Reward_Master = 210001;
    public const long RankTier_Reward_God = 210002;
    public const long RankTier_Reward_SuperGod = 210003;
    public const string RankTier_Reward_Pro_Id = "rw_rank_tier_pro";
    public const string RankTier_Reward_Master_Id = "rw_rank_tier_master";
    public const string RankTier_Reward_God_Id = "rw_rank_tier_god";
    public const string RankTier_Reward_SuperGod_Id = "rw_rank_tier_super_god";
}

using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Tables.Rules;

/// <summary>Texts that the game asks for by name or by the members of its enumerations, whatever the tables hold.</summary>
public static class GameTexts
{
    private static readonly string[] _fixed =
    [
        "rank_n", "tier_n", "level_n", "grade_name", "boost_item", "card_mold_x", "desc_bonus_total", "desc_bonus_sum", "desc_bonus_weapondmgbonus",
        "desc_bonus_weaponenhance", "desc_bonus_weaponspecialgrade", "desc_bonus_cri", "desc_bonus_supercri", "data_transferred", "data_transfer_completed",
        "noti_forge_title", "noti_forge_content", "mystic_token_desc", "eternal_token_desc",
        "day_hour", "hour_minute", "minute_second", "day_hour_r", "hour_minute_r", "minute_second_r",
    ];

    /// <summary>Where the bonuses of a stat come from.</summary>
    private static readonly string[] _sources =
    [
        "ascension", "area_exploration", "card", "civil_level_upgrade", "content_mode_dimension", "content_mode_science", "content_unlock_penalty",
        "corruption", "curse", "d_system", "damage", "decay", "dimension_exploration", "dimension_tech", "divine_beast", "enlighten", "epic_upgrade",
        "eternity_cube", "ex_upgrade", "golden_cube", "golden_power", "innovation", "innovation_lab", "meditation", "milestone", "mystic_cube", "nexus",
        "nexus_network_hub", "nexus_quantum_core", "oracle", "oracle_blessing", "oracle_destiny_vault", "oracle_revelation", "path_of_truth", "prism_pass",
        "ragnarok", "ragnarok_ash", "research", "self_learning", "special_bonus", "tachyon_lab", "tachyon_upgrade", "tree_of_truth", "truth_upgrade",
        "war_ai", "desc_refer_doomrank",
    ];

    /// <summary>Stats that a weapon's total names one by one.</summary>
    private static readonly MasterUpgradeType[] _weaponStats =
    [
        MasterUpgradeType.WeaponEnhanceBonus, MasterUpgradeType.DefaultWeaponDmg, MasterUpgradeType.DefaultWeaponSpd, MasterUpgradeType.DefaultWeaponUpgrade,
        MasterUpgradeType.DefaultWeaponBounce, MasterUpgradeType.DefaultWeaponEnhance, MasterUpgradeType.AllWeaponDmg, MasterUpgradeType.AllWeaponSpd,
        MasterUpgradeType.BulletSpd, MasterUpgradeType.BulletDuration, MasterUpgradeType.BulletSize, MasterUpgradeType.CriChance, MasterUpgradeType.CriDmg,
        MasterUpgradeType.SuperCriChance, MasterUpgradeType.SuperCriDmg, MasterUpgradeType.DoubleShotChance,
    ];

    /// <summary>Names of currencies and other things without a row of their own.</summary>
    private static readonly string[] _things =
    [
        "gem", "gem_paid", "gem_free", "prism_key", "prism_key_paid", "prism_key_free", "magic_clock", "magic_clock_gold", "map", "map_gold", "mileage",
        "mileage_rank", "mileage_exp", "prism_pass", "booster_point", "mission_point", "challenge_ticket", "event_point", "rune", "trace_piece", "blessing",
        "ex_star", "ex_point", "event_coin", "ruin_shard", "ruin_stone", "prism_card", "d_shard", "prism_ticket", "challenge_ex_ticket", "d_star", "gold",
        "power", "soul", "spell_book", "science_point", "prestige_bonus_point", "ether", "truth_seed", "prism_crystal", "d_stone", "d_tech_point", "d_fuel",
        "tachyon", "prism_stone", "truth_crystal", "mystic_token", "eternal_token", "truth_stone", "bless_energy", "miracle_crystal", "revelation_light",
        "destiny_energy", "quantum_point", "t_crystal", "ash", "soul_upgrade", "soul_enhance", "soul_altar", "tier", "rank", "field", "desc_refer_sciencerank",
        "desc_refer_devilorderrank", "desc_refer_warairank", "desc_refer_goldencuberank",
    ];

    /// <summary>Kinds of missions and bonuses that the game knows but never uses.</summary>
    private static readonly string[] _unused =
    [
        "GetDFuel", "GetSupplies", "GetTCrystal", "TEngineUpgrade", "OvermindUpgrade", "DimensionalAccelFuel", "CharacterCount", "DimensionalOverlap",
    ];

    /// <summary>Each key with who needs it.</summary>
    public static IEnumerable<(string Key, string For)> All =>
    [
        .. _fixed.Concat(_things).Concat(_sources).Concat(_weaponStats.Select(stat => "desc_bonus_" + stat.ToString().ToLowerInvariant())).Select(key => (key, "the game")),
        .. Enum.GetNames<ResultCode>().Where(name => name != nameof(ResultCode.Success)).Select(name => ("error_" + name.ToSnakeCase(), nameof(ResultCode))),
        .. Snake("", Members<LanguageType>()),
        .. Snake("grade_", Members<MasterStandardGradeType>().Where(grade => grade < MasterStandardGradeType.Max)),
        .. Snake("grade_", Members<MasterExtendedGradeType>().Where(grade => grade < MasterExtendedGradeType.Max)),
        .. Snake("name_gm_", Members<MasterGameModeType>().Where(mode => mode is MasterGameModeType.Main or >= MasterGameModeType.Challenge_Wall)),
        .. Snake("name_bs_", Members<MasterBoosterType>()),
        .. Snake("name_ch_", Members<MasterChallengeModeType>()),
        .. Snake("card_ticket_", Members<MasterGachaTicketType>()),
        .. Lower("name_tier_", Members<MasterLeaderboardTierType>()),
        .. Lower("name_st_", Members<StatusType>().Where(status => status != StatusType.All)),
        .. Lower("desc_mission_", Members<MasterMissionType>().Where(mission => !_unused.Contains(mission.ToString()))),
        .. Lower("desc_refer_", Members<MasterUpgradeReferType>()),
        .. Lower("game_constraint_", Members<MasterGameConstraintType>()),
        .. Lower("game_goal_", Members<MasterGameGoalType>()),
    ];

    private static IEnumerable<T> Members<T>() where T : struct, Enum => Enum.GetValues<T>().Where(value => Convert.ToInt32(value) != 0);

    private static IEnumerable<(string, string)> Snake<T>(string prefix, IEnumerable<T> members) where T : struct, Enum =>
        members.Select(member => (prefix + member.ToSnakeCase(), typeof(T).Name));

    private static IEnumerable<(string, string)> Lower<T>(string prefix, IEnumerable<T> members) where T : struct, Enum =>
        members.Select(member => (prefix + member.ToString().ToLowerInvariant(), typeof(T).Name));
}

using System.Text.RegularExpressions;
using MasterData;
using QuenAsset;

namespace Content.Tables.Rules;

/// <summary>Texts in six languages, and one for everything that is named.</summary>
public static partial class Texts
{
    private static readonly string[] _fixed =
    [
        "rank_n", "tier_n", "level_n", "grade_name", "boost_item", "card_mold_x", "desc_bonus_total", "desc_bonus_sum", "desc_bonus_weapondmgbonus",
        "desc_bonus_weaponenhance", "desc_bonus_weaponspecialgrade", "desc_bonus_cri", "desc_bonus_supercri", "data_transferred", "data_transfer_completed",
        "noti_forge_title", "noti_forge_content", "mystic_token_desc", "eternal_token_desc",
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
        "power", "soul", "spell_book", "science_point", "prestige_bonus_point", "ether", "truth_seed", "prism_crystal", "d_stone", "d_tech_point", "tachyon",
        "prism_stone", "truth_crystal", "mystic_token", "eternal_token", "truth_stone", "bless_energy", "miracle_crystal", "revelation_light",
        "destiny_energy", "quantum_point", "ash", "soul_upgrade", "soul_enhance", "soul_altar", "tier", "rank", "field", "desc_refer_sciencerank",
        "desc_refer_devilorderrank", "desc_refer_warairank", "desc_refer_goldencuberank",
    ];

    public static void Check(Checker check, MasterTables t)
    {
        var texts = t.Text.GroupBy(row => row.Id ?? "").ToDictionary(group => group.Key, group => group.First());
        check.Each(t.Text.FindAll(row => string.IsNullOrEmpty(row.Replaced)), row =>
        [
            !string.IsNullOrEmpty(row.Ko), !string.IsNullOrEmpty(row.En), !string.IsNullOrEmpty(row.Ja), !string.IsNullOrEmpty(row.ZhTW),
            !string.IsNullOrEmpty(row.Es), !string.IsNullOrEmpty(row.ZhCN),
        ]);
        check.Must(t.Text, "have the same {0} in all languages", row =>
            new[] { row.Ko, row.En, row.Ja, row.ZhTW, row.Es, row.ZhCN }.Select(Blanks).Distinct().Count() == 1);
        check.Must(t.Text, "lead to a text that exists", row => LeadsToText(row, texts));

        foreach (var need in Needed(t).Where(need => !texts.ContainsKey(need.Key)).GroupBy(need => need.Key))
        {
            check.Faults.Add($"Text: must have \"{need.Key}\" for {need.First().For}");
        }
    }

    /// <summary>The numbered places that a text leaves for values.</summary>
    private static string Blanks(string? text) => string.Join(' ', Blank().Matches(text ?? "").Select(blank => blank.Value).Distinct().Order(StringComparer.Ordinal));

    private static bool LeadsToText(TextRow row, Dictionary<string, TextRow> texts)
    {
        var seen = new HashSet<string>();
        while (!string.IsNullOrEmpty(row.Replaced))
        {
            if (!seen.Add(row.Replaced) || !texts.TryGetValue(row.Replaced, out row!)) return false;
        }
        return true;
    }

    private static IEnumerable<(string Key, string For)> Needed(MasterTables t)
    {
        IEnumerable<(string, string)> Rows<T>(IEnumerable<T> rows, Func<T, IEnumerable<string?>> keys) where T : IRow =>
            rows.SelectMany(row => keys(row).OfType<string>().Where(key => key != "").Select(key => (key, $"{typeof(T).Name[..^3]} {row.Key}")));
        static string? Name(string? name) => string.IsNullOrEmpty(name) ? null : "name_" + name;
        static string? Desc(string? name) => string.IsNullOrEmpty(name) ? null : "desc_" + name;
        static IEnumerable<(string, string)> Words<T>(string prefix, IEnumerable<T> words) where T : struct, Enum => words.Select(word => (prefix + word.ToString().ToSnakeCase(), typeof(T).Name));

        return
        [
            .. _fixed.Concat(_things).Concat(_sources).Concat(_weaponStats.Select(stat => "desc_bonus_" + stat.ToString().ToLowerInvariant())).Select(key => (key, "the game")),
            .. Words("grade_", Enum.GetValues<MasterStandardGradeType>().Where(grade => grade is > 0 and < MasterStandardGradeType.Max)),
            .. Words("grade_", Enum.GetValues<MasterExtendedGradeType>().Where(grade => grade is > 0 and < MasterExtendedGradeType.Max)),
            .. Words("name_gm_", Enum.GetValues<MasterGameModeType>().Where(mode => mode is MasterGameModeType.Main or >= MasterGameModeType.Challenge_Wall)),
            .. Words("name_bs_", Enum.GetValues<MasterBoosterType>().Skip(1)),
            .. Words("name_ch_", Enum.GetValues<MasterChallengeModeType>().Skip(1)),
            .. Words("card_ticket_", Enum.GetValues<MasterGachaTicketType>().Skip(1)),
            .. BonusLines.Of(new Checker(), t).Select(line => (DescriptionOf(line), $"bonuses on {line.Type}")),
            .. t.Rank.Where(row => row.Tier > 1).SelectMany(row => new[] { $"rank_tier_{row.Tier}", $"rank_tier_{row.Tier}_n" }).Select(key => (key, "its tier of ranks")),
            .. Rows(t.Rank, row => [Name(row.Name), Name(row.Frame), .. row.UnlockContents.Select(content => "content_" + content)]),
            .. Rows(t.Block, row => [Name(row.Name)]),
            .. Rows(t.Upgrade, row => [Name(row.Name)]),
            .. Rows(t.Weapon, row => [Name(row.Name), Desc(row.Name), row.IsDefault ? null : "sp1_" + row.Name]),
            .. Rows(t.Card, row => [Name(row.Name)]),
            .. Rows(t.DivineBeast, row => [Name(row.Name)]),
            .. Rows(t.Innovation, row => [Name(row.Name)]),
            .. Rows(t.GoldenCube, row => [Name(row.Name)]),
            .. Rows(t.ModeScience, row => [Name(row.Name)]),
            .. Rows(t.ModeDimension, row => [row.Id.ToString()]),
            .. Rows(t.Artifact, row => [Name(row.Name)]),
            .. Rows(t.EternityCube, row => [$"name_eternity_cube_{row.Id}"]),
            .. Rows(t.TruthUpgrade, row => [Name(row.Name), row.Word]),
            .. Rows(t.Exploration, row => [Name(row.Name)]),
            .. Rows(t.QuantumUpgrade, row => [Name(row.Name)]),
            .. Rows(t.DimensionalGear, row => [Name(row.Name)]),
            .. Rows(t.AshUpgrade, row => [Name(row.Name)]),
            .. Rows(t.DropControl, row => [Name(row.Name)]),
            .. Rows(t.DimensionDiveSpecialMission, row => [$"name_dive_special_{row.Id}"]),
            .. Rows(t.Mission, row => ["desc_mission_" + row.Type.ToString().ToLowerInvariant()]),
            .. Rows(t.MainEvent, row => [Name(row.Id)]),
            .. Rows(t.SpecialBuff, row => [string.IsNullOrEmpty(row.Tag) ? $"special_buff_{row.Id}" : row.Tag]),
            .. Rows(t.Profile, row => [Name(row.Name), row.UnlockMessageKey, .. row.UnlockMessageArguments]),
            .. Rows(t.Product, row => [string.IsNullOrEmpty(row.NameTextKey) ? Name(row.ProductId) : row.NameTextKey, row.DescTextKey, row.BonusTextKey]),
            .. Rows(t.Gacha, row => [Name(string.IsNullOrEmpty(row.ReplacedName) ? "gacha_" + row.Id : row.ReplacedName), Name(row.AlertText)]),
            .. Rows(t.ForgeRecipe, row => [$"name_forge_{row.Id}"]),
            .. Rows(t.Item, row => [Name(row.Name), Desc(row.Name)]),
            .. Rows(t.ItemStat, row => [row.Id / 1000 == (int)DataIdType.Buff ? row.Tag : null]),
            .. Rows(t.SystemAssist, row => [Name("as_" + row.Type.ToString().ToLowerInvariant()), Desc("as_" + row.Type.ToString().ToLowerInvariant())]),
        ];
    }

    private static string DescriptionOf(BonusLine line) => "desc_up_" + line.Type.ToString().ToLowerInvariant() + line.ValueType switch
    {
        MasterUpgradeValueType.Multiply => "_m",
        MasterUpgradeValueType.Divide => "_d",
        _ => "",
    };

    [GeneratedRegex(@"\{\d+")]
    private static partial Regex Blank();
}

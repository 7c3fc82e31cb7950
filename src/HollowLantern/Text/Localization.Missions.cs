using static MasterData.MasterUpgradeType;

namespace HollowLantern;

/// <summary>Missions, the rules and goals of challenges, items, and what weapons get for their enhancements.</summary>
public static partial class Localization
{
    /// <summary>The wheel of life is warped, not reborn, once there are dimensions. None without a row.</summary>
    public static string? GetDescKey(MasterMission row) => row switch
    {
        { ByteBuffer: null } => null,
        { Type: MasterMissionType.Prestige } when UserData.Data.IsUnlockedContents(ContentsType.Dimension) => "desc_mission_wheel_of_life",
        _ => "desc_mission_" + row.Type.ToString().ToLowerInvariant(),
    };

    public static string GetDesc(MasterMission row) => Get(GetDescKey(row));

    /// <summary>What makes a challenge harder, a line each.</summary>
    public static string GetGameConstraintDesc(Func<int, MasterGameConstraintType>? funcType, int typeCount, Func<int, int>? funcValue, string? parameterColorCode)
    {
        if (funcType is null || typeCount < 1) return "";
        var converter = Coloring(parameterColorCode);
        var text = Begin();
        for (var i = 0; i < typeCount; i++)
        {
            if (i > 0) text.Append('\n');
            var type = funcType(i);
            text.Append(SafeFormat("game_constraint_" + type.ToString().ToLowerInvariant(), converter, ConstraintArgument(type, funcValue?.Invoke(i))));
        }
        return End(text);
    }

    public static string GetConstraintDesc(MasterDimensionDiveSpecialMission row) => row.ByteBuffer is null ? "" :
        GetGameConstraintDesc(row.ConstraintTypes, row.ConstraintTypesLength, i => row.SafeGetConstraintValues(i), "dimension_dive_special_constraint");

    /// <param name="target">The brick to break, for goals that have one.</param>
    public static string GetGameGoalDesc(MasterGameGoalType type, int target, LargeNumber value, string? parameterColorCode)
    {
        if (type == MasterGameGoalType.None) return "";
        var key = "game_goal_" + type.ToString().ToLowerInvariant();
        var converter = Coloring(parameterColorCode);
        if (type != MasterGameGoalType.BreakBlock) return SafeFormat(key, converter, value.Display());
        return SafeFormat(key, converter, M.Data.TryGetBlock(target, out var block) ? GetName(block.Name) : "", value.Display());
    }

    public static string GetGoalDesc(MasterDimensionDiveSpecialMission row) => row.ByteBuffer is null ? "" :
        GetGameGoalDesc(row.GoalType, row.GoalTarget, C.ParseLargeNumberWithCache(row.GoalValue), "dimension_dive_special_goal");

    /// <param name="subId">Another use of the same item, with words of its own.</param>
    public static string GetItemDesc(int id, int subId, MasterStandardGradeType grade)
    {
        if (!M.Data.TryGetItemStat(row => row.Id == id && row.Grade == grade, out var stat)) return "";
        if (C.GetDataIdType(id) != DataIdType.ConsumableItem) return One(stat.Type, stat.ValueType, stat.Value, null);
        var key = GetDescKey(C.GetDataName(id));
        return stat.Type switch
        {
            Gold or Power or AllWeaponDmg or AllWeaponSpd or BlockHpDown => SafeFormat(key, stat.Duration, stat.Value),
            FastSciencePoint when subId != 0 => SafeFormat($"{key}_{subId}", stat.Duration),
            AutoTap or FastMining or FastEther or FastSciencePoint => SafeFormat(key, stat.Duration),
            _ => "",
        };
    }

    /// <summary>What a weapon gets when its enhancements reach a border.</summary>
    public static string GetWeaponSpecialBonus(MasterWeapon row, int specialGrade) => specialGrade switch
    {
        3 => SafeFormat("all_weapon_dmg_bonus_m", M.Data.WeaponSetting.SpecialGrade3Dmg),
        2 => SafeFormat("dmg_bonus_m", M.Data.WeaponSetting.SpecialGrade2Dmg),
        1 => Get("sp1_" + row.Name),
        _ => "",
    };

    /// <summary>The name of the brick or weapon that a rule is about; a number for all others.</summary>
    private static string ConstraintArgument(MasterGameConstraintType type, int? value) => type switch
    {
        MasterGameConstraintType.FixedField => M.TryGetBlockByField(value ?? 0, out var block) ? GetName(block.Name) : "",
        MasterGameConstraintType.LimitedWeapon => value is { } number && M.Data.TryGetWeapon(FirstWeapon + number, out var weapon) ? GetName(weapon.Name) : "",
        _ => $"{value ?? 0:N0}",
    };

    private const int FirstWeapon = 5001;
}

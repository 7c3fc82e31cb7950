using MasterData;
using static MasterData.MasterStandardGradeType;
using static MasterData.MasterUpgradeType;

namespace Balance;

/// <summary>Items to use, and the buffs that events give. Four grades each, as shops and gachas offer any of them.</summary>
public static class Items
{
    private const int Hour = 3600;

    private static readonly MasterStandardGradeType[] Grades = [Rare, Heroic, Epic, Legendary];

    public static void Add(MasterTables tables)
    {
        void Item(string name, MasterUpgradeType type, MasterUpgradeValueType kind, double[] values, int[] seconds)
        {
            var id = tables.Item.IdOf("item_" + name, 8001);
            tables.Item.Add(new() { Id = id, Name = "item_" + name, Type = type });
            Stats(id, type, kind, values, seconds);
        }

        void Stats(int id, MasterUpgradeType type, MasterUpgradeValueType kind, double[] values, int[] seconds, string? name = null) =>
            tables.ItemStat.AddRange(Grades.Select((grade, i) => new ItemStatRow { Id = id, Tag = name, Grade = grade, Type = type, ValueType = kind, Value = values[i], Duration = seconds[i] }));

        int[] skipped = [Hour, 2 * Hour, 4 * Hour, 8 * Hour], lasting = [Hour / 4, Hour / 2, Hour, 2 * Hour];
        double[] nothing = [0, 0, 0, 0];
        Item("miner_lunch", FastMining, MasterUpgradeValueType.Add, nothing, skipped);
        Item("gold_tonic", Gold, MasterUpgradeValueType.Percent, [50, 100, 200, 400], lasting);
        Item("fire_tonic", AllWeaponDmg, MasterUpgradeValueType.Percent, [50, 100, 200, 400], lasting);
        Item("power_tonic", Power, MasterUpgradeValueType.Percent, [30, 60, 100, 200], lasting);
        Item("quick_oil", AllWeaponSpd, MasterUpgradeValueType.Percent, [10, 20, 30, 50], lasting);
        Item("brick_softener", BlockHpDown, MasterUpgradeValueType.Divide, [1.5, 2, 3, 5], lasting);
        Item("wind_up_spirit", AutoTap, MasterUpgradeValueType.Add, [1, 1, 2, 3], lasting);
        Item("scholar_tea", FastSciencePoint, MasterUpgradeValueType.Add, nothing, skipped);
        Item("dream_incense", FastEther, MasterUpgradeValueType.Add, nothing, skipped);

        Stats(18001, Gold, MasterUpgradeValueType.Percent, [50, 100, 150, 200], lasting, "special_buff_1");
        Stats(18002, AllWeaponDmg, MasterUpgradeValueType.Percent, [50, 100, 150, 200], lasting, "special_buff_2");
        Stats(18003, Power, MasterUpgradeValueType.Percent, [25, 50, 75, 100], lasting, "special_buff_3");
    }
}

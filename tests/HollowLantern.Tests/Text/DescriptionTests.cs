/*
 * Checks the sentences that describe upgrades, items, missions and other rows of master data. The
 * constructor fixes the culture, switches to English and adds the texts in the table below;
 * Dispose undoes this, as language, texts and user data are shared by the whole process. Tests
 * either pass values to Localization through callbacks or build a single row with Row and ask for
 * its description. Expected strings include signs, blanks and line breaks exactly.
 */
using System.Globalization;
using Google.FlatBuffers;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern.Tests.Text;

public sealed class DescriptionTests : IDisposable
{
    /// <summary>
    /// {0} takes a value with its format, and &lt;&lt;...&gt;&gt; is worked out first:
    /// &lt;&lt;{0}/60&gt;&gt; turns 600 seconds into 10 minutes.
    /// </summary>
    private static readonly (string Key, string Text)[] _texts =
    [
        ("desc_up_gold", "Gold {0:+0.#}%"), ("desc_up_gold_m", "Gold ×{0:0.#}"), ("desc_up_autotap", "Fires by itself"),
        ("desc_up_miningtimelimit", "Mining time +<<{0}/60>> min"), ("desc_up_enhanceresearch", "{0}: {1:+0}%"), ("name_up_enhanceresearch", "Research bonus"),
        ("next_level_value_percent", "→ {0:+0.#}%"), ("next_level_value_multiply", "→ ×{0:0.#}"), ("next_level_value_minute", "→ +<<{0}/60>>"),
        ("desc_refer_rank", "Rank"), ("name_wp_twin", "Twin"), ("name_brick_moss", "Moss"), ("sp1_wp_twin", "Splits"), ("dmg_bonus_m", "×{0}"),
        ("game_constraint_fixedrank", "Rank {0} only"), ("game_constraint_limitedweapon", "Only {0}"), ("game_constraint_fixedfield", "Only on {0}."),
        ("game_goal_gold", "Earn {0}"), ("game_goal_breakblock", "Break {1} {0}"),
        ("desc_", "{0} s"), ("desc__2", "{0} quanta"), // items of the small tables have no names
    ];

    private readonly CultureInfo _culture = CultureInfo.CurrentCulture;
    private readonly UserData _user = UserData.Data;

    public DescriptionTests()
    {
        // Keeps the decimal point and the thousands comma the same on machines with other
        // settings.
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Localization.SetLanguage(LanguageType.English);
        foreach (var (key, text) in _texts) Localization.AddTextData(key, new(LanguageType.English, text));
    }

    public void Dispose()
    {
        (CultureInfo.CurrentCulture, UserData.Data) = (_culture, _user);
        // Gives each key itself as its English text, which is also what a key without a text
        // yields.
        foreach (var (key, _) in _texts) Localization.AddTextData(key, new(LanguageType.English, key));
        Localization.SetLanguage(LanguageType.Korean);
    }

    /// <summary>A row by itself, outside the tables.</summary>
    private static T Row<T>(IRow<T> row) where T : struct, IRowHandle<T>
    {
        // Finish writes the offset of the root table at the buffer's position. Adding the position
        // to that offset gives the place of the table, to which __assign binds the struct; the
        // buffer stays its backing store.
        var builder = new FlatBufferBuilder(256);
        builder.Finish(row.Write(builder).Value);
        var buffer = builder.DataBuffer;
        return default(T).__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);
    }

    [Fact]
    public void Each_bonus_has_a_line_that_goes_on_with_the_next_level()
    {
        // Traced at level 1: Gold has 10 and then 20; AutoTap has no slot for a value, so no next
        // value follows, just a blank; the time is 600 / 60 = 10 and then 1200 / 60 = 20.
        MasterUpgradeType[] types = [Gold, AutoTap, MiningTimeLimit];
        Assert.Equal("Gold +10% → +20%\nFires by itself \nMining time +10 min → +20",
            Localization.GetUpgradeDesc(1, true, i => types[i], 3, null, (i, level) => i == 2 ? 600 * level : 10 * level, null));
        // No callback for the types, or a count of 0, gives an empty text.
        Assert.Equal("", Localization.GetUpgradeDesc(1, true, null, 3, null, (_, _) => 1.0, null));
        Assert.Equal("", Localization.GetUpgradeDesc(1, true, i => types[i], 0, null, (_, _) => 1.0, null));
    }

    [Theory]
    [InlineData(Add, 0.0, "Gold +0%")]
    [InlineData(Add, 2.5e6, "Gold +2.5B%")]
    [InlineData(Multiply, 0.0, "Gold ×0")]
    public void Values_without_a_bound_bring_their_sign(MasterUpgradeValueType valueType, double value, string text)
    {
        var line = Localization.GetUpgradeDesc(1, false, _ => Gold, 1, _ => valueType, (_, _) => (LargeNumber)value, true, null);
        // "2.5B" in the expected text merely marks the place; how LargeNumber abbreviates is left
        // to its own Display. A plus goes before an added value, zero included, and none before a
        // factor.
        Assert.Equal(text.Replace("2.5B", ((LargeNumber)2.5e6).Display(true)), line);
    }

    [Fact]
    public void A_bonus_on_one_thing_names_it()
    {
        Localization.AddTextData("name_", new(LanguageType.English, "Tea ceremony")); // the research has no name in the small tables
        // The thing is asked for by level: none at level 0, research 3101 at the next.
        var text = Localization.GetUpgradeDesc(0, true, _ => EnhanceResearch, 1, (_, level) => level == 0 ? 0 : 3101, null, (_, _) => 5.0, null);
        Assert.Equal("{0}: {1:+0}% → Tea ceremony%", text);
    }

    /// <summary>
    /// Rank 8 × 0.5 makes a factor of 4. From level 1 on the value 3 is shown as 3 × 4 = 12; at
    /// level 0 it stays 3.
    /// </summary>
    [Theory]
    [InlineData(0, "∝Rank(8)×0.5\nGold ×3")]
    [InlineData(1, "∝Rank(8)×0.5\nGold ×12")]
    public void An_innovation_grows_with_something_else(int level, string text) => Assert.Equal(text, Localization.GetUpgradeDesc(
        level, false, _ => Gold, 1, MasterUpgradeReferType.Rank, 8, 0.5, _ => Multiply, (_, _) => (LargeNumber)3.0, true, null));

    /// <summary>
    /// The current value at level 0 is the plain 1, but the next one is shown as it will work: 3 ×
    /// 8 × 0.5 = 12.
    /// </summary>
    [Fact]
    public void What_the_first_level_will_give_grows_with_it_too() => Assert.EndsWith("Gold ×1 → ×12", Localization.GetUpgradeDesc(
        0, true, _ => Gold, 1, MasterUpgradeReferType.Rank, 8, 0.5, _ => Multiply, (_, level) => (LargeNumber)(level < 1 ? 1.0 : 3.0), true, null));

    [Fact]
    public void A_line_may_have_a_text_of_its_own()
    {
        // Numbers go through the format of the text, while strings are put in as they are. An
        // empty key for the next level leaves that part out even though a next value is given.
        Assert.Equal("Gold +5% → +6%", Localization.GetUpgradeDesc("desc_up_gold", 5.0, 6.0, "next_level_value_percent", null));
        Assert.Equal("Gold 5a%", Localization.GetUpgradeDesc("desc_up_gold", "5a", "6a", "", null));
    }

    /// <summary>
    /// The name is the line without its value, sign and percent mark. Blanks inside remain, hence
    /// the two before "min".
    /// </summary>
    [Theory]
    [InlineData(Gold, "Gold")]
    [InlineData(MiningTimeLimit, "Mining time  min")]
    [InlineData(EnhanceResearch, "Research bonus")] // its line is about one thing, and nothing without it
    public void A_bonus_has_a_short_name(MasterUpgradeType type, string name) => Assert.Equal(name, Localization.GetUpgradeName(type));

    /// <summary>
    /// The type can overrule the value type: this Multiply gets the sign text, whereas Gold gets
    /// the one with ×. Null means that there is no text for a next level, as for an unknown type.
    /// </summary>
    [Theory]
    [InlineData(MiracleCrystalConversionCapacity, Multiply, "next_level_value_sign")]
    [InlineData(RuneIncinerationCapacity, Add, null)]
    [InlineData(AutoTap, Divide, "next_level_value_divide")]
    [InlineData((MasterUpgradeType)9999, Percent, null)]
    public void The_next_level_has_a_text(MasterUpgradeType type, MasterUpgradeValueType valueType, string? key) =>
        Assert.Equal(key, Localization.GetNextValueTextKey(type, valueType));

    [Fact]
    public void Rows_tell_what_they_do()
    {
        // The bonus is in percent: 10 × 1.5 = 15. The second type has no value in the shorter list
        // and counts as 0.
        var altar = Row(new SoulAltarRow { TypeList = [Gold, Gold], ValueList = [10] });
        Assert.Equal("Gold +15%\nGold +0%", Localization.GetDesc(altar, bonus: 50));
        // The two rows differ in their id alone, and that decides the number format: 4001 gets
        // plain digits, 3001 the short form of LargeNumber.
        var epic = Row(new UpgradeRow { Id = 4001, TypeList = [Gold], ValueList = [1234.56] });
        var research = Row(new UpgradeRow { Id = 3001, TypeList = [Gold], ValueList = [1234.56] });
        Assert.Equal(("Gold +1234.6%", $"Gold +{((LargeNumber)1234.56).Display()}%"), (Localization.GetDesc(epic, 0, false), Localization.GetDesc(research, 0, false)));
        // At level 0 nothing is gained yet; the next level gives 60 / 60 = 1 minute.
        var time = Row(new RevelationRow { Type = MiningTimeLimit, Value = 60 });
        Assert.Equal("Mining time +0 min → +1", Localization.GetDesc(time, 0, includeNext: true));
        Assert.Equal("", Localization.GetDesc(default(MasterSoulAltar)));
    }

    /// <summary>
    /// The row has three types. The first line is there from EpicPlus, Legendary adds the second
    /// and Mystic the third.
    /// </summary>
    [Theory]
    [InlineData(MasterExtendedGradeType.EpicPlus, 1)]
    [InlineData(MasterExtendedGradeType.Legendary, 2)]
    [InlineData(MasterExtendedGradeType.Mystic, 3)]
    public void Finer_artifacts_do_more(MasterExtendedGradeType grade, int lines) =>
        Assert.Equal(lines, Localization.GetDesc(Row(new ArtifactRow { Type = Gold, LegendType = Gold, MysticType = Gold }), grade).Split('\n').Length);

    [Fact]
    public void A_special_dive_tells_its_rules_and_its_goal()
    {
        // Constraint types and values belong together by index. Field 999 doesn't exist, so its
        // name is empty and the sentence remains. For gold the goal shows GoalValue, 2000, and not
        // GoalTarget.
        var dive = Row(new DimensionDiveSpecialMissionRow
        {
            ConstraintTypes = [MasterGameConstraintType.FixedRank, MasterGameConstraintType.LimitedWeapon, MasterGameConstraintType.FixedField],
            ConstraintValues = [12345, 1, 999], GoalType = MasterGameGoalType.Gold, GoalTarget = 5, GoalValue = 2000,
        });
        Assert.Equal("Rank 12,345 only\nOnly Twin\nOnly on .", Localization.GetConstraintDesc(dive));
        Assert.Equal("Earn " + ((LargeNumber)2000).Display(), Localization.GetGoalDesc(dive));
        Assert.Equal("", Localization.GetGameGoalDesc(MasterGameGoalType.None, 0, 1, null));
        Assert.Equal("Break 3 ", Localization.GetGameGoalDesc(MasterGameGoalType.BreakBlock, 1, 3, null));
    }

    /// <summary>
    /// The sub id selects the variant of the text: 2 leads to "desc__2". Item 18003 is described by
    /// the bonus it gives, and an unknown id gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(8903, 0, "60 s")]
    [InlineData(8903, 2, "60 quanta")]
    [InlineData(8904, 0, "")] // such an item has no words
    [InlineData(18003, 0, "Gold +5%")]
    [InlineData(8999, 0, "")]
    public void An_item_tells_its_use(int id, int subId, string text) => Assert.Equal(text, Localization.GetItemDesc(id, subId, MasterStandardGradeType.Rare));

    /// <summary>
    /// Grade 1 has a text of its own for the weapon, grade 2 fills the shared damage text with its
    /// factor, and grade 4 has nothing to tell.
    /// </summary>
    [Theory]
    [InlineData(1, "Splits")]
    [InlineData(2, "×4")]
    [InlineData(4, "")]
    public void A_weapon_tells_what_its_enhancement_gives(int specialGrade, string text) =>
        Assert.Equal(text, Localization.GetWeaponSpecialBonus(M.Data.GetWeapon(5001), specialGrade));

    [Fact]
    public void The_wheel_has_another_mission_once_there_are_dimensions()
    {
        var mission = Row(new MissionRow { Type = MasterMissionType.Prestige });
        // The key depends on what the current player has unlocked, so the test starts from a fresh
        // one.
        UserData.Data = new();
        Assert.Equal("desc_mission_prestige", Localization.GetDescKey(mission));
        UserData.Data.UnlockContents(ContentsType.Dimension);
        Assert.Equal("desc_mission_wheel_of_life", Localization.GetDescKey(mission));
        Assert.Null(Localization.GetDescKey(default(MasterMission)));
    }
}

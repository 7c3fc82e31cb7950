using MasterData.Tests;

namespace HollowLantern.Tests.Battle;

public sealed class ParameterTests : GameStage
{
    public ParameterTests()
    {
        App.Types.AddAssembly(typeof(ParameterTests).Assembly);
        var tables = SmallTables.Make();
        tables.Parameter.Clear();
        tables.Parameter.Add(new() { Key = "bees", Value = "6" });
        M.UseSource(() => tables.ToBytes());
        M.Load(force: true);
    }

    [Fact]
    public void Values_come_from_the_template_or_from_the_master_data()
    {
        AddXml("Test/hive", "<Hive bees='@bees' wasps='@wasps' flowers='3' honey=''/>");
        var hive = App.Scene.Instantiate(App.Resources.Load<Template>("Test/hive")!).Get<Hive>()!;

        Assert.Equal((6, 0, 3), (hive.Bees.Get().IntValue, hive.Wasps.Get().IntValue, hive.Flowers.Get()?.IntValue));
        Assert.Null(hive.Honey.Get());
        Assert.Equal("5", hive.Wax.Value.Get().StringValue);
    }

    [Fact]
    public void The_check_of_templates_finds_a_key_that_nothing_has()
    {
        App.Templates.KnowNames("parameter", static key => key == "bees");
        AddXml("Test/hive", "<Hive bees='@bees' flowers='@wasps'/>");
        _ = App.Resources.Load<Template>("Test/hive")!.Root;
        Assert.Contains("there is no parameter \"wasps\"", Assert.Single(Errors));
    }

    [Fact]
    public void New_master_data_brings_new_values()
    {
        var bees = new ParameterValue { Source = ParameterValue.SourceType.Table, TableKey = "bees" };
        Assert.Equal(6, bees.Get().IntValue);
        GameTables.Use();
        Assert.Equal(0, bees.Get().IntValue);
    }

    public override void Dispose()
    {
        base.Dispose();
        GameTables.Use();
    }
}

public sealed class Hive : Component
{
    [Field] public ParameterValue Bees = new(), Wasps = new();
    [Field] public ToggleParameter Flowers = new("1"), Honey = new("2"), Wax = new("5");
}

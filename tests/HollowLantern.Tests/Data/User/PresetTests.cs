namespace HollowLantern.Tests.Data.User;

public class PresetTests
{
    private readonly UserPreset.PresetDataSet _presets = new();

    private string Names => string.Join(' ', _presets.List.Select(preset => preset.Name!.Split(' ')[^1]));

    [Fact]
    public void NewOnesTakeTheFirstFreeNumber()
    {
        _presets.Init();
        Assert.Equal("1 2 3 4 5", Names);
        _presets.AddNew();
        _presets.Delete(2);
        _presets.AddNew();
        Assert.Equal("1 2 4 5 3", Names);
        _presets.SetData(6, "tree");
        _presets.SetName(6, "my own");
        Assert.Equal(("1 2 4 5 3 6 own", new("my own", "tree")), (Names, (_presets.Get(6).Name, _presets.Get(6).Data)));
        Assert.Equal(default, _presets.Get(10));
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(4, 2, 3)]
    [InlineData(1, 3, 1)]
    [InlineData(9, 7, 4)]
    [InlineData(-1, 1, 0)]
    public void TheSelectedOneStaysSelected(int selected, int deleted, int left)
    {
        _presets.Init();
        _presets.Select(selected);
        _presets.Delete(deleted);
        Assert.Equal(left, _presets.Selected);
    }

    [Fact]
    public void TheLastOneStays()
    {
        _presets.AddNew();
        _presets.Delete(0);
        Assert.Single(_presets.List);
    }
}

using static MasterData.MasterElementType;

namespace HollowLantern.Tests;

public class ElementListTests : GameStage, IScrollController
{
    private readonly ScrollPanel _list;
    private int _count = 7, _columns = 3;

    public ElementListTests()
    {
        AddXml("List", """
            <Group size="300 400" with="Canvas">
              <ScrollPanel id="list" content="#content"><Group id="content" at="left right top" size="10"/></ScrollPanel>
              <ElementScrollComponentRow id="grid" at="left right top" size="100" active="false">
                <ElementScrollComponent id="view" view="#element" size="100"><ElementView id="element"/></ElementScrollComponent>
              </ElementScrollComponentRow>
              <ElementCountView id="counts" at="left right top" size="50" active="false">
                <Group id="textCount" with="LocalizationText"/><ToggleComponent id="toggleSubGacha"/>
              </ElementCountView>
              <ElementCountPanel id="panel" scrollPanel="#list" view="#counts"/>
            </Group>
            """);
        Root = App.Scene.Instantiate(App.Resources.Load<Template>("List")!);
        _list = Root.GetBelow<ScrollPanel>()!;
    }

    private SceneObject Root { get; }

    public int GetDataCount() => _count;
    public object? GetData(int index) => index < _count ? new ElementScrollComponent.ViewData { Info = new() { Type = Gem, Id = index + 1 } } : null;
    public ScrollComponent GetTemplate(int index) => Root.Find("grid")!.Get<ScrollComponent>()!;
    public int GetItemCount(ScrollComponent template) => _columns;

    private string Rows => string.Join(' ', _list.Content!.Object.Children.Where(row => row.IsActive)
        .Select(row => string.Concat(row.Children.Where(cell => cell.IsActive).Select(cell => cell.Get<ElementScrollComponent>()!.Data.Info.Id))));

    [Fact]
    public void Last_row_of_a_grid_shows_fewer_cells()
    {
        _list.Controller = this;
        Steps(2);
        Assert.Equal("123 456 7", Rows);
        (_count, _columns) = (4, 2);
        _list.MarkDataUpdated();
        Steps(2);
        Assert.Equal("12 34", Rows);

        ElementScrollComponent? tapped = null;
        var row = _list.Content!.Object.Children.First(row => row.IsActive).Get<ElementScrollComponentRow>()!;
        row.OnSelect += cell => tapped = cell;
        row.Object.Children[1].GetBelow<ElementView>()!.OnClickButton();
        Assert.Equal(2, tapped?.Data.Info.Id);
    }

    [Fact]
    public void Counts_are_written_out()
    {
        Localization.SetLanguage(LanguageType.English);
        var panel = Root.GetBelow<ElementCountPanel>()!;
        panel.Set([new() { Info = new() { Type = Gem }, Count = 1_234_567 }, new() { Info = new() { Type = Gacha }, Count = 1 }]);
        Steps(2);
        var rows = _list.Content!.Object.Children.Where(row => row.IsActive).Select(row => (row.GetBelow<Engine.Text>()!.Content, row.GetBelow<ToggleComponent>()!.IsOn));
        Assert.Equal([($"x{1_234_567:N0}", false), ("x1", true)], rows);
        panel.Set([]);
        Steps(2);
        Assert.Empty(rows);
    }
}

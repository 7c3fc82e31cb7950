namespace Engine.Tests;

public class PieceTests : TemplateFixture
{
    public PieceTests()
    {
        Add("Pieces/Plate", """
            <Dish size="100 40" name="{food} plate" sfx="clink" with="CanvasGroup">
              <takes food="soup" onEat="" spoon=""/>
              <Dish id="lid" name="lid" partner="#this" onServe="{onEat}"/>
              <Group id="inner"><children/></Group>
              <Dish id="spoon" if="{spoon}" name="{spoon}"/>
            </Dish>
            """);
    }

    [Fact]
    public void A_piece_stands_as_it_is()
    {
        var plate = Make("<Group><Plate/></Group>").Find("Plate")!;
        Assert.Equal("soup plate", plate.Get<Dish>()!.DishName);
        Assert.Equal("soup plate", App.Scene.Instantiate(App.Resources.Load<Template>("Pieces/Plate")!).Get<Dish>()!.DishName);
        Assert.Equal(["lid", "inner"], plate.Children.Select(child => child.Name));
    }

    [Fact]
    public void A_file_that_is_a_piece_knows_its_parts_and_adds_components()
    {
        var made = Make("""
            <Plate partner="#lid" with="RectClip" RectClip.enabled="false">
              <with><CanvasGroup alpha="0.25"/></with>
            </Plate>
            """);
        Assert.Equal(made.Find("lid")!.Get<Dish>(), made.Get<Dish>()!.Partner);
        Assert.Equal((0.25f, false), (made.Get<CanvasGroup>()!.Alpha, made.Get<RectClip>()!.Enabled));
        Assert.Single(made.ComponentList, component => component is CanvasGroup);
    }

    [Fact]
    public void Its_user_changes_what_it_takes_its_fields_and_its_parts()
    {
        var made = Make("""
            <Dish id="table">
              <Plate id="cake" food="cake" sfx="clank" spoon="fork" onEat="#table.Stir()" lid.name="glass" CanvasGroup.alpha="0.5">
                <Group id="crumb"/>
              </Plate>
              <Dish id="guest" partner="#cake/lid" plate="#crumb"/>
            </Dish>
            """);
        var cake = made.Find("cake")!;
        var lid = cake.Find("lid")!.Get<Dish>()!;
        Assert.Equal(("cake plate", "clank", "glass", 0.5f), (cake.Get<Dish>()!.DishName, cake.Get<Dish>()!.Sfx, lid.DishName, cake.Get<CanvasGroup>()!.Alpha));
        Assert.Equal("fork", cake.Find("spoon")!.Get<Dish>()!.DishName);
        Assert.Same(lid, made.Find("guest")!.Get<Dish>()!.Partner);
        Assert.Same(cake.Find("inner/crumb"), made.Find("guest")!.Get<Dish>()!.Plate);
        lid.Serve.Invoke();
        Assert.Equal(["stir"], made.Get<Dish>()!.Calls);
    }

    [Fact]
    public void Its_user_changes_a_further_component_by_its_id()
    {
        Add("Pieces/Tower", """<Group><with><Dish id="top" name="bowl" partner="#foot"/></with><Dish id="foot"/><children/></Group>""");
        var top = Make("""<Group><Tower top.name="cup" top.partner="#own"><Dish id="own"/></Tower></Group>""").Find("Tower")!.Get<Dish>()!;
        Assert.Equal(("cup", "own"), (top.DishName, top.Partner!.Object.Name));
    }

    [Fact]
    public void A_piece_can_be_made_of_a_piece()
    {
        Add("Pieces/BigPlate", """
            <Plate food="big {food}" size="200"><takes food="roast"/><Group id="sauce"/><children/></Plate>
            """);
        var plate = Make("""<CanvasGroup size="300"><BigPlate id="p" at="left 5"><Group id="leaf"/></BigPlate><Dish id="d" partner="#p/lid" plate="#p/sauce"/></CanvasGroup>""").Find("p")!;
        Assert.Equal("big roast plate", plate.Get<Dish>()!.DishName);
        Assert.Equal(["sauce", "leaf"], plate.Find("inner")!.Children.Select(child => child.Name));
        Assert.Equal(200f, plate.Rect!.Size.X);
        Assert.Equal(0f, plate.Rect.AnchorMin.X);
    }

    [Fact]
    public void A_piece_takes_the_class_of_its_user()
    {
        Assert.Empty(FaultsOf("""<Course order="3"/>""", "Pieces/Serving"));
        var dessert = Make("""<Serving is="Dessert" cold="true" enabled="false"/>""").Get<Dessert>()!;
        Assert.Equal((3, true, false), (dessert.Order, dessert.IsCold, dessert.Enabled));
        Assert.StartsWith("Test:1: \"Dish\" is no Course", Assert.Single(FaultsOf("""<Serving is="Dish"/>""")));
        Assert.Equal("Test:1: Course is the base of others; say which one, as in is=\"Dessert\"", Assert.Single(FaultsOf("<Course/>")));
    }

    [Fact]
    public void A_piece_beside_the_file_comes_before_a_shared_one()
    {
        Add("Kitchen/Plate", """<Dish name="beside"/>""");
        Add("Kitchen/Table", "<Group><Plate/></Group>");
        Assert.Equal("beside", App.Resources.Load<Template>("Kitchen/Table")!.Root.GetBelow<Dish>(includeInactive: true)!.DishName);
    }

    [Fact]
    public void A_piece_that_contains_itself_is_refused()
    {
        Add("Pieces/Hen", "<Group><Egg/></Group>");
        Add("Pieces/Egg", "<Group><Hen/></Group>");
        Assert.Contains(FaultsOf("<Group><Hen/></Group>"), fault => fault.Contains("contains itself"));
    }
}

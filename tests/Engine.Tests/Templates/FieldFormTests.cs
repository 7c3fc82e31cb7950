using System.Numerics;

namespace Engine.Tests;

/// <summary>Every kind of field can be written in a template.</summary>
public class FieldFormTests : TemplateFixture
{
    [Fact]
    public void Plain_values()
    {
        var dish = Make("""
            <Dish name="soup" hot="true" count="-12345678901" price="1.5" taste="sweet" sides="Left, Right"
                  point="3 -4.5" turn="2" rim="1 2 3 4" numbers="1, 2, 3" words="a b, 'c, d'"/>
            """).Get<Dish>()!;
        Assert.Equal("soup", dish.DishName);
        Assert.Equal([true, -12345678901L, 1.5, Taste.Sweet, Sides.Left | Sides.Right, new Vector2(3, -4.5f), new Vector3(2), new Insets(1, 2, 3, 4)], dish.Plain);
        Assert.Equal([1, 2, 3], dish.Numbers);
        Assert.Equal(["a b", "c, d"], dish.Words);
    }

    [Fact]
    public void References_point_into_the_copy()
    {
        Add("Other", """<Dish name="other"/>""");
        var table = Make("""
            <Group>
              <Dish id="soup" plate="#plate" partner="#bread" guests="#bread, #soup, Other"/>
              <Group id="plate"><Dish id="bread" name="bread" partner="#this"/></Group>
            </Group>
            """);
        var soup = table.Find("soup")!.Get<Dish>()!;
        var bread = table.Find("plate/bread")!.Get<Dish>()!;
        Assert.Same(table.Find("plate"), soup.Plate);
        Assert.Same(bread, soup.Partner);
        Assert.Same(bread, bread.Partner);
        Assert.Equal([bread, soup], soup.Guests[..2]);
        Assert.Equal("other", soup.Guests[2].DishName);
        Assert.False(soup.Guests[2].Object.IsActive);
    }

    [Fact]
    public void Parts_fill_the_fields_that_have_their_name()
    {
        Add("Pieces/Tray", """<Dish><Dish id="partner" name="inner"/></Dish>""");
        var table = Make("""
            <Dish>
              <Group id="plate"/>
              <Group><Dish id="guests1" name="a"/><Dish id="guests2" name="b" plate=""/></Group>
              <Tray id="tray"/>
              <Slider><Group id="handle"/></Slider>
            </Dish>
            """).Get<Dish>()!;
        Assert.Equal("plate", table.Plate!.Name);
        Assert.Null(table.Partner); // That one belongs to the tray.
        Assert.Equal(["a", "b"], table.Guests.Select(guest => guest.DishName));
        Assert.All(table.Guests, guest => Assert.Null(guest.Plate));
        Assert.Equal("inner", table.Object.Find("tray")!.Get<Dish>()!.Partner!.DishName);
        Assert.Equal("handle", table.Object.Find("Slider")!.Get<Slider>()!.Handle!.Name);
    }

    [Fact]
    public void Records_lists_and_kinds()
    {
        var dish = Make("""
            <Dish first.time="0.5">
              <sips>
                <sip time="1" tag="one" onSip="Stir()"/>
                <sip time="2"/>
              </sips>
              <spices>
                <Salt amount="3"/>
                <PepperSpice mill="#this"/>
              </spices>
              <topping><Salt amount="2"/></topping>
            </Dish>
            """).Get<Dish>()!;
        Assert.Equal((0.5f, "first"), (dish.First.Time, dish.First.Tag));
        Assert.Equal([(1f, "one"), (2f, "none")], dish.Sips.Select(sip => (sip.Time, sip.Tag)));
        Assert.Equal(3f, Assert.IsType<SaltSpice>(dish.Spices[0]).Amount);
        Assert.Same(dish.Object, Assert.IsType<PepperSpice>(dish.Spices[1]).Mill);
        Assert.Equal(2f, Assert.IsType<SaltSpice>(dish.Topping).Amount);
        dish.Sips[0].OnSip.Invoke();
        Assert.Equal(["stir"], dish.Calls);
    }

    [Fact]
    public void Data_assets_refer_to_each_other()
    {
        Add("Food/Soup", """<Recipe minutes="20" next="Food/Cake"/>""");
        Add("Food/Cake", """<Recipe minutes="40" next="Food/Soup"/>""");
        var recipe = Make("""<Dish recipe="Food/Soup"/>""").Get<Dish>()!.Recipe!;
        Assert.Equal(40, recipe.Next!.Minutes);
        Assert.Same(recipe, recipe.Next.Next);
        Assert.Same(recipe, App.Resources.Load<Recipe>("Food/Soup"));
        Assert.Null(App.Resources.Load<Sprite>("Food/Soup", log: false));
    }

    [Fact]
    public void Colours_curves_and_styles()
    {
        Add("Palette", """<Palette><colors ink="#000000"><cherry light="#FFFFFF" mid="#FF0000"/></colors></Palette>""");
        var lantern = Make("""
            <Lantern color="cherry 50%" glow="ink, cherry.light" sway="sine 0.3" flicker="0 0, 1 4" size="2 5" hook="top right">
              <style rim="cherry" rimWidth="0.5"/>
            </Lantern>
            """).Get<Lantern>()!;
        var style = new LetterStyle { Rim = new(1, 0, 0), RimWidth = 0.5f };
        Assert.Equal(
            [new Color(1, 0, 0, 0.5f), new Interpolation(InterpolationKind.Sine, 0.3f), new MinMaxCurve(2, 5), TextAnchor.UpperRight, style, new Color(0.25f, 0.25f, 0.25f), 2f],
            lantern.Values);
        Assert.Same(lantern.Style, App.Scene.Instantiate(lantern).Style); // Nobody can change it, so all share it.
    }

    [Fact]
    public void A_type_can_tell_how_it_is_written()
    {
        var guest = Make("""<Guest thirst="0.5" seat="#this"/>""").Get<Guest>()!;
        Assert.Equal((new Maybe<float>(true, 0.5f), guest.Object), (guest.Thirst, guest.Seat.Value));
        Assert.Equal("Test:1: Guest.thirst: \"much\" is no number", Assert.Single(FaultsOf("<Guest thirst='much'/>")));
    }

    [Fact]
    public void A_missing_sprite_leaves_nothing_to_be_drawn()
    {
        App.Log.ConsoleLevel = LogLevel.Error + 1;
        var template = Add("Test", """<Image sprite="Skin/nothing"/>""");
        Assert.False(App.Scene.Instantiate(template).Get<Image>()!.Enabled);
        Assert.Equal("""Test:1: Image.sprite: there is no Sprite "Skin/nothing" """.Trim(), Assert.Single(template.Faults).ToString());
    }
}

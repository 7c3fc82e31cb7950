namespace Engine.Tests;

public class FaultTests : TemplateFixture
{
    private static readonly (string Element, string Fault)[] Wrong =
    [
        ("<Dihs name='x'/>", "there is no component or piece 'Dihs'; did you mean 'Dish'?"),
        ("<Dish nmae='x'/>", "Dish has no field 'nmae'; did you mean 'name'?"),
        ("<Dish count='many'/>", "Dish.count: 'many' is no whole number"),
        ("<Dish taste='swet'/>", "Dish.taste: 'swet' is no Taste; did you mean 'Sweet'?"),
        ("<Dish partner='#tpo'/>", "Dish.partner: there is no part '#tpo'; did you mean '#top'?"),
        ("<Dish partner='#top'/>", "Dish.partner: '#top' has no Dish"),
        ("<Dish plate='Thing'/>", "Dish.plate: there is no template 'Thing'; a part of this file is written '#Thing'"),
        ("<Dish recipe='Thing'/>", "Dish.recipe: there is no Recipe 'Thing'"),
        ("<Dish onServe='#this.Srtir()'/>", "Dish.onServe: '#this.Srtir()': Dish has no public operation 'Srtir'; did you mean 'Stir'?"),
        ("<Dish onServe='#this.Cook(5)'/>", "Dish.onServe: '#this.Cook(5)' does not fit Cook(Int32 id, Int32 level) of Dish"),
        ("<Dish sfx='clonk'/>", "Dish.sfx: there is no sound 'clonk'"),
        ("<Dish onServe='#this.Ring(clonk)'/>", "Dish.onServe: there is no sound 'clonk'"),
        ("<Dish name=''/>", "Dish.name is required"),
        ("<Dish><sips><sip tiem='1'/></sips></Dish>", "Sip.tiem: there is no such field; did you mean 'time'?"),
        ("<Dish><sips><sip tag=''/></sips></Dish>", "Sip.tag is required"),
        ("<Dish><spices><Sugar/></spices></Dish>", "'Sugar' is no Spice; there are Pepper, Salt."),
        ("<Tray menu='Menu'/>", "Tray.dish is required: a part below with the id 'dish', or dish="),
        ("<Tray><Dish id='dish'/></Tray>", "Tray.menu is required: menu="),
        ("<CanvasGroup size='big'/>", "size: 'big' is no number"),
        ("<Dish id='top'/>", "there are two parts with the id 'top'"),
        ("<Dish with='Plat'/>", "there is no component 'Plat'"),
    ];

    [Fact]
    public void Every_fault_is_named_with_its_line()
    {
        App.Templates.KnowNames("sound", name => name == "clink");
        Add("Menu", "<Recipe minutes='5'/>");
        var faults = FaultsOf($"<Group id='top'>\n{string.Join('\n', Wrong.Select(wrong => wrong.Element))}\n</Group>");
        var byLine = faults.ToLookup(fault => int.Parse(fault.Split(':')[1]), fault => fault[(fault.IndexOf(' ') + 1)..].Replace('"', '\''));
        for (var i = 0; i < Wrong.Length; i++) Assert.StartsWith(Wrong[i].Fault, Assert.Single(byLine[i + 2]));
        Assert.Equal(Wrong.Length, faults.Length);
    }

    [Theory]
    [InlineData("<Group>\n  <Dish>\n</Group>", "Test:3: ")]
    [InlineData("", "Test:0: ")]
    public void A_file_that_is_no_sound_XML_gives_one_fault_and_an_empty_object(string xml, string start) =>
        Assert.StartsWith(start, Assert.Single(FaultsOf(xml)));

    [Fact]
    public void A_mended_piece_clears_the_fault()
    {
        Add("Pieces/Bowl", "<Dish nmae='rice'/>");
        Assert.Single(FaultsOf("<Group><Bowl/></Group>"));
        Add("Pieces/Bowl", "<Dish name='rice'/>");
        var template = App.Resources.Load<Template>("Test")!;
        Assert.Equal("rice", template.Root.Find("Bowl")!.Get<Dish>()!.DishName);
        Assert.Empty(template.Faults);
    }

    [Fact]
    public void A_fault_in_a_piece_is_named_there()
    {
        Add("Pieces/Bowl", "<Dish name='{food}'>\n<takes food='rice'/>\n<Dish name='{fod}'/></Dish>");
        Assert.Equal(["""Pieces/Bowl:3: "{fod}": this piece takes food"""], FaultsOf("<Group><Bowl/></Group>"));
    }
}

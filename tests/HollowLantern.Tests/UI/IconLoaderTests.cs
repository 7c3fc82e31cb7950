using static MasterData.MasterElementType;

namespace HollowLantern.Tests;

public class IconLoaderTests : GameStage
{
    private static readonly ElementId Coins = new() { Type = Gold }, Gems = new() { Type = Gem }, Lamp = new() { Type = Card, Id = 6001 }, Nothing = new() { Type = Power };

    private readonly List<string?> _heard = [];
    private readonly Image _image;
    private readonly IconLoader _loader;

    public IconLoaderTests()
    {
        AddAtlas("Icon/atlas_icon", "ui_gold", "ui_gem");
        AddAtlas("Icon/atlas_icon_2", "ui_lamp");
        AddXml("Common/UI", "<CommonUIData iconLoaderAlphaChangeDuration='0.2'/>");
        AddXml("Common", "<CommonData uiData='Common/UI'/>");
        AddXml("GlobalResource", "<GlobalResource commonData='Common'/>");
        AddXml("Icon", "<IconLoader id='icon' image='#icon' with='Image'/>");
        _loader = App.Scene.Instantiate(App.Resources.Load<Template>("Icon")!).Get<IconLoader>()!;
        _image = _loader.Get<Image>()!;
        ResourceManager.Instance.LoadIcon(Coins, null); // The first atlas is at hand, the second isn't.
        Steps(3);
        Errors.Clear();
    }

    private string? Shown => _image.Enabled ? _image.Sprite?.Name : null;

    private void Load(ElementId element) => _loader.Load(element, sprite => _heard.Add(sprite?.Name));

    [Fact]
    public void A_late_answer_for_another_element_is_dropped()
    {
        Load(Lamp);
        Load(Gems);
        Assert.Equal("ui_gem", Shown);
        Steps(60);
        Assert.Equal(("ui_gem", "ui_gem"), (Shown, string.Join(' ', _heard)));
    }

    [Fact]
    public void What_is_asked_for_twice_is_loaded_once()
    {
        Load(Lamp);
        Load(Lamp with { Index = 4 }); // Who asks again waits for the same answer.
        Assert.Empty(_heard);
        Steps(3);
        Load(Lamp);
        Assert.Equal(["ui_lamp", "ui_lamp"], _heard);
        Load(Nothing);
        Load(Nothing);
        Assert.Equal([null, null], _heard[2..]);
        Assert.Null(Shown);
    }

    [Fact]
    public void A_picture_that_comes_late_fades_in_and_leaves_the_colour_as_it_was()
    {
        _image.Color = new(1f, 1f, 1f, 0.5f);
        Load(Coins);
        _loader.SetSprite(ResourceManager.Instance.Load<Sprite>("Icon/atlas_icon/ui_gem"));
        Steps(1, 0.1);
        Assert.Equal(("ui_gold", 0.25f), (Shown, _image.Color.A));
        Steps(1, 0.1);
        Steps(1, 0.1);
        Assert.Equal(("ui_gem", 0.25f), (Shown, _image.Color.A));
        Steps(1, 0.1);
        Assert.Equal((0.5f, false), (_image.Color.A, _loader.Enabled));
        Load(Coins); // Not what it shows, though asked for before.
        Assert.Equal("ui_gold", Shown);
    }
}

/*
 * Checks how view assets answer lookups by grade, name or element type, and what they do when
 * nothing matches. Read and AddXml put small XML assets into the app's resources, so parsing is
 * tested together with the lookup. The light and padding tests then apply an asset to scene
 * objects and read back what was set on them.
 */
using System.Numerics;
using static MasterData.MasterStandardGradeType;

namespace HollowLantern.Tests;

public class ViewAssetTests : GameStage
{
    /// <summary>
    /// Calls share one path, so a test that reads several assets must finish registering and
    /// loading each before the next.
    /// </summary>
    private T Read<T>(string xml) where T : DataAsset
    {
        AddXml("Test/asset", xml);
        return App.Resources.Load<T>("Test/asset")!;
    }

    [Fact]
    public void Colours_delays_and_text_icons_are_looked_up_by_their_own_rules()
    {
        var colors = Read<GradeColorAsset>("""<GradeColorAsset><dataList><item grade="rare" color="#FF0000"/></dataList></GradeColorAsset>""");
        // A grade without an entry gives the default colour and does not throw.
        Assert.Equal((Color.Parse("#FF0000"), default), (colors.Get(MasterExtendedGradeType.Rare), colors.Get(MasterExtendedGradeType.Epic)));

        var fx = Read<CommonUIFxData>("""<CommonUIFxData><elementData><delayInfos><info grade="epic" delay="0.5"/><info delay="0.1"/><info delay="9"/></delayInfos></elementData></CommonUIFxData>""");
        // An exact grade wins. Otherwise the first entry without a grade serves, so Rare gets 0.1
        // and not 9.
        Assert.Equal((0.5f, 0.1f), (fx.ElementData.GetDelay(Epic), fx.ElementData.GetDelay(Rare)));
        Assert.Equal(0f, new CommonUIFxElementData { DelayInfos = [new(Epic, 1f)] }.GetDelay(Rare));

        var icons = Read<CommonTextIconData>("""<CommonTextIconData><icons><icon name="gem" scale="1"/><icon name="gem" scale="2"/></icons></CommonTextIconData>""");
        // For a repeated name the last entry wins, hence scale 2. A missing name gives default.
        Assert.Equal((true, new Vector2(2f), false, default), (icons.Contains("gem"), icons["gem"].Scale, icons.Contains("gold"), icons["gold"]));
    }

    [Fact]
    public void Light_of_a_grade_may_be_better_than_the_grade()
    {
        // Each material is named after its grade, so the name alone tells which entry was picked.
        var asset = new ElementViewGradeFxAsset
        {
            DataList = [.. new[] { Common, Legendary, Mystic, Golden }.Select(grade => new ElementViewGradeFx(grade, null, new Material { Name = $"{grade}" }))],
        };
        var info = new ElementView.GradeFxInfo { Image = App.Scene.Create("Frame", isRect: true).Add<Image>() };
        // The id passes a Common grade throughout, so any better light comes from type and id. One
        // info serves all rows, and the null rows after Mystic and Common show that an old
        // material is cleared.
        foreach (var (type, id, light) in new (MasterElementType, int, string?)[]
        {
            (MasterElementType.CardTicket, 2, "Legendary"), (MasterElementType.CardTicket, 3, "Golden"), (MasterElementType.CardTicket, 4, "Common"),
            (MasterElementType.Map, 1, "Golden"), (MasterElementType.PrismKey, 0, "Mystic"), (MasterElementType.EternalToken, 0, null),
            (MasterElementType.CardMold, 6001, "Common"), (MasterElementType.EternalToken, 0, null),
        })
        {
            asset.Apply(info, new ElementId { Type = type, Id = id, Grade = MasterExtendedGradeType.Common });
            Assert.Equal(light, info.Image.Material?.Name);
        }
        // A missing info, or one without an image, is passed over without an exception.
        asset.Apply(null, Common);
        asset.Apply(new(), Common);
    }

    [Fact]
    public void Room_around_an_icon_comes_from_the_fallback_too()
    {
        AddXml("Test/usual", """<ElementViewPaddingAsset><dataList><item types="gem, gold" padding="0.1 0.2 0.3 0.4"/></dataList></ElementViewPaddingAsset>""");
        var asset = Read<ElementViewPaddingAsset>("""<ElementViewPaddingAsset fallBack="Test/usual"><dataList><item types="card" padding="0.5 0 0 0"/></dataList></ElementViewPaddingAsset>""");
        var rect = App.Scene.Create("Icon", isRect: true).Rect!;
        // Padding reads left, right, top, bottom: 0.1 0.2 0.3 0.4 gives min (0.1, 0.4) and max (1
        // - 0.2, 1 - 0.3). Gold is found only in the fallback, and Soul in neither asset, so it
        // fills its parent.
        foreach (var (type, min, max) in new[]
        {
            (MasterElementType.Gold, new Vector2(0.1f, 0.4f), new Vector2(0.8f, 0.7f)),
            (MasterElementType.Card, new(0.5f, 0f), Vector2.One),
            (MasterElementType.Soul, Vector2.Zero, Vector2.One),
        })
        {
            // The second round starts from spoiled anchors and size again, so the result may
            // depend neither on the rect's earlier state nor on a first lookup.
            for (var again = 0; again < 2; again++)
            {
                (rect.AnchorMin, rect.SizeDelta) = (new(0.25f), new(50f));
                asset.Apply(rect, type);
                Assert.Equal((min, max, Vector2.Zero), (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta));
            }
        }
        asset.Apply(null, MasterElementType.Gold);
    }
}

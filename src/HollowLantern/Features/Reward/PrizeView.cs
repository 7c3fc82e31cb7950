using Engine;

namespace HollowLantern;

/// <summary>A prize that is held up: large where there is a great picture of it, else on its tile.</summary>
public sealed class PrizeView : UIComponent
{
    [Field] private Image? _great;
    [Field] private ElementView? _tile;

    public void Show(ElementInfo info)
    {
        var sprite = GreatPicture.Find(info);
        if (_great.Exists()) (_great.Sprite, _great.Enabled) = (sprite, sprite.Exists());
        E.SetInfo(_tile, info);
        E.SetActive(_tile, !sprite.Exists());
    }

    /// <summary>Gets the great pictures of some prizes ready while the popup is on its way in: they fill a page of their own.</summary>
    public static void ReadAhead(IEnumerable<ElementInfo> infos)
    {
        foreach (var page in infos.Select(GreatPicture.Find).OfType<Sprite>().Select(static sprite => sprite.Texture).Distinct()) _ = page.ReadAhead();
    }
}

using Engine;

namespace HollowLantern;

/// <summary>A divine beast in great, which looks on and blinks.</summary>
public sealed class BeastPicture : UIComponent
{
    [Field] private Image _body = null!, _open = null!, _shut = null!;

    /// <param name="id">0 for nobody.</param>
    public void Show(int id)
    {
        Object.SetActive(id > 0);
        if (id > 0) Show(C.GetDataName(id), (_body, ""), (_open, "_eyes"), (_shut, "_lids"));
    }

    private static void Show(string name, params ReadOnlySpan<(Image Part, string Suffix)> parts)
    {
        foreach (var (part, suffix) in parts) part.Sprite = ResourceManager.Instance.LoadDivineBeastSprite(name + suffix);
    }
}

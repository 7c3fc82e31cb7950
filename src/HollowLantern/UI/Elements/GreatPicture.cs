using Engine;

namespace HollowLantern;

/// <summary>Pictures large enough to be held up. Cards and spell books have one; all else stays on its tile.</summary>
public static class GreatPicture
{
    public static Sprite? Find(ElementInfo info) => info.Type switch
    {
        MasterElementType.Card => ResourceManager.Instance.Load<Sprite>("Card/" + C.GetDataName(info.Id), log: false),
        MasterElementType.SpellBook => ResourceManager.Instance.Load<Sprite>("Card/spell_book", log: false),
        _ => null,
    };

    public static void Show(Image? image, ElementInfo info)
    {
        if (!image.Exists()) return;
        image.Sprite = Find(info);
        image.Enabled = image.Sprite.Exists();
    }
}

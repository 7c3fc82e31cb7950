using Engine;

namespace HollowLantern;

/// <summary>Tells what the chosen item is and does.</summary>
public sealed class ItemInfoPanel : UIComponent
{
    [Field] private ElementView? _view;
    [Field] private LocalizationText? _textName, _textDesc;

    /// <summary>Stands here while nothing is chosen.</summary>
    [Field] private SceneObject? _nothing;

    public void Set(ElementInfo info, int subMode)
    {
        Object.SetActive(info.IsValid);
        E.SetActive(_nothing, !info.IsValid);
        if (!info.IsValid) return;
        info.IsSelected = false;
        E.SetInfo(_view, info);
        E.SetTextKey(_textName, Localization.GetNameKey(C.GetDataName(info.Id)));
        var (id, grade) = (info.Id, info.Grade.ToStandard());
        E.SetLocalizeFunction(_textDesc, () => Localization.GetItemDesc(id, subMode, grade));
    }
}

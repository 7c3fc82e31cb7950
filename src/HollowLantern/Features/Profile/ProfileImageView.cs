using Engine;

namespace HollowLantern;

/// <summary>A portrait or a frame. Portraits may be pictures of all kinds of things, and each kind has the room that suits it.</summary>
public sealed class ProfileImageView : UIComponent
{
    private const int UnknownFrame = 12000, UnknownIcon = 13000;

    [Field] private ProfileImageData? _data;
    [Field] private IconLoader[]? _icon;

    /// <summary>Keeps portraits inside of the frame.</summary>
    [Field] private Mask? _mask;

    /// <summary>What still has to be won is seen as a shape of this colour.</summary>
    [Field] private Color _shapeColor;

    public int Id { get; set; }

    public void Set(int id)
    {
        Id = C.GetDataName(id).Length > 0 ? id : C.GetDataIdType(id) switch
        {
            DataIdType.ProfileFrame => UnknownFrame,
            DataIdType.None => id > M.GetRankMax(MasterGameModeType.Main) ? UnknownIcon : id,
            _ => UnknownIcon,
        };
        Refresh();
    }

    public void Refresh()
    {
        var isFrame = C.GetDataIdType(Id) == DataIdType.ProfileFrame;
        E.SetEnabled(_mask, !isFrame);
        foreach (var icon in _icon ?? []) icon.Load(new() { Type = isFrame ? MasterElementType.ProfileFrame : MasterElementType.ProfileIcon, Id = Id });
        RefreshIconSize();
    }

    /// <summary>Shows the picture itself or only its shape.</summary>
    public void SetShape(bool isShape)
    {
        foreach (var icon in _icon ?? [])
        {
            if (icon.ImageRectTransform?.Object.Get<Image>() is { } image) image.Color = (isShape ? _shapeColor : Color.White) with { A = image.Color.A };
        }
    }

    public void RefreshIconSize()
    {
        if (!_data.Exists() || _icon is null) return;
        var padding = _data.Get(C.GetDataIdType(Id));
        foreach (var icon in _icon) icon.ImageRectTransform?.SetAnchor(padding);
    }
}

using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Makes a picture as large as fits into a rectangle, without distorting it.</summary>
[Requires(typeof(RawImage))]
public sealed class RawImageSizeFitter : UIComponent
{
    /// <summary>The rectangle to fit into. Without one it is the size that the picture was given by others.</summary>
    [Field] private RectTransform? _reference;
    [Field] private bool _refreshOnStart = true;

    private Vector2 _room, _fitted;

    public void Refresh()
    {
        if (Get<RawImage>() is not { Texture: { } texture } || !texture.Exists()) return;
        if (_reference.Exists()) _room = _reference.Size;
        else if (rectTransform.Size != _fitted) _room = rectTransform.Size;
        rectTransform.SetSize(new Vector2(texture.Width, texture.Height) * Math.Min(_room.X / texture.Width, _room.Y / texture.Height));
        _fitted = rectTransform.Size;
    }

    protected override void OnStart()
    {
        if (_refreshOnStart) Refresh();
    }

    protected override void OnUpdate()
    {
        if (_reference.Exists() ? _reference.Size != _room : rectTransform.Size != _fitted) Refresh();
    }
}

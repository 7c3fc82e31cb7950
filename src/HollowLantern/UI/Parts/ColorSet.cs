using Engine;

namespace HollowLantern;

/// <summary>Gives a graphic its colour whenever it appears.</summary>
public class ColorSet : Component
{
    [Field] private Graphic? _graphic;
    [Field] private Color _color;

    protected override void OnEnable()
    {
        if (_graphic.Exists()) _graphic.Color = _color;
    }
}

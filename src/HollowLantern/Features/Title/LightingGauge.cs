using Engine;

namespace HollowLantern;

/// <summary>Lights its lanterns one after the other as the value rises.</summary>
public sealed class LightingGauge : UIGauge
{
    [Field] private List<Image?> _lanterns = [];
    [Field] private Color _dark = new(0.45f, 0.38f, 0.62f);

    protected override void Refresh()
    {
        var lit = ShownValue / Math.Max(Range.Max, 1f) * _lanterns.Count;
        for (var i = 0; i < _lanterns.Count; i++)
            if (_lanterns[i] is { } lantern) lantern.Color = Color.Lerp(_dark, Color.White, Math.Clamp(lit - i, 0f, 1f));
    }
}

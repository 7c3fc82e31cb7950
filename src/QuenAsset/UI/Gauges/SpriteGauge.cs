/*
 * Turns the gauge's clamped ratio into the size of a sprite and, where a position range is
 * switched on, into its place in the world at an unchanged depth.
 */
using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>A sprite of the world that grows, moves or both.</summary>
public sealed class SpriteGauge : Gauge
{
    [Field] private SpriteRenderer? _spriteRenderer;
    [Field] private ToggleValue<MinMaxFloat> _width, _height;

    /// <summary>Places in the world.</summary>
    [Field] private ToggleValue<MinMaxFloat> _xPosition, _yPosition;

    protected override void Refresh()
    {
        if (!_spriteRenderer.Exists()) return;
        _spriteRenderer.Size = Along(_width, _height, ClampedRatio, _spriteRenderer.Size);
        // With both ranges off the position isn't written at all, so other code can move the
        // sprite.
        if (!_xPosition.IsEnabled && !_yPosition.IsEnabled) return;
        var place = _spriteRenderer.Transform.Position;
        _spriteRenderer.Transform.Position = new(Along(_xPosition, _yPosition, ClampedRatio, new Vector2(place.X, place.Y)), place.Z);
    }
}

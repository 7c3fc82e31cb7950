/*
 * Moves and draws beams, and lets them hit along their way. Beam finds the end by the beam's type,
 * has SetLines place the pivots and lines, tells the listeners and then tests for hits. AimLaser
 * shifts the aim by the set offsets, and MovingEnd leads a point laser's end along its course.
 * Line widths all go through SetLineWidth, both while the beam grows or shrinks and while
 * FadeLines lets a broken one vanish.
 */
using System.Numerics;
using Engine;

namespace HollowLantern;

// Beams stay where they were fired; only their ends move.
public partial class GameBullet
{
    /// <summary>Lets the beam reach beyond its places.</summary>
    private void AimLaser()
    {
        if (_laserSettings.Start.Offset.IsEnabled) _targetPosition -= _endDirection * _laserSettings.Start.Offset.Value;
        if (_laserSettings.End.Offset.IsEnabled) _targetPosition += _endDirection * _laserSettings.End.Offset.Value;
    }

    private void Beam(float deltaTime)
    {
        var (start, way) = (new Vector3(_attackInfo.FirePosition, _attackInfo.Z), _endDirection);
        var end = _type switch
        {
            GameBulletType.DirectiveLaser => start + new Vector3(_endDirection * Game.BulletMaxRange, 0f),
            GameBulletType.PointLaser => MovingEnd(),
            _ => new(_targetPosition, _attackInfo.Z),
        };
        var place = new Vector2(end.X, end.Y);
        if (_type != GameBulletType.DirectiveLaser) way = place - _attackInfo.FirePosition;
        SetLines(start, end, LookAlong(way));
        (_attackInfo.Position, _attackInfo.Direction) = (place, way);
        OnBulletRefresh?.Invoke(this);
        // A guided laser strikes only in Hit, at its end. A point laser hits around its moving
        // end, a directive one along its whole length, as Find builds its own box.
        if (_type != GameBulletType.GuidedLaser) HitContinuously(place, deltaTime);
    }

    /// <summary>
    /// Time runs from 0 to 1. Without data, a quarter of the time on a way from 0 to 8 gives 2,
    /// plus the custom path's place after a quarter of its length.
    /// </summary>
    private Vector3 MovingEnd()
    {
        var (time, z) = (NormalizedTime, 0f);
        var place = _data.Exists()
            ? _data.Evaluate(_targetPosition, _endPosition, time, _factorSet, out z)
            : Vector2.Lerp(_targetPosition, _endPosition, time);
        var path = _laserSettings.CustomPath;
        return new Vector3(place, z) + (path?.GetPosition(time * path.Length) ?? Vector3.Zero);
    }

    private void SetLines(Vector3 start, Vector3 end, Quaternion rotation)
    {
        _laserSettings.Start.SetPivot(start, rotation);
        _laserSettings.End.SetPivot(end, rotation);
        if (!_laserSettings.AutoLineUpdate) return;
        // Swapped only after the pivots are set, so just the lines are turned round.
        if (_laserSettings.ReverseLinePosition) (start, end) = (end, start);
        foreach (var line in _laserSettings.Lines)
        {
            var depth = new Vector3(0f, 0f, line.Transform.Position.Z);
            line.SetWorldPoint(0, start + depth);
            // At least index 1, so a line with fewer than two points still gets an end apart from
            // its start.
            line.SetWorldPoint(Math.Max(line.PointCount - 1, 1), end + depth);
        }
    }

    private void SetLineWidth(float ratio)
    {
        ratio = Math.Clamp(ratio, 0f, 1f);
        for (var i = 0; i < _laserSettings.Lines.Count; i++)
            _laserSettings.Lines[i].WidthMultiplier = ratio * CrowdScale * (i < _laserSettings.LineWidth.Length ? _laserSettings.LineWidth[i] : 1f);
    }

    /// <summary>
    /// With a fade of 0.5 seconds, 0.25 seconds leave half the width. A fade of 0 would divide by
    /// zero, so such lines keep their width; after a longer time the clamp holds them at 0.
    /// </summary>
    private void FadeLines() =>
        SetLineWidth(ScaleRatio * (_laserSettings.LineDeadTime <= 0f ? 1f : 1f - _deadTimeCounter / _laserSettings.LineDeadTime));
}

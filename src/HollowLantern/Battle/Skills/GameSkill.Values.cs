/*
 * Draws the numbers behind a plan's settings. GetRandom gives a share between 0 and 1 and keeps it
 * under its seed; GetValue stretches it over a setting's range, and the other methods build points
 * and differences from that. _randomMap and _valueHashMap hold for one shot, until Activate clears
 * both.
 */
using System.Numerics;
using static HollowLantern.BulletBehaviour;

namespace HollowLantern;

// The chance in a skill's plan. What has a seed is drawn once a shot.
public abstract partial class GameSkill
{
    private readonly Dictionary<ValueSetting, int> _valueHashMap = [];
    private readonly Dictionary<int, float> _randomMap = [];

    protected float GetRandom(int seed)
    {
        if (seed >= 0 && _randomMap.TryGetValue(seed, out var known)) return known;
        var drawn = (float)_game.Rand.NextDouble();
        if (seed >= 0) _randomMap[seed] = drawn;
        return drawn;
    }

    /// <summary>
    /// A random number for each setting in a shot. With it, unlike settings that have the same seed
    /// draw apart, while one setting asked again gives the same value.
    /// </summary>
    protected int GetHash(ValueSetting setting) =>
        _valueHashMap.TryGetValue(setting, out var hash) ? hash : _valueHashMap[setting] = _game.Rand.Next();

    /// <summary>
    /// Min 2, a Range of 4 and a draw of 0.25 give 3. A Range of 0 takes its draw as well.
    /// </summary>
    protected float GetValue(ValueSetting setting)
    {
        // Far up the two may add up beyond the highest number.
        var seed = setting.Seed < 0 ? -1 : (int)((uint)(GetHash(setting) + setting.Seed) & int.MaxValue);
        return setting.Range.Min + GetRandom(seed) * setting.Range.Range;
    }

    /// <summary>
    /// A Ratio of 0.1 over a width of 10 and a Value of 0.5 give 1.5.
    /// </summary>
    protected float GetValue(FullValueSetting setting, float ratioMultiplier) => GetValue(setting.Ratio) * ratioMultiplier + GetValue(setting.Value);

    protected float GetValue(FullValueSetting setting, MinMaxFloat ratioRange) =>
        ratioRange.Min + GetValue(setting.Ratio) * ratioRange.Range + GetValue(setting.Value);

    protected Vector2 GetPoint(DistanceSetting setting, float ratioMultiplier)
    {
        var angle = GetValue(setting.Angle);
        return GetValue(setting.Distance, ratioMultiplier) is > 0f and var distance ? Turned(Vector2.UnitY, angle) * distance : Vector2.Zero;
    }

    protected Vector2 GetDiffFirePosition(DiffSetting diff, float ratioMultiplier, float diffRatio)
    {
        var x = GetValue(diff.FirePositionX, ratioMultiplier) * diffRatio;
        return new(x, GetValue(diff.FirePositionY, ratioMultiplier) * diffRatio);
    }

    /// <summary>
    /// A ratio of -1 throws the point to the opposite side, while GetOffset works the ratio into
    /// both its angle and its distance.
    /// </summary>
    protected Vector2 GetDiffTargetPosition(DiffSetting diff, float ratioMultiplier, float diffRatio) =>
        GetPoint(diff.AimPoint, ratioMultiplier) * diffRatio + GetOffset(diff.Offset, ratioMultiplier, diffRatio);

    /// <summary>A negative ratio turns the distance below 0, which counts as none.</summary>
    private Vector2 GetOffset(OffsetSetting offset, float ratioMultiplier, float diffRatio)
    {
        var angle = GetValue(offset.Angle) * diffRatio;
        var distance = GetValue(offset.Distance, ratioMultiplier) * diffRatio;
        return distance > 0f ? Turned(offset.UseDirection && _direction is { } way ? way : Vector2.UnitY, angle) * distance : Vector2.Zero;
    }

    private static Vector2 Turned(Vector2 way, float angle) => MathUtil.RotationAngle(way, angle);
}

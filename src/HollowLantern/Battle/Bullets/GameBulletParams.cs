namespace HollowLantern;

/// <summary>What a skill changes about its bullets. Whatever is switched off stays as their template has it.</summary>
public sealed class GameBulletParams
{
    /// <summary>Belongs to the attack, which takes it by <see cref="GameAttackInfo.SetBulletParams"/>.</summary>
    public ToggleParameter Atk = new("1.0+e0");
    public ToggleParameter LifeTime = new("5"), FireDelay = new("0"), Spd = new("500"), Accel = new("0"), Range = new("100");
    public ToggleParameter Rotation = new("0"), RotationAccel = new("0"), BounceOnFieldEdge = new("false"), CustomTick = new("0");

    public void Set(GameBullet.Property property)
    {
        Set(LifeTime, ref property.LifeTime);
        Set(FireDelay, ref property.FireDelay);
        Set(Spd, ref property.Spd);
        Set(Accel, ref property.Accel);
        if (Range.Get()?.VectorValue is { } range) property.Range = new(range.X, range.Y);
        Set(Rotation, ref property.Rotation);
        Set(RotationAccel, ref property.RotationAccel);
        if (BounceOnFieldEdge.Get() is { } bounce) property.BounceOnFieldEdge = bounce.BoolValue;
        Set(CustomTick, ref property.CustomTick);
    }

    private static void Set(in ToggleParameter parameter, ref float value)
    {
        if (parameter.Get() is { } changed) value = changed.FloatValue;
    }
}

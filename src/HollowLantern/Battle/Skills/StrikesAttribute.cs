namespace HollowLantern;

/// <summary>
/// On a skill's field with a bullet: names the field whose block gives it its damage. The content check refuses a bullet
/// without damage that would still flash and sound at every brick.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StrikesAttribute(string bulletParams) : Attribute
{
    public string BulletParams { get; } = bulletParams;
}

namespace HollowLantern;

/// <summary>An entry of a list that always looks the same: a headline, a gap.</summary>
public sealed class EmptyScrollComponent : ScrollComponent
{
    public override void SetData(object? raw) { }
}

namespace HollowLantern;

/// <summary>The pond, as a place to aim at. Who lets go outside of it has thought better of it.</summary>
public sealed class MiniGameBombFishingField : SelectionField
{
    public event Action? OnPointUp;

    protected override void Release(bool isInside)
    {
        if (isInside) OnPointUp?.Invoke();
        else Clear();
    }
}

using Engine;

namespace HollowLantern;

/// <summary>The pond, as a place to aim at. Who lets go outside of it has thought better of it.</summary>
public sealed class MiniGameBombFishingField : SelectionField, IPointerClick
{
    public event Action? OnPointUp;

    /// <summary>That it takes clicks at all makes it a key: the second half of a double click on something before it throws no bomb.</summary>
    void IPointerClick.OnPointerClick(PointerEvent pointer) { }

    protected override void Release(bool isInside)
    {
        if (isInside) OnPointUp?.Invoke();
        else Clear();
    }
}

namespace Engine;

/// <summary>What a part asks of the layout that it lies in, along one axis, in canvas units.</summary>
/// <param name="Minimum">What it gets even when there isn't room enough.</param>
/// <param name="Preferred">What it gets when there is room.</param>
/// <param name="Flexible">Its share of the room that is left over; 0 takes none.</param>
public readonly record struct LayoutSize(float Minimum, float Preferred, float Flexible);

/// <summary>
/// A component that knows how much room it needs, like a text. The width (axis 0) is settled before the height
/// (axis 1) is asked for, so a wrapped text may answer from its width.
/// </summary>
public interface ILayoutSize
{
    LayoutSize GetLayoutSize(int axis);
}

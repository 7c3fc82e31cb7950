using Engine;

namespace HollowLantern;

/// <summary>A fish that swims to and fro in its row. Where it is follows from the time since the pond was filled.</summary>
public sealed class FishingView : UIComponent
{
    /// <summary>The picture looks to the left.</summary>
    [Field] private bool _isLeft;

    /// <summary>The mouth: here the hook must touch.</summary>
    [Field] private RectTransform? _mouse;
    [Field] private FxPlayer? _fxCatch;

    /// <summary>Marks the mouth while the player may cast.</summary>
    [Field] private ToggleComponent? _toggleCatchPosition;

    public bool IsValid => Key.Length > 0;

    /// <summary>Its place in the pond, which is also its row from the ground.</summary>
    public int Index { get; private set; }

    /// <summary>Which fish it is.</summary>
    public string Key { get; private set; } = "";

    /// <summary>How far ahead it swims of one at 0.</summary>
    public int Position { get; private set; }

    /// <summary>When the pond was filled.</summary>
    public Timestamp Timestamp { get; private set; }

    public void Set(int index, string? key, int position, Timestamp timestamp)
    {
        (Index, Key, Position, Timestamp) = (index, key ?? "", position, timestamp);
        Object.SetActive(IsValid);
    }

    /// <param name="speed">Units a second.</param>
    /// <param name="count">Rows of the pond, and starting places on the way.</param>
    /// <param name="later">Seconds from now, for a look ahead or back.</param>
    public void RefreshPosition(double speed, MinMaxFloat xRange, MinMaxFloat yRange, int count, double later = 0)
    {
        double width = xRange.Max - xRange.Min;
        var way = ((Timestamp.Now - Timestamp).TotalSeconds + later) * speed + width * Position / count;
        way -= Math.Floor(way / (2 * width)) * 2 * width;
        var isGoingRight = way <= width;
        rectTransform.AnchoredPosition = new((float)(xRange.Min + (isGoingRight ? way : 2 * width - way)), yRange.Min + (float)Index / count * (yRange.Max - yRange.Min));
        Transform.LocalScale = new(isGoingRight == _isLeft ? -1f : 1f, 1f, 1f);
    }

    /// <summary>Whether a hook at this place of the world touches the mouth.</summary>
    public bool IsHooked(System.Numerics.Vector3 position, float radius) => _mouse.Exists() && (position - _mouse.Position).LengthSquared() <= radius * radius;

    public void SetCatchPosition(bool isOn) => E.SetToggle(_toggleCatchPosition, isOn);
    public void PlayFxCatch() => E.Play(_fxCatch);
}

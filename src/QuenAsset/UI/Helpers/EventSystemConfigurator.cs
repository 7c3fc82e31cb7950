using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>At the start, fits the way that a press may stray before it is a drag to the size of the screen.</summary>
public sealed class EventSystemConfigurator : Component
{
    public enum MatchModeType { Width = 0, Height = 1 }

    /// <summary>The screen on which the usual threshold is right.</summary>
    [Field] private Vector2 _referenceResolution = new(900f, 1600f);
    [Field] private MatchModeType _matchMode;
    [Field] private float _scale = 1f;

    protected override void OnCreate()
    {
        var axis = (int)_matchMode;
        var factor = _referenceResolution[axis] > 0f ? App.Screen.Size[axis] / _referenceResolution[axis] : 1f;
        App.Pointer.DragThreshold = (int)(factor * _scale * Pointer.UsualDragThreshold);
    }
}

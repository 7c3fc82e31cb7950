using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Looks at a map from nearer or farther, in steps that the save remembers. What stands in the middle of the view stays there.</summary>
public sealed class MapZoom : UIComponent
{
    private const float Seconds = 0.11f;

    /// <summary>Scaled around its own middle, which is also what its place tells.</summary>
    [Field] private RectTransform _zoomTarget = null!;

    /// <summary>The nearest one first.</summary>
    [Field] private float[] _zoomStep = [];
    [Field] private int _zoomStepInitial;
    [Field] private ToggleComponent? _toggleZoomIn, _toggleZoomOut;

    /// <summary>Where the save keeps the step.</summary>
    [Field] private long _stateId;

    /// <summary>The first look shows the whole map.</summary>
    private bool _isSeen;

    private int Step => (int)Math.Clamp(UserData.Data.GetNumberStateValue(_stateId), 0, _zoomStep.Length - 1);

    public void ChangeZoom(int step)
    {
        UserData.Data.SetNumberState(_stateId, Math.Clamp(Step + step, 0, _zoomStep.Length - 1));
        Refresh();
    }

    public void Refresh()
    {
        if (!UserData.Data.TryGetNumberState(_stateId, out _)) UserData.Data.SetNumberState(_stateId, _zoomStepInitial);
        if (!_isSeen) _zoomTarget.LocalScale = new(_zoomStep[^1]);
        _isSeen = true;
        E.SetToggle(_toggleZoomIn, Step > 0);
        E.SetToggle(_toggleZoomOut, Step < _zoomStep.Length - 1);
    }

    protected override void OnUpdate()
    {
        var (scale, goal) = (_zoomTarget.LocalScale.X, _zoomStep[Step]);
        if (!_isSeen || scale == goal) return;
        var next = goal + (scale - goal) * MathF.Exp(-Math.Min(App.Clock.UnscaledDelta, 0.05f) / Seconds);
        if (MathF.Abs(next - goal) < 0.002f) next = goal;
        _zoomTarget.AnchoredPosition *= next / scale;
        _zoomTarget.LocalScale = new Vector3(next);
    }
}

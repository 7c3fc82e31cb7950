using Engine;

namespace HollowLantern;

/// <summary>Sorts the canvas of its object by a layer of its own.</summary>
[Requires(typeof(Canvas))]
public class SortingCanvas : Component
{
    [Field] private string _layer = "Default";
    private Canvas? _canvas;

    protected override void OnCreate() => _canvas = Get<Canvas>();

    protected override void OnEnable()
    {
        if (_canvas.Exists()) _canvas.SortingLayer = _layer;
    }
}

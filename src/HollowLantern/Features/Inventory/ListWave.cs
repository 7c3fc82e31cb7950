using Engine;

namespace HollowLantern;

/// <summary>A wave that runs through a list: whatever is in sight jumps once as it passes, from the first to the last.</summary>
public sealed class ListWave : UIComponent
{
    private const float Apart = 0.02f, Jump = 0.24f, Height = 0.3f;

    [Field] private ScrollPanel _list = null!;

    private readonly List<ElementScrollComponent> _cells = [];
    private float _time;

    /// <summary>For templates, too.</summary>
    public void Play()
    {
        Stop();
        _time = 0f;
        foreach (var row in _list.Components.OrderBy(static pair => pair.Key).Select(static pair => pair.Value).Distinct()) row.Object.GetAllBelow(_cells);
    }

    protected override void OnDisable() => Stop();

    protected override void OnUpdate()
    {
        if (_cells.Count == 0) return;
        _time += Math.Min(App.Clock.UnscaledDelta, 0.05f);
        for (var i = 0; i < _cells.Count; i++) Scale(_cells[i], 1f + Height * MathF.Sin(MathF.PI * Math.Clamp((_time - i * Apart) / Jump, 0f, 1f)));
        if (_time > _cells.Count * Apart + Jump) Stop();
    }

    private void Stop()
    {
        foreach (var cell in _cells) Scale(cell, 1f);
        _cells.Clear();
    }

    private static void Scale(ElementScrollComponent cell, float scale)
    {
        if (cell.Exists()) cell.Transform.LocalScale = new(scale);
    }
}

using Engine;

namespace QuenAsset;

/// <summary>
/// A band of news: its children run past one after the other, from the right to the left. When they are too few for the
/// width it copies them, always in whole rounds.
/// </summary>
public sealed class FlowElementPanel : UITimeComponent
{
    /// <summary>Units a second; below 0 the band runs to the left.</summary>
    [Field] private float _moveSpeed = -10f;

    private readonly List<RectTransform> _elements = [];
    private int _copies;
    private double _flowTime = double.NaN;

    protected override bool IsValid => true;

    public override void Reset()
    {
        Collect();
        base.Reset();
        Enabled = _elements.Count > 0;
    }

    /// <summary>In the order in which they run by, so that the band doesn't jump when it is shown again.</summary>
    private void Collect()
    {
        _elements.Clear();
        _elements.AddRange(Object.Children
            .Where(static child => child.Exists() && child.Rect is not null && child.Get<LayoutElement>() is { IsIgnored: false })
            .Select(static child => child.Rect!)
            .OrderBy(static rect => rect.AnchoredPosition.X));
    }

    protected override void OnStart() => Reset();

    protected override void Refresh()
    {
        if (_elements.Count == 0)
        {
            Enabled = false;
            return;
        }
        var passed = Time > _flowTime ? Time - _flowTime : 0.0;
        _flowTime = Time;
        Place(_elements[0].AnchoredPosition.X + _moveSpeed * (float)passed);
        // What has left on the left comes again on the right.
        for (var count = _elements.Count; count > 0 && _elements[0].AnchoredPosition.X < -_elements[0].Size.X; count--)
        {
            _elements.Add(_elements[0]);
            _elements.RemoveAt(0);
        }
    }

    private void Place(float x)
    {
        var width = 0f;
        for (int i = 0, count = _elements.Count; i < count; i++)
        {
            width = _elements[i].Size.X;
            _elements[i].AnchoredPosition = _elements[i].AnchoredPosition with { X = x };
            x += width;
        }
        var round = Math.Max(1, _elements.Count - _copies);
        if (width <= 0f || (x >= rectTransform.Size.X && _elements.Count % round == 0)) return;
        var copy = (RectTransform)Scene.Instantiate(_elements[^round].Object, Object).Transform;
        copy.AnchoredPosition = copy.AnchoredPosition with { X = x };
        _elements.Add(copy);
        _copies++;
    }
}

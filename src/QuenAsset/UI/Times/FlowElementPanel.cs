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

    /// <summary>What was copied to fill the width, and from what.</summary>
    private readonly Dictionary<RectTransform, RectTransform> _copies = [];
    private double _flowTime = double.NaN;

    protected override bool IsValid => true;

    public override void Reset()
    {
        Collect();
        base.Reset();
        Enabled = _elements.Count > 0;
    }

    /// <summary>Takes what there is now, beginning with the one that runs ahead, so that the band doesn't jump when it is shown again.</summary>
    private void Collect()
    {
        var first = _elements.Count > 0 ? _elements[0] : null;
        foreach (var copy in _copies.Keys)
        {
            if (!copy.Exists()) continue;
            copy.Get<LayoutElement>()!.IsIgnored = true; // It is still there until the end of the frame.
            Scene.Destroy(copy.Object);
        }
        _elements.Clear();
        _elements.AddRange(Object.Children
            .Where(static child => child.Rect is not null && child.Get<LayoutElement>() is { IsIgnored: false })
            .Select(static child => child.Rect!));
        var start = first is null ? -1 : _elements.IndexOf(_copies.GetValueOrDefault(first, first));
        _copies.Clear();
        if (start < 0) return;
        _elements.AddRange(_elements[..start]);
        _elements.RemoveRange(0, start);
        _elements[0].AnchoredPosition = _elements[0].AnchoredPosition with { X = first!.AnchoredPosition.X };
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
        var start = x;
        foreach (var element in _elements)
        {
            element.AnchoredPosition = element.AnchoredPosition with { X = x };
            x += element.Size.X;
        }
        var round = _elements.Count - _copies.Count;
        while (x > start && (x < rectTransform.Size.X || _elements.Count % round != 0))
        {
            var source = _elements[^round];
            var copy = (RectTransform)Scene.Instantiate(source.Object, Object).Transform;
            copy.AnchoredPosition = copy.AnchoredPosition with { X = x };
            x += copy.Size.X;
            _elements.Add(copy);
            _copies[copy] = _copies.GetValueOrDefault(source, source);
        }
    }
}

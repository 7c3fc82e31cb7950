namespace Engine;

/// <summary>Says what its object asks of a layout, over what other components of the object ask. −1 leaves a value to them.</summary>
public sealed class LayoutElement : Component
{
    private float _minWidth = -1f, _minHeight = -1f, _preferredWidth = -1f, _preferredHeight = -1f, _flexibleWidth = -1f, _flexibleHeight = -1f;
    private bool _isIgnored;

    public float MinWidth { get => _minWidth; set => Set(ref _minWidth, value); }
    public float MinHeight { get => _minHeight; set => Set(ref _minHeight, value); }
    public float PreferredWidth { get => _preferredWidth; set => Set(ref _preferredWidth, value); }
    public float PreferredHeight { get => _preferredHeight; set => Set(ref _preferredHeight, value); }
    public float FlexibleWidth { get => _flexibleWidth; set => Set(ref _flexibleWidth, value); }
    public float FlexibleHeight { get => _flexibleHeight; set => Set(ref _flexibleHeight, value); }

    /// <summary>The layout above leaves this object where it is.</summary>
    public bool IsIgnored
    {
        get => _isIgnored;
        set
        {
            if (_isIgnored == value) return;
            _isIgnored = value;
            Mark();
        }
    }

    internal LayoutSize Override(LayoutSize asked, int axis)
    {
        var (min, preferred, flexible) = axis == 0
            ? (_minWidth, _preferredWidth, _flexibleWidth)
            : (_minHeight, _preferredHeight, _flexibleHeight);
        return new(min >= 0f ? min : asked.Minimum, preferred >= 0f ? preferred : asked.Preferred, flexible >= 0f ? flexible : asked.Flexible);
    }

    private void Set(ref float field, float value)
    {
        if (field == value) return;
        field = value;
        Mark();
    }

    private void Mark()
    {
        if (Object is not null) App.Layouts.Mark(Object);
    }

    protected override void OnEnable() => Mark();
    protected override void OnDisable() => Mark();
}

using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>
/// A row or column of pages that the player swipes through. However many there are, a view more than fit side by side is
/// enough: what leaves on one side comes in on the other and shows the next page.
/// </summary>
public sealed partial class SwipePanel : UIComponent, IPostProcessAsset
{
    [Field] private bool _isInteractable = true;

    /// <summary>If none are named, those right below it; and without a range as many pages as there are of them.</summary>
    [Field] private SwipeComponent?[] _components = [];

    /// <summary>Parts of the pages that take drags, and lists there, which rest during a swipe.</summary>
    [Field] private SwipeListener[] _listeners = [];
    [Field] private ScrollView[] _scrollRects = [];

    [Field] private bool _refreshOnEnable = true;
    [Field] private DirectionType _direction;

    /// <summary>A drag across the pages doesn't move them.</summary>
    [Field] private bool _doNotWorkOtherDirection;

    /// <summary>From page to page, unless it is the size of a rectangle.</summary>
    [Field] private float _spacing;
    [Field] private RectTransform? _spacingSizeTarget;

    [Field] private bool _loop;
    [Field] private int _startIndex;
    [Field] private MinMaxInt _indexRange;
    [Field] private bool _isReversed;
    [Field] private AdditionalFunctions _additionalFunctions = new();

    /// <summary>How far a pull past the ends goes: the distance to this power. 0 doesn't hold back.</summary>
    [Field] private float _restrictFactor;
    [Field] private FromToCurve _curve = FromToCurve.Default;
    [Field(Names = "sound")] private string _sfxSlide = "";

    private float _position;
    private int _prevIndex = int.MaxValue;
    private bool _isInit, _isIndexRangeChanged;
    private Vector2 _spacingTargetSize;

    public enum DirectionType { Horizontal = 0, Vertical = 1 }

    /// <summary>What shows where the player is.</summary>
    public sealed record AdditionalFunctions
    {
        /// <summary>On while there is a page before or after.</summary>
        public ToggleComponent? TogglePrevious { get; set; }
        public ToggleComponent? ToggleNext { get; set; }
        public DotIndicator? DotIndicator { get; set; }
    }

    /// <summary>After every step of a move.</summary>
    public event Action<SwipePanel>? OnRefresh;

    /// <summary>Another page is the nearest one now.</summary>
    public event Action<SwipePanel, int>? OnChangeIndex;

    public bool IsInteractable { get => _isInteractable; set => _isInteractable = value; }
    public IReadOnlyList<SwipeComponent?> Components => _components;

    /// <summary>After the last page comes the first.</summary>
    public bool Loop { get => _loop; set => Change(ref _loop, value); }

    /// <summary>The page of the beginning, then the one that the last move went to.</summary>
    public int StartIndex { get => _startIndex; set => _startIndex = value; }

    /// <summary>The first and the last page. When its page is gone the pager goes at once to the nearest that is left.</summary>
    public MinMaxInt IndexRange
    {
        get => _indexRange;
        set
        {
            if (value != _indexRange)
            {
                (_indexRange, _isIndexRangeChanged) = (value, true);
                KeepInRange();
            }
            Refresh();
        }
    }

    /// <summary>Pages run to the left or downwards.</summary>
    public bool IsReversed { get => _isReversed; set => Change(ref _isReversed, value); }

    /// <summary>The number of views.</summary>
    public int Count => _components.Length;

    /// <summary>The page in the middle.</summary>
    public int Index => GetIndex(_position);
    public int IndexClamped => Wrap(IndexUnclamped);
    public int IndexUnclamped => GetIndexUnclamped(_position);

    /// <summary>How far it has been swiped: a <see cref="Spacing"/> for each page.</summary>
    public float Position { get => _position; set => Change(ref _position, value); }

    public float Spacing => _spacingSizeTarget.Exists() ? _spacingSizeTarget.Size[Axis] : _spacing;

    private int Axis => _direction == DirectionType.Horizontal ? 0 : 1;

    /// <summary>Puts each view where it belongs and has it show its page.</summary>
    public void Refresh()
    {
        Init();
        if (_components.Length > 0 && _components[0].Exists()) PlaceViews(_components[0]!.rectTransform);
        var active = Index;
        if (active != _prevIndex || _isIndexRangeChanged)
        {
            (_prevIndex, _isIndexRangeChanged) = (active, false);
            E.SetToggle(_additionalFunctions.TogglePrevious, _loop || active > _indexRange.Min);
            E.SetToggle(_additionalFunctions.ToggleNext, _loop || active < _indexRange.Max);
            if (_additionalFunctions.DotIndicator.Exists()) _additionalFunctions.DotIndicator.Set(_indexRange.Range + 1, active - _indexRange.Min);
            OnChangeIndex.SafeInvoke(this, active);
        }
        OnRefresh.SafeInvoke(this);
    }

    void IPostProcessAsset.PostProcess()
    {
        if (_components.Length == 0) _components = [.. Object.Children.Select(static child => child.Get<SwipeComponent>()).Where(static page => page is not null)];
        if (_indexRange == MinMaxInt.Zero && _components.Length > 0) _indexRange = new(0, _components.Length - 1);
    }

    protected override void OnCreate() => Init();

    protected override void OnEnable()
    {
        _prevIndex = int.MaxValue;
        if (_isMoving) Arrive(); // It was hidden between two pages.
        else if (_refreshOnEnable) Refresh();
    }

    protected override void OnAfterUpdate()
    {
        // The pages keep their size when the window changes: back to the page that it was.
        if (!_spacingSizeTarget.Exists() || Vector2.DistanceSquared(_spacingSizeTarget.Size, _spacingTargetSize) < 1e-10f) return;
        _spacingTargetSize = _spacingSizeTarget.Size;
        Arrive();
    }

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        foreach (var listener in _listeners)
        {
            listener.OnBeginDrag += OnDragBegin;
            listener.OnDrag += OnDrag;
            listener.OnEndDrag += OnDragEnd;
        }
        _position = PositionOf(_startIndex);
    }

    private void Arrive()
    {
        StopMoving();
        Position = PositionOf(_startIndex);
    }

    private void PlaceViews(RectTransform first)
    {
        // A view may go as far to each side as all of them together reach.
        var (anchor, size, pivot) = ((first.AnchorMin[Axis] + first.AnchorMax[Axis]) / 2f, first.Size[Axis], first.Pivot[Axis]);
        var total = Spacing * _components.Length - size;
        var (low, high) = (-total * anchor - size * pivot, total * (1f - anchor) + size * pivot);
        if (low > high) (low, high) = (high, low);
        var range = high - low;
        for (var i = 0; i < _components.Length; i++)
        {
            if (!_components[i].Exists()) continue;
            var (view, place) = (_components[i]!, Spacing * i - _position);
            if (range > 0f && place < low) place += range * MathF.Truncate(MathF.Abs(place + low) / range);
            else if (range > 0f && place > high) place -= range * MathF.Truncate(MathF.Abs(place + high) / range);
            var at = view.rectTransform.AnchoredPosition;
            at[Axis] = place;
            view.rectTransform.AnchoredPosition = at;
            var page = GetIndex(place + _position);
            var isThere = _loop || (page >= _indexRange.Min && page <= _indexRange.Max);
            if (isThere) view.Refresh(page);
            view.SetActive(isThere);
        }
    }

    private float PositionOf(int page) => (_isReversed ? -Spacing : Spacing) * page;

    /// <summary>The page at a position.</summary>
    private int GetIndex(float position) => _loop ? Wrap(GetIndexUnclamped(position)) : GetIndexUnclamped(position);

    private int GetIndexUnclamped(float position) => (int)MathF.Round(PagesAt(position));

    private float PagesAt(float position) => MathF.Abs(Spacing) < 1e-6f ? 0f : position / PositionOf(1);

    private int Wrap(int page)
    {
        var count = _indexRange.Max + 1;
        return count <= 0 ? 0 : (page % count + count) % count;
    }

    private void Change<T>(ref T field, T value)
    {
        field = value;
        Refresh();
    }
}

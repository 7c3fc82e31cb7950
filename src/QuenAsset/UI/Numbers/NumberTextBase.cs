using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>
/// Shows a number with drawn digits. Its glyphs stand one beside the other from the right to the left; the first is in the
/// template, more are copied from it when a number needs them.
/// </summary>
public abstract partial class NumberTextBase<T> : Component where T : Drawable
{
    [Field] private NumberAlignment _alignment;
    [Field] private Vector2 _offset;
    [Field] private NumberTextAsset _asset = null!;
    [Field] private int _value;

    /// <summary>How many of the last digits are decimals.</summary>
    [Field] private int _floatingPoint;
    [Field] private float _alpha = 1f;

    private readonly List<T> _elements = [];
    private bool _isInit, _useComma, _useDot, _isDirtyValue, _isDirtyAlpha;

    public NumberAlignment Alignment { get => _alignment; set => Set(ref _alignment, value); }

    public Vector2 Offset
    {
        get => _offset;
        set
        {
            if (Vector2.Distance(_offset, value) > 0.00001f) Set(ref _offset, value);
        }
    }

    /// <summary>Another one keeps the signs of the first until <see cref="Build"/>.</summary>
    public NumberTextAsset Asset { get => _asset; set => Set(ref _asset, value); }

    /// <summary>Below 0 it shows 0.</summary>
    public int Value { get => _value; set => Set(ref _value, value); }

    public int FloatingPoint { get => _floatingPoint; set => Set(ref _floatingPoint, value); }

    public float Alpha
    {
        get => _alpha;
        set
        {
            if (_alpha == value) return;
            _alpha = value;
            if (IsLive) SetAlpha(value);
            else _isDirtyAlpha = true;
        }
    }

    /// <summary>Looks for its glyphs and signs anew, and shows everything.</summary>
    public void Build()
    {
        _isInit = false;
        Refresh();
        SetAlpha(_alpha);
    }

    /// <summary>Fades all glyphs.</summary>
    public void SetAlpha(float alpha)
    {
        Init();
        E.SetAlpha(_elements, alpha);
    }

    /// <summary>Gives a glyph its picture.</summary>
    protected abstract void SetSprite(T element, Sprite? sprite);

    /// <summary>Tells the width after the number was shown.</summary>
    protected virtual void OnRefresh(float width) { }

    /// <summary>What the template says is to be shown too.</summary>
    protected override void OnCreate() => (_isDirtyValue, _isDirtyAlpha) = (_asset.Exists(), _alpha != 1f);

    protected override void OnEnable()
    {
        if (_isDirtyValue) Refresh();
        if (_isDirtyAlpha) SetAlpha(_alpha);
        _isDirtyValue = _isDirtyAlpha = false;
    }

    private void Set<TValue>(ref TValue field, TValue value)
    {
        if (EqualityComparer<TValue>.Default.Equals(field, value)) return;
        field = value;
        if (IsLive) Refresh();
        else _isDirtyValue = true;
    }
}

/// <summary>Where a number stands from its place.</summary>
public enum NumberAlignment { Center = 0, Left = 1, Right = 2 }

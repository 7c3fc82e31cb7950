/*
 * Splits the number into glyphs and places them, with index 0 at the right end. Refresh first
 * swaps groups of three digits for suffixes, then takes digits from the rest by division, and
 * finally hides spare glyphs and calls Place. GlyphAt decides what an index holds for both the
 * drawing and the spacing; it relies on the suffix count, which must be settled before.
 */
using Engine;

namespace QuenAsset;

// Which glyph stands where, counted from the right.
public abstract partial class NumberTextBase<T>
{
    private enum Glyph { Digit, Comma, Dot, Suffix }

    private int _suffixes;

    private int Decimals => _useDot ? Math.Max(0, _floatingPoint) : 0;

    /// <summary>Shows the number.</summary>
    public void Refresh()
    {
        Init();
        if (!_asset.Exists() || _elements.Count == 0) return;
        var rest = Math.Max(0, _value);
        // Digits have one gap fewer than their count: three at a gap of 1 give a width of 2.
        var width = -_asset.NumberGap;
        // The digits left out are cut, not rounded: with a limit of 10000, 12345 becomes 12 and
        // one suffix.
        for (_suffixes = 0; _asset.KSprites.Length > 0 && _suffixes <= _asset.KSprites.Length && rest >= _asset.KNumber; rest /= 1000)
        {
            Show(_suffixes, _asset.KSprites.Clamped(_suffixes + 1));
            _suffixes++;
            width += _asset.KGap;
        }
        var last = _suffixes;
        for (; ; last++)
        {
            var glyph = GlyphAt(last);
            Show(last, glyph switch { Glyph.Comma => _asset.Comma, Glyph.Dot => _asset.Dot, _ => _asset.Numbers.Clamped(rest % 10) });
            width += glyph switch { Glyph.Comma => _asset.CommaGap, Glyph.Dot => _asset.DotGap, _ => _asset.NumberGap };
            if (glyph != Glyph.Digit) continue;
            rest /= 10;
            // One digit stands before the dot in any case.
            if (rest == 0 && last - _suffixes >= Decimals) break;
        }
        for (var i = last + 1; i < _elements.Count; i++) E.Disable(_elements[i]);
        Place(last, width);
        OnRefresh(width);
    }

    private void Place(int last, float width)
    {
        // This is the place of the rightmost glyph; the loop steps left from it.
        var x = _offset.X + _alignment switch { NumberAlignment.Left => width, NumberAlignment.Right => 0f, _ => (width - _asset.NumberGap) / 2f };
        for (var i = 0; i <= last; i++)
        {
            if (_elements[i].Exists()) _elements[i].Transform.LocalPosition = new(x, _offset.Y, 0f);
            x -= GapAfter(i);
        }
    }

    private Glyph GlyphAt(int index)
    {
        var (digit, decimals) = (index - _suffixes, Decimals);
        if (digit < 0) return Glyph.Suffix;
        if (decimals > 0 && digit == decimals) return Glyph.Dot;
        var whole = decimals > 0 ? digit - decimals - 1 : digit;
        // A comma takes a place itself, so it comes at every fourth one: 3 and 7 in 1,234,567.
        // Decimals give a negative count and get none.
        return _useComma && whole >= 0 && whole % 4 == 3 ? Glyph.Comma : Glyph.Digit;
    }

    private float GapAfter(int index) => (GlyphAt(index), GlyphAt(index + 1)) switch
    {
        (Glyph.Suffix, _) => _asset.KGap,
        (Glyph.Comma, _) or (_, Glyph.Comma) => _asset.CommaGap,
        (Glyph.Dot, _) => _asset.DotGap,
        (_, Glyph.Dot) when _useComma => _asset.DotGap,
        _ => _asset.NumberGap,
    };

    private void Show(int index, Sprite? sprite)
    {
        CheckElement(index);
        if (!_elements[index].Exists()) return;
        SetSprite(_elements[index], sprite);
        _elements[index].Enabled = true;
    }

    /// <summary>Makes the next glyph if there are not enough.</summary>
    private void CheckElement(int index)
    {
        // Adds a single copy, which is enough because Refresh asks for the indices in rising
        // order.
        if (index < _elements.Count || !_elements[0].Exists()) return;
        _elements.Add(Scene.Instantiate(_elements[0].Object, _elements[0].Object.Parent).Get<T>()!);
    }

    private void Init()
    {
        if (_isInit) return;
        _elements.Clear();
        Object.GetAllShownBelow(_elements);
        // If no glyph was found, the next call searches again.
        _isInit = _elements.Count > 0;
        (_useDot, _useComma) = (_asset.Exists() && _asset.Dot.Exists(), _asset.Exists() && _asset.Comma.Exists());
    }
}

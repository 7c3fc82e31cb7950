using Engine;

namespace HollowLantern;

/// <summary>How much room icons leave around them, in parts of their parent.</summary>
public readonly record struct ElementViewPadding(MasterElementType[]? Types, Padding Padding)
{
    public void Apply(RectTransform rectTransform) => rectTransform.SetAnchor(Padding);
}

/// <summary>The room for each kind of element. A kind that isn't listed is left to the fallback, and fills its parent without one.</summary>
public sealed class ElementViewPaddingAsset : DataAsset
{
    [Field] public ElementViewPadding[] DataList = [];
    [Field] public ElementViewPaddingAsset? FallBack;

    private readonly Dictionary<MasterElementType, ElementViewPadding> _paddings = [];

    public void Apply(RectTransform? rectTransform, MasterElementType type)
    {
        if (!rectTransform.Exists()) return;
        if (!_paddings.TryGetValue(type, out var padding))
        {
            padding = Find(type);
            if (padding.Types is null && FallBack.Exists())
            {
                FallBack.Apply(rectTransform, type);
                return;
            }
            _paddings[type] = padding;
        }
        padding.Apply(rectTransform);
    }

    private ElementViewPadding Find(MasterElementType type) => Array.Find(DataList, data => data.Types?.Contains(type) == true);
}

using Engine;

namespace HollowLantern;

/// <summary>Which sides keep clear of what covers the screen.</summary>
public sealed class SafeAreaAsset : DataAsset
{
    /// <summary>Pixels that may be covered.</summary>
    [Field] private Padding _ignoreSize;
    [Field] private LayoutValue<bool> _apply;

    public Padding IgnoreSize => _ignoreSize;
    public LayoutValue<bool> Apply => _apply;
}

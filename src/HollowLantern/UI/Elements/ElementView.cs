using Engine;

namespace HollowLantern;

/// <summary>Shows an element: background, icon and frame, with its texts and marks.</summary>
public partial class ElementView
{
    /// <summary>The picture whose material shows a grade.</summary>
    public sealed class GradeFxInfo
    {
        public Image? Image;
    }
}

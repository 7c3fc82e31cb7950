namespace HollowLantern;

/// <summary>An element with a name and a plain count.</summary>
public partial class ElementCountView
{
    public struct ViewData
    {
        public ElementInfo Info;
        public int Count;
    }
}

using Engine;

namespace HollowLantern;

/// <summary>A page on which something can be opened. The way back closes that first, and leaves the page only then.</summary>
public interface IStepBack
{
    /// <returns>False when nothing was open.</returns>
    bool GoBack();

    /// <summary>One step back on the pages below an object, as far as they are seen.</summary>
    /// <returns>False when nothing was open on any of them.</returns>
    static bool GoBackBelow(SceneObject place)
    {
        var pages = new List<IStepBack>();
        place.GetAllBelow(pages);
        return pages.Exists(static page => page.GoBack());
    }
}

/*
 * Turns the name given to the page command into a place in PageList.All, ignoring case, and shows
 * it through the scene's GalleryFrame; an unknown name or a closed gallery throws FormatException.
 */
using HollowLantern;
using QuenAsset;

namespace Gallery;

public static class GalleryCommands
{
    [Command("turns to a page of the gallery")]
    public static void Page(string name)
    {
        var index = Array.FindIndex(PageList.All, page => page.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        if (index < 0) throw new FormatException($"There is no page \"{name}\", only {string.Join(", ", PageList.All.Select(page => page.Name))}.");
        (Surroundings.Scene!.FindAny<GalleryFrame>() ?? throw new FormatException("The gallery is closed: start with --gallery.")).Show(index);
    }
}

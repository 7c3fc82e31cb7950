/*
 * Lists what the gallery can show. GalleryFrame makes a tab for each entry and calls Build with a
 * fresh rectangle when a page is opened, while the page command finds entries by Name.
 */
using Engine;
using Gallery.Pages;

namespace Gallery;

/// <summary>One page: its name, its sign and what fills its 750 × 1400 units.</summary>
public sealed record Page(string Name, string Sign, Action<SceneObject> Build);

/// <summary>All pages, in the order in which they are turned.</summary>
public static class PageList
{
    /// <summary>
    /// The place in this array is the page's index, and the first entry opens at the start. Names
    /// should differ by more than case: the command takes the first match, and Tour names its
    /// pictures in lower case.
    /// </summary>
    public static readonly Page[] All =
    [
        new("Style", "brush", StylePage.Build),
        new("Icons", "diamond_stone", IconsPage.Build),
        new("Battle", "bomb", ParticlePage.Build),
        new("Elements", "gift", ElementsPage.Build),
        new("Controls", "cog", ControlsPage.Build),
        new("Gauges", "speedometer", GaugesPage.Build),
        new("Text", "translate", TextPage.Build),
        new("Languages", "earth", LanguagesPage.Build),
        new("List", "format_list_bulleted", ListPage.Build),
        new("Pages", "book_open_page_variant", PagesPage.Build),
        new("Sheets", "layers", SheetsPage.Build),
        new("Light", "candelabra_fire", LightPage.Build),
        new("Motion", "fan", MotionPage.Build),
        new("Timeline", "treasure_chest", TimelinePage.Build),
        new("Sound", "music", SoundPage.Build),
        new("Library", "bookmark", LibraryPage.Build),
        new("Templates", "puzzle", TemplatePage.Build),
        new("Screens", "cards", ScreensPage.Build),
    ];
}

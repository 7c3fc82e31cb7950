using Engine;

// The library has one surrounding for the whole program.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Gallery.Tests;

/// <summary>The gallery, opened at one page and driven without a display. Paths count from the page.</summary>
internal sealed class PageView : Driver
{
    public PageView(string page, int width = 750, int height = 1626)
        : base(new DriverOptions { ContentFolder = Repository.PathTo("build", "content"), Width = width, Height = height })
    {
        _ = new ContentFolder(App, Repository.PathTo("content", "templates"));
        Frame = GalleryFrame.Open(App);
        Frame.Show(Array.FindIndex(PageList.All, listed => listed.Name == page));
        Home = Frame.Page;
    }

    public GalleryFrame Frame { get; }
    public SceneObject Root => Frame.Page;

    /// <summary>An object and all below it.</summary>
    public static IEnumerable<SceneObject> All(SceneObject at) => at.Children.SelectMany(All).Prepend(at);

    /// <summary>Writes what is seen into the folder "shots".</summary>
    public new void Shoot(string name) => base.Shoot(Repository.PathTo("shots", name + ".png"));
}

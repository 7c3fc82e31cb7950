using Engine;

// The library has one surrounding for the whole program.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Gallery.Tests;

/// <summary>The gallery, opened at one page and driven without a display. Paths count from the page.</summary>
internal sealed class PageView : Driver
{
    public PageView(string page, int width = 750, int height = 1626)
        : base(new DriverOptions { ContentFolder = Path.Combine(Folder, "build", "content"), Width = width, Height = height })
    {
        _ = new ContentFolder(App, Path.Combine(Folder, "content", "templates"));
        Frame = GalleryFrame.Open(App);
        Frame.Show(Array.FindIndex(PageList.All, listed => listed.Name == page));
        Home = Frame.Page;
    }

    public GalleryFrame Frame { get; }
    public SceneObject Root => Frame.Page;

    /// <summary>The folder of the repository.</summary>
    private static string Folder
    {
        get
        {
            var at = AppContext.BaseDirectory;
            while (!File.Exists(Path.Combine(at, "HollowLantern.slnx"))) at = Path.GetDirectoryName(at)!;
            return at;
        }
    }

    /// <summary>Writes what is seen into the folder "shots".</summary>
    public new void Shoot(string name) => base.Shoot(Path.Combine(Folder, "shots", name + ".png"));
}

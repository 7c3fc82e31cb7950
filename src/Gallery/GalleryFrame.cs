using System.Globalization;
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery;

/// <summary>Turns the pages of the gallery. The shown one is built when it is opened and gone when it is left.</summary>
public sealed class GalleryFrame : Component
{
    [Field] private Text _title = null!, _number = null!;
    [Field] private Image _icon = null!;
    [Field] private SceneObject _place = null!;
    [Field] private ScrollView _tabs = null!;
    [Field] private PageTab _tab = null!;

    private readonly List<PageTab> _all = [];
    private SceneObject? _page;

    /// <summary>The place of the shown page in <see cref="PageList.All"/>.</summary>
    public int Index { get; private set; }

    /// <summary>The rectangle of the shown page.</summary>
    public SceneObject Page => _page!;

    /// <summary>Puts the gallery into an empty scene, with a camera and a canvas that any window shows whole.</summary>
    public static GalleryFrame Open(Application app)
    {
        app.Types.AddAssembly(typeof(Surroundings).Assembly);
        app.Types.AddAssembly(typeof(GalleryFrame).Assembly);
        Main.Use(app);
        M.Load(force: false);
        Localization.Init(LanguageType.English);
        app.Scene.Create("Camera").Add<Camera>().Background = Color.Parse("#3A2C6A");
        var canvas = app.Scene.Create("Gallery", isRect: true);
        canvas.Add<Canvas>();
        canvas.Add<WholeCanvas>();
        canvas.Open("Gallery/Frame");
        return canvas.GetBelow<GalleryFrame>()!;
    }

    /// <summary>Commands that show every page for a while, all together for some seconds, and write a picture of each into a folder.</summary>
    public static string Tour(double seconds, string folder)
    {
        var each = (seconds / PageList.All.Length - 0.1).ToString("0.00", CultureInfo.InvariantCulture);
        return string.Join("; ", PageList.All.Select(page => $"page {page.Name}; wait {each}; picture {folder}/{page.Name.ToLowerInvariant()}.png"));
    }

    protected override void OnCreate()
    {
        for (var i = 0; i < PageList.All.Length; i++)
        {
            var tab = Scene.Instantiate(_tab, _tab.Object.Parent);
            tab.Show(this, i);
            _all.Add(tab);
        }
        Show(0);
    }

    /// <summary>Goes some pages on or back; after the last comes the first.</summary>
    public void Turn(int pages) => Show((Index + pages + _all.Count) % _all.Count);

    public void Show(int index)
    {
        Scene.DestroyNow(_page);
        Index = index;
        var page = PageList.All[index];
        (_title.Content, _number.Content) = (page.Name, $"{index + 1}/{_all.Count}");
        _icon.Sprite = App.Resources.Load<Sprite>($"Toy/{page.Sign}");
        for (var i = 0; i < _all.Count; i++) _all[i].IsChosen = i == index;
        _tabs.HorizontalPosition = index / (_all.Count - 1f);

        _page = Scene.Create(page.Name, _place, isRect: true);
        (_page.Rect!.AnchorMin, _page.Rect.AnchorMax, _page.Rect.SizeDelta) = (default, new(1f, 1f), default);
        page.Build(_page);
    }
}

/// <summary>A page's key in the row below.</summary>
public sealed class PageTab : Component
{
    [Field] private Image _icon = null!;
    [Field] private Text _name = null!;
    [Field] private SceneObject _chosen = null!;

    private GalleryFrame _frame = null!;
    private int _index;

    public bool IsChosen { set => _chosen.SetActive(value); }

    public void Show(GalleryFrame frame, int index)
    {
        (_frame, _index) = (frame, index);
        var page = PageList.All[index];
        (Object.Name, _name.Content, _icon.Sprite) = (page.Name, page.Name, App.Resources.Load<Sprite>($"Tab/{page.Sign}"));
        Object.SetActive(true);
    }

    public void Open() => _frame.Show(_index);
}

/// <summary>Keeps all 750 × 1626 units of a canvas on the screen: a wide window shows more at the sides.</summary>
[Requires(typeof(CanvasScaler))]
public sealed class WholeCanvas : Component
{
    protected override void OnCreate()
    {
        App.Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDestroy() => App.Screen.Resized -= Fit;

    private void Fit()
    {
        var scaler = Get<CanvasScaler>()!;
        var (screen, canvas) = (App.Screen.Size, scaler.ReferenceResolution);
        scaler.Match = screen.X * canvas.Y < screen.Y * canvas.X ? ScaleMatch.Width : ScaleMatch.Height;
    }
}

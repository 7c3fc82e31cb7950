/*
 * Shows elements grouped by kind in three nested lists: a pager swipes between Shelf views, a
 * Shelf scrolls ShelfRow views, and each row scrolls its tiles. PagesPage sorts the kinds into
 * pages by first letter and gives the result to every Shelf. A Shelf then picks a page by its
 * Index, while a row gets its kind through SetData, and both act as controllers of their own
 * panels.
 */
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>Everything that has an icon, on four pages with lists in lists.</summary>
public sealed class PagesPage : Component
{
    private static readonly string[] Letters = ["ABC", "DEFGHIJKL", "MNOPQR", "STUVWXYZ"];

    [Field] private SwipePanel _pager = null!;

    public static void Build(SceneObject root) => root.Open("Gallery/Pages");

    protected override void OnCreate()
    {
        M.Load(force: false);
        var kinds = AllElements.ByKind().Select(kind => new ShelfKind($"{kind.Kind}", [.. kind.Elements.Select(Row)])).OrderBy(kind => kind.Name, StringComparer.Ordinal).ToArray();
        // A kind whose name starts with M goes to the third page, index 2. The match is on
        // capitals, and Where keeps the sorted order within a page.
        foreach (var page in _pager.Components) ((Shelf)page!).Pages = [.. Letters.Select(letters => kinds.Where(kind => letters.Contains(kind.Name[0])).ToArray())];
        // Comes after the pages are handed out, since the shelves have only an empty array until
        // then.
        _pager.Refresh();

        static object Row(ElementId element) => new ElementScrollComponent.ViewData { Info = element.ToElementInfo() };
    }
}

/// <summary>A kind of thing, and all things of it.</summary>
public sealed record ShelfKind(string Name, object[] Elements);

/// <summary>One of three views, showing the page that it stands for now.</summary>
public sealed class Shelf : SwipeComponent, IScrollController
{
    [Field] private ScrollPanel _list = null!;
    [Field] private ShelfRow _row = null!;

    public ShelfKind[][] Pages { get; set; } = [];

    /// <summary>
    /// Gives 0 where there is no page for the index, such as before Pages is set, so GetData is not
    /// asked for a row.
    /// </summary>
    public int GetDataCount() => Pages.SafeGet(Index)?.Length ?? 0;
    public object GetData(int index) => Pages[Index][index];
    public ScrollComponent GetTemplate(int index) => _row;

    protected override void OnCreate()
    {
        base.OnCreate();
        _list.Controller = this;
    }

    protected override void OnIndexChanged()
    {
        // The same view now stands for another page, so its rows are read again and the scroll
        // place of the old page is dropped.
        _list.MarkDataUpdated();
        _list.MoveTo(0f);
    }
}

/// <summary>A kind: its things side by side.</summary>
public sealed class ShelfRow : ScrollComponent, IScrollController
{
    [Field] private Text _name = null!;
    [Field] private ScrollPanel _tiles = null!;
    [Field] private ElementScrollComponent _tile = null!;

    private ShelfKind? _kind;

    public int GetDataCount() => _kind?.Elements.Length ?? 0;
    public object GetData(int index) => _kind!.Elements[index];
    public ScrollComponent GetTemplate(int index) => _tile;

    public override void SetData(object? raw)
    {
        // Being given the same kind again leaves the tiles alone; without this check, each refresh
        // would scroll them back to the start.
        if (ReferenceEquals(raw, _kind)) return;
        _kind = (ShelfKind?)raw;
        _name.Content = _kind?.Name ?? "";
        _tiles.Controller = this;
        _tiles.MarkDataUpdated();
        _tiles.MoveTo(0f);
    }
}

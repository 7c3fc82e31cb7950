/*
 * Gathers every element by kind and shows a scrolling row for each, with the missing picture paths
 * above. IconsPage works out kinds and paths once in OnCreate and then serves as the list's
 * controller. Each IconsRow receives a kind through SetData, shows a chosen element in three sizes
 * and offers the others in pages of twelve cells.
 */
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>The icons of the whole game, a row for each kind of thing; what has none is named above them.</summary>
public sealed class IconsPage : Component, IScrollController
{
    [Field] private ScrollPanel _list = null!;
    [Field] private IconsRow _row = null!;
    [Field] private Text _caption = null!, _missing = null!;

    private (MasterElementType Kind, ElementId[] Elements)[] _kinds = [];

    public int KindCount => _kinds.Length;

    /// <summary>Paths that the game would ask for in vain.</summary>
    public string[] Missing { get; private set; } = [];

    public static void Build(SceneObject root) => root.Open("Gallery/Icons");

    protected override void OnCreate()
    {
        M.Load(force: false);
        _kinds = [.. AllElements.ByKind()];
        var all = _kinds.SelectMany(kind => kind.Elements).ToArray();
        // Several elements may lack the same picture, so a path is counted and named once.
        Missing = [.. all.SelectMany(element => AllElements.Missing(App.Resources, element)).Distinct()];
        _caption.Content = $"{all.Length:N0} things of {_kinds.Length} kinds, {Missing.Length} pictures missing";
        _missing.Content = string.Join(", ", Missing);
        _missing.Object.SetActive(Missing.Length > 0);
        _list.Controller = this;
    }

    public int GetDataCount() => _kinds.Length;
    public object GetData(int index) => _kinds[index];
    public ScrollComponent GetTemplate(int index) => _row;
}

/// <summary>One kind: a chosen thing of it in three sizes, and all others to choose from.</summary>
public sealed class IconsRow : ScrollComponent
{
    private const int CellCount = 12;

    [Field] private Text _kind = null!, _name = null!;
    [Field] private ElementView _large = null!, _normal = null!, _small = null!, _cell = null!;
    [Field] private SceneObject _more = null!;

    private readonly List<ElementView> _cells = [];
    private ElementId[] _elements = [];
    /// <summary>
    /// Index of the element in the first cell; it moves in steps of CellCount and returns to 0 with
    /// new data.
    /// </summary>
    private int _first;

    public override void SetData(object? raw)
    {
        // The cast needs exactly the tuple type that GetData boxes, so both must change together.
        // A kind must have at least one element, as the first is chosen at once.
        var (kind, elements) = ((MasterElementType, ElementId[]))raw!;
        (_elements, _first) = (elements, 0);
        _kind.Content = $"{kind}";
        _more.SetActive(elements.Length > CellCount);
        Choose(elements[0]);
        Fill();
    }

    /// <summary>Goes on to the next ones, and after the last to the first.</summary>
    public void Turn()
    {
        // With 30 elements the start goes 0, 12, 24 and back to 0.
        _first = _first + CellCount < _elements.Length ? _first + CellCount : 0;
        Choose(_elements[_first]);
        Fill();
    }

    private void Choose(ElementId element)
    {
        E.SetInfo([_large, _normal, _small], element.ToElementInfo());
        // The name is the last part of the icon's path, or empty when there is none.
        _name.Content = ElementPictures.IconOf(element, IconSizeType.Normal).Name?.Split('/')[^1] ?? "";
    }

    private void Fill()
    {
        // Cells are made at the first filling and used again later, so each gets its handler once.
        // The handler reads the tapped cell's present Info, and thus still fits after a turn or
        // new data.
        while (_cells.Count < CellCount)
        {
            var cell = Scene.Instantiate(_cell, _cell.Object.Parent);
            cell.OnSelect += tapped => Choose(tapped.Info.ToElementId());
            _cells.Add(cell);
        }
        for (var i = 0; i < CellCount; i++)
        {
            // A kind with one element shows no cells, since there is nothing to choose. On a last
            // page cells past the end are hidden: from 24 of 30, six stay.
            var isShown = _elements.Length > 1 && _first + i < _elements.Length;
            _cells[i].Object.SetActive(isShown);
            if (isShown) _cells[i].Info = _elements[_first + i].ToElementInfo();
        }
    }
}

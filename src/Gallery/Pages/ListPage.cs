/*
 * Feeds a scroll panel with ten thousand things held in _all. ListPage is the panel's controller
 * and answers with count, data and template, while each ListRow is a view that SetData fills with
 * whatever thing it should show. Whether a thing is taken is therefore kept in Listed, not in the
 * row. A row's Taken event leads back to ShowCount, and a change of order in the panel is carried
 * over to _all by Reorder.
 */
using System.Globalization;
using Engine;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>A list of ten thousand rows, scrolled by drag and wheel, in an order that the player can change.</summary>
public sealed class ListPage : Component, IScrollController
{
    private static readonly string[] Things = ["Comet", "Drum", "Fan", "Kite", "Bell", "Lamp", "Star", "Moth"];
    private static readonly string[] Makers = ["Quay", "Harbour", "Meadow", "Evening", "Paper", "River", "Garden"];
    private static readonly string[] Toys = ["water", "leaf", "fire", "bell", "fan", "bomb", "flower_tulip", "magic_staff", "white_balance_sunny", "moon_waning_crescent"];
    private static readonly string[] Grades = ["common", "superior", "rare", "heroic", "epic", "legendary"];

    [Field] private ScrollPanel _list = null!;
    [Field] private ListRow _row = null!;
    [Field] private Text _caption = null!;

    private readonly List<Listed> _all = [];

    public static void Build(SceneObject root) => root.Open("Gallery/List");

    protected override void OnCreate()
    {
        Sprite?[] toys = [.. Toys.Select(name => App.Resources.Load<Sprite>($"Toy/{name}"))];
        Sprite?[] grades = [.. Grades.Select(name => App.Resources.Load<Sprite>($"Icon/atlas_icon/bg_gr_{name}"))];
        // Makers run fastest, giving 8 * 7 = 56 names: "Quay Comet" is first, "Harbour Comet"
        // second and "Quay Drum" eighth.
        string[] names = [.. Things.SelectMany(_ => Makers, (thing, maker) => $"{maker} {thing}")];
        // Steps of 7 through ten toys keep neighbours different, while i / 3 gives three rows in
        // turn the same grade. Number is fixed here, so it still tells the first place after a
        // reorder.
        for (var i = 0; i < 10_000; i++) _all.Add(new(i + 1, names[i % names.Length], toys[i * 7 % toys.Length], grades[i / 3 % grades.Length]));
        _list.Controller = this;
        // Subscribed when a view is set up rather than in SetData, which would add one more
        // handler for each thing shown.
        _list.OnInitComponent += view => ((ListRow)view).Taken += ShowCount;
        _list.OnElementOrderChanged += Reorder;
        ShowCount();
    }

    public int GetDataCount() => _all.Count;
    public object GetData(int index) => _all[index];
    public ScrollComponent GetTemplate(int index) => _row;

    public void ShowRow(int index) => _list.MoveTo(index, 0f, 0f);

    /// <summary>
    /// The new index counts after the removal: moving 0 to 2 in A, B, C, D gives B, C, A, D.
    /// </summary>
    private void Reorder(int before, int after)
    {
        var moved = _all[before];
        _all.RemoveAt(before);
        _all.Insert(after, moved);
    }

    /// <summary>
    /// Walks the whole list on each call, which happens at the start and once per taken thing, not
    /// per frame.
    /// </summary>
    private void ShowCount() =>
        _caption.Content = string.Create(CultureInfo.CurrentCulture, $"{_all.Count(listed => listed.IsTaken)} of {_all.Count:N0} taken");
}

/// <summary>A thing of the list.</summary>
public sealed class Listed(int number, string name, Sprite? toy, Sprite? grade)
{
    public int Number => number;
    public string Name => name;
    public Sprite? Toy => toy;
    public Sprite? Grade => grade;
    public bool IsTaken { get; set; }
}

/// <summary>One view of the list, showing one thing after the other.</summary>
public sealed class ListRow : ScrollComponent
{
    [Field] private Image _tile = null!, _icon = null!;
    [Field] private Text _name = null!, _note = null!;
    [Field] private Button _key = null!;

    /// <summary>
    /// Reused for each thing the view shows, so scrolling makes no string for the number; "10,000"
    /// needs 6 of the 16 places.
    /// </summary>
    private readonly char[] _number = new char[16];
    private Listed _listed = null!;

    public event Action? Taken;

    public override void SetData(object? raw)
    {
        _listed = (Listed)raw!;
        (_tile.Sprite, _icon.Sprite, _name.Content) = (_listed.Grade, _listed.Toy, _listed.Name);
        _listed.Number.TryFormat(_number, out var length, "N0", CultureInfo.CurrentCulture);
        _note.SetContent(_number.AsSpan(0, length));
        // Must be set both ways, since the view may have shown a taken thing just before.
        _key.IsInteractable = !_listed.IsTaken;
    }

    public void Take()
    {
        // Set before the event, because the page counts the taken things in its handler.
        _listed.IsTaken = true;
        _key.IsInteractable = false;
        Taken?.Invoke();
    }
}

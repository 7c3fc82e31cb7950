using System.Globalization;
using Engine;

namespace Gallery.Pages;

/// <summary>A list of ten thousand rows, scrolled by drag and wheel.</summary>
public sealed class ListPage : Component
{
    private static readonly string[] Things = ["Comet", "Drum", "Fan", "Kite", "Bell", "Lamp", "Star", "Moth"];
    private static readonly string[] Makers = ["Quay", "Harbour", "Meadow", "Evening", "Paper", "River", "Garden"];
    private static readonly string[] Toys = ["water", "leaf", "fire", "bell", "fan", "bomb", "flower_tulip", "magic_staff", "white_balance_sunny", "moon_waning_crescent"];
    private static readonly string[] Grades = ["common", "superior", "rare", "heroic", "epic", "legendary"];

    [Field] private RowList _list = null!;
    [Field] private Text _caption = null!;

    private readonly HashSet<int> _taken = [];
    private readonly string[] _names = [.. Things.SelectMany(_ => Makers, (thing, maker) => $"{maker} {thing}")];
    private Sprite?[] _toys = [], _grades = [];

    public static void Build(SceneObject root) => root.Open("Gallery/List");

    protected override void OnCreate()
    {
        _toys = [.. Toys.Select(name => App.Resources.Load<Sprite>($"Toy/{name}"))];
        _grades = [.. Grades.Select(name => App.Resources.Load<Sprite>($"Icon/atlas_icon/bg_gr_{name}"))];
        _list.Fill = (view, index) => view.Get<ListRow>()!.Set(this, index);
        ShowCount();
    }

    public string NameOf(int index) => _names[index % _names.Length];
    public Sprite? ToyOf(int index) => _toys[index * 7 % _toys.Length];
    public Sprite? GradeOf(int index) => _grades[index / 3 % _grades.Length];
    public bool IsTaken(int index) => _taken.Contains(index);

    public void Take(int index)
    {
        _taken.Add(index);
        ShowCount();
    }

    private void ShowCount() =>
        _caption.Content = string.Create(CultureInfo.CurrentCulture, $"{_taken.Count} of {_list.Count:N0} taken");
}

/// <summary>One view of the list, showing one row after the other.</summary>
public sealed class ListRow : Component
{
    [Field] private Image _tile = null!, _icon = null!;
    [Field] private Text _name = null!, _note = null!;
    [Field] private Button _key = null!;

    private readonly char[] _number = new char[16];
    private ListPage _page = null!;
    private int _index;

    public void Set(ListPage page, int index)
    {
        (_page, _index) = (page, index);
        (_tile.Sprite, _icon.Sprite) = (page.GradeOf(index), page.ToyOf(index));
        _name.Content = page.NameOf(index);
        (index + 1).TryFormat(_number, out var length, "N0", CultureInfo.CurrentCulture);
        _note.SetContent(_number.AsSpan(0, length));
        _key.IsInteractable = !page.IsTaken(index);
    }

    public void Take()
    {
        _page.Take(_index);
        _key.IsInteractable = false;
    }
}

using System.Numerics;
using System.Text;

namespace Engine.Tests;

/// <summary>An application whose templates stand in the test.</summary>
public abstract class TemplateFixture
{
    protected Application App { get; } = TestApplication.Create();

    protected Template Add(string path, string xml)
    {
        var bytes = Encoding.UTF8.GetBytes(xml);
        App.Resources.Replace(path, App.Templates.KindOf(new MemoryStream(bytes)), bytes);
        return App.Resources.Load<Template>(path)!;
    }

    /// <summary>Makes the objects of a template that has to be sound.</summary>
    protected SceneObject Make(string xml, SceneObject? parent = null)
    {
        var template = Add("Test", xml);
        var made = App.Scene.Instantiate(template, parent);
        Assert.Empty(template.Faults);
        return made;
    }

    protected string[] FaultsOf(string xml, string path = "Test")
    {
        App.Log.ConsoleLevel = LogLevel.Error + 1;
        var template = Add(path, xml);
        _ = template.Root;
        return [.. template.Faults.Select(fault => fault.ToString())];
    }
}

public enum Taste { Plain, Sweet, Sour }

[Flags]
public enum Sides { None, Left, Right }

public sealed class NeededAttribute : FieldAttribute
{
    public override bool IsRequired => true;
}

/// <summary>Doesn't work without its dish, and does without a cloth.</summary>
public sealed class Tray : Component
{
    [Field] private Dish _dish = null!;
    [Field] private Dish? _cloth;
    [Field] private Recipe _menu = null!;
    public object?[] All => [_dish, _cloth, _menu];
}

public sealed class Sip
{
    public float Time;
    [Needed] public string Tag = "none";
    public WiredEvent OnSip;
}

public abstract class Spice { public float Amount { get; set; } }
public sealed class SaltSpice : Spice;
public sealed class PepperSpice : Spice { public SceneObject? Mill { get; set; } }

public sealed class Recipe : DataAsset
{
    [Field] private int _minutes;
    [Field] private Recipe? _next;
    public int Minutes => _minutes;
    public Recipe? Next => _next;
}

/// <summary>A component with a field of every kind.</summary>
public sealed class Dish : Component
{
    [Needed] private string _name = "dish";
    [Field] private bool _isHot;
    [Field] private long _count;
    [Field] private double? _price;
    [Field] private Taste _taste;
    [Field] private Sides _sides;
    [Field] private Vector2 _point;
    [Field] private Vector3 _turn;
    [Field] private Insets _rim;
    [Field] private int[] _numbers = [];
    [Field] private List<string> _words = [];
    [Field] private SceneObject? _plate;
    [Field] private Dish? _partner;
    [Field] private Dish[] _guests = [];
    [Field] private Sip _first = new() { Tag = "first" };
    [Field] private Sip[] _sips = [];
    [Field] private Spice[] _spices = [];
    [Field] private Spice? _topping;
    [Field] private Recipe? _recipe;
    [Field(Names = "sound")] private string _sfx = "";
    [Field] private WiredEvent _onServe;
    [Field] private WiredEvent<int> _onPay;

    public string DishName => _name;
    public bool IsHot { get => _isHot; set => _isHot = value; }
    public object?[] Plain => [_isHot, _count, _price, _taste, _sides, _point, _turn, _rim];
    public int[] Numbers => _numbers;
    public List<string> Words => _words;
    public SceneObject? Plate => _plate;
    public Dish? Partner => _partner;
    public Dish[] Guests => _guests;
    public Sip First => _first;
    public Sip[] Sips => _sips;
    public Spice[] Spices => _spices;
    public Spice? Topping => _topping;
    public Recipe? Recipe => _recipe;
    public string Sfx => _sfx;
    public WiredEvent Serve => _onServe;
    public WiredEvent<int> Pay => _onPay;

    public List<string> Calls { get; } = [];
    public void Stir() => Calls.Add("stir");
    public void Cook(int id, int level) => Calls.Add($"cook {id} {level}");
    public void Take(int amount) => Calls.Add($"take {amount}");
    public void Say(string word, bool loud = true) => Calls.Add($"say {word} {loud}");
    public void Look(Dish at) => Calls.Add($"look {at.DishName}");
    public void Ring([Field(Names = "sound")] string sfx) => Calls.Add($"ring {sfx}");
    public void Spill() => throw new InvalidOperationException("spilled");
}

/// <summary>Things that are drawn or move.</summary>
public sealed class Lantern : Component
{
    [Field] private Color _color;
    [Field] private Gradient? _glow;
    [Field] private Interpolation _sway;
    [Field] private AnimationCurve? _flicker;
    [Field] private MinMaxCurve _size;
    [Field] private Sprite? _sprite;
    [Field] private TextAnchor _hook;
    [Field] private LetterStyle? _style;

    public object?[] Values => [_color, _sway, _size, _hook, _style, _glow?.Evaluate(0.25f), _flicker?.Evaluate(0.5f)];
    public Sprite? Sprite => _sprite;
    public LetterStyle? Style => _style;
}

public abstract class Course : Component { [Field] private int _order; public int Order => _order; }
public sealed class Dessert : Course { [Field] private bool _isCold; public bool IsCold => _isCold; }

/// <summary>A generic value that wraps another one, and can be off.</summary>
public readonly record struct Maybe<T>(bool IsOn, T? Value) : IWritten<Maybe<T>>
{
    public static Maybe<T> Read(Given given) => given.Text == "off" ? default : new(true, given.Read<T>());
}

public sealed class Guest : Component
{
    [Field] private Maybe<float> _thirst;
    [Field] private Maybe<SceneObject> _seat;
    public Maybe<float> Thirst => _thirst;
    public Maybe<SceneObject> Seat => _seat;
}

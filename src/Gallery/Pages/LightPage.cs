/*
 * Strikes one brick after another with lightning from the lantern. OnCreate builds all bricks,
 * three line layers and one number, and these are reused for every strike. Strike picks the next
 * brick, draws the path and places the number, while OnUpdate calls it every 0.9 seconds and
 * derives all fading from _age, the time since the last strike. Strikes modulo the number of
 * bricks is the brick that is lit now, so both methods must read it the same way.
 */
using System.Numerics;
using Engine;

namespace Gallery.Pages;

/// <summary>A shine that many tiles share, lightning between two layers of the interface, a mask and a blurred screen.</summary>
public sealed class LightPage : Component
{
    private const int Columns = 5, Rows = 3, Joints = 9;
    private const float Pause = 0.9f, Fade = 0.35f;

    private static readonly Color Sky = Color.Parse("#42BBF6");
    private static readonly LetterStyle Damage = Parts.Sign("#FFEB8F", "#FF9233", "#6A1F38");

    [Field] private SceneObject _field = null!, _popup = null!;
    [Field] private RectTransform _view = null!, _lantern = null!;

    private readonly SpriteRenderer[] _bricks = new SpriteRenderer[Columns * Rows];
    private readonly LineRenderer[] _bolt = new LineRenderer[3]; // Wide and faint to thin and white.
    private WorldText _number = null!;
    /// <summary>
    /// Starts at the full pause, so the first update strikes at once.
    /// </summary>
    private float _age = Pause;

    /// <summary>Bricks struck since the start.</summary>
    public int Strikes { get; private set; }

    public static void Build(SceneObject root) => root.Open("Gallery/Light");

    public void Turn(float place) => _view.AnchoredPosition = _view.AnchoredPosition with { X = place };
    public void Open() => _popup.SetActive(true);
    public void Close() => _popup.SetActive(false);

    protected override void OnCreate()
    {
        for (var i = 0; i < _bricks.Length; i++)
        {
            // Runs row by row, centred on X: brick 7 is column 2 of row 1 and lands at (0, 154).
            var brick = AddToField<SpriteRenderer>(new(i % Columns * 124f - 248f, 220f - i / Columns * 66f), 0);
            // The product is taken modulo 10 before 1 is added, so pictures run from 1 to 10;
            // brick 3 gets 21 % 10 + 1 = 2. As 7 and 10 share no factor, neighbours differ.
            brick.Sprite = App.Resources.Load<Sprite>($"Battle/brick_{1 + i * 7 % 10}");
            brick.Size = new(116f, 58f);
            _bricks[i] = brick;
        }
        for (var i = 0; i < _bolt.Length; i++)
        {
            // The widths come out as 40, 20 and 8, and OnUpdate gives the thinner layers more
            // white and more alpha.
            _bolt[i] = AddToField<LineRenderer>(default, 1);
            (_bolt[i].Width, _bolt[i].Blend) = (40f / (i * i + 1), BlendMode.Add);
        }
        _number = AddToField<WorldText>(default, 3);
        (_number.Size, _number.Style) = (48f, Damage);
    }

    protected override void OnUpdate()
    {
        _age += App.Clock.Delta;
        if (_age >= Pause) Strike();
        var light = Math.Max(0f, 1f - _age / Fade);
        _bricks[Strikes % _bricks.Length].Highlight = light;
        for (var i = 0; i < _bolt.Length; i++) _bolt[i].Color = Color.Lerp(Sky, Color.White, i * 0.5f).WithAlpha(light * (0.25f + i * 0.35f));
        // Stays at 1 until 0.65 seconds after the strike, then fades to 0 over the last quarter
        // second, just in time for the next one.
        _number.Alpha = Math.Clamp((Pause - _age) * 4f, 0f, 1f);
        _number.Transform.LocalScale = new(1f + 0.3f * light);
        _number.Transform.LocalPosition += new Vector3(0f, 60f * App.Clock.Delta, 0f);
    }

    public void Strike()
    {
        _age = 0f;
        // The old brick must be darkened before the count moves on, because OnUpdate writes to the
        // current brick only. The first strike hits brick 1.
        _bricks[Strikes++ % _bricks.Length].Highlight = 0f;
        var target = _bricks[Strikes % _bricks.Length].Transform;
        // Both ends are in the space of the field, where the lines are drawn, so the lantern's
        // world position is converted first.
        Vector3 from = _field.Transform.FromWorld(_lantern.Position) - new Vector3(0f, 40f, 0f), to = target.LocalPosition;
        Span<Vector2> points = stackalloc Vector2[Joints];
        for (var i = 0; i < Joints; i++)
        {
            var at = Vector3.Lerp(from, to, i / (Joints - 1f));
            // The first and last joints stay exact, so the bolt touches lantern and brick; the
            // seven between are moved by up to 26 units.
            points[i] = new Vector2(at.X, at.Y) + (i is 0 or Joints - 1 ? Vector2.Zero : App.Random.InsideUnitCircle * 26f);
        }
        foreach (var line in _bolt) line.SetPoints(points);
        _number.Transform.LocalPosition = to + new Vector3(0f, 20f, 0f);
        // Built on the stack without a string: strike 1 gives 100 + 37 = 137, then "aa", five of
        // the eight characters.
        Span<char> amount = stackalloc char[8];
        (100 + Strikes * 37 % 900).TryFormat(amount, out var length);
        "aa".CopyTo(amount[length..]);
        _number.SetContent(amount[..(length + 2)]);
    }

    private T AddToField<T>(Vector2 place, int order) where T : WorldDrawable, new()
    {
        var made = Scene.Create(typeof(T).Name, _field);
        made.Transform.LocalPosition = new(place, 0f);
        var drawn = made.Add<T>();
        drawn.Order = order;
        return drawn;
    }
}

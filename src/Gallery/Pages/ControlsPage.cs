/*
 * Lets the controls of the page change one lantern: its paint, light, size, name and swaying. The
 * setters act at once, except SetSwaying, which leaves a flag for OnUpdate to read.
 */
using System.Globalization;
using Engine;

namespace Gallery.Pages;

/// <summary>Buttons, switches, sliders and an input field, each of which does something to a lantern.</summary>
public sealed class ControlsPage : Component
{
    [Field] private Image _lantern = null!, _glow = null!;
    [Field] private SceneObject _hook = null!;
    [Field] private Text _name = null!, _lightText = null!, _sizeText = null!;
    [Field] private CanvasGroup _paints = null!;

    private bool _isSwaying = true;

    public static void Build(SceneObject root) => root.Open("Gallery/Controls");

    public void Paint(string lacquer) => _lantern.Sprite = App.Resources.Load<Sprite>($"Stage/lantern_{lacquer}");

    public void SetLight(float part)
    {
        _glow.Color = _glow.Color.WithAlpha(part);
        // Part runs from 0, a dim violet, to 1, the sprite's own colours, while the glow's alpha
        // follows the same number.
        _lantern.Color = Color.Lerp(Color.Parse("#7A6A9A"), Color.White, part);
        _lightText.Content = part.ToString("P0", CultureInfo.CurrentCulture);
    }

    public void SetSize(float size)
    {
        _lantern.Transform.LocalScale = new(size, size, 1f);
        _sizeText.Content = size.ToString("0.0", CultureInfo.CurrentCulture);
    }

    public void SetSwaying(bool isSwaying) => _isSwaying = isSwaying;

    public void SetDry(bool isDry)
    {
        // Every direct child of _paints must carry a Button, or the loop fails on null.
        foreach (var key in _paints.Object.Children) key.Get<Button>()!.IsInteractable = !isDry;
    }

    public void Rename(string name) => _name.Content = string.IsNullOrWhiteSpace(name) ? "Lantern" : name;

    protected override void OnCreate()
    {
        // Sets picture and texts together, so that they agree before any slider is touched.
        SetLight(0.7f);
        SetSize(1.6f);
    }

    protected override void OnUpdate()
    {
        // Swings 4 degrees to each side in 3.2 seconds, reaching the first peak after 0.8.
        // Unscaled time keeps it going when the game's clock is slowed; switched off, the lantern
        // hangs straight at once.
        var turn = _isSwaying ? 4f * MathF.Sin((float)App.Clock.UnscaledTime * MathF.Tau / 3.2f) : 0f;
        _hook.Transform.LocalEuler = new(0f, 0f, turn);
    }
}

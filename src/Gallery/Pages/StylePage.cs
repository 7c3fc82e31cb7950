using Engine;

namespace Gallery.Pages;

/// <summary>The style sheet: every part of the house at its own size. The slider fills the gauge.</summary>
public sealed class StylePage : Component
{
    [Field] private Image _gauge = null!;
    [Field] private Text _part = null!;

    public static void Build(SceneObject root) => root.Open("Gallery/Kit");

    public void SetPart(float part)
    {
        _gauge.FillAmount = part;
        _part.Content = $"{part:0%}";
    }
}

using Engine;

namespace Gallery.Pages;

/// <summary>Text in six languages, with marks and links, lettering, and a line that gets less and less room.</summary>
public sealed class TextPage : Component
{
    [Field] private RectTransform _room = null!;
    [Field] private Text _answer = null!;

    public static void Build(SceneObject root) => root.Open("Gallery/Letters");

    public void SetRoom(float width) => _room.SetSize(0, width);

    public void Follow(string address) => _answer.Content = $"Followed {address}";
}

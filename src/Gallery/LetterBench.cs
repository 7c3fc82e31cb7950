using Engine;

namespace Gallery;

/// <summary>Gives a text more or less room, and tells which link was followed.</summary>
public sealed class LetterBench : Component
{
    [Field(IsRequired = true)] private Text _answer = null!;
    [Field(IsRequired = true)] private RectTransform _room = null!;

    public void SetRoom(float width) => _room.SetSize(0, width);

    public void Follow(string address) => _answer.Content = $"Followed {address}";
}

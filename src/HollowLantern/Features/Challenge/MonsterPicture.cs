using Engine;

namespace HollowLantern;

/// <summary>The face of a stage's monsters, as they come in the battle.</summary>
public sealed class MonsterPicture : UIComponent
{
    [Field] private Image _face = null!;

    /// <summary>On bricks of each colour, in the order of the fields.</summary>
    [Field] private List<Sprite> _looks = [];

    public void Show(MasterBlockBattle row) => _face.Sprite = _looks[(row.Field - 1) % _looks.Count];
}

using Engine;

namespace HollowLantern;

/// <summary>A string of lanterns above the stage, one for each wave: those of beaten waves burn, and the present one is marked.</summary>
public sealed class DuelLanterns : UIComponent
{
    /// <summary>The first one, of which the others are copies. It burns while its switch is on.</summary>
    [Field] private ToggleComponent _lantern = null!;

    /// <summary>Hangs where the battle stands.</summary>
    [Field] private RectTransform _marker = null!;

    private readonly List<ToggleComponent> _lanterns = [];

    public void Show(int beaten, int count)
    {
        if (_lanterns.Count == 0) _lanterns.Add(_lantern);
        while (_lanterns.Count < count) _lanterns.Add(Scene.Instantiate(_lantern, _lantern.Object.Parent));
        for (var i = 0; i < count; i++)
        {
            PlaceAt(_lanterns[i].Object, i, count);
            _lanterns[i].Object.SetActive(i != beaten);
            _lanterns[i].SetValue(i < beaten);
        }
        _marker.Object.SetActive(beaten < count);
        PlaceAt(_marker.Object, beaten, count);
    }

    private void PlaceAt(SceneObject part, int index, int count)
    {
        var place = (RectTransform)part.Transform;
        place.AnchoredPosition = place.AnchoredPosition with { X = ((index + 0.5f) / count - 0.5f) * rectTransform.Size.X };
    }
}

using Engine;

namespace HollowLantern;

/// <summary>The three places of a deck. Each says what a tap will do for whoever is chosen.</summary>
public abstract class DeckSlotPanel : UIComponent
{
    [Field] private DeckSlotView[] _views = [];

    public event Action<DeckSlotView>? OnSelect;

    public void Select(int id)
    {
        foreach (var view in _views) view.Choose(id);
    }

    protected override void OnCreate()
    {
        foreach (var view in _views) view.OnSelect += slot => OnSelect.SafeInvoke(slot);
    }
}

using Engine;

namespace HollowLantern;

/// <summary>Somebody who can be sent into a challenge, with the strength that he brings if it is his own.</summary>
public abstract class DeckView : ScrollComponent<DeckView.ViewData>, ICell<DeckView>
{
    public record struct ViewData(ElementInfo Info, LargeNumber Hp, LargeNumber Atk);

    [Field] private ElementView _elementView = null!;
    [Field] private SceneObject _body = null!;
    [Field] private LocalizationText? _textHp, _textAtk;

    public event Action<DeckView>? OnSelect;

    public void OnClickButton() => OnSelect.SafeInvoke(this);

    public override void Refresh()
    {
        _body.SetActive(Data.Info.IsValid); // A place beyond the last one is left free.
        if (!Data.Info.IsValid) return;
        _elementView.Info = Data.Info;
        E.SetText(_textHp, Data.Hp.Display(false));
        E.SetText(_textAtk, Data.Atk.Display(false));
    }
}

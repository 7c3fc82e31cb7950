using Engine;

namespace HollowLantern;

/// <summary>Who is chosen just now.</summary>
public abstract class DeckInfoPanel : UIComponent
{
    [Field] private DeckView _view = null!;
    [Field] private LocalizationText _textName = null!;
    [Field] private LocalizationText? _textLevel, _textHp, _textAtk;

    /// <summary>How a weapon fights, which has no strength of its own here.</summary>
    [Field] private LocalizationText? _textDesc;
    [Field] private ToggleComponent _toggleEmpty = null!;

    public int Id { get; private set; }

    private protected abstract Deck Deck { get; }

    public void Set(int id)
    {
        Id = id;
        var isThere = GameManager.Instance.Game is { IsClosed: false } && Deck.IsCandidate(id);
        E.SetToggle(_toggleEmpty, !isThere);
        if (!isThere) return;
        var info = Deck.InfoOf(id);
        var (hp, atk) = Deck.StrengthOf(id, GameManager.Instance.Game!.UpgradeStatus);
        _view.Set(new(info, hp, atk));
        E.SetTextKey(_textName, Localization.GetNameKey(C.GetDataName(id)));
        E.SetTextKey(_textDesc, Localization.GetDescKey(C.GetDataName(id)));
        E.SetTextKey(_textLevel, "lv", info.Level);
        E.SetText(_textHp, hp.Display(false));
        E.SetText(_textAtk, atk.Display(false));
    }
}

/*
 * Shows a purchase row and, on Buy, asks before it trades gems for runes in the user data and
 * tells the result in a toast. Price and Runes feed the row, the question and the purchase alike.
 */
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>A purchase row: what is offered, its price, a question, and what was bought.</summary>
public sealed class RuneOffer : UIComponent
{
    private const long Price = 100;

    /// <summary>
    /// The question and the toast spell out "250 runes" themselves, so a new count here has to be
    /// changed there as well.
    /// </summary>
    private static readonly ElementInfo Runes = new() { Type = MasterElementType.Rune, FreeCount = 250.0 };

    [Field] private ElementView _view = null!;
    [Field] private LocalizationText _textName = null!, _textNote = null!;
    [Field] private ValueLabel _buy = null!;

    public void Buy() => UICommon.OpenButton2("Rune pouch", $"Take 250 runes for {Price} gems?", _ =>
    {
        var result = UserData.Data.Buy(new() { Type = MasterElementType.Gem, FreeCount = Price }, Runes, out var _);
        UIManager.Instance.ShowToast(result == ResultCode.Success ? "250 runes are yours." : Localization.GetError(result));
    }, onOpen: question => question.SetElement(Runes));

    protected override void OnEnable()
    {
        E.SetInfo(_view, Runes);
        E.SetText(_textName, "Rune pouch");
        E.SetText(_textNote, "Only while the lanterns burn");
        _buy.Set(new ElementId { Type = MasterElementType.Gem }, Price);
    }
}

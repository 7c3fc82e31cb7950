using Engine;
using static MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>The chosen mystic card, and what its next step takes: copies, tokens and prism cards.</summary>
public sealed partial class MysticCardInfoPanel : UIPanel
{
    private const string Folder = "UI/Card", Make = "UICard_mystic_make", Enhance = "UICard_mystic_enhance";

    [Field] private CardView _view = null!;
    [Field] private LocalizationText? _textName, _textDesc;

    /// <summary>On while it isn't made yet; on while all is there for the next step.</summary>
    [Field] private ToggleComponent? _toggleMake, _toggleUp;

    /// <summary>Copies, tokens, prism cards.</summary>
    [Field] private ElementPreviewView[] _sourceList = [];

    /// <summary>The card in large.</summary>
    [Field] private Image? _great;

    public ElementInfo Info { get; private set; }

    public void Set(ElementInfo info)
    {
        Info = info;
        Refresh();
    }

    public void Refresh()
    {
        if (!Info.IsValid || GameManager.Instance.GameData is not { } gameData)
        {
            HideImmediately();
            return;
        }
        var level = Info.Level;
        _view.Set(new() { Info = Info });
        GreatPicture.Show(_great, Info);
        E.SetColor(_great, level >= 1 ? Color.White : CardView.MissingColor);
        E.SetTextKey(_textName, Localization.GetNameKey(C.GetDataName(Info.Id)));
        if (M.Data.TryGetCard(Info.Id, out var row)) E.SetLocalizeFunction(_textDesc, () => Localization.GetDesc(row, Math.Max(level, 1), level >= 1));
        else E.SetText(_textDesc, "");

        if (!C.TryGetMysticCardCost(level, out var cost))
        {
            E.SetToggle(_toggleMake, true);
            E.SetToggle(_toggleUp, false);
            return;
        }
        var isPayable = Show(0, new() { Type = CardMold, Id = Info.Id, FreeCount = cost.Mold }, Info.TotalCount.ToInt());
        isPayable &= Show(1, new() { Type = MysticToken, FreeCount = cost.Token }, gameData.MysticToken);
        isPayable &= Show(2, new() { Type = PrismCard, FreeCount = cost.PrismCard }, UserData.Data.PrismCard);
        E.SetToggle(_toggleMake, level == 0);
        E.SetToggle(_toggleUp, isPayable);
    }

    public void OnClickUp()
    {
        if (GameManager.Instance.Game is not { } game) return;
        var result = game.UpMysticCard(Info.Id);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        // The change has told this panel already. The effect may take some frames to load, so it gets what is shown now.
        var (info, level) = (Info, game.GameData.GetCardData(Info.Id).Level);
        if (level == 1) UIManager.Instance.OpenUI<UICardFx>(Folder, Make, fx => fx?.Set(info, null, null));
        else UIManager.Instance.OpenUI<UICardFx>(Folder, Enhance, fx => fx?.Set(info, $"+{level - 2}", $"+{level - 1}"));
        Refresh();
    }

    private bool Show(int index, ElementInfo price, long owned)
    {
        var isThere = price.FreeCount <= owned;
        if (index < _sourceList.Length) _sourceList[index].Set(price, isPreview: !isThere);
        return isThere;
    }
}

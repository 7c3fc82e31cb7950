using Engine;
using BonusInfo = HollowLantern.UpgradeStatus.BonusInfo;

namespace HollowLantern;

/// <summary>Tells where a stat comes from: a line for each source, and what they come to. Fill it when it opens.</summary>
[UIResourcePath("UI/Common", "UIDetail"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed partial class UIDetail : UIPopup
{
    [Field] private DetailView _template = null!;
    [Field] private DetailView _totalBonus = null!;
    [Field] private ToggleComponent? _toggleEmpty;

    /// <summary>Says what the stat is.</summary>
    [Field] private LocalizationText? _textTitle;

    private FlexibleList<DetailView>? _views;

    private DetailView NextLine
    {
        get
        {
            var view = _views!.Next;
            view.Object.SetActive(true);
            return view;
        }
    }

    /// <summary>A status of its own, which remembers each source, for the kinds that count in the running game.</summary>
    private static UpgradeStatus StatusOf(MasterGameModeType gameMode)
    {
        var status = GameManager.Instance.Game is { } game
            ? new UpgradeStatus(gameMode, game.UpgradeStatusContentTypes, game.UpgradeStatusTemporaryTypes, isInfoIncluded: true)
            : new UpgradeStatus(gameMode, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.All, isInfoIncluded: true);
        return status;
    }

    private void Begin()
    {
        _template.Object.SetActive(false);
        _views ??= new(_template, size: 0);
        _views.Begin();
    }

    private void End(MasterUpgradeValueType totalType, LargeNumber total)
    {
        _views!.End();
        _totalBonus.Set(new BonusInfo(MasterElementType.None, 0, 0, Localization.Get("total_bonus"), totalType, total), isTotal: true);
        E.SetToggle(_toggleEmpty, _views.ActiveIndex == 0);
    }

    private void ShowLines(IEnumerable<BonusInfo> lines)
    {
        foreach (var line in lines) NextLine.Set(line, isTotal: false);
    }
}

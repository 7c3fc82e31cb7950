using Engine;
using BonusInfo = HollowLantern.UpgradeStatus.BonusInfo;

namespace HollowLantern;

/// <summary>Tells where a stat comes from: a line for each source, and what they come to. Fill it when it opens.</summary>
[UIResourcePath("UI/Common", "UIDetail"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed partial class UIDetail : UIPopup
{
    /// <summary>The sign of some kinds of sources.</summary>
    public readonly record struct SourceSign(MasterElementType[] Sources, Sprite Sign);

    [Field] private SourceSign[] _signs = [];
    [Field] private DetailView _template = null!;
    [Field] private DetailView _totalBonus = null!;
    [Field] private ToggleComponent? _toggleEmpty;

    /// <summary>Says what the stat is.</summary>
    [Field] private LocalizationText? _textTitle;

    private FlexibleList<DetailView>? _views;

    /// <summary>The source of the last line. The grounds of one source and the next differ.</summary>
    private MasterElementType? _source;
    private bool _hasGround;

    private DetailView NextLine
    {
        get
        {
            var view = _views!.Next;
            view.Object.SetActive(true);
            view.SetSource(null, false);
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
        (_source, _hasGround) = (null, true);
    }

    private void End(MasterUpgradeValueType totalType, LargeNumber total)
    {
        _views!.End();
        _totalBonus.Set(new BonusInfo(MasterElementType.None, 0, 0, Localization.Get("total_bonus"), totalType, total), isTotal: true);
        E.SetToggle(_toggleEmpty, _views.ActiveIndex == 0);
    }

    private void ShowLines(IEnumerable<BonusInfo> lines)
    {
        foreach (var line in lines) ShowLine(line);
    }

    /// <summary>Lines of one source stand together, and the first one has its sign.</summary>
    private DetailView ShowLine(in BonusInfo line)
    {
        var (view, source) = (NextLine, line.Category);
        var isFirst = source != _source;
        if (isFirst) (_source, _hasGround) = (source, !_hasGround);
        view.Set(line, isTotal: false);
        view.SetSource(isFirst ? Array.Find(_signs, sign => sign.Sources.Contains(source)).Sign : null, _hasGround);
        return view;
    }
}

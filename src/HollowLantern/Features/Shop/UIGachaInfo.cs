using Engine;

namespace HollowLantern;

/// <summary>What a draw may give, and how likely each thing is. A draw among them has odds of its own, which open above.</summary>
[UIResourcePath("UI/Shop", "UIGachaInfo"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public sealed class UIGachaInfo : UIPopup
{
    /// <summary>What lies behind the things of a grade.</summary>
    public readonly record struct GradeInfo(MasterStandardGradeType Grade, Sprite? Sprite, Color Color, bool UseGradient, Gradient? Gradient);

    [Field] private LocalizationText? _textTitle, _textAlert;
    [Field] private ScrollPanel _scrollPanel = null!;
    [Field] private GachaInfoView _view = null!;
    [Field] private GradeInfo[] _gradeInfos = [];
    [Field] private ToggleComponent? _togglePage, _togglePagePrev, _togglePageNext;

    private MinMaxInt _pageRange;

    public int Page { get; set; }

    /// <summary>The page was turned: fill the new one.</summary>
    public event Action<UIGachaInfo>? OnPrevPage, OnNextPage;

    /// <summary>Where all is equally likely there is nothing to list: tiles say it.</summary>
    public static void Open(MasterGameModeType gameMode, string gachaId)
    {
        if (C.GetGachaElements(gameMode, gachaId) is { Count: > 1 } things && things.TrueForAll(thing => thing.Weight == things[0].Weight))
            UIManager.Instance.OpenUI<UIEvenChances>(ui => ui?.Set(things.ConvertAll(static thing => thing.Value)));
        else UIManager.Instance.OpenUI<UIGachaInfo>(ui => ui?.Set(gameMode, gachaId));
    }

    public void Set(MasterGameModeType gameMode, string gachaId)
    {
        M.Data.TryGetGacha(row => row.Mode == gameMode && row.Id == gachaId, out var gacha);
        var hasAlert = gacha.ByteBuffer is not null && !string.IsNullOrEmpty(gacha.AlertText);
        if (hasAlert) E.SetTextKey(_textAlert, Localization.GetNameKey(gacha.AlertText));
        E.SetActive(_textAlert, hasAlert);
        Set(C.GetGachaElements(gameMode, gachaId));
    }

    /// <param name="title">An empty one leaves the popup's own.</param>
    public void Set(string? title, string? alert, List<DecWeightValue<ElementInfo>>? elements)
    {
        if (!string.IsNullOrEmpty(title)) E.SetText(_textTitle, title);
        if (!string.IsNullOrEmpty(alert)) E.SetText(_textAlert, alert);
        E.SetActive(_textAlert, !string.IsNullOrEmpty(alert));
        Set(elements);
    }

    public void Set(List<DecWeightValue<ElementInfo>>? elements)
    {
        var lines = new List<GachaInfoView.ViewData>();
        var total = elements?.Sum(static element => element.Weight) ?? 0m;
        foreach (var element in elements ?? [])
        {
            var grade = element.Value.Grade.ToStandard();
            var look = Array.Find(_gradeInfos, info => info.Grade == grade);
            var chance = total > 0m ? element.Weight * 100m / total : 0m;
            lines.Add(new(element.Value, chance, look.Sprite, look.Color, look.UseGradient ? look.Gradient : null));
        }
        _scrollPanel.Show(lines, _view);

        E.SetToggle(_togglePage, _pageRange.Range > 0);
        E.SetToggle(_togglePagePrev, _pageRange.Min < Page);
        E.SetToggle(_togglePageNext, Page < _pageRange.Max);
    }

    /// <summary>Lets the player turn pages, from the next filling on.</summary>
    public void SetPageMode(int page, MinMaxInt pageRange) => (Page, _pageRange) = (page, pageRange);

    public void OnClickPrevPage()
    {
        Page--;
        OnPrevPage.SafeInvoke(this);
    }

    public void OnClickNextPage()
    {
        Page++;
        OnNextPage.SafeInvoke(this);
    }

    protected override void OnClose()
    {
        base.OnClose();
        (OnPrevPage, OnNextPage) = (null, null);
    }
}

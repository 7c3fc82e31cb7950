using Engine;

namespace HollowLantern;

/// <summary>The list of news, and behind it a page for the one that was chosen.</summary>
public sealed class WebNoticePanel : UIComponent, IScrollController, IStepBack
{
    private const int ListPage = 0, DetailPage = 1;

    [Field] private SwipePanel? _swipePanel;
    [Field(IsRequired = true)] private ScrollPanel _scrollPanel = null!;
    [Field(IsRequired = true)] private WebNoticeView _view = null!;
    [Field] private ToggleComponent? _toggleLoading;
    [Field] private WebNoticeView? _detailView;

    /// <summary>On while there is nothing to tell.</summary>
    [Field] private ToggleComponent? _toggleEmpty;

    /// <summary>Boxed once, as the list takes them at every move.</summary>
    private readonly List<object> _dataList = [];
    private bool _isInit;

    /// <summary>The news were fetched with the remote settings, so they are there at once.</summary>
    public void Refresh()
    {
        if (!_isInit)
        {
            _isInit = true;
            _scrollPanel.Controller = this;
            _scrollPanel.OnInitComponent += view => ((WebNoticeView)view).OnSelectBanner += OnSelectBanner;
        }
        Set(PlatformManager.Instance.RemoteConfig.GetNotice());
        E.SetToggle(_toggleLoading, false);
    }

    public void Set(WebNotice[]? notices)
    {
        _dataList.Clear();
        foreach (var notice in notices ?? []) _dataList.Add(notice);
        E.SetToggle(_toggleEmpty, _dataList.Count == 0);
        _scrollPanel.MarkDataUpdated();
    }

    public void OnClickBack() => GoBack();

    public bool GoBack()
    {
        if (!_swipePanel.Exists() || _swipePanel.StartIndex != DetailPage) return false;
        MoveTo(ListPage);
        return true;
    }

    public int GetDataCount() => _dataList.Count;
    public object? GetData(int index) => index >= 0 && index < _dataList.Count ? _dataList[index] : default(WebNotice);
    public ScrollComponent GetTemplate(int index) => _view;

    protected override void OnEnable()
    {
        Refresh();
        MoveTo(ListPage);
    }

    private void OnSelectBanner(WebNoticeView view)
    {
        if (_detailView.Exists()) _detailView.Set(view.Data);
        MoveTo(DetailPage);
    }

    private void MoveTo(int page)
    {
        if (_swipePanel.Exists()) _swipePanel.MoveToIndex(page);
    }
}

using System.Text;
using Engine;

namespace HollowLantern;

/// <summary>Messages that need no screen of their own.</summary>
public partial class UIManager
{
    [Field] private ToastPanel? _toastPanelTemplate, _achievePanelTemplate;
    [Field] private HelpBubble? _helpBubbleTemplate;
    [Field] private TooltipPanel? _tooltipPanelTemplate;

    private Pool<ToastPanel>? _toastPanelPool, _achievePanelPool;
    private ToastPanel? _achievement;
    private Pool<HelpBubble>? _helpBubblePool;
    private Pool<TooltipPanel>? _tooltipPanelPool;

    /// <summary>A short message that goes by itself.</summary>
    public void ShowToast(string message) => ShowToast(_toastPanelPool, message);

    /// <summary>Tells what went wrong.</summary>
    public void ShowToast(ResultCode resultCode) => ShowToast(Localization.GetError(resultCode));

    /// <summary>The same when a service has words of its own for it.</summary>
    public void ShowFailure(ResultCode code, string? message) => ShowToast(string.IsNullOrEmpty(message) ? Localization.GetError(code) : message);
    public void ShowToastTextKey(string key) => ShowToast(Localization.Get(key));

    /// <summary>The same with more of a feast about it. A new one takes the place of the last: several at once would cover the screen.</summary>
    public void ShowAchieve(string message)
    {
        if (_achievement is { IsUsing: true }) _achievement.Show(message);
        else _achievement = ShowToast(_achievePanelPool, message);
    }

    /// <summary>Says something beside a part of a screen until the bubble is hidden.</summary>
    public HelpBubble? ShowHelpBubble(RectTransform? target, DirectionType direction, HelpBubble.ViewData data)
    {
        var bubble = _helpBubblePool?.Next;
        bubble?.Show(target, direction, data);
        return bubble;
    }

    public HelpBubble? ShowHelpBubble(RectTransform? target, DirectionType direction, string message) => ShowHelpBubble(target, direction, new HelpBubble.ViewData { Message = message });
    public HelpBubble? ShowHelpBubble(RectTransform? target, HelpBubble.ViewData data) => ShowHelpBubble(target, DirectionType.Up, data);
    public HelpBubble? ShowHelpBubble(RectTransform? target, string message) => ShowHelpBubble(target, DirectionType.Up, message);

    /// <summary>Explains a part of a screen until the next tap.</summary>
    public void ShowTooltip(RectTransform? target, DirectionType direction, HelpBubble.ViewData data) => _tooltipPanelPool?.Next.Show(target, direction, data);
    public void ShowTooltip(RectTransform? target, DirectionType direction, string message) => ShowTooltip(target, direction, new HelpBubble.ViewData { Message = message });
    public void ShowTooltip(RectTransform? target, HelpBubble.ViewData data) => ShowTooltip(target, DirectionType.Up, data);
    public void ShowTooltip(RectTransform? target, string message) => ShowTooltip(target, DirectionType.Up, message);

    /// <summary>For testers: writes to the log what is open and how the player stands, then opens the sheet for a report.</summary>
    public void ShowReportPanel()
    {
        L.LogAlways(LogCategory.UI, $"[REPORT] Main Camera: {_mainCamera}");
        L.LogAlways(LogCategory.UI, $"[REPORT] UI Camera: {UICamera}");
        foreach (var (type, ui) in _allUIInfos) L.LogAlways(LogCategory.UI, $"[REPORT] {type.Name} {ui}");
        L.LogAlways(LogCategory.UI, $"[REPORT] {UserData.Data}");
        var save = DataUtil.ProcessForWrite(Encoding.UTF8.GetBytes(J.Encode(UserData.Data)), UserData.DataOptions);
        L.LogAlways(LogCategory.UI, "[REPORT] " + Convert.ToBase64String(save));
        ReportSheet.Open(UserData.Data.UserId, () => UICommon.OpenButton1TextKey("notice", "report_result"));
    }

    private void InitMessages()
    {
        _toastPanelPool = PoolOf(_toastPanelTemplate);
        _achievePanelPool = PoolOf(_achievePanelTemplate);
        _helpBubblePool = PoolOf(_helpBubbleTemplate);
        _tooltipPanelPool = PoolOf(_tooltipPanelTemplate);
    }

    private static Pool<T>? PoolOf<T>(T? template) where T : Component, IPoolable
    {
        if (!template.Exists()) return null;
        template.Object.SetActive(false);
        return new(template, static copy => copy.Object.SetActive(false));
    }

    private static ToastPanel? ShowToast(Pool<ToastPanel>? pool, string message)
    {
        if (pool?.Next is not { } toast) return null;
        toast.Show(message);
        toast.Object.MoveLast();
        return toast;
    }
}

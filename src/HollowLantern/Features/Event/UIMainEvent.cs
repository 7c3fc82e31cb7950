using System.Collections;
using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>A festival: its days, pass, tasks and shelves, and the stalls where the points are played away. Each has a template of its own.</summary>
[UIResourcePath("UI/Event", "UIMainEvent"), UIManage(UIInstanceType.Multi, Caching)]
public sealed class UIMainEvent : UIPopup
{
    private const string MainTab = "main";

    [Field] private ToggleGroupComponent? _toggleTab;

    /// <summary>Where the pages of stalls stand. Each is made when it is first seen.</summary>
    [Field] private RectTransform _stalls = null!;

    [Field] private MainEventPanel[] _panels = [];
    [Field] private ToggleComponent? _togglePassActivated;
    [Field] private LocalizationText? _textDeleteDate, _textDeleteRemain;

    /// <summary>How long its bricks still fall. Whoever saw only the day of its deletion would come too late.</summary>
    [Field] private LocalizationText? _textRemain;
    [Field] private ToggleComponent? _toggleClosed;
    [Field] private HelpButton? _helpButton;
    [Field] private PassPanel? _passPanel;
    [Field] private MissionView? _passMissionView;
    [Field] private GeneralMissionPanel? _missionPanel;
    [Field] private ShopPanel? _exchangePanel, _mainShopPanel;
    [Field] private ValueLabel[] _eventPoints = [];
    [Field] private UIElementTarget[] _eventPointTargets = [];
    [Field] private RedDot[] _redDots = [];

    private readonly List<StallKey> _stallKeys = [];
    private readonly List<FestivalPanel> _pages = [];

    public MainEventData? Data { get; private set; }

    /// <summary>The template of a festival. Its id comes from the service, so ask only for those that the master data knows.</summary>
    public static string AssetOf(string id) => "UIMainEvent_" + id;

    /// <param name="rewardResultInfo">What the player was just given for coming today.</param>
    public static StateHandle Open(MainEventData data, RewardResultInfo? rewardResultInfo = null) =>
        UIManager.Instance.OpenUI<UIMainEvent>(null, AssetOf(data.Id!), popup => popup?.Set(data, rewardResultInfo));

    /// <param name="rewardResultInfo">What the player was just given for coming today.</param>
    public void Set(MainEventData? data, RewardResultInfo? rewardResultInfo)
    {
        var isOther = data is not null && !ReferenceEquals(data, Data);
        Data = data;
        foreach (var panel in _panels)
            if (panel.Exists()) panel.Set(data, rewardResultInfo);
        if (rewardResultInfo is not null) E.SetToggle(_toggleTab, MainTab);
        if (isOther && M.Data.TryGetMainEvent(data!.Id, out var master)) SetUp(master, master.Id!);
        Refresh();
    }

    /// <summary>Makes a festival and its stalls before it is opened, a piece in each frame: its first sight is no slower than the later ones.</summary>
    public static IEnumerator MakeReady(string id)
    {
        UIMainEvent? popup = null;
        UIManager.Instance.LoadUI<UIMainEvent>(null, AssetOf(id), ui => popup = ui);
        do yield return null;
        while (UIManager.Instance.IsResourceLoading);
        if (popup.Exists()) yield return popup.MakeStalls();
    }

    /// <summary>Makes the pages of its stalls before somebody waits for them, one in each frame.</summary>
    public IEnumerator MakeStalls()
    {
        foreach (var key in _stallKeys)
        {
            key.MakePage(_stalls);
            yield return null;
        }
    }

    /// <summary>Turns to the first of its games.</summary>
    public void ShowStalls()
    {
        if (_stallKeys.Find(static key => key.IsStall) is { } first) E.SetToggle(_toggleTab, first.Value);
    }

    public void Refresh()
    {
        E.SetToggle(_togglePassActivated, UserData.Data.IsMainEventPassActivated(Data?.Id));
        E.SetToggle(_toggleClosed, Data is null || Data.End.IsOver);
        E.SetActive(_textDeleteDate, Data is not null);
        E.SetActive(_textDeleteRemain, Data is not null);
        if (Data is not null)
        {
            E.SetTextArgument(_textDeleteDate, C.GetFullTimeString((DateTime)Data.Delete));
            E.SetTextArgument(_textDeleteRemain, C.GetTimeMessage(Data.Delete.RemainSecondsInt));
            E.SetText(_textRemain, C.GetTimeRemainMessage(Data.End.RemainSecondsInt));
        }
        if (UIState == UIStateType.Opened && Data?.Delete.IsOver != false && !IsPlaying())
        {
            UIManager.Instance.CloseUI(this);
            MainManager.ReserveLobbyProcess(); // It has the prizes that are left at the stalls.
        }
    }

    protected override void OnLoad()
    {
        base.OnLoad();
        E.SetToggle(_toggleClosed, false);
        Object.GetAllBelow(_stallKeys, includeInactive: true);
        if (_toggleTab.Exists()) _toggleTab.OnValueChanged += ShowStall;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        E.SetToggle(_toggleTab, MainTab);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        UIManager.Instance.OnTimeSeconds += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        UIManager.Instance.OnTimeSeconds -= Refresh;
        base.OnDisable();
    }

    private void SetUp(MasterMainEvent master, string id)
    {
        if (_helpButton.Exists()) _helpButton.Key = "UIHelp_" + id;
        if (_passPanel.Exists()) _passPanel.Set(master.PassMissionId, master.EpicPassMissionId, master.PassRepeatMissionId, id + "_pass");
        if (_passMissionView.Exists()) _passMissionView.MissionId = master.PassMissionId;
        if (_missionPanel.Exists())
        {
            foreach (var group in _missionPanel.GroupInfos)
            {
                var isOpen = string.IsNullOrWhiteSpace(group.UnlockStateId);
                group.GroupId = id + (isOpen ? "_mission" : "_mission_epic");
                if (!isOpen) group.UnlockStateId = id + "_pass";
            }
            _missionPanel.ReloadGroupInfo();
        }
        SetShop(_exchangePanel, id + "_exchange");
        SetShop(_mainShopPanel, id);
        foreach (var label in _eventPoints) label.ElementId = label.ElementId with { Id = master.EventId };
        foreach (var target in _eventPointTargets) target.Info = target.Info with { ElementId = target.Info.ElementId with { Id = master.EventId } };
        foreach (var mark in _redDots) mark.Id = id;
    }

    /// <summary>One that has the shop already is filled when it is seen.</summary>
    private static void SetShop(ShopPanel? panel, string shop)
    {
        if (panel.Exists() && panel.ShopId != shop) panel.ShopId = shop;
    }

    private void ShowStall(string? tab)
    {
        foreach (var key in _stallKeys) key.ShowPage(_stalls, key.Value == tab);
    }

    /// <summary>Somebody is at play, or a prize is on its way to him.</summary>
    private bool IsPlaying()
    {
        _pages.Clear();
        Object.GetAllBelow(_pages, includeInactive: true);
        return ProductView.IsProcessing || _pages.Exists(static page => page.IsPlaying);
    }
}

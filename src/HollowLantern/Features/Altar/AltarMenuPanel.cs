using Engine;
using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>
/// A menu of the altar: the way back, a key for each page, and the page. Pages are made when they are first shown; one that is
/// still closed says at which rank it opens.
/// </summary>
public class AltarMenuPanel : UIPanel
{
    [Field] private AltarWindow.SubMenuType _subMenu;
    [Field] private ToggleGroupComponent _toggleMenu = null!;
    [Field] private RectTransform _contentPivot = null!;
    [Field] private SceneObject _closed = null!;
    [Field] private LocalizationText _textClosed = null!;

    /// <summary>What the top bar shows beside it, unless a page says otherwise.</summary>
    [Field] private DisplayCurrency _currency = DisplayCurrency.Soul;

    private readonly List<AltarPageKey> _keys = [];

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;

    /// <summary>The page that is seen, by the value of its key.</summary>
    public string? Page { get => _toggleMenu.Value; set => _toggleMenu.Value = value; }

    /// <summary>For templates: back to the altar.</summary>
    public void OnClickBack() => Hide();

    /// <summary>The top bar shows souls, unless a page is paid with something else: it says so when it is enabled.</summary>
    public static void SetDisplayCurrency(DisplayCurrency currency)
    {
        if (UIManager.Instance.GetOpenedUI<UILobbyTop>(out var top)) top.SetDisplayCurrency(currency);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.GetAllBelow(_keys, includeInactive: true);
        _toggleMenu.OnValueChanged += _ => ShowPage();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (_subMenu != AltarWindow.SubMenuType.None) AltarWindow.SubMenu = _subMenu;
        SetDisplayCurrency(_currency);
        _save = UserData.Data;
        _save.OnUnlockedContentsChanged += ShowPage;
        ShowPage();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _save.OnUnlockedContentsChanged -= ShowPage;
    }

    protected override void OnBeginHide()
    {
        base.OnBeginHide();
        if (_subMenu != AltarWindow.SubMenuType.None) AltarWindow.SubMenu = AltarWindow.SubMenuType.None;
        SetDisplayCurrency(DisplayCurrency.Soul);
    }

    private void ShowPage()
    {
        if (string.IsNullOrEmpty(Page) && _keys.Count > 0) _toggleMenu.SetValueWithoutNotify(_keys[0].Value);
        AltarPageKey? chosen = null;
        foreach (var key in _keys)
        {
            if (key.Value == Page) chosen = key;
            else key.HidePage();
        }
        if (chosen is null) return;
        _closed.SetActive(!chosen.IsOpen);
        if (chosen.IsOpen) chosen.ShowPage(_contentPivot);
        else
        {
            chosen.HidePage();
            E.SetTextKey(_textClosed, "need_achieve_rank", C.GetRankNumberNameWithoutPostfix(C.GetContentsRank(chosen.Contents)));
        }
    }
}

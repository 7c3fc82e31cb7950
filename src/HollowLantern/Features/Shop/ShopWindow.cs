using Engine;

namespace HollowLantern;

/// <summary>The shop, a tab of the lobby: one long page with the stall of the card draw, and shelves on two tabs.</summary>
public sealed class ShopWindow : LobbyWindow
{
    private const string Special = "special", Normal = "normal";

    /// <summary>What stays free above a shelf that the page has scrolled to.</summary>
    private const float Margin = 15f;

    [Field] private ScrollView _scrollRect = null!;
    [Field] private ToggleGroupComponent _toggleTab = null!;
    [Field] private ToggleGroupComponent? _toggleSpecial;
    [Field] private UIPanel? _prismShop;
    [Field] private MembershipPanel? _membershipPanel;
    [Field] private RectTransform? _gemShopPanel, _spellBookShopPanel;
    [Field] private FromToCurve _scrollCurve = FromToCurve.Default with { Duration = 0.4f };

    /// <summary>The save that it listens to.</summary>
    private UserData _data = null!;

    public override UILobbyTop.DisplayCurrencyType DisplayCurrencyType =>
        _prismShop is { State: UIPanel.StateType.Showing or UIPanel.StateType.Shown } ? UILobbyTop.DisplayCurrencyType.PrismKey : UILobbyTop.DisplayCurrencyType.Mileage;

    public override void SetTab(string key) => _toggleTab.Value = key;

    public override void MoveTo(MasterElementType goods)
    {
        if (goods == MasterElementType.SpellBook) MoveToSpellBookShop();
        else MoveToGemShop();
    }

    /// <summary>The back key puts the prism shop away first.</summary>
    public override bool GoBack()
    {
        if (_prismShop is not { State: UIPanel.StateType.Showing or UIPanel.StateType.Shown }) return base.GoBack();
        _prismShop.Hide();
        return true;
    }

    public void MoveToGemShop() => MoveTo(_gemShopPanel);
    public void MoveToSpellBookShop() => MoveTo(_spellBookShopPanel);

    /// <summary>Who has the first two memberships needs no more advice.</summary>
    public void Refresh()
    {
        var data = UserData.Data;
        var isShown = (data.GetStateValue(UserState.Membership_Ads) == 0 || data.GetStateValue(UserState.Membership_Booster) == 0) && data.IsUnlockedContents(ContentsType.SaleShop);
        E.SetActive(_membershipPanel, isShown);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _toggleTab.Value = Special;
        E.SetToggle(_toggleSpecial, Special);
        if (!_prismShop.Exists()) return;
        _prismShop.HideImmediately();
        _prismShop.OnStateChanged += OnPrismShopStateChanged;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _data = UserData.Data;
        _data.OnMembershipStateChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _data.OnMembershipStateChanged -= Refresh;
    }

    private void OnPrismShopStateChanged(UIPanel.StateType state)
    {
        if (UIManager.Instance.GetOpenedUI<UILobbyTop>(out var top)) top.SetDisplayCurrency(DisplayCurrencyType);
    }

    private void MoveTo(RectTransform? shelf)
    {
        if (!shelf.Exists() || _scrollRect.Content is not { } page) return;
        SetTab(Normal);
        _scrollRect.StopMovement();
        page.Object.Get<VerticalLayout>()?.RefreshLayout(); // The shelves of this tab may never have stood yet.
        var end = page.Size.Y - (_scrollRect.Viewport.OrNull() ?? _scrollRect.Rect!).Size.Y;
        var way = _scrollCurve with { From = page.AnchoredPosition.Y, To = Math.Min(-Margin - shelf.AnchoredPosition.Y, end) };
        Main.StartSafeCoroutine(way.UnscaledRoutine(y =>
        {
            if (page.Exists()) page.AnchoredPosition = page.AnchoredPosition with { Y = y };
        }));
    }
}

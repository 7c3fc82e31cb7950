using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The lobby's upper edge: the player, what the open tab lives on, gems and the menu.</summary>
[UIResourcePath("UI/Lobby", "UILobbyTop"), UIManage(UIInstanceType.Single, Caching)]
public sealed partial class UILobbyTop : UIBase
{
    /// <summary>The gems, less those that still fly here.</summary>
    [Field] private ValueLabel? _textGem;
    [Field(IsRequired = true)] private ExtraMenuPanel _extraMenuPanel = null!;

    private const float ShopDelay = 0.1f;

    private UILayerType _layer;
    private bool _isExtraPanelOpened;

    public void Refresh()
    {
        RefreshGem();
        RefreshDisplayCurrency();
    }

    public void RefreshGem() => _textGem.OrNull()?.Refresh(isImmediately: false);

    public void OnClickProfile() => OpenProfile();

    public static void OpenProfile() => UIManager.Instance.OpenUI<UIProfile>(ui =>
    {
        if (!ui.Exists()) return;
        ui.Set(UIProfile.PageType.Edit, canEdit: true);
        ui.SetInfo(UserData.Data.UserId);
    });

    public void OnClickGem() => OpenShop(MasterElementType.Gem);
    public void OnClickSpellBook() => OpenShop(MasterElementType.SpellBook);

    public void OnClickExtraMenu()
    {
        if (!GameManager.Instance.IsLaunching) _extraMenuPanel.Toggle();
    }

    /// <summary>To the shelf that sells it, once the shop has come.</summary>
    private static void OpenShop(MasterElementType goods)
    {
        if (GameManager.Instance.IsLaunching || GameManager.Instance.Game is not { UILayout.NoBottomMenu: false } || !UserData.Data.IsUnlockedContents(ContentsType.Shop)
            || !UIManager.Instance.GetOpenedUI<UILobby>(out var lobby)) return;
        lobby.OpenMenu(LobbyWindow.MenuType.Shop, isImmediately: false);
        Main.DelayedCall(ShopDelay, () =>
        {
            if (lobby.Exists() && lobby.CurrentWindow is { Menu: LobbyWindow.MenuType.Shop } shop) shop.MoveTo(goods);
        });
    }

    protected override void OnLoad()
    {
        base.OnLoad();
        _layer = LayerType;
        _extraMenuPanel.OnStateChanged += OnExtraPanelStateChanged;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        _extraMenuPanel.HideImmediately();
        Refresh();
    }

    protected override bool OnBackKey()
    {
        if (!IsInteractable || GameManager.Instance.IsLaunching || !_isExtraPanelOpened) return false;
        _extraMenuPanel.Hide();
        return true;
    }

    /// <summary>The open menu hangs before the lobby.</summary>
    private void OnExtraPanelStateChanged(TweenController.StateType state)
    {
        var isOpened = state is TweenController.StateType.Showing or TweenController.StateType.Shown;
        if (isOpened == _isExtraPanelOpened) return;
        _isExtraPanelOpened = isOpened;
        LayerType = isOpened ? UILayerType.Overlay : _layer;
        if (isOpened) MoveFront();
        else MoveBack();
    }
}

using Engine;
using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>A place on the shelf of the dimensions: pages with a tab each, and a notice, once, when there is more of it.</summary>
public class DimensionPanel : GameContentsUIPanel, ICovered, IStepBack
{
    [Field] private ToggleGroupComponent _toggleTab = null!;
    [Field] private UIPanel? _expansionPanel;

    /// <summary>What opens late, and where the save keeps that the player has heard of it.</summary>
    [Field] private ContentsType _expansion;
    [Field] private long _expansionStateId;

    /// <summary>The notice lies over the pages: other news wait.</summary>
    public bool IsCovered => _expansionPanel.Exists() && _expansionPanel.State is StateType.Showing or StateType.Shown;

    private bool IsExpansionSeen => UserData.Data.GetNumberStateValue(_expansionStateId) > 0;

    /// <summary>For templates: back to the shelf.</summary>
    public void OnClickBack() => Hide();

    /// <summary>The way back reads the notice first.</summary>
    public bool GoBack()
    {
        if (!IsCovered || State is not (StateType.Showing or StateType.Shown)) return false;
        OnClickExpansion();
        return true;
    }

    public void OnClickExpansion()
    {
        if (IsExpansionSeen) return;
        UserData.Data.SetNumberState(_expansionStateId, 1);
        if (_expansionPanel.Exists()) _expansionPanel.Hide();
    }

    /// <summary>What the top bar counts on a page.</summary>
    protected virtual DisplayCurrency CurrencyOf(string page) => DisplayCurrency.DStone;

    protected override void OnCreate()
    {
        base.OnCreate();
        _toggleTab.OnValueChanged += _ => Refresh(Game);
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnUnlockedContentsChanged -= OnUnlockedContentsChanged;
        if (isOn) save.OnUnlockedContentsChanged += OnUnlockedContentsChanged;
    }

    protected override void OnBeginHide()
    {
        base.OnBeginHide();
        ShowCurrency(DisplayCurrency.DStone);
    }

    protected override void Refresh(Game? game)
    {
        if (game is not null) ShowCurrency(CurrencyOf(_toggleTab.Value ?? ""));
        base.Refresh(game);
        if (_expansionPanel.Exists()) _expansionPanel.Set(UserData.Data.IsUnlockedContents(_expansion) && !IsExpansionSeen, isImmediately: true);
    }

    private static void ShowCurrency(DisplayCurrency currency) => AltarMenuPanel.SetDisplayCurrency(currency);

    private void OnUnlockedContentsChanged() => Refresh(Game);
}

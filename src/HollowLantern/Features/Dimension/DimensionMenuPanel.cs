using Engine;
using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>The shelf with the places of other dimensions. Three of them are machines that are opened once, for good.</summary>
public sealed class DimensionMenuPanel : AltarMenuPanel
{
    [Field] private RectTransform _contentPivot = null!, _menuPanel = null!;
    [Field(IsRequired = true)] private Template? _gateTemplate, _oracleTemplate, _nexusTemplate, _warframeTemplate, _ragnarokTemplate;
    [Field] private ToggleComponent _toggleOracleActivated = null!, _toggleNexusActivated = null!, _toggleRagnarokActivated = null!;

    /// <summary>Off while the machine has nothing to burn: that is seen from the shelf.</summary>
    [Field] private ToggleComponent? _toggleOracleBurning, _toggleRagnarokBurning;

    /// <summary>A machine was opened for good.</summary>
    [Field] private WiredEvent _onUnveiled;

    private readonly List<UIPanel> _places = [];
    private UIPanel _gate = null!, _oracle = null!, _nexus = null!, _warframe = null!, _ragnarok = null!;

    /// <summary>Whichever mode runs, the machines stand in the main one.</summary>
    private static UserData.IReadOnlyGameData MainGame => UserData.Data.MainGame;

    public void OnClickMain() => _gate.Show();
    public void OnClickWarframe() => _warframe.Show();

    public void OnClickOracle()
    {
        if (MainGame.IsOracleActivated) _oracle.Show();
        else AskToActivate("UIMessage_oracle", static game => game.ActivateOracle(), OnClickOracle);
    }

    public void OnClickNexus()
    {
        if (MainGame.IsNexusActivated) _nexus.Show();
        else AskToActivate("UIMessage_nexus", static game => game.ActivateNexus(), OnClickNexus);
    }

    public void OnClickRagnarok()
    {
        if (MainGame.IsRagnarokActivated) _ragnarok.Show();
        else AskToActivate("UIMessage_ragnarok", static game => game.ActivateRagnarok(), OnClickRagnarok);
    }

    /// <summary>From a place back to the shelf, unless something is open in it.</summary>
    public override bool GoBack()
    {
        if (base.GoBack()) return true;
        if (_places.Find(IsOpen) is not { } place) return false;
        place.Hide();
        return true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _gate = Add(_gateTemplate!);
        _oracle = Add(_oracleTemplate!);
        _nexus = Add(_nexusTemplate!);
        _warframe = Add(_warframeTemplate!);
        _ragnarok = Add(_ragnarokTemplate!);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetDisplayCurrency(DisplayCurrency.DStone);
        Get<StateSetter>()?.SetState(1);
        Refresh();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_menuPanel.Object.IsActive) ShowFires();
    }

    private static bool IsOpen(UIPanel place) => place.State is StateType.Showing or StateType.Shown;

    private UIPanel Add(Template template)
    {
        var place = Scene.Instantiate(template, _contentPivot.Object).Get<UIPanel>()!;
        place.HideImmediately();
        GetAbove<UIBase>()?.Reordering(place.Transform, true);
        place.OnStateChanged += _ => Refresh();
        _places.Add(place);
        return place;
    }

    private void Refresh()
    {
        _menuPanel.Object.SetActive(!_places.Exists(IsOpen));
        E.SetToggle(_toggleOracleActivated, MainGame.IsOracleActivated);
        E.SetToggle(_toggleNexusActivated, MainGame.IsNexusActivated);
        E.SetToggle(_toggleRagnarokActivated, MainGame.IsRagnarokActivated);
        ShowFires();
    }

    private void ShowFires()
    {
        E.SetToggle(_toggleOracleBurning, MainGame.BlessingTimeSeconds > 0.0);
        E.SetToggle(_toggleRagnarokBurning, MainGame.RuneIncineration > 0);
    }

    private void AskToActivate(string asset, Func<Game, ResultCode> activate, Action open)
    {
        if (GameManager.Instance.Game is null) return;
        UIManager.Instance.OpenUI<UIContentActive>("UI/Dimension", asset, message =>
        {
            if (message.Exists()) message.OnActiveContent += Activate;
        });

        void Activate()
        {
            if (!this.Exists() || GameManager.Instance.Game is not { } game) return;
            var result = activate(game);
            if (result != ResultCode.Success)
            {
                UIManager.Instance.ShowToast(result);
                return;
            }
            open();
            Refresh();
            _onUnveiled.Invoke();
        }
    }
}

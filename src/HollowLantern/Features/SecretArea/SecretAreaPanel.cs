using Engine;

namespace HollowLantern;

/// <summary>The secret area: its key of each content shows whether the player has seen the second half of it.</summary>
public sealed class SecretAreaPanel : GameContentsUI
{
    [Field] private ToggleGroupComponent _toggleTab = null!;
    [Field] private ToggleComponent? _toggleOmega, _toggleDimensionExploration, _toggleRuler;

    protected override void OnCreate()
    {
        base.OnCreate();
        _toggleTab.Value = "sigma";
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        AltarMenuPanel.SetDisplayCurrency(UILobbyTop.DisplayCurrencyType.Tachyon);
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnNumberStateChanged -= OnNumberStateChanged;
        if (isOn) save.OnNumberStateChanged += OnNumberStateChanged;
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        E.SetToggle(_toggleOmega, UserData.Data.GetNumberStateValue(UserState.Content_Omega) > 0);
        E.SetToggle(_toggleDimensionExploration, UserData.Data.GetNumberStateValue(UserState.Content_DimensionExploration) > 0);
        E.SetToggle(_toggleRuler, UserData.Data.GetNumberStateValue(UserState.Content_Ruler) > 0);
    }

    private void OnNumberStateChanged(long key)
    {
        if (key is UserState.Content_Omega or UserState.Content_DimensionExploration or UserState.Content_Ruler) Refresh(Game);
    }
}

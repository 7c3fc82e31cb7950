using Engine;

namespace HollowLantern;

/// <summary>How much damage the player does in a second, and the key to each weapon's share of it.</summary>
public sealed class LobbySubGamePanel : GameContentsUI
{
    [Field] private AnimatingLabel? _textDps;
    [Field] private DealPanel? _dealPanel;

    private UIManager _screens = null!;

    /// <summary>The shares begin at zero each time.</summary>
    public void OnClickDealPanel()
    {
        if (Game is { } game) game.ClearWeaponDeal();
        if (_dealPanel.Exists()) _dealPanel.Toggle();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (_dealPanel.Exists()) _dealPanel.HideImmediately();
        _screens = UIManager.Instance;
        _screens.OnTimeSeconds += Refresh;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _screens.OnTimeSeconds -= Refresh;
    }

    protected override void Refresh(Game? game)
    {
        var isOther = game != Game; // What another game dealt is not where this one begins.
        base.Refresh(game);
        if (_textDps.Exists()) _textDps.Set(game?.Dps ?? LargeNumber.Zero, isOther);
    }

    private void Refresh() => Refresh(Game);
}

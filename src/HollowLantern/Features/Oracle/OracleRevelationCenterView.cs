using Engine;

namespace HollowLantern;

/// <summary>The light from which all revelations come, and how much of it they make.</summary>
public sealed class OracleRevelationCenterView : TreeNodeView
{
    [Field] private LocalizationText? _textAmount;

    public void Set(Game? game)
    {
        if (game is null) return;
        Expression.RevelationLightCreationAmount(game.GameData.RevelationUpgradeTotalLevel, game.UpgradeStatus, out var amount);
        E.SetText(_textAmount, "+" + amount.Display(appendFloatingPointForSmallNumber: true));
    }
}

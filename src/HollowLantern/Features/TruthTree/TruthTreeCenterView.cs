using Engine;

namespace HollowLantern;

/// <summary>The heart of the tree tells when the next ether comes, and how much.</summary>
public sealed class TruthTreeCenterView : TreeNodeView
{
    [Field] private LocalizationText? _textAmount, _textRemainTime;

    public void Set(Game? game)
    {
        if (game is null) return;
        E.SetText(_textAmount, $"+{C.GetShortNumberString(Expression.EtherCreationAmount(game.GameData.TruthTreeUpgrades.Count + 1, game.UpgradeStatus))}");
        var seconds = Math.Max(0.0, Math.Ceiling((game.GameData.TruthTreeEtherCreationTimestamp - Timestamp.Now).TotalSeconds));
        E.SetText(_textRemainTime, C.GetTimeDigit(seconds, C.TimeUnit.Hours, C.TimeUnit.Seconds, C.TimeUnit.Seconds));
    }
}

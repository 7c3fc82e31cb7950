using Engine;
using static MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>The way to the bag: what it lists flies here, unless a counter shows it.</summary>
public sealed class BagTarget : Component
{
    private static readonly MasterElementType[] Listed =
    [
        PrismKey, Gem, SpellBook, BoosterPoint, Mileage, PrismCard, CardTicket, PrismTicket, ChallengeExTicket, ChallengeTicket, Rune, MagicClock, Map, PrismCrystal, PrismStone,
        Blessing, ExStar, RuinShard, RuinStone, DShard, DStar, Gold, Power, Soul, SciencePoint, Ether, TruthCrystal, Tachyon, DStone, EventCoin, EventPoint,
    ];

    private UIManager _manager = null!;

    protected override void OnEnable()
    {
        _manager = UIManager.Instance;
        foreach (var type in Listed) _manager.RegisterElementTarget(new(new() { Type = type }, Transform), isLast: true);
    }

    protected override void OnDisable()
    {
        foreach (var type in Listed) _manager.UnregisterElementTarget(new(new() { Type = type }, Transform));
    }
}

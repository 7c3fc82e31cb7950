/*
 * Checks how C.GetGachaElements builds a weighted pool from a gacha's rows, with or without regard
 * to a player's cards. A card counts as complete at its highest level or once enough copies are
 * owned to reach it; its weight then moves to an alternative reward.
 */
using static MasterData.MasterElementType;

namespace HollowLantern.Tests.Data.Elements;

public class GachaTests
{
    /// <summary>
    /// Fifteen copies are just enough from level 17, as the steps cost 5 + 10.
    /// </summary>
    private static readonly UserData.CardData Highest = new() { Id = 6001, Level = 20 }, Enough = new() { Id = 6002, Level = 17, Count = 15 };

    private static (MasterElementType, int, decimal)[] Pool(UserData.IReadOnlyGameData player, string gacha) =>
        [.. C.GetGachaElements(player, gacha)!.Select(entry => (entry.Value.Type, entry.Value.Id, entry.Weight))];

    [Fact]
    public void Complete_cards_leave_their_share_to_the_alternative()
    {
        // With 14 copies, one short, the card keeps its place and weight.
        Assert.Equal([(Card, 6001, 10m), (Card, 6002, 10m), (Card, 6003, 10m), (Card, 6004, 10m)],
            Pool(PlayerProgress.With(cards: [new() { Id = 6002, Level = 17, Count = 14 }]), "cards"));

        var pool = C.GetGachaElements(PlayerProgress.With(cards: [Highest, Enough]), "cards")!;
        // Two complete cards leave 10 + 10 = 20 to a single gem entry at the end, so the total
        // stays 40.
        Assert.Equal([(6003, 10m), (6004, 10m), (0, 20m)], pool.Select(entry => (entry.Value.Id, entry.Weight)));
        Assert.Equal(new() { Type = Gem, FreeCount = 5 }, pool[^1].Value);
        Assert.Equal(MasterExtendedGradeType.Epic, pool[0].Value.Grade);
    }

    /// <summary>
    /// Two family members get 0.5 each. Item 8002 is also listed by itself, and that entry is not
    /// merged with its share.
    /// </summary>
    [Fact]
    public void Families_share_their_chance_and_unknown_things_add_nothing() =>
        Assert.Equal([(ConsumableItem, 8001, 0.5m), (ConsumableItem, 8002, 0.5m), (ConsumableItem, 8002, 5m), (CardMold, 6007, 7m), (Gold, 0, 0.1m)],
            Pool(PlayerProgress.With(), "mixed"));

    [Fact]
    public void Pools_are_appended()
    {
        var pool = C.GetGachaElements(MasterGameModeType.Main, "cards");
        // Entries go into the list passed in: 4 cards + 5 mixed = 9.
        Assert.Same(pool, C.GetGachaElements(MasterGameModeType.Main, "mixed", pool));
        Assert.Equal(9, pool!.Count);
        // An unknown gacha without a list gives null, not an empty pool.
        Assert.Null(C.GetGachaElements(MasterGameModeType.DivineBeast, "cards"));
        Assert.Same(pool, C.GetGachaElements(null, "cards", pool));
    }
}

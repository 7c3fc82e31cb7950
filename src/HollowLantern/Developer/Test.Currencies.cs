/*
 * Hands out currencies, one command for each, in amounts that are fixed in the code. Those of the
 * account go straight to Data; those of the mode go through Mode, which passes on the data of the
 * mode being played; gold and power go through Running and so need a running game. Commands that
 * give a result return what the changing method answers, so a refusal can be seen. The loops over
 * beasts, challenges and events drop those answers and return nothing.
 */
namespace HollowLantern;

public static partial class Test
{
    // Of the account.
    [Command("9 000 000 free gems")] public static object Currency_Gem() => Data.AddGem(0, 9_000_000);
    /// <summary>
    /// The amount is the second argument, for free keys; the first stays 0, as it does for gems.
    /// </summary>
    [Command("90 000 free prism keys")] public static object Currency_PrismKey() => Data.AddPrismKey(0, 90_000);
    [Command("9 000 000 mileage")] public static object Currency_Mileage() => Data.Shop.ModifyMileage(9_000_000);
    [Command("90 000 prism cards")] public static object Currency_PrismCard() => Data.ModifyPrismCard(90_000);
    [Command("90 000 prism tickets")] public static object Currency_PrismTicket() => Data.ModifyPrismTicket(90_000);
    [Command("90 000 000 runes")] public static object Currency_Rune() => Data.ModifyRune(90_000_000);
    [Command("90 000 blessings")] public static object Currency_Blessing() => Data.ModifyBlessing(90_000);
    [Command("90 000 stars to exceed beasts with")] public static object Currency_ExStar() => Data.ModifyExStar(90_000);
    [Command("90 000 ruin shards")] public static object Currency_RuinShard() => Data.ModifyRuinShard(90_000);
    [Command("90 000 ruin stones")] public static object Currency_RuinStone() => Data.ModifyRuinStone(90_000);
    [Command("90 000 dimension shards")] public static object Currency_DShard() => Data.ModifyDShard(90_000);
    [Command("90 000 dimension stars")] public static object Currency_DStar() => Data.ModifyDStar(90_000);
    [Command("90 000 event coins")] public static object Currency_EventCoin() => Data.ModifyEventCoin(90_000);
    [Command("90 000 tickets to exchange for challenges")] public static object Currency_ChallengeExchangeTicket() => Data.ModifyChallengeExTicket(90_000);
    /// <summary>
    /// One method serves both kinds, and the flag picks which: true gives gold clocks, false the
    /// others. Maps work the same way.
    /// </summary>
    [Command("90 000 magic clocks of a kind")] public static object Currency_MagicClock(bool isGold) => Data.ModifyMagicClock(isGold, 90_000);
    [Command("90 000 maps of a kind")] public static object Currency_Map(bool isGold) => Data.ModifyMap(isGold, 90_000);
    /// <summary>
    /// Takes the number of an event, not its text id. The command of the same name without
    /// arguments calls this one for each live event that it finds.
    /// </summary>
    [Command("10 000 points of an event")] public static object Currency_EventPoint(int eventId) => Data.ModifyEventPoint(eventId, 10_000);

    [Command("9000 trace pieces of every divine beast")]
    public static void Currency_TracePiece()
    {
        // Walks the master list, so beasts that the player doesn't own get their pieces, too, and
        // a beast added to the tables is covered without a change here.
        foreach (var beast in M.Data.DivineBeastList) Data.ModifyDivineBeastTracePiece(beast.Id, 9000);
    }

    [Command("90 000 tickets of every challenge")]
    public static void Currency_ChallengeTicket()
    {
        // Goes by the values of the enum, so a new challenge type gets its tickets without a
        // change here.
        foreach (var mode in Enum.GetValues<MasterChallengeModeType>()) Data.ModifyChallengeTicket(mode, 90_000);
    }

    [Command("10 000 points of every main event that is live")]
    public static void Currency_EventPoint()
    {
        // Before any event data has been fetched or set, the set is null; it then counts as empty
        // and the command does nothing.
        foreach (var live in PlatformManager.Instance.RemoteConfig.MainEventDataSet?.Elements ?? [])
        {
            // The remote data names events by text, while points are booked by number, so the row
            // has to translate. An event that the tables don't know is passed over, and the others
            // still get theirs.
            if (M.Data.TryGetMainEvent(live.Id, out var row)) Currency_EventPoint(row.EventId);
        }
    }

    // Of the mode being played.
    [Command("9 000 000 spell books")] public static object Currency_SpellBook() => Mode(data => data.ModifySpellBook(9_000_000));
    /// <summary>
    /// This literal is beyond the range of an int, so it is a long; the method's parameter has to
    /// stay wide enough for it.
    /// </summary>
    [Command("9 000 000 000 ether")] public static object Currency_Ether() => Mode(data => data.ModifyEther(9_000_000_000));
    [Command("900 000 prism crystals")] public static object Currency_PrismCrystal() => Mode(data => data.ModifyPrismCrystal(900_000));
    [Command("900 000 truth crystals")] public static object Currency_TruthCrystal() => Mode(data => data.ModifyTruthCrystal(900_000));
    [Command("900 000 truth stones")] public static object Currency_TruthStone() => Mode(data => data.ModifyTruthStone(900_000));
    [Command("90 000 prism stones")] public static object Currency_PrismStone() => Mode(data => data.ModifyPrismStone(90_000));
    [Command("90 000 mystic tokens")] public static object Currency_MysticToken() => Mode(data => data.ModifyMysticToken(90_000));
    [Command("900 truth seeds")] public static object Currency_TruthSeed() => Mode(data => data.ModifyTruthSeed(900));
    /// <summary>
    /// Gives tickets of the one type named; for another type the command has to be called again.
    /// </summary>
    [Command("90 000 card tickets of a kind")] public static object Currency_CardTicket(MasterGachaTicketType type) => Mode(data => data.ModifyCardTicket(type, 90_000));

    // As much as anybody can need: 9 and so many thousands after it.
    [Command("gold without end")] public static object Currency_Gold() => Running(game => game.AddGold(new(9, 300)));
    /// <summary>
    /// Belongs to the running game like gold, so without one it answers "No game is running." and
    /// changes nothing.
    /// </summary>
    [Command("power without end")] public static object Currency_Power() => Running(game => game.AddPower(new(9, 300)));
    /// <summary>
    /// From here on the currencies lie in the mode's data, not in the game object, so they go
    /// through Mode. The second number sets the size and differs by currency: 500 for soul, 100 for
    /// science points and dimension stones, 50 for the rest.
    /// </summary>
    [Command("soul without end")] public static object Currency_Soul() => Mode(data => data.ModifySoul(new(9, 500)));
    [Command("science points without end")] public static object Currency_SciencePoint() => Mode(data => data.ModifySciencePoint(new(9, 100)));
    [Command("dimension stones without end")] public static object Currency_DStone() => Mode(data => data.ModifyDStone(new(9, 100)));
    [Command("tachyons without end")] public static object Currency_Tachyon() => Mode(data => data.ModifyTachyon(new(9, 50)));
    [Command("blessing energy without end")] public static object Currency_BlessingEnergy() => Mode(data => data.ModifyBlessingEnergy(new(9, 50)));
    [Command("miracle crystals without end")] public static object Currency_MiracleCrystal() => Mode(data => data.ModifyMiracleCrystal(new(9, 50)));
    [Command("revelation light without end")] public static object Currency_RevelationLight() => Mode(data => data.ModifyRevelationLight(new(9, 50)));
    [Command("destiny energy without end")] public static object Currency_DestinyEnergy() => Mode(data => data.ModifyDestinyEnergy(new(9, 50)));
    [Command("quantum points without end")] public static object Currency_QuantumPoint() => Mode(data => data.ModifyQuantumPoint(new(9, 50)));
    [Command("time crystals without end")] public static object Currency_TCrystal() => Mode(data => data.ModifyTCrystal(new(9, 50)));
    [Command("ash without end")] public static object Currency_Ash() => Mode(data => data.ModifyAsh(new(9, 50)));
}

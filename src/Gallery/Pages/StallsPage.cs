/*
 * Shows one stall at a time: its page on _stage and a key for each ending in _ends. OnCreate
 * prepares the test save and makes a tab per stall; Begin shows the first once the monetization
 * manager is ready. Show sets _shown, from which Record finds the festival's data, and then
 * rebuilds page and keys. A play either writes the wished state into the record or calls Seek,
 * which leaves UserData.Rand at a fitting beginning, and then sets off the panel. Nothing may draw
 * from Rand between those two steps.
 */
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>The stalls of all festivals, with a key for each way in which a play can end. It seeks a beginning of chance that ends so, and plays.</summary>
public sealed partial class StallsPage : PlaygroundPage
{
    private const string Kites = "ev_main_kites", Lanterns = "ev_main_lanterns", Harvest = "ev_main_harvest", Snow = "ev_main_snow";

    /// <summary>A stall: where its record is, its page, and what can come of a play.</summary>
    private sealed record Stall(string Sign, string Festival, string Page, params (string Name, Action<StallsPage> Play)[] Ends);

    private static readonly Stall[] Stalls =
    [
        new("dice5", Kites, "Board/Board", ("Walk", page => page.Part<BoardPanel>().Process(2)), ("Six", page => page.Part<BoardPanel>().Process(6)), ("Bonus", page =>
        {
            var board = page.Record.BoardGame!;
            board.SetPosition(18);
            board.SetStack(9);
            page.Part<BoardPanel>().Process(4);
        })),
        new("view_grid", Kites, "Table/Table", ("Row", page => page.Buy()), ("Full", page =>
        {
            while (!page.Record.RewardTable!.IsFull) page.Record.RewardTable.Create(Kites + "_table");
            // The loop wrote to the record without the panel, so the panel has to be told to read
            // it again.
            page.Part<MiniGamePanel>().Refresh();
        })),
        new("hammer", Lanterns, "Smash/Smash", ("One", page => page.Smash(1)), ("Three", page => page.Smash(3)), ("All ten", page => page.Smash(10)), ("Bonus", page =>
        {
            page.Record.Smash!.SetStack(29);
            page.Smash(1);
        })),
        new("anvil", Harvest, "Smith/Smith", ("Forge", page => page.Forge(isGolden: false)), ("Golden", page => page.Forge(isGolden: true)), ("Holds", page => page.Strike(holds: true)), ("Breaks", page => page.Strike(holds: false))),
        new("pickaxe", Harvest, "Miner/Miner", ("Bury", page => page.Bury(isDouble: false)), ("Double", page => page.Bury(isDouble: true)), ("Full", page =>
        {
            // The call in the condition does the work: it creates until the answer is anything but
            // Success.
            while (page.Record.Miner!.Create(new(-262, 262), new(-235, 235), Harvest + "_miner", out _) == ResultCode.Success) { }
            page.Part<MiniGamePanel>().Refresh();
        }), ("Dig", page => page.Buy())),
        new("ferris_wheel", Harvest, "Wheel/Wheel", ("Usual", page => page.Spin(0)), ("Great", page => page.Spin(9))),
        new("snowflake", Snow, "Treasure/Treasure", ("Step", page => page.Buy()), ("Last square", page =>
        {
            page.Record.TreasureHunt!.SetPosition(new(2, 2));
            page.Record.TreasureHunt.SetMove(1);
            page.Part<TreasureHuntPanel>().RevealAll();
        }), ("Bonus", page =>
        {
            page.Record.TreasureHunt!.SetStack(9);
            page.Buy();
        })),
        new("candle", Snow, "BuffBox/BuffBox", ("Hour", page => page.Burn(1)), ("Half a day", page => page.Burn(12)), ("Highest", page =>
        {
            // Levels up until the record refuses, whatever the highest level is.
            while (page.Record.BuffBox!.LevelUp(1) == ResultCode.Success) { }
            page.Part<BuffBoxPanel>().Refresh();
        }), ("Over", _ => MainManager.Instance.LiveMainEvents = [])),
        .. StallsOfSkill,
    ];

    [Field] private RectTransform _tabs = null!, _stage = null!, _ends = null!;

    private Stall _shown = Stalls[0];

    /// <summary>
    /// Looked up at each use, so it follows _shown. Stalls of the same festival share one record:
    /// what is set at "dice5" is still there at "view_grid".
    /// </summary>
    private UserEvent.MainEvent Record => UserData.Data.Event.GetOrCreateMainEvent(_shown.Festival);

    public static void Build(SceneObject root) => root.Open("Gallery/Stalls");

    protected override void OnCreate()
    {
        // Swaps in the test save, which has to be there before the points below are given out.
        base.OnCreate();
        UserData.Data.Ready();
        foreach (var row in M.Data.MainEventList) UserData.Data.ModifyEventPoint(row.EventId, 100_000);
        foreach (var stall in Stalls)
        {
            // The loop variable is new in each round, so each key keeps its own stall.
            var key = AddKey("Gallery/StallSign", _tabs, () => Show(stall));
            key.Children[0].Get<Image>()!.Sprite = App.Resources.Load<Sprite>("Tab/" + stall.Sign);
        }
        this.StartSafeCoroutine(Begin());
    }

    /// <summary>Once the store has told its prices.</summary>
    private System.Collections.IEnumerator Begin()
    {
        while (!MonetizationManager.Instance.IsInitialized) yield return null;
        Show(Stalls[0]);
    }

    private void Show(Stall stall)
    {
        // Comes before the page is made, because Record already has to lead to the new festival by
        // then.
        _shown = stall;
        // Set at each change of stall, which also brings a festival back after the "Over" key has
        // emptied the list.
        MainManager.Instance.LiveMainEvents = [new() { Id = stall.Festival, Start = Timestamp.Now, End = Timestamp.Now + TimeSpan.FromDays(7) }];
        // Copied into an array first, so that destroying children can't disturb the lists being
        // walked.
        foreach (var child in (SceneObject[])[.. _stage.Object.Children, .. _ends.Object.Children]) Scene.Destroy(child);
        Scene.Instantiate(App.Resources.Load<Template>("UI/MiniGame/" + stall.Page)!, _stage.Object);
        // The table of stalls is static and knows no page, so each play is given this one when its
        // key is clicked.
        foreach (var (name, play) in stall.Ends) AddKey("Gallery/StallEnd", _ends, () => play(this)).GetBelow<LocalizationText>(includeInactive: true)!.SetText(name);
    }

    private SceneObject AddKey(string template, RectTransform parent, Action click)
    {
        var key = Scene.Instantiate(App.Resources.Load<Template>(template)!, parent.Object);
        key.Get<Button>()!.Clicked += click;
        return key;
    }

    /// <summary>
    /// Finds a part only on the page that is up, so a play works only while its own stall is shown.
    /// The keys are replaced together with the page for that reason.
    /// </summary>
    private T Part<T>() where T : Component => _stage.Object.GetBelow<T>()!;
    private void Buy() => Part<MiniGamePanel>().OnClickPlay();

    /// <summary>All six lanterns.</summary>
    private void Burn(int hours)
    {
        foreach (var row in M.Data.SpecialBuffList)
            for (var hour = 0; hour < hours; hour++) Record.BuffBox!.AddTime(row.Id);
        Part<BuffBoxPanel>().Refresh();
    }

    private void Smash(int count)
    {
        // The setting is in percent: 30 becomes 0.3.
        var chance = M.Data.MiniGameSetting.SmashChance * 0.01;
        Seek(random =>
        {
            // The first brick is certain, and each draw below the chance adds another, up to ten.
            // With a chance of 0.3, draws of 0.1, 0.2 and 0.8 make three. This has to match the
            // way the stall itself draws, or the seed ends differently.
            var bricks = 1;
            while (bricks < 10 && random.NextDouble() < chance) bricks++;
            return bricks == count;
        });
        Buy();
    }

    private void Forge(bool isGolden)
    {
        Record.BrickSmith!.Reset();
        Record.BrickSmith.SetPlay(0);
        // "<" binds before "==", so this asks whether being under the chance agrees with what is
        // wanted.
        Seek(random => random.NextDouble() < M.Data.MiniGameSetting.BrickSmithGoldChance * 0.01 == isGolden);
        Buy();
    }

    private void Strike(bool holds)
    {
        // "is var" always matches and only names the draw, so that a single roll is compared.
        // Below 0.1 or above 0.9 keeps well away from the middle, and the real chance isn't asked
        // for.
        Seek(random => random.NextDouble() is var roll && (holds ? roll < 0.1 : roll > 0.9));
        Part<BrickSmithPanel>().Enhance();
    }

    private void Bury(bool isDouble)
    {
        Seek(random => random.NextDouble() > M.Data.MiniGameMinerSetting.DoubleChance == isDouble);
        Part<MiniGameMinerPanel>().OnPurchaseCreation();
    }

    private void Spin(int prize)
    {
        var prizes = C.GetGachaElements(MasterGameModeType.Main, Harvest + "_wheel")!;
        // Draws from the same weighted list with the candidate's chance and compares the values.
        // The index has to exist, so "Great", with 9, needs at least ten prizes.
        Seek(random => DecWeightUtility.SelectElement(prizes, random).Value.Equals(prizes[prize].Value));
        _stage.Object.GetBelow<ProductView>()!.BuyWithoutQuestion();
    }

    /// <summary>
    /// Tries the seeds 0, 1, 2 and so on until one passes, so the same wish on the same data finds
    /// the same seed again. There is no upper limit: the wish has to be one that some seed can
    /// fulfil.
    /// </summary>
    private static void Seek(Func<Random, bool> isWanted)
    {
        for (var seed = 0; ; seed++)
        {
            if (!isWanted(new(seed))) continue;
            // A second Random from the same seed, because the test has used up the first draws of
            // the other. The play then sees the very numbers that were tested.
            UserData.Rand = new(seed);
            return;
        }
    }
}

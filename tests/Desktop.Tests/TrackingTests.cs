using Engine;
using MasterData;

namespace HollowLantern.Desktop.Tests;

/// <summary>What the services of analysis hear, with and without the player's consent.</summary>
public sealed class TrackingTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
    private readonly Driver _run;

    public TrackingTests()
    {
        _run = new(new DriverOptions { ContentFolder = Folders.Content, DataFolder = _folder });
        _run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        Main.Open(_run.App);
        _run.RunUntil(() => UIManager.Instance.GetOpenedUI<UITerms>().Exists(), 10); // The title has signed in, and waits.
        L.SetTracking(false);
    }

    public void Dispose()
    {
        _run.Dispose();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void Only_what_needs_no_consent_is_told_before_there_is_one()
    {
        Assert.Equal(["game design event : Enter"], Heard(Play));
        L.SetTracking(true);
        Assert.Equal(
            ["game design event : Enter", "attribution pzq3ta ", "analytics login ", "game progression status : complete, 1 : AchieveRank, 2 : 7", "analytics link_account value : google_play_games"],
            Heard(Play).Where(line => !line.Contains("LinkAccount")));
        Assert.Contains("game dimensions 1 : 0, 2 : 1, 3 : 1-5", Heard(L.UpdateUserSegment));
        L.SetTracking(false);
        Assert.Equal(["game design event : Enter"], Heard(Play));

        static void Play()
        {
            L.EventEnter();
            L.EventAchieveRank(MasterGameModeType.Main, 7, default);
            L.EventLinkAccount(IdProviderType.GooglePlayGames);
        }
    }

    [Fact]
    public void A_purchase_of_something_unknown_is_told_to_one_service_alone()
    {
        L.SetTracking(true);
        Assert.Equal(["analytics purchase item_id : nothing, transaction_id : t, price : 0.5, currency : USD"], Heard(() => L.EventIAPTransaction("t", "nothing", 0.5, "USD")));
        var (store, _) = MonetizationManager.StoreToGameProductIdMap.First();
        Assert.Contains(Heard(() => L.EventIAPTransaction("t", store, 0.125, "USD")), line => line.StartsWith("game business currency : USD, amount : 12,"));
    }

    /// <summary>The lines that an act adds to the day's file, without their time.</summary>
    private static string[] Heard(Action act)
    {
        var before = Lines().Length;
        act();
        return [.. Lines()[before..].Select(line => string.Join(' ', line.Split('\t')[1..]))];

        static string[] Lines() => Directory.Exists(DataUtil.GetPath("event", "")) ? [.. Directory.GetFiles(DataUtil.GetPath("event", "")).SelectMany(File.ReadAllLines)] : [];
    }
}

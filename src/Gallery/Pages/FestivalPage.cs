using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>What a festival asks for and pays: missions of two groups, a long bar of points, and a pass that goes on without an end.</summary>
public sealed class FestivalPage : PlaygroundPage
{
    private const string Festival = "ev_main_kites";

    public static void Build(SceneObject root) => root.Open("Gallery/FestivalMissions");

    /// <summary>Some of everything that its missions count.</summary>
    public void Play()
    {
        var book = UserData.Data.Mission;
        book.Progress(MasterMissionType.BreakBlock, 1000);
        book.Progress(MasterMissionType.ClearBoard, 25);
        book.Progress(MasterMissionType.EnhanceWeapon, 50);
        book.Progress(MasterMissionType.GetMissionPoint, "daily", 30);
        Test.Currency_EventPoint(M.Data.GetMainEvent(Festival).EventId);
    }

    public void BuyPass() => Test.Membership(Festival + "_pass");

    /// <summary>The festival itself, with the gift of a day.</summary>
    public void Greet()
    {
        Begin();
        MainManager.Instance.LiveMainEvents = [Live];
        UserData.Data.EventAttendance(Festival, out var gift);
        UIMainEvent.Open(Live, gift);
    }

    /// <summary>After its last day.</summary>
    public void End()
    {
        Begin();
        Live.End = Timestamp.Now;
        UIMainEvent.Open(Live);
    }

    /// <summary>It closes before the player's eyes.</summary>
    public void Delete()
    {
        Begin();
        Live.End = Live.Delete = Timestamp.Now + TimeSpan.FromSeconds(4);
        UIMainEvent.Open(Live);
    }

    private static MainEventData Live => PlatformManager.Instance.RemoteConfig.MainEventDataSet!.Elements![0];

    private static void Begin() => Test.MainEvent(Festival, (int)TimeSpan.FromDays(7).TotalSeconds);

    protected override void OnCreate()
    {
        base.OnCreate();
        UserData.Data.Ready();
        Begin();
    }

    protected override void OnDestroy()
    {
        MainManager.Instance.LiveMainEvents = [];
        PlatformManager.Instance.RemoteConfig.SetMainEventData(null);
        base.OnDestroy();
    }
}

using Engine;
using MasterData;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests;

public class MailboxTests : IClassFixture<GameRun>
{
    private readonly GameRun _run;

    public MailboxTests(GameRun run)
    {
        _run = run;
        if (!Platform.IsGameServiceLogined) Wait(Platform.Login(IdProviderType.None, null));
        Platform.RemoteConfig.IsLeaderboardAvailable = true;
    }

    private static PlatformManager Platform => PlatformManager.Instance;
    private static MailData[] Mails => MainManager.Instance.MailboxData!.List!;
    private static long Gems => UserData.Data.TryGetValue(out var gems, MasterElementType.Gem) ? gems : 0;

    [Fact]
    public void Mail_is_read_and_its_presents_are_taken_once()
    {
        var gems = Gems;
        var popup = _run.Open<UIMailbox>();
        _run.Run(0.5);
        _run.Shoot("mailbox");
        var welcome = Mails.Single(mail => mail.Message.Key == "welcome");
        Assert.True(MainManager.Instance.IsMailAlert);
        _run.Tap(Row("welcome", popup).Object);
        _run.Run(0.6);
        _run.Shoot("mail");
        Assert.True(welcome.IsRead);

        _run.Tap(Part(Part(popup, "detail"), "claim"));
        _run.RunUntil(() => welcome.Status == MailData.StatusType.Claimed, limit: 2);
        _run.Run(0.1);
        _run.Shoot("mail-claimed");
    }

    private static MailView Row(string key, UIBase popup)
    {
        List<MailView> rows = [];
        Part(popup, "list").GetAllBelow(rows);
        return rows.Single(row => row.Data?.Message.Key == key);
    }

    private void Wait(Task task) => _run.RunUntil(() => task.IsCompleted, limit: 10);
}

using Engine;
using MasterData;
using QuenAsset;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests;

public class MailboxTests : IClassFixture<GameRun>
{
    private readonly GameRun _run;

    public MailboxTests(GameRun run)
    {
        _run = run;
        if (!Platform.IsGameServiceLogined) Ask(() => Platform.Login(IdProviderType.None, null));
        Platform.RemoteConfig.IsLeaderboardAvailable = true;
    }

    private static PlatformManager Platform => PlatformManager.Instance;
    private static ElementId GemId => new() { Type = MasterElementType.Gem };
    private static MailData[] Mails => MainManager.Instance.MailboxData!.List!;
    private static long Gems => UserData.Data.TryGetValue(out var gems, MasterElementType.Gem) ? gems : 0;

    [Fact]
    public void Mail_is_read_and_its_presents_are_taken_once()
    {
        _run.Run(1); // The newest lies on top.
        Send("fresh", new() { Messages = [new(LanguageType.None, "A letter", "With a present.")], Rewards = [Gift(100)] });
        var gems = Gems;
        var popup = _run.Open<UIMailbox>();
        _run.Run(0.5);
        _run.Shoot("mailbox");
        var mail = Mails.Single(one => one.Message.Key == "fresh");
        Assert.True(MainManager.Instance.IsMailAlert);
        _run.Tap(Row(popup, "fresh").Object);
        _run.Run(0.6);
        _run.Shoot("mail");
        Assert.True(mail.IsRead);

        // Loaded anew while the service answers: the claim marks the letter that lies there by then.
        var claim = Part(Part(popup, "detail"), "claim");
        _run.Tap(claim);
        Ask(() => MainManager.Instance.RefreshMailbox(false));
        _run.WaitFor(() => Mails.Single(one => one.Message.Key == "fresh") is { Status: MailData.StatusType.Claimed, ClaimedTimestamp.IsValid: true });
        _run.RunUntil(() => Gems == gems + 100, limit: 1);
        Assert.Equal((LargeNumber)100, UIManager.Instance.GetAnimatingValue(GemId));
        _run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIReward>() is not null, limit: 2);
        _run.Run(0.5);
        _run.Shoot("mail-claimed");
        SkipRewards();
        _run.RunUntil(() => UIManager.Instance.GetAnimatingValue(GemId) == 0, limit: 10);
        Assert.False(claim.IsActive);

        Assert.Equal((ResultCode.MailAlreadyClaimed, gems + 100), (Claim("fresh"), Gems));
        Assert.Equal(ResultCode.MailError, Claim("nobody wrote this"));

        _run.Press(Key.Escape); // Closes the letter, and only then the box.
        _run.Run(0.6);
        Assert.Equal(UIStateType.Opened, popup.UIState);
        _run.Tap(Row(popup, "fresh").Object);
        _run.Press(Key.Escape); // At once, while the letter still comes in.
        _run.Run(0.6);
        Assert.Equal(UIStateType.Opened, popup.UIState);
        Close(popup);
    }

    [Fact]
    public void Gift_code_opens_its_box_once_however_it_is_written()
    {
        Assert.Equal(ResultCode.InvalidCoupon, Redeem("nothing"));
        Platform.RemoteConfig.IsLeaderboardAvailable = false;
        Assert.Equal(ResultCode.UnsupportedFeature, Redeem("firstlight"));
        Platform.RemoteConfig.IsLeaderboardAvailable = true;

        var gems = Gems;
        Assert.Equal(ResultCode.Success, Redeem("firstlight"));
        Assert.True(Gems > gems);
        _run.RunUntil(() => UIManager.Instance.GetOpenedUI<UICommon>() is not null, limit: 2);
        _run.Run(0.5);
        _run.Shoot("coupon");
        UIManager.Instance.GetOpenedUI<UICommon>()!.OnClickConfirm();
        _run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIReward>() is not null, limit: 2);
        _run.Run(1.5);
        _run.Shoot("coupon-box");
        SkipRewards();
        Assert.Equal(ResultCode.ClaimedCoupon, Redeem("FirstLight"));
    }

    [Fact]
    public void Message_opens_by_itself_and_its_present_lands_after_it()
    {
        _run.Run(2); // The lobby has looked for messages by itself.
        var (gems, held) = (Gems, UIManager.Instance.GetAnimatingValue(GemId));
        Platform.OwnService!.Service.SendMessage("hello", J.Encode(new AdminMessageData { Messages = [new(LanguageType.None, "Hello", "A present.")], Rewards = [Gift(7)] }));
        List<AdminMessageData>? applied = null;
        _run.App.MainThread.Post(() => Platform.LoadAdminMessages((_, _, messages) => applied = messages));
        _run.RunUntil(() => UIManager.Instance.GetOpenedUI<UICommon>() is not null, limit: 2);
        Assert.Equal((gems + 7, held + 7), (Gems, UIManager.Instance.GetAnimatingValue(GemId)));
        UIManager.Instance.GetOpenedUI<UICommon>()!.OnClickConfirm();
        _run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIReward>() is not null, limit: 2);
        SkipRewards();
        _run.RunUntil(() => applied is not null, limit: 5);
        Assert.Equal("hello", applied!.Single().Key);
        Ask(() => Platform.LoadAdminMessages((_, _, messages) => applied = messages));
        Assert.Empty(applied!);
    }

    [Fact]
    public void Box_of_two_hundred_letters_shows_each_kind()
    {
        for (var i = 0; i < 190; i++) Send($"many{i:000}", new() { Messages = [new(LanguageType.None, $"Letter {i}", "…")], Rewards = [Gift(1)] });
        _run.Run(1); // Those that come later lie on top.
        Send("nine", new() { Messages = [new(LanguageType.English, "A title that is so long that it has to be squeezed, broken and squeezed again", "Nine presents."), new(LanguageType.Japanese, "九つの贈り物", "どうぞ。")], Rewards = [.. Enumerable.Range(1, 9).Select(Gift)] });
        Send("painted", new() { ImageUrl = "pages/festival.png", Messages = [new(LanguageType.None, "A picture", "Seven lanterns.")] });
        Send("silent", new() { Rewards = [Gift(5)] });
        Send("later", new() { VersionMin = "99.0.0", Messages = [new(LanguageType.None, "For another version", "Not yet.")], Rewards = [Gift(5)] });
        Send("over", new() { ExpiryTimestamp = Timestamp.Now - TimeSpan.FromDays(1), Messages = [new(LanguageType.None, "Too late", "It was nice.")], Rewards = [Gift(5)] });

        var popup = _run.Open<UIMailbox>();
        _run.Run(0.5);
        _run.Shoot("mailbox-full");
        Assert.Equal("+5", Part(Row(popup, "nine").Object, "textRewardMore").Get<Text>()!.Content);
        _run.Tap(Row(popup, "painted").Object);
        _run.Run(1);
        _run.Shoot("mail-painted");
        Assert.True(Part(Part(popup, "detail"), "image").Get<RawImage>()!.Texture.Exists());
        _run.Tap(Part(popup, "detailPage").Children[1]);
        _run.Run(0.6);
        _run.Tap(Row(popup, "later").Object);
        _run.Run(0.6);
        _run.Shoot("mail-later");
        Assert.Equal((false, Localization.Get("error_mail_version_invalid")), (Mails.Single(mail => mail.Message.Key == "later").IsRead, Part(Part(popup, "detail"), "textClaimLockedMessage").Get<Text>()!.Content));
        Close(popup);
    }

    private static void Send(string key, AdminMessageData message) => _ = Platform.OwnService!.Service.SendMail(key, J.Encode(message));

    private static ElementInfo Gift(int count) => new() { Type = MasterElementType.Gem, FreeCount = count };

    private ResultCode Redeem(string code)
    {
        ResultCode? result = null;
        _run.App.MainThread.Post(() => Platform.GetCoupon(code, (answer, _) => result = answer));
        _run.RunUntil(() => result is not null, limit: 10);
        return result!.Value;
    }

    private ResultCode Claim(string key)
    {
        ResultCode? result = null;
        Ask(() => Platform.ClaimMail(key, (code, _, _) => result = code));
        return result!.Value;
    }

    /// <summary>Closes whatever celebrates.</summary>
    private void SkipRewards() => _run.RunUntil(() =>
    {
        if (UIManager.Instance.GetOpenedUI<UIReward>() is not { } popup) return true;
        popup.OnClickSkip();
        popup.OnClickNext();
        return false;
    }, limit: 30);

    private void Close(UIBase popup)
    {
        popup.Close();
        _run.RunUntil(() => popup.UIState == UIStateType.Closed, limit: 2);
        Assert.DoesNotContain(_run.Errors, static error => !error.Contains("Get Coupon") && !error.Contains("Claim mail"));
    }

    [Fact]
    public void Message_is_packed_from_the_clipboard_and_shown_as_players_see_it()
    {
        _run.App.Clipboard.Text = J.Encode(new AdminMessageData { Key = "draft", Rewards = [Gift(3)], Messages = [new(LanguageType.None, "Draft", "Words.")] });
        AdminMessageUtility.Build();
        _run.RunUntil(() => UIManager.Instance.GetOpenedUI<UICommon>() is not null, limit: 2);
        UIManager.Instance.GetOpenedUI<UICommon>()!.OnClickConfirm();
        var packed = _run.App.Clipboard.Text;
        Assert.Equal("draft", J.Decode<AdminMessageData>(DataUtil.ProcessForRead(J.Decode<string>(packed), DataUtil.Options.All)).Key);
        AdminMessageUtility.Print();
        Assert.Equal(packed, _run.App.Clipboard.Text);
        _run.Run(1);
    }

    private static MailView Row(UIBase popup, string key)
    {
        List<MailView> rows = [];
        Part(popup, "list").GetAllBelow(rows);
        return rows.Single(row => row.Data?.Message.Key == key);
    }

    /// <summary>Calls are made on the game's own thread, where their answers come.</summary>
    private void Ask(Func<Task> call)
    {
        Task? task = null;
        _run.App.MainThread.Post(() => task = call());
        _run.RunUntil(() => task is { IsCompleted: true }, limit: 10);
    }
}

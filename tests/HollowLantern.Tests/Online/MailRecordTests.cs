namespace HollowLantern.Tests;

public class MailRecordTests : GameStage
{
    public MailRecordTests() => DataUtil.Use(App);

    private static string Pack(string json) => Convert.ToBase64String(DataUtil.ProcessForWrite(System.Text.Encoding.UTF8.GetBytes(json), DataUtil.Options.All));

    [Theory]
    [InlineData(0, MailData.StatusType.None, 0)]
    [InlineData(1, MailData.StatusType.Claimed, 1)]
    [InlineData(134_000_000_000_000_000, MailData.StatusType.Claimed, 134_000_000_000_000_000)]
    [InlineData(-3, (MailData.StatusType)(-3), 0)]
    public void Mail_was_claimed_when_the_service_names_a_time(long status, MailData.StatusType shown, long time)
    {
        var mail = new PlatformManager.MailRawData { Type = 1, MessageData = Pack("""{"Key":"hello"}"""), Status = status }.ToMailData()!;
        Assert.Equal((MailData.MailType.Private, "mail_hello", shown, time), (mail.Type, mail.DataKey, mail.Status, (long)mail.ClaimedTimestamp));
    }

    [Fact]
    public void Mails_keep_their_order_and_one_without_words_is_left_out()
    {
        string[] messages = ["""{"Key":"second"}""", "null", "[broken", """{"Key":"first"}"""];
        var raw = new PlatformManager.MailboxRawData { Mails = messages.ToDictionary(static json => json, static json => (PlatformManager.MailRawData?)new() { MessageData = Pack(json) }), ExpiryMaxDisplayDays = 7 };
        var mailbox = raw.ToMailboxData();
        Assert.Equal(["second", "first"], mailbox.List!.Select(mail => mail.Message.Key));
        Assert.Equal(7, mailbox.Config.ExpiryMaxDisplayDays);
        raw.ExpiryMaxDisplayDays = int.MaxValue;
        Assert.True(new MailData { Message = { ExpiryTimestamp = Timestamp.Epoch } }.IsDisplay(raw.ToMailboxData().Config));
        Assert.Null(new PlatformManager.MailboxRawData().ToMailboxData().List);
        Assert.Throws<PayloadException>(() => new PlatformManager.MailRawData { MessageData = "no Base64" }.ToMailData());
    }
}

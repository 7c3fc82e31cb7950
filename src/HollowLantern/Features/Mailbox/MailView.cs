using Engine;

namespace HollowLantern;

/// <summary>A letter: as a row of the list, and unfolded on its page.</summary>
public sealed partial class MailView : ScrollComponent
{
    [Field] private ToggleComponent? _toggleAlert, _toggleRead;

    /// <summary>On when the letter is only for some versions, and while the running one is among them.</summary>
    [Field] private ToggleComponent? _toggleVersionSpecified, _toggleVersionValid;
    [Field] private LocalizationText?[] _textVersion = [];
    [Field] private ToggleComponent? _toggleTimestamp, _toggleExpired, _toggleExpiryTimestamp;
    [Field] private LocalizationText? _textTimestamp;
    [Field] private LocalizationText?[] _textExpiryTimestamp = [], _textExpiryTimestampRemain = [];
    [Field] private ToggleComponent? _toggleImageLoading, _toggleImage;
    [Field] private RawImage? _image;
    [Field] private ToggleComponent? _toggleTitle, _toggleMessage;
    [Field] private LocalizationText? _textTitle, _textMessage;

    /// <summary>What was drawn last; the list hands a letter in again at every move.</summary>
    private Look _drawn;
    private WebPicture? _picture;

    private record struct Look(MailData? Mail, MailData.StatusType Status, bool IsAlert, bool IsRead, bool IsExpired, LanguageType Language);

    public MailData? Data { get; private set; }

    public event Action<MailView>? OnSelect;

    public override void SetData(object? raw)
    {
        var mail = raw as MailData;
        if (mail is null || LookOf(mail) != _drawn) Set(mail);
    }

    /// <summary>Without a letter it is blank.</summary>
    public void Set(MailData? data)
    {
        Data = data;
        _drawn = data is null ? default : LookOf(data);
        var message = data?.Message;
        E.SetToggle(_toggleAlert, _drawn.IsAlert);
        E.SetToggle(_toggleRead, _drawn.IsRead);
        E.SetToggle(_toggleVersionSpecified, message is { IsVersionSpecified: true });
        E.SetToggle(_toggleVersionValid, message is null or { IsVersionValid: true });
        E.SetText(_textVersion, VersionsOf(message));
        var isDated = message is { Timestamp.IsValid: true };
        E.SetToggle(_toggleTimestamp, isDated);
        E.SetText(_textTimestamp, isDated ? ((DateTime)message!.Timestamp).ToLocal().ToString("d") : "");
        E.SetToggle(_toggleExpired, _drawn.IsExpired);
        RefreshTime();
        (_picture ??= new(this, _image, _toggleImage, _toggleImageLoading)).Show(message?.ImageUrl);
        var words = message?.GetMessage(_drawn.Language);
        ShowWords(_toggleTitle, _textTitle, words?.Title);
        ShowWords(_toggleMessage, _textMessage, words?.Message);
        ShowRewards(data);
    }

    /// <summary>For every second that passes.</summary>
    public void RefreshTime()
    {
        if (Data is not { } mail)
        {
            ShowExpiry(false, "", "");
            return;
        }
        var end = mail.Message.ExpiryTimestamp;
        if (end.IsValid) ShowExpiry(true, C.GetFullTimeString((DateTime)end), C.GetTimeRemainMessage(Math.Max(end.RemainSecondsInt, 0)));
        else ShowExpiry(false, "", "");
        if (mail.Message.IsExpired != _drawn.IsExpired) Set(mail); // It has just ended.
    }

    public void OnClickBanner() => OnSelect.SafeInvoke(this);
    public void OnClickHyperlink(string url) => App.Device.OpenAddress(url);

    private static Look LookOf(MailData mail) => new(mail, mail.Status, mail.IsAlert, mail.IsRead, mail.Message.IsExpired, Localization.Language);

    private static string VersionsOf(AdminMessageData? message) => message switch
    {
        { IsVersionMinSpecified: true, IsVersionMaxSpecified: true } => $"{message.VersionMin} - {message.VersionMax}",
        { IsVersionMinSpecified: true } => "≥" + message.VersionMin,
        { IsVersionMaxSpecified: true } => "≤" + message.VersionMax,
        _ => "",
    };

    private static void ShowWords(ToggleComponent? toggle, LocalizationText? text, string? words)
    {
        E.SetToggle(toggle, !string.IsNullOrEmpty(words));
        E.SetText(text, words ?? "");
    }

    private void ShowExpiry(bool isOn, string end, string remaining)
    {
        E.SetToggle(_toggleExpiryTimestamp, isOn);
        E.SetText(_textExpiryTimestamp, end);
        E.SetText(_textExpiryTimestampRemain, remaining);
    }
}

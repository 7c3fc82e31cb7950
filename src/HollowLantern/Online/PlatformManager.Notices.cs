using System.Globalization;
using Backend;

namespace HollowLantern;

// What operators tell one player, such as why he is banned.
public partial class PlatformManager
{
    private IReadOnlyList<Notice>? _playerNotifications;

    /// <summary>Signs in whom this folder remembers, else a new guest. Asks for notices only when there is a newer one than the save knows.</summary>
    private async Task SignInAnonymously()
    {
        try
        {
            await Service.Accounts.SignIn();
        }
        catch (AccountException refusal) when (refusal.Notices is not null)
        {
            _playerNotifications = refusal.Notices; // They say why.
            throw;
        }
        if (DateOf(Service.Notices.LastDate) is { } date && date > UserData.Data.PlatformNotificationDate) _playerNotifications = await Service.Notices.Load();
    }

    /// <summary>Shows them one after the other; the save remembers the newest.</summary>
    public async Task ProcessPlayerNotifications()
    {
        L.LogAlways(LogCategory.Service, $"Player notification count: {_playerNotifications?.Count ?? 0}");
        foreach (var notice in _playerNotifications ?? [])
        {
            var text = $"Player ID: {notice.PlayerId}\n\n{notice.Message}\n\n{notice.Id}({notice.Type})\n{notice.CreatedAt}\n\nCase ID: {notice.CaseId}\nProject ID: {notice.ProjectId}";
            var popup = UICommon.OpenButton1("alert", text);
            await WaitWhile(() => popup.IsWaiting);
            if (DateOf(notice.CreatedAt) is not { } date || date <= UserData.Data.PlatformNotificationDate) continue;
            UserData.Data.PlatformNotificationDate = date;
            UserData.SaveToFile();
        }
    }

    private static long? DateOf(string? text) => long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var date) ? date : null;
}

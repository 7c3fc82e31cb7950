using Backend;

namespace HollowLantern;

/// <summary>What those who run the service tell one player, such as why he is banned.</summary>
public partial class PlatformManager
{
    private IReadOnlyList<Notice>? _playerNotifications;

    /// <summary>Shows one after the other. The save remembers the newest, so that the next sign-in brings only later ones.</summary>
    public async Task ProcessPlayerNotifications()
    {
        L.LogAlways(LogCategory.Service, $"Player notification count: {_playerNotifications?.Count ?? 0}");
        foreach (var notice in _playerNotifications ?? [])
        {
            var text = $"Player ID: {notice.PlayerId}\n\n{notice.Message}\n\n{notice.Id}({notice.Type})\n{notice.CreatedAt}\n\nCase ID: {notice.CaseId}\nProject ID: {notice.ProjectId}";
            var popup = UICommon.OpenButton1("alert", text);
            await WaitWhile(() => popup.IsWaiting);
            if (!long.TryParse(notice.CreatedAt, out var date) || date <= UserData.Data.PlatformNotificationDate) continue;
            UserData.Data.PlatformNotificationDate = date;
            UserData.SaveToFile();
        }
    }

    private async Task LoadPlayerNotifications()
    {
        if (long.TryParse(Service.Notices.LastDate, out var date) && date > UserData.Data.PlatformNotificationDate) _playerNotifications = await Service.Notices.Load();
    }
}

namespace HollowLantern;

// Reminders. They survive the end of the game; those that fall due while it is closed count as shown.
public partial class PlatformManager
{
    public const int Noti_MineFull = 1, Noti_Tomorrow = 9, Noti_Forge = 100;

    private const string NotificationsKey = "reminders";

    private Dictionary<int, LocalNotification>? _notifications;
    private bool _isCalling;

    /// <summary>What is still to be told; nothing while the player wants no reminders.</summary>
    public IReadOnlyCollection<LocalNotification> Notifications =>
        IsKeeping && UserConfig.Load().IsNotificationDisabled ? [] : [.. AllNotifications.Values.Where(static one => !one.IsDelivered)];

    private Dictionary<int, LocalNotification> AllNotifications => _notifications ??= ReadNotifications();

    /// <summary>Takes the place of one with the same id that is still to come. One that was shown is only taken away: who wants to be sure cancels first.</summary>
    public void AddNotification(string title, string content, DateTime time, int id)
    {
        if (!ServiceTypeCheck.Check(ServiceType.Notification) || Platform != PlatformType.Android) return;
        if (AllNotifications.TryGetValue(id, out var before) && before.IsDelivered) AllNotifications.Remove(id);
        else AllNotifications[id] = new(id, title, content, time);
        KeepNotifications();
    }

    /// <summary>Forgets it, whether it was shown or not.</summary>
    public void CancelNotification(int id)
    {
        if (AllNotifications.Remove(id)) KeepNotifications();
    }

    /// <summary>Shows the next reminder that is due, one a second. A player who looks elsewhere is called, and sees it when he is back.</summary>
    public void TellNotifications()
    {
        var now = C.DateTimeNow;
        LocalNotification? due = null;
        foreach (var (_, one) in AllNotifications)
        {
            if (!one.IsDelivered && one.Time <= now && (due is null || one.Time < due.Time)) due = one;
        }
        if (due is null) return;
        var isWanted = !UserConfig.Load().IsNotificationDisabled;
        if (isWanted && App.Window is { IsVisible: false } window)
        {
            if (!_isCalling) window.CallPlayer();
            _isCalling = true;
            return;
        }
        _isCalling = false;
        AllNotifications[due.Id] = due with { IsDelivered = true };
        KeepNotifications();
        if (isWanted) UIManager.Instance.ShowToast($"{due.Title}\n{due.Content}");
    }

    /// <summary>Tools and tests without a game have nowhere to keep them.</summary>
    private bool IsKeeping => OwnService is not null;

    private void KeepNotifications()
    {
        if (IsKeeping) DataUtil.SavePlayerPrefabsData(NotificationsKey, J.Encode(AllNotifications.Values.Select(static one => one.ToKept()).ToArray()));
    }

    private Dictionary<int, LocalNotification> ReadNotifications()
    {
        if (!IsKeeping) return [];
        try
        {
            var text = DataUtil.LoadPlayerPrefabsData(NotificationsKey);
            return text.Length == 0 ? [] : J.Decode<LocalNotification.Kept[]>(text).Select(LocalNotification.From).ToDictionary(static one => one.Id);
        }
        catch (Exception fault) when (fault is PayloadException or ArgumentException)
        {
            L.LogError(LogCategory.Service, $"The reminders can't be read: {fault.Message}");
            return [];
        }
    }
}

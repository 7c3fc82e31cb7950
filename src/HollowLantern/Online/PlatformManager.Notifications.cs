namespace HollowLantern;

/// <summary>Something that the player wants to be told at a time of the player's own.</summary>
public sealed record LocalNotification(int Id, string Title, string Content, DateTime Time);

public partial class PlatformManager
{
    private readonly Dictionary<int, LocalNotification> _notifications = [];

    /// <summary>What is still to be told; nothing while the player wants no reminders.</summary>
    public IReadOnlyCollection<LocalNotification> Notifications => UserConfig.Load().IsNotificationDisabled ? [] : _notifications.Values;

    /// <summary>Takes the place of the one with the same id.</summary>
    public void AddNotification(string title, string content, DateTime time, int id) => _notifications[id] = new(id, title, content, time);

    public void CancelNotification(int id) => _notifications.Remove(id);
}

namespace HollowLantern;

/// <summary>Something that the player wants to be told at a time of the player's own.</summary>
public sealed record LocalNotification(int Id, string Title, string Content, DateTime Time)
{
    /// <summary>It was shown, or fell due while the game was closed.</summary>
    public bool IsDelivered { get; init; }

    /// <summary>As it stands in this machine's preferences.</summary>
    public sealed class Kept
    {
        public int Id;
        public string? Title, Content;
        public Timestamp Time;
        public bool IsDelivered;
    }

    public Kept ToKept() => new() { Id = Id, Title = Title, Content = Content, Time = Time, IsDelivered = IsDelivered };

    public static LocalNotification From(Kept kept) =>
        new(kept.Id, kept.Title ?? "", kept.Content ?? "", ((DateTime)kept.Time).ToLocal()) { IsDelivered = kept.IsDelivered || kept.Time.IsOver };
}

namespace HollowLantern;

/// <summary>News from those who run the game. What it lacks isn't shown.</summary>
public record struct WebNotice
{
    public string? ImageUrl;
    public string? Title;

    /// <summary>May hold links.</summary>
    public string? Message;
    public string? Link;

    /// <summary>What the link's key says; without it the address itself.</summary>
    public string? LinkText;
}

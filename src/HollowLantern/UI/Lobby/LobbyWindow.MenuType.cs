namespace HollowLantern;

public abstract partial class LobbyWindow
{
    /// <summary>The tabs of the lobby.</summary>
    public enum MenuType
    {
        None = 0,
        Card = 1,
        Altar = 2,
        Main = 3,
        Event = 4,
        Shop = 5,

        /// <summary>What the running mode adds.</summary>
        SubContent = 6,
    }
}

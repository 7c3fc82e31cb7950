namespace HollowLantern;

/// <summary>A panel that shows the running game, by the same rules as <see cref="GameContentsUI"/>.</summary>
public abstract class GameContentsUIPanel : UIPanel
{
    private readonly GameFollower _follower;

    protected GameContentsUIPanel() => _follower = new(this, Refresh, Listen);

    public Game? Game => _follower.Game;
    public MasterGameModeType GameMode => _follower.GameMode;
    public UserData.IReadOnlyGameData? GameData => _follower.GameData;

    protected override void OnEnable() => _follower.Begin();
    protected override void OnDisable() => _follower.End();

    protected virtual void Refresh(Game? game) => _follower.Follow(game);

    /// <summary>Puts the handlers on, or takes them off. Only a game that isn't closed is listened to, and its save.</summary>
    protected virtual void Listen(UserData save, Game game, bool isOn) { }
}

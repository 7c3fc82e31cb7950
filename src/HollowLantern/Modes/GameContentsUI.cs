namespace HollowLantern;

/// <summary>
/// A part of the interface that shows the running game. It follows whichever runs, and lets go of it when it closes.
/// In another language it is refreshed too.
/// </summary>
/// <remarks>
/// A part that listens to the game or to the save overrides <see cref="Listen"/>. What overrides
/// <see cref="Engine.Component.OnEnable"/> or <see cref="Engine.Component.OnDisable"/> calls the base first.
/// </remarks>
public abstract class GameContentsUI : UIComponent
{
    private readonly GameFollower _follower;

    protected GameContentsUI() => _follower = new(this, Refresh, Listen);

    public Game? Game => _follower.Game;
    public MasterGameModeType GameMode => _follower.GameMode;
    public UserData.IReadOnlyGameData? GameData => _follower.GameData;

    protected override void OnEnable() => _follower.Begin();
    protected override void OnDisable() => _follower.End();

    protected virtual void Refresh(Game? game) => _follower.Follow(game);

    /// <summary>Puts the handlers on, or takes them off. Only a game that isn't closed is listened to, and its save.</summary>
    protected virtual void Listen(UserData save, Game game, bool isOn) { }

    /// <summary>Has the running game do something; what speaks against it the player is told.</summary>
    protected static bool Do(Func<Game, ResultCode> command)
    {
        if (GameManager.Instance.Game is not { IsClosed: false } game) return false;
        var result = command(game);
        if (result == ResultCode.Success) return true;
        UIManager.Instance.ShowToast(result);
        return false;
    }
}

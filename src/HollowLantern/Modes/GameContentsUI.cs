using Engine;

namespace HollowLantern;

/// <summary>
/// A part of the interface that shows the running game. It follows whichever runs, and lets go of it when it closes.
/// In another language it is refreshed too.
/// </summary>
/// <remarks>
/// A part that listens to the game or to the save overrides <see cref="Listen"/>. What overrides
/// <see cref="Engine.Component.OnEnable"/> or <see cref="Engine.Component.OnDisable"/> calls the base first.
/// </remarks>
public abstract class GameContentsUI : UIComponent, ILocalizationListener
{
    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData? _save;

    public Game? Game { get; private set; }
    public MasterGameModeType GameMode { get; private set; }
    public UserData.IReadOnlyGameData? GameData { get; private set; }

    protected override void OnEnable()
    {
        GameManager.Instance.OnChangeGame += OnChangeGame;
        Localization.RegisterListener(this);
        Refresh(GameManager.Instance.Game);
    }

    protected override void OnDisable()
    {
        GameManager.Instance.OnChangeGame -= OnChangeGame;
        Localization.UnregisterListener(this);
        Refresh(null);
    }

    protected virtual void Refresh(Game? game)
    {
        if (_save is not null) Listen(_save, Game!, false);
        Game = game;
        (GameMode, GameData) = game is { IsClosed: false } ? (game.GameMode, game.GameData) : (MasterGameModeType.None, null);
        _save = GameData is null ? null : UserData.Data;
        if (_save is not null) Listen(_save, Game!, true);
    }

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

    bool ILocalizationListener.IsValid() => this.Exists();
    void ILocalizationListener.OnChangeLanguage(LanguageType language) => Refresh(Game);

    private void OnChangeGame(Game? game)
    {
        if (game != Game) Refresh(game);
    }
}

using Engine;

namespace HollowLantern;

/// <summary>
/// A part of the interface that shows the running game. It follows whichever runs, and lets go of it when it closes.
/// In another language it is refreshed too.
/// </summary>
/// <remarks>
/// A part that listens to the game overrides <see cref="Refresh"/>: it takes its handlers off <see cref="Game"/>, which is
/// still the old one, calls the base, and listens to the new game if there is one that isn't closed. What overrides
/// <see cref="Engine.Component.OnEnable"/> or <see cref="Engine.Component.OnDisable"/> calls the base first.
/// </remarks>
public abstract class GameContentsUI : UIComponent, ILocalizationListener
{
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
        Game = game;
        (GameMode, GameData) = game is { IsClosed: false } ? (game.GameMode, game.GameData) : (MasterGameModeType.None, null);
    }

    bool ILocalizationListener.IsValid() => this.Exists();
    void ILocalizationListener.OnChangeLanguage(LanguageType language) => Refresh(Game);

    private void OnChangeGame(Game? game)
    {
        if (game != Game) Refresh(game);
    }
}

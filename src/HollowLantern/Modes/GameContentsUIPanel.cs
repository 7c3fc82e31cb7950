using Engine;

namespace HollowLantern;

/// <summary>A panel that shows the running game, by the same rules as <see cref="GameContentsUI"/>.</summary>
public abstract class GameContentsUIPanel : UIPanel, ILocalizationListener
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

using Engine;

namespace HollowLantern;

/// <summary>What a tab of the lobby shows. It follows the running game while it is seen, by the rules of <see cref="GameContentsUI"/>.</summary>
public abstract partial class LobbyWindow : UIPanel, ILocalizationListener
{
    [Field] private MenuType _menu;

    public MenuType Menu => _menu;
    public Game? Game { get; private set; }
    public MasterGameModeType GameMode { get; private set; }
    public UserData.IReadOnlyGameData? GameData { get; private set; }

    /// <summary>What the top bar shows while this is the open tab.</summary>
    public abstract UILobbyTop.DisplayCurrencyType DisplayCurrencyType { get; }

    /// <summary>Turns to one of its pages, if it has any.</summary>
    public virtual void SetTab(int index, bool isImmediately) { }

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

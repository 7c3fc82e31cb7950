namespace HollowLantern;

/// <summary>A panel that shows the running game, by the same rules as <see cref="GameContentsUI"/>.</summary>
public abstract class GameContentsUIPanel : UIPanel
{
    public Game? Game { get; private set; }
    public MasterGameModeType GameMode { get; private set; }
    public UserData.IReadOnlyGameData? GameData { get; private set; }

    protected override void OnEnable()
    {
        GameManager.Instance.OnChangeGame += OnChangeGame;
        Refresh(GameManager.Instance.Game);
    }

    protected override void OnDisable()
    {
        GameManager.Instance.OnChangeGame -= OnChangeGame;
        Refresh(null);
    }

    protected virtual void Refresh(Game? game)
    {
        Game = game;
        (GameMode, GameData) = game is { IsClosed: false } ? (game.GameMode, game.GameData) : (MasterGameModeType.None, null);
    }

    private void OnChangeGame(Game? game)
    {
        if (game != Game) Refresh(game);
    }
}

/*
 * Checks what becomes of a running game when another is launched: replaced, refused, or failed in
 * loading. The constructor opens the game, goes to play and keeps that first game, so each test
 * begins with its own Launch call. Launch reports through callbacks that come while the driver
 * steps, with null standing for a launch that brought no game.
 */
using Engine;
using Mode = MasterData.MasterGameModeType;

namespace HollowLantern.Desktop.Tests;

/// <summary>One game giving way to another, with the content that players get.</summary>
public sealed class LaunchTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
    private readonly List<string> _errors = [];
    private readonly Driver _run;
    private readonly Game _first;

    public LaunchTests()
    {
        _run = new Driver(new DriverOptions { ContentFolder = Folders.Content, DataFolder = _folder });
        _run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        // Keeps errors alone, so a test can ask for exactly one.
        _run.App.Log.Written += line => { if (line.Level == LogLevel.Error) _errors.Add(line.Text); };
        Main.Open(_run.App);
        _run.GoToPlay();
        _first = GameManager.Instance.Game!;
    }

    [Fact]
    public void A_new_game_takes_the_old_ones_place_behind_the_loading_screen()
    {
        var heard = new List<Game?>();
        GameManager.Instance.OnChangeGame += heard.Add;
        Game? loaded = null, started = null;
        GameManager.Instance.Launch(GameSetting.Default, onLoad: game => loaded = game, onStart: game => started = game);
        // The first launch is still under way, so this one is turned down: its callback gets null
        // and an error is logged.
        GameManager.Instance.Launch(GameSetting.Default, onLoad: game => Assert.Null(game));
        Assert.Contains("Another game is already launching.", Assert.Single(_errors));
        Assert.False(_first.IsClosed);

        _run.RunUntil(() => started is not null, limit: 10);
        Assert.True(_first.IsClosed);
        Assert.Same(loaded, started);
        // Listeners hear twice: null when the old game goes, then the new one.
        Assert.Equal([null, started], heard);
        _run.Run(1);
        // Null unless a loading screen is still at work; in that case the assertion fails and
        // shows it.
        Assert.Null(_run.App.Scene.FindAny<LoadingScreen>(false) is { IsLoading: true } loading ? loading : null);
        Assert.True(UIManager.Instance.IsInteractable);
        Assert.True(started!.GameTime.Time > 0.9f);
    }

    [Fact]
    public void A_refused_launch_leaves_the_old_game_running()
    {
        var answers = 0;
        // Tells the two kinds of answer apart in one sum: two nulls make 2, while a null and a
        // game would make 101.
        void Count(Game? game) => answers += game is null ? 1 : 100;
        GameManager.Instance.Launch(GameSetting.Default, _ => ResultCode.NotEnoughItem, Count, Count);
        _run.Run(0.5);
        Assert.Equal((2, Mode.Main, Mode.Main), (answers, GameManager.Instance.GameMode, UserData.Data.GameMode));
        Assert.True(GameManager.Instance.IsActive);
        Assert.False(_first.IsClosed);
    }

    [Fact]
    public void A_mode_that_is_still_being_made_leaves_the_old_game_running()
    {
        var answers = 0;
        GameManager.Instance.Launch(GameSetting.Default with { GameMode = Mode.None }, onStart: game => answers += game is null ? 1 : 100);
        _run.Run(0.5);
        Assert.Equal((1, false, Mode.Main), (answers, _first.IsClosed, UserData.Data.GameMode));
        Assert.True(GameManager.Instance.IsActive);
    }

    [Fact]
    public void A_game_that_fails_to_load_holds_nobody_back()
    {
        // An unclosed tag, so that loading fails after the launch itself was accepted.
        _run.App.Resources.Replace("Game/Mode/game_challenge_wall", "template", "<Broken"u8.ToArray());
        var answers = 0;
        GameManager.Instance.Launch(GameSetting.Default with { GameMode = Mode.Challenge_Wall }, onStart: game => answers += game is null ? 1 : 100);
        _run.Run(2);
        Assert.Equal((1, false, true), (answers, GameManager.Instance.IsLaunching, UIManager.Instance.IsInteractable));
        // The failure must leave the manager free to launch again.
        Game? next = null;
        GameManager.Instance.Launch(GameSetting.Default, onStart: game => next = game);
        _run.RunUntil(() => next is not null, limit: 10);
    }

    public void Dispose()
    {
        // The driver goes first, since its game still uses the folder.
        _run.Dispose();
        Directory.Delete(_folder, true);
    }
}

namespace HollowLantern;

public partial class Main
{
    /// <summary>Pixels across the canvas that are enough for most.</summary>
    private const int UsualWidth = 750;

    /// <summary>Has the engine follow the player's settings: how fine the picture is, and how many there are a second.</summary>
    public static void ResetEngineSetting()
    {
        var (app, config) = (Instance.App, UserConfig.Load());
        SetResolution(config.IsHighResolutionEnabled ? 0 : UsualWidth);
        app.FrameLimiter.TargetRate = config.FrameSetting switch
        {
            UserConfig.FrameSettingType.Low => 30,
            UserConfig.FrameSettingType.Unlimited => 120,
            _ => 60,
        };
        app.Window?.IsSynced = false;
        app.Renderer.Interval = 1;
    }

    /// <summary>The most pixels across the canvas; 0 takes all that the window has. The window keeps its size.</summary>
    public static void SetResolution(int width) => Instance.App.Screen.CanvasPixels = width;
}

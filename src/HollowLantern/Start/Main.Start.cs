using System.Collections;
using System.Globalization;
using Engine;

namespace HollowLantern;

/// <summary>From nothing to the title screen. Each step stands on those before it.</summary>
public partial class Main
{
    /// <summary>What objects stand on. The second one is seen while the player is away; attacks look on the last one.</summary>
    public static readonly string[] Layers = ["Default", "PowerSave", "Entity", "EntityTarget"];

    /// <summary>What is drawn is sorted by these first: the battle lies behind all screens.</summary>
    public static readonly string[] SortingLayers = ["Battle", Engine.SortingLayers.Default];

    /// <summary>After a night's sleep of the machine the battle shall not have to make up for it, shot by shot.</summary>
    private const double LongestFrame = 1 / 3.0;

    /// <summary>Puts the game into an empty application. It starts with the first frame.</summary>
    /// <param name="service">Where the online service keeps its file, for games that share it; none puts it into the data folder.</param>
    public static Main Open(Application app, string? service = null)
    {
        Use(app);
        PlatformManager.Instance.OpenService(service);
        Instance._begins = true;
        return Instance;
    }

    /// <summary>Gives the game what an application has, without starting it.</summary>
    public static void Use(Application app)
    {
        app.Types.AddAssembly(typeof(Surroundings).Assembly);
        app.Types.AddAssembly(typeof(Main).Assembly);
        app.Layers.Set(Layers);
        app.SortingLayers.Set(SortingLayers);
        app.Clock.LongestFrame = LongestFrame;
        Surroundings.Use(app);
        DataUtil.Use(app);
        app.Lifetime.Ended += () =>
        {
            Surroundings.Leave(app);
            DataUtil.Leave(app);
        };
        UseOneNumberFormat();
        UserData.Rand = new(app.Random.Range(0, int.MaxValue)); // Equal seeds, equal games.
        M.UseSource(() => MasterSeal.Check(GlobalResource.Instance?.MasterData ?? throw new InvalidOperationException("The master data is missing: build the content.")));
    }

    /// <summary>Large numbers have a point before their decimals on every machine, so the small ones beside them have it too.</summary>
    private static void UseOneNumberFormat()
    {
        var culture = (CultureInfo)CultureInfo.CurrentCulture.Clone();
        culture.NumberFormat = NumberFormatInfo.InvariantInfo;
        // Some dates hold words of letters that join, as Arabic and Tamil ones do. The game can't join them.
        if (C.DateTimeNow.Date.AddHours(20).ToString("G", culture).Any(static letter => letter is >= '\u0590' and < '\u1100' or '\u200F'))
            culture.DateTimeFormat = CultureInfo.GetCultureInfo("en-GB").DateTimeFormat;
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = culture;
    }

    protected override void OnCreate()
    {
        Surroundings.Host = this;
        App.Lifetime.Quitting += OnQuit;
        App.Lifetime.PauseChanged += OnApplicationPause;
        TaskScheduler.UnobservedTaskException += TellLostFault;
    }

    protected override void OnStart()
    {
        if (_begins) StartSafeCoroutine(Start());
    }

    protected override void OnDestroy()
    {
        App.Lifetime.Quitting -= OnQuit;
        App.Lifetime.PauseChanged -= OnApplicationPause;
        TaskScheduler.UnobservedTaskException -= TellLostFault;
        M.OnLoad -= RefreshTexts;
    }

    /// <summary>Of tasks that nobody waited for. It is heard when their memory is taken back, on another thread.</summary>
    private void TellLostFault(object? task, UnobservedTaskExceptionEventArgs lost) =>
        App.MainThread.Post(() => App.Log.Exception(lost.Exception.InnerException ?? lost.Exception, "Task that nobody waited for"));

    private IEnumerator Start()
    {
        try
        {
            Prepare();
        }
        catch
        {
            App.Lifetime.Quit(); // Rather than an empty window.
            throw;
        }
        yield return YieldInstructionCache.WaitForEndOfFrame;
        if (_launch) Launch();
    }

    private void Prepare()
    {
        var config = UserConfig.Load();
        config.Check();
        UserConfig.Save(config);
        ResetEngineSetting();
        M.Load(true);
#if DEV_BUILD
        _ = DeveloperConsole.Instance;
#endif
        L.Init();

        _ = ResourceManager.Instance;
        _ = UIManager.Instance;
        _ = SoundManager.Instance;
        _ = MainManager.Instance;
        _ = Watcher.Instance;
        RefreshTexts();
        M.OnLoad += RefreshTexts;
        Localization.LoadCustomTable();

        _isInitialized = true;
        L.LogAlways(LogCategory.System, "System Initialized. v." + FullVersion);
        L.Write_AppLaunch();
    }

    /// <summary>Goes to the title screen. The first time, the machine's language becomes the game's.</summary>
    public static void Launch()
    {
        var config = UserConfig.Load();
        if (config.Language == LanguageType.None)
        {
            config.Language = LanguageOf(Instance.App.Device.Culture.TwoLetterISOLanguageName);
            UserConfig.Save(config);
        }
        Localization.SetLanguage(UserConfig.Load().Language);
        UIManager.Instance.OpenUI<UITitle>(title =>
        {
            if (!title.Exists()) Instance.App.Lifetime.Quit(); // Rather than an empty window.
        });
    }

    private static LanguageType LanguageOf(string system) => system switch
    {
        "ko" => LanguageType.Korean,
        "ja" => LanguageType.Japanese,
        "es" => LanguageType.Spanish,
        "zh" => LanguageType.ChineseTraditional,
        _ => LanguageType.English,
    };

    private static void RefreshTexts() => Localization.Init(Localization.Language);

    private static void OnApplicationPause(bool isPaused)
    {
        L.OnApplicationPause(isPaused);
        if (PlatformManager.Instance.IsGamePlaying) UserData.SaveToFile();
    }

    private void OnQuit()
    {
        L.LogAlways(LogCategory.System, "Quit");
        if (!_ignoreDataSaveOnQuit && PlatformManager.Instance.IsGamePlaying) UserData.SaveAtEnd();
    }
}

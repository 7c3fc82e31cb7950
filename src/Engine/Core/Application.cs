using System.Diagnostics;

namespace Engine;

/// <summary>What a run is started with. Time, chance and folders are handed in, never taken from the air.</summary>
public sealed record ApplicationOptions
{
    public TimeProvider Time { get; init; } = TimeProvider.System;
    public int Seed { get; init; } = Environment.TickCount;

    /// <summary>Of the program, with three parts.</summary>
    public Version Version { get; init; } = new(1, 0, 0);

    /// <summary>Where preferences and saves live.</summary>
    public required string DataFolder { get; init; }

    /// <summary>The packs of the content build; none for a run without content, as in tests.</summary>
    public string? ContentFolder { get; init; }

    /// <summary>The window to open; none for a run without a display.</summary>
    public WindowOptions? Window { get; init; }

    /// <summary>Whether it is heard. Else, and without a device, sounds go on unheard by the frame clock.</summary>
    public bool HasSound { get; init; }
}

/// <summary>
/// One run of a program: builds the modules and drives them frame by frame. Everything in the engine hangs on
/// an application, so that several can live side by side, as in tests.
/// </summary>
public sealed class Application : IDisposable
{
    private readonly InputRouter _input;

    public Application(ApplicationOptions options)
    {
        Options = options;
        Log = new Log();
        Clock = new Clock();
        Random = new RandomSource(options.Seed);
        Types = new ComponentTypes();
        Types.AddAssembly(typeof(Application).Assembly);
        MainThread = new MainThread(Clock, Log);
        Routines = new RoutineRunner(Clock, Log);
        FrameCallbacks = new FrameCallbacks(Log);
        Resources = new ResourceStore(Log, MainThread);
        DrawingResources.Register(Resources);
        AudioResources.Register(Resources);
        if (options.ContentFolder is { } content) Resources.OpenFolder(content);
        Screen = new Screen(Log);
        SortingLayers = new SortingLayers();
        Fonts = new Fonts(Log, options.ContentFolder);
        Layers = new ObjectLayers();
        Overlaps = new OverlapGrid();
        Input = new InputQueue();
        Keys = new Keyboard(Log);
        Scene = new Scene(this, Types);
        Templates = new Templates(Scene, Resources, Log);
        AnimationResources.Register(Resources, Templates);
        Canvases = new Canvases(Scene, Screen, SortingLayers);
        Layouts = new Layouts(Scene, Canvases, Log);
        Pointer = new Pointer(this);
        _input = new InputRouter(Input, Pointer, Keys);
        Window = options.Window is { } window ? Window.Open(window, Screen, Input, Keys, Log) : null;
        Clipboard = new Clipboard(Window);
        Device = new Device(options, Window, Pointer, Log);
        Preferences = new Preferences(options.DataFolder, Log);
        Lifetime = new Lifetime(MainThread, Log);
        FrameLimiter = new FrameLimiter(Window);
        Audio = new Audio(Log, options.HasSound);
        Renderer = new Renderer(Scene, Clock, Screen, SortingLayers, Fonts, Window);
    }

    public ApplicationOptions Options { get; }
    public Log Log { get; }
    public Clock Clock { get; }
    public RandomSource Random { get; }
    public ComponentTypes Types { get; }
    public MainThread MainThread { get; }
    public RoutineRunner Routines { get; }
    public FrameCallbacks FrameCallbacks { get; }
    public ResourceStore Resources { get; }
    public Screen Screen { get; }
    public SortingLayers SortingLayers { get; }
    public Fonts Fonts { get; }
    public ObjectLayers Layers { get; }
    public OverlapGrid Overlaps { get; }
    public InputQueue Input { get; }
    public Keyboard Keys { get; }
    public Scene Scene { get; }
    public Templates Templates { get; }
    public Canvases Canvases { get; }
    public Layouts Layouts { get; }
    public Pointer Pointer { get; }

    /// <summary>Null in a run without a display.</summary>
    public Window? Window { get; }

    public Clipboard Clipboard { get; }
    public Device Device { get; }
    public Preferences Preferences { get; }
    public Lifetime Lifetime { get; }
    public FrameLimiter FrameLimiter { get; }
    public Audio Audio { get; }
    public Renderer Renderer { get; }

    /// <summary>
    /// Runs in real time until the player or the game quits. A frame that breaks off is logged and the next one comes: whoever
    /// left the game running finds it so.
    /// </summary>
    public void Run()
    {
        var last = Stopwatch.GetTimestamp();
        while (!Lifetime.IsQuitting)
        {
            var now = Stopwatch.GetTimestamp();
            try { Step(Stopwatch.GetElapsedTime(last, now).TotalSeconds); }
            catch (Exception e) { Log.Exception(e, "A frame broke off"); }
            last = now;
            FrameLimiter.Wait();
        }
    }

    /// <summary>
    /// One frame. This order is a contract that the whole game relies on: a follower with an after-update sees
    /// the target's place of this frame, and no frame shows doomed objects.
    /// </summary>
    public void Step(double seconds)
    {
        var outer = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(MainThread);
        try
        {
            Clock.Advance(seconds);     // 1 clocks
            Audio.Run(seconds);
            Window?.Pump();
            Lifetime.Follow(Window);
            Canvases.Fit();             // 2 input and pointer events, on canvases where they were last drawn
            _input.Run();
            Scene.RunStarts();          // 3 start hooks
            Scene.RunUpdates();         // 4 frame updates, then what moves by itself: tweens, animators, timelines
            FrameCallbacks.Run(UpdatePhase.Update);
            Routines.RunFrame();        // 5 routines, then continuations of tasks
            MainThread.Run();
            Scene.RunAfterUpdates();    // 6 after-updates, then particles
            FrameCallbacks.Run(UpdatePhase.AfterUpdate);
            Scene.RunDestruction();     // 7 destruction
            Layouts.Run();              // 8 layout
            Renderer.Draw();            // 9 meshes, texts, drawing
            Routines.RunEndOfFrame();   // 10 end-of-frame waits
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(outer);
        }
    }

    public void Dispose()
    {
        Lifetime.End();
        Scene.End();
        Lifetime.Leave();
        Audio.Dispose();
        Device.Dispose();
        Window?.Dispose();
        Resources.Dispose();
    }
}

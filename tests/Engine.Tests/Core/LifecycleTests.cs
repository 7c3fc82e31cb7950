namespace Engine.Tests;

public class LifecycleTests
{
    /// <summary>Writes down each hook and may act inside one.</summary>
    private class Recorder : Component
    {
        public readonly List<string> Calls = [];
        public Action<string>? Act;

        protected override void OnCreate() => Note("create");
        protected override void OnEnable() => Note("enable");
        protected override void OnDisable() => Note("disable");
        protected override void OnStart() => Note("start");
        protected override void OnUpdate() => Note("update");
        protected override void OnAfterUpdate() => Note("after");
        protected override void OnDestroy() => Note("destroy");

        private void Note(string call)
        {
            Calls.Add(call);
            Act?.Invoke(call);
        }

        public string Take()
        {
            var text = string.Join(' ', Calls);
            Calls.Clear();
            return text;
        }
    }

    [Fact]
    public void What_the_dying_make_anew_ends_with_the_run_too()
    {
        var app = TestApplication.Create();
        Recorder? late = null;
        app.Scene.Create("first").Add<Recorder>().Act = call =>
        {
            if (call == "destroy") late = app.Scene.Create("late").Add<Recorder>();
        };
        app.Dispose();
        Assert.Equal("create enable disable destroy", late!.Take());
        Assert.Empty(app.Scene.Roots);
    }

    [Fact]
    public void Hooks_come_in_their_order()
    {
        using var app = TestApplication.Create();
        var parent = app.Scene.Create("parent", isActive: false);
        var one = app.Scene.Create("child", parent).Add<Recorder>();
        one.Enabled = false;
        Assert.Equal("", one.Take());
        parent.SetActive(true);
        Assert.Equal("create", one.Take());
        one.Enabled = true;
        Assert.Equal("enable", one.Take());
        app.Steps(2);
        Assert.Equal("start update after update after", one.Take());
        parent.SetActive(false);
        app.Steps(1);
        Assert.Equal("disable", one.Take());
        parent.SetActive(true);
        app.Scene.Destroy(parent);
        Assert.True(one.Exists());
        app.Steps(1);
        Assert.Equal("enable update after disable destroy", one.Take());
        Assert.False(one.Exists());
        Assert.Equal((false, false), (parent.Exists(), one.Object.IsActive));
    }

    [Fact]
    public void Objects_may_switch_themselves_and_others_inside_hooks()
    {
        using var app = TestApplication.Create();
        var first = app.Scene.Create("a").Add<Recorder>();
        var second = app.Scene.Create("b").Add<Recorder>();
        first.Act = call =>
        {
            if (call != "update") return;
            second.Enabled = false;
            first.Object.SetActive(false);
            app.Scene.Create("c").Add<Recorder>();
        };
        app.Steps(1);
        Assert.Equal("create enable start update disable", first.Take());
        Assert.Equal("create enable start disable", second.Take());
        var made = app.Scene.Find("c")!.Get<Recorder>()!;
        Assert.Equal("create enable", made.Take());
        app.Steps(1);
        Assert.Equal("start update after", made.Take());

        var shy = app.Scene.Create("shy", isActive: false);
        var hider = shy.Add<Recorder>();
        var below = app.Scene.Create("below", shy).Add<Recorder>();
        hider.Act = call => { if (call == "enable") shy.SetActive(false); };
        shy.SetActive(true);
        Assert.Equal("create enable disable", hider.Take());
        Assert.Equal("", below.Take());
    }

    private sealed class Immeasurable : Component, ILayoutSize
    {
        public int Asked;

        public LayoutSize GetLayoutSize(int axis) => ++Asked > 0 ? throw new InvalidOperationException("no size") : default;

        protected override void OnUpdate()
        {
            App.Layouts.Mark(Object);
            if (Asked > 3) App.Lifetime.Quit();
        }
    }

    [Fact]
    public void A_frame_that_breaks_off_does_not_end_the_run()
    {
        using var app = TestApplication.Create();
        app.Log.ConsoleLevel = LogLevel.Error + 1;
        var part = app.Scene.Create("part", isRect: true);
        part.Add<FitToContent>().FitsWidth = true;
        var size = part.Add<Immeasurable>();
        app.Run();
        Assert.True(size.Asked > 3);
    }

    [Fact]
    public void A_failing_hook_ends_only_its_own_call()
    {
        using var app = TestApplication.Create();
        var lines = new List<LogLine>();
        app.Log.ConsoleLevel = LogLevel.Error + 1;
        app.Log.Written += lines.Add;
        var bad = app.Scene.Create("bad").Add<Recorder>();
        bad.Act = call => { if (call == "update") throw new InvalidOperationException("broken"); };
        var good = app.Scene.Create("good").Add<Recorder>();
        app.Steps(1);
        Assert.Equal("create enable start update after", good.Take());
        Assert.Contains("bad", Assert.Single(lines).Text);
        app.Steps(1000);
        Assert.InRange(lines.Count, 2, 50); // A run of days must not fill the disk.
    }
}

using System.Numerics;

namespace Engine.Tests;

public class InstantiateTests
{
    private readonly Application _app = TestApplication.Create();

    private sealed class Setting
    {
        public string Key = "";
        public List<SceneObject> Targets = [];
        public int Runtime { get; private set; }
        public void Touch() => Runtime++;
    }

    private sealed class Panel : Component
    {
        [Field] private int _count;
        [Field] private SceneObject? _inner, _outer;
        [Field] private Panel? _self;
        [Field] private Setting? _setting;
        [Field] private Vector2[] _points = [];
        [Field] private (SceneObject? Part, int Number) _pair;
        private int _state;

        public event Action? Changed;
        public List<string> Seen = [];

        public void Set(SceneObject inner, SceneObject outer)
        {
            (_count, _inner, _outer, _self, _state) = (5, inner, outer, this, 5);
            _setting = new Setting { Key = "k", Targets = { inner, outer } };
            _setting.Touch();
            _points = [Vector2.One];
            _pair = (inner, 3);
            Changed += () => { };
        }

        public void Check(Panel source, SceneObject inner, SceneObject outer)
        {
            Assert.Equal(5, _count);
            Assert.Same(inner, _inner);
            Assert.Same(outer, _outer);
            Assert.Same(this, _self);
            Assert.Equal([inner, outer], _setting!.Targets);
            Assert.NotSame(source._setting, _setting);
            Assert.NotSame(source._points, _points);
            Assert.Equal(source._points, _points);
            Assert.Equal((inner, 3), _pair);
            Assert.Equal(0, _state + _setting.Runtime);
            Assert.Null(Changed);
        }

        protected override void OnCreate() => Seen.Add($"create {_count}");
        protected override void OnEnable() => Seen.Add("enable");
    }

    [Fact]
    public void Copy_has_the_fields_as_they_are_now_and_points_into_itself()
    {
        var outer = _app.Scene.Create("outer");
        var source = _app.Scene.Create("panel", outer, isRect: true);
        var inner = _app.Scene.Create("inner", source, isRect: true, isActive: false);
        source.Rect!.AnchoredPosition = new(3, 4);
        source.Add<CanvasGroup>().Enabled = false;
        var panel = source.Add<Panel>();
        panel.Set(inner, outer);

        var copy = _app.Scene.Instantiate(panel, outer);

        var copiedInner = copy.Object.Children.Single();
        copy.Check(panel, copiedInner, outer);
        Assert.Same(copy.Object, outer.Children[^1]);
        Assert.Equal(new(3, 4), copy.Rect!.AnchoredPosition);
        Assert.Equal(["create 5", "enable"], copy.Seen);
        Assert.False(copiedInner.IsActiveSelf);
        Assert.False(copy.Get<CanvasGroup>()!.Enabled);
    }

    [Fact]
    public void Copy_of_an_inactive_object_sleeps_until_it_is_switched_on()
    {
        var source = _app.Scene.Create("panel", isActive: false);
        source.Add<Panel>();
        var copy = _app.Scene.Instantiate(source);
        Assert.Empty(copy.Get<Panel>()!.Seen);
        copy.SetActive(true);
        Assert.Equal(["create 0", "enable"], copy.Get<Panel>()!.Seen);
    }

    [Fact]
    public void Stretched_parts_of_a_copy_take_the_size_of_their_new_place()
    {
        var source = _app.Scene.Create("panel", isRect: true);
        source.Rect!.AnchorMin = Vector2.Zero;
        source.Rect.AnchorMax = Vector2.One;
        source.Rect.SizeDelta = Vector2.Zero;
        var place = _app.Scene.Create("place", isRect: true);
        place.Rect!.SizeDelta = new(300, 200);
        Assert.Equal(new(300, 200), _app.Scene.Instantiate(source, place).Rect!.Size);
    }

    [Requires(typeof(CanvasGroup))]
    private class Needy : Component;

    private sealed class NeedyChild : Needy;

    [Fact]
    public void Needed_components_come_first()
    {
        var made = _app.Scene.Create("a", isRect: true);
        made.Add<NeedyChild>();
        made.Add<Needy>();
        Assert.Equal([typeof(RectTransform), typeof(CanvasGroup), typeof(NeedyChild), typeof(Needy)], made.Components.Select(c => c.GetType()));
    }
}

using System.Collections;

namespace Engine.Tests;

public class FrameOrderTests
{
    private sealed class Witness : Graphic, IPointerDown
    {
        public readonly List<string> Seen = [];

        public void OnPointerDown(PointerEvent pointer)
        {
            Seen.Add("input");
            App.Scene.Create("late").Add<Latecomer>().Seen = Seen;
            App.MainThread.Post(() => Seen.Add("task"));
            StartRoutine(Steps("begun "));
            Rect!.SizeDelta = new(50f, 50f);
        }

        public IEnumerator Steps(string name)
        {
            yield return null;
            Seen.Add(name + "routine");
            yield return new WaitForEndOfFrame();
            Seen.Add(name + "end");
        }

        protected override void OnUpdate() => Seen.Add("update");
        protected override void OnAfterUpdate()
        {
            Seen.Add("after");
            if (Scene.Find("late") is { } late) Scene.Destroy(late);
        }

        protected override void OnRectChange()
        {
            base.OnRectChange();
            Seen.Add("layout");
        }

        protected override void Build(MeshBuilder mesh) => Seen.Add("drawing");
    }

    private sealed class Latecomer : Component
    {
        public List<string> Seen = [];

        protected override void OnStart() => Seen.Add("start");
        protected override void OnDestroy() => Seen.Add("destruction");
    }

    /// <summary>The whole game relies on this order.</summary>
    [Fact]
    public void A_frame_has_one_order()
    {
        using var stage = new Stage();
        var witness = stage.Add("witness", isBox: false).Add<Witness>();
        stage.App.FrameCallbacks.Register(UpdatePhase.Update, () => witness.Seen.Add("tweens"));
        stage.App.FrameCallbacks.Register(UpdatePhase.AfterUpdate, () => witness.Seen.Add("particles"));
        stage.Step();
        witness.StartRoutine(witness.Steps(""));
        witness.Seen.Clear();
        stage.Down(witness);
        Assert.Equal("input start update tweens routine task after particles destruction layout drawing end", string.Join(' ', witness.Seen));
        witness.Seen.Clear();
        stage.Step();
        Assert.Equal("update tweens begun routine after particles begun end", string.Join(' ', witness.Seen));
    }
}

using Engine;
using QuenAsset;

namespace HollowLantern.Features.Tests.Tutorial;

/// <summary>A hand that knows nothing of the game. It does what the lantern spirit points at, and else holds the fire key.</summary>
internal sealed class NewPlayer(GameRun run)
{
    private const string Fire = "UIManager/root/UILobby/page/windowRoot/MainWindow/tweenSheet/GameFoot/fire/key";

    private readonly Canvas _bubbles = run.Find("UIManager/bubbles").Get<Canvas>()!;

    /// <summary>What the spirit has said, each line once.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>The bubble that is seen now.</summary>
    public HelpBubble? Bubble => All.FirstOrDefault();

    /// <summary>The key of what it points at.</summary>
    public string? Target => Bubble?.Data.ConnectedObject?.Get<TutorialObject>()?.Key;

    private IEnumerable<HelpBubble> All => _bubbles.Object.Children.Select(child => child.Get<HelpBubble>())
        .OfType<HelpBubble>().Where(bubble => bubble is { State: UIPanel.StateType.Shown, Object.IsActive: true, CanvasGroup.Alpha: > 0 });

    public void Play(Func<bool> until, double limit)
    {
        run.RunUntil(() =>
        {
            Assert.True(All.Count() <= 1, "Two bubbles at once: " + string.Join(", ", All.Select(bubble => bubble.Data.Message)));
            if (Bubble is { } bubble && !Heard.Contains(bubble.Data.Message)) Heard.Add(bubble.Data.Message);
            if (Bubble is { Data.ConnectedObject: { IsActive: true } target }) run.Tap(run.PlaceOf(target));
            else run.Hold(Fire, 0.4);
            run.Run(0.2);
            return until();
        }, limit);
    }
}

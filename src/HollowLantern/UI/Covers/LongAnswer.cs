namespace HollowLantern;

/// <summary>
/// Waits for a service under the loading screen, and at least for a moment: an answer that flashes by is no answer.
/// </summary>
public static class LongAnswer
{
    private const double ShortestWait = 3;

    /// <param name="key">Blocks the game until the answer is there, whether it still exists by then or not.</param>
    public static void Wait(object key, Action<Action<ResultCode, string?>> call, Action<ResultCode, string?> onResult)
    {
        var clock = Main.Instance.App.Clock;
        var end = clock.UnscaledTime + ShortestWait;
        UIManager.Instance.SetLoading(key, true, isImmediately: true);
        call((code, message) => Main.DelayedCall((float)(end - clock.UnscaledTime), () =>
        {
            UIManager.Instance.SetLoading(key, false);
            onResult(code, message);
        }));
    }
}

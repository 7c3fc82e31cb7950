using System.Collections;

namespace HollowLantern;

// Choices that the player has yet to make.
public partial class UserData
{
    /// <summary>The look that goes on, or the last one: two at once would ask for one choice twice.</summary>
    private static Task _selectionCheck = Task.CompletedTask;

    /// <summary>Asks the player for every choice that waits in a mode, one after the other, and gives him what he picks.</summary>
    /// <returns>Ends after the last one.</returns>
    public Task CheckSelectionGacha(MasterGameModeType gameMode, Action? onEnd = null)
    {
        var (before, check) = (_selectionCheck, new TaskCompletionSource());
        _selectionCheck = check.Task;
        Main.StartSafeCoroutine(Watch());
        return check.Task;

        IEnumerator Watch()
        {
            yield return new WaitForTask(before);
            var steps = Main.StartSafeCoroutine(AskForSelections(gameMode));
            yield return steps.AnyEnd;
            if (steps.Fault is { } fault) check.SetException(fault);
            else
            {
                onEnd.SafeInvoke();
                check.SetResult();
            }
        }
    }

    private IEnumerator AskForSelections(MasterGameModeType gameMode)
    {
        if (GetGameDataInternal(gameMode) is not { } game) yield break;
        foreach (var gachaId in game.ShopData.GachaSelections.Keys.ToArray())
        {
            for (var count = game.ShopData.GachaSelections.GetValueOrDefault(gachaId); count > 0; count--)
            {
                if (C.GetGachaElements(gameMode, gachaId) is not { Count: > 0 }) continue;
                var picked = default(ElementInfo);
                yield return UIManager.Instance.OpenUI<UISelectionGacha>(ui =>
                {
                    if (ui is null) return;
                    ui.Set(gameMode, gachaId);
                    ui.OnClosing += () => picked = ui.SelectedInfo;
                });
                if (Data != this) yield break; // Another save has taken its place.
                var code = game.SelectionGacha(gachaId, picked, out var result);
                UIManager.Instance.AddAnimatingValue(result);
                yield return code == ResultCode.Success ? UIReward.Open(result, isAnimatingValueAdded: true) : UICommon.OpenError(code);
            }
        }
    }
}

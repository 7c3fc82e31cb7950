using System.Collections;
using Engine;
using static HollowLantern.ResultCode;

namespace HollowLantern;

// What is asked of the service, and how its answer is shown.
public sealed partial class MiniGameRewardSelectGamePanel
{
    private static PlatformManager Platform => PlatformManager.Instance;

    private bool IsReachable => Refusal == Success;
    private ResultCode Refusal =>
        C.IsNetworkNotReachable ? NetworkNotReachable :
        !Platform.Service.Start.IsInitialized ? GameServiceNotInitialized :
        !Platform.IsGameServiceLogined ? NotLogined :
        M.Data.TryGetMainEvent(_eventId, out _) ? Success : NotFoundMainEvent;

    private async Task GetInfo(bool showLoadingImmediately)
    {
        if (!IsReachable) return;
        // What is seen already isn't covered while it is asked for again.
        await Ask("RewardSelectGame_Info", null, showLoadingImmediately && _gameData is null, Show);
    }

    private async Task SelectTask(int choice)
    {
        var points = M.Data.TryGetMainEvent(_eventId, out var row) ? row.EventId : 0;
        var code = Refusal != Success ? Refusal : UserData.Data.GetEventPoint(points) < Cost ? NotEnoughEventPoint : Success;
        if (code != Success)
        {
            UIManager.Instance.ShowToast(code);
            return;
        }
        await Ask("RewardSelectGame_Select", new() { ["select"] = choice }, true, game =>
        {
            // Only a pick that the service has taken is paid.
            if (game is null) throw new InvalidOperationException("The service didn't say what was picked.");
            if (game.Select == choice)
            {
                UserData.Data.ModifyEventPoint(points, -Cost);
                MainManager.ReserveLocalSave();
                UIManager.Instance.ShowToast(Localization.SafeFormat("event_selected", choice + 1));
            }
            Show(game);
        });
    }

    /// <param name="reward">False if the day was paid before: the service is told all the same, so that it goes on to the next one.</param>
    private async Task RewardTask(bool reward)
    {
        if (_gameData is not { } over) return;
        var bundle = TryGetReward(over, over.Select, out var data) ? data : null;
        var code = Refusal != Success ? Refusal : reward && bundle is null && over.Select >= 0 ? NotFoundReward : Success;
        if (code != Success)
        {
            UIManager.Instance.ShowToast(code);
            return;
        }
        // The save has the prize before the service closes the day: nobody knows whether its answer will be heard.
        RewardResultInfo? won = null;
        if (reward && over.IsWon)
        {
            Data.SetRewarded(over.Date);
            UserData.Data.AddRewards(bundle?.Elements, out won);
        }
        await Ask("RewardSelectGame_Reward", null, true, game =>
        {
            _gameData = game;
            _selectedIndex = -1;
        }, isSavedFirst: won is not null);
        if (!Platform.IsGamePlaying || !this.Exists()) return;
        if (won is not null) Play(Effect(_fxSuccess), won);
        else Refresh();
    }

    private async Task Ask(string function, Dictionary<string, object>? arguments, bool showLoadingImmediately, Action<GameData?> then, bool isSavedFirst = false)
    {
        UIManager.Instance.SetLoading(this, true, showLoadingImmediately);
        try
        {
            if (isSavedFirst) await PlatformManager.SaveFirst();
            var answer = await Platform.Service.Functions.Call(function, arguments);
            if (!Platform.IsGamePlaying || !this.Exists()) return;
            then(string.IsNullOrEmpty(answer) ? null : J.Decode<GameData>(answer));
        }
        catch (Exception fault)
        {
            L.LogError(LogCategory.Service, fault);
            UIManager.Instance.ShowToast(CloudCodeError);
        }
        finally
        {
            UIManager.Instance.SetLoading(this, false);
        }
    }

    // The bars grow, and then those light up that come true.
    private IEnumerator Reveal(GameData game)
    {
        const float Growing = 1.6f;
        ShowWishes(game, isLit: false);
        var tone = 0f;
        for (var time = 0f; time < Growing; time += App.Clock.UnscaledDelta)
        {
            var part = 1f - MathF.Pow(1f - time / Growing, 2f);
            for (var i = 0; i < _views.Length; i++) _views[i].ShowShare(game.ShareOf(i) * part);
            if (_growSound.Exists() && time >= tone)
            {
                _growSound.Play();
                tone = time + 0.2f;
            }
            yield return null;
        }
        ShowWishes(game, isLit: true);
        ShowPage(ResultOf(game));
        yield return Effect(game.IsWon ? _fxSuccess : _fxFail);
    }
}

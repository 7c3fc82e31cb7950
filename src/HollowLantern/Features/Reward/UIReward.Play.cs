using System.Collections;
using Engine;

namespace HollowLantern;

// The order in which rewards are unwrapped.
public partial class UIReward
{
    private bool _isAnimatingValueAdded;

    public void Play(RewardResultInfo? rewardResultInfo, bool isAnimatingValueAdded)
    {
        Begin(rewardResultInfo?.All, isAnimatingValueAdded);
        if (rewardResultInfo?.GachaRewards is { Count: > 0 }) PrizeView.ReadAhead(rewardResultInfo.All);
        Run(Steps());

        IEnumerator Steps()
        {
            _skip.HideImmediately();
            yield return null;
            if (rewardResultInfo is { IsEmpty: false })
            {
                if (rewardResultInfo.Rewards is { Count: > 0 } rewards) yield return ShowList(_normalPanel, rewards);
                if (rewardResultInfo.BoxRewards is { Count: > 0 } boxes) yield return OpenBoxes(boxes, isMoreToCome: rewardResultInfo.GachaRewards is { Count: > 0 });
                if (rewardResultInfo.GachaRewards is { Count: > 0 } draws) yield return ShowDraws(draws);
            }
            _skip.Hide();
            yield return ShowCollected(_drawnPanel.Exists() ? _drawnPanel : _normalPanel, _gachaElements);
            yield return ShowCollected(_normalPanel, _skippedElements);
            End();
            if (rewardResultInfo is not { IsEmpty: false }) yield break;
            MainManager.ReserveLocalSave();
            foreach (var mode in (rewardResultInfo.GachaSelections ?? []).Select(static gacha => gacha.Mode).Distinct()) _ = UserData.Data.CheckSelectionGacha(mode);
        }
    }

    public void Play(IEnumerable<ElementInfo>? infos, bool isAnimatingValueAdded)
    {
        infos = infos?.ToArray();
        Begin(infos, isAnimatingValueAdded);
        _isSkip = false;
        Run(Steps());

        IEnumerator Steps()
        {
            yield return ShowList(_normalPanel, infos);
            End();
        }
    }

    private void Begin(IEnumerable<ElementInfo>? infos, bool isAnimatingValueAdded)
    {
        _normalPanel.HideImmediately();
        if (_drawnPanel.Exists()) _drawnPanel.HideImmediately();
        (_isPlaying, _isAnimatingValueAdded) = (true, isAnimatingValueAdded);
        if (isAnimatingValueAdded) _held.Add(infos);
        _hasSomething = infos?.Any() == true;
    }

    /// <summary>The screen is hidden when it begins, so the steps run elsewhere and are stopped with it.</summary>
    private void Run(IEnumerator steps)
    {
        var play = _play = Main.StartSafeCoroutine(steps);
        Main.StartSafeCoroutine(Watch());

        IEnumerator Watch()
        {
            yield return play.AnyEnd;
            // A fault must not leave the player before a screen that he can't close.
            if (play.Fault is not null && this.Exists() && _isPlaying) End();
        }
    }

    private void End()
    {
        _isPlaying = false;
        Close();
    }

    private IEnumerator OpenBoxes(Dictionary<string, List<RewardResultInfo>> boxes, bool isMoreToCome)
    {
        var left = boxes.Values.Sum(static results => results?.Count ?? 0);
        _skip.Show();
        foreach (var (boxId, results) in boxes.ToArray())
        {
            foreach (var result in results?.ToArray() ?? [])
            {
                left--;
                if (HasMore(result)) yield return ShowNested(result);
                else if (result?.Rewards is { Count: > 0 } rewards)
                {
                    _boxPanel = _isSkip ? null : Add(ResourceManager.Instance.LoadBoxRewardPanel(boxId)?.Root.Get<BoxRewardPanel>());
                    if (!_boxPanel.Exists())
                    {
                        _skippedElements.AddRange(rewards);
                        continue;
                    }
                    // What was in it spills out before the game, not before the cloth.
                    if (_stage.Exists()) _boxPanel.OnHiding += _stage.HideImmediately;
                    yield return _boxPanel.Show(boxId, result);
                    Scene.Destroy(_boxPanel.Object);
                    _boxPanel = null;
                    if (left == 0 && !isMoreToCome) _skip.Hide(); // Nothing is left to skip.
                    yield return ShowList(_normalPanel, rewards);
                }
            }
        }
    }

    private IEnumerator ShowDraws(Dictionary<ElementInfo, List<GachaResultInfo>> gachas)
    {
        _skip.Show();
        foreach (var (gachaInfo, draws) in gachas.ToArray())
        {
            foreach (var draw in draws?.ToArray() ?? [])
            {
                if (HasMore(draw.Reward)) yield return ShowNested(draw.Reward!);
                else if (draw.Reward?.Rewards is { Count: > 0 } rewards)
                {
                    _gachaPanel = _isSkip ? null : Add(LoadGachaPanel(gachaInfo, rewards));
                    if (_gachaPanel.Exists())
                    {
                        yield return _gachaPanel.Show(gachaInfo, draw.Reward);
                        Scene.Destroy(_gachaPanel.Object);
                        _gachaPanel = null;
                    }
                    (IsWithoutCeremony(gachaInfo) ? _skippedElements : _gachaElements).AddRange(rewards);
                }

                if (HasMore(draw.BonusReward)) yield return ShowNested(draw.BonusReward!);
                else if (draw.BonusReward?.Rewards is { Count: > 0 } bonus)
                {
                    if (_isSkip) _skippedElements.AddRange(bonus);
                    else yield return ShowList(_normalPanel, bonus);
                }
            }
        }
    }

    /// <summary>What holds boxes or draws of its own gets a popup of its own; what was skipped before it comes first.</summary>
    private IEnumerator ShowNested(RewardResultInfo result)
    {
        yield return ShowCollected(_normalPanel, _skippedElements);
        if (_isAnimatingValueAdded) _held.Remove(result.All);
        yield return Open(result, _isAnimatingValueAdded);
    }

    private static bool HasMore(RewardResultInfo? result) => result is { BoxRewards: not null } or { GachaRewards: not null };

    private IEnumerator ShowCollected(NormalRewardPanel panel, List<ElementInfo> elements)
    {
        if (elements.Count == 0) yield break;
        yield return ShowList(panel, elements.ToArray());
        elements.Clear();
    }

    private IEnumerator ShowList(NormalRewardPanel panel, IEnumerable<ElementInfo>? infos)
    {
        // From here on the panel sees to it that they fly.
        if (_isAnimatingValueAdded) _held.Remove(infos);
        if (_stage.Exists()) _stage.Hide();
        return panel.Show(infos, _isAnimatingValueAdded);
    }

    /// <summary>Puts a copy of a panel's template on the screen, unseen for now.</summary>
    private T? Add<T>(T? template) where T : UIPanel
    {
        if (!template.Exists()) return null;
        if (_stage.Exists()) _stage.Show();
        var panel = (T)Scene.Instantiate(template, MainPanel!.Object);
        panel.HideImmediately();
        Reordering(MainPanel, clearAll: true);
        return panel;
    }
}

using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A draw whose prizes stand on a wheel. It turns to what was drawn before the popup shows it.</summary>
public sealed class PrizeWheelPanel : GachaPanel, IRewardAnimation
{
    [Field] private RectTransform _wheelRoot = null!;

    /// <summary>Where the parts stand, in the order in which they go round.</summary>
    [Field] private RectTransform _viewRoot = null!;
    [Field] private PrizeWheelView[] _views = [];

    [Field] private FromToCurve _curve = FromToCurve.Default;

    /// <summary>Full turns of a spin.</summary>
    [Field] private MinMaxInt _rollCount;

    /// <summary>Each time the tongue comes to another part.</summary>
    [Field] private WiredEvent _onTick;
    [Field] private WiredEvent _onStart, _onEnd;

    /// <summary>Seconds from the wheel's rest to the popup.</summary>
    [Field] private float _rewardDelay = 1f;

    private bool _isInit, _isAnimating;
    private PrizeWheelView? _pointedAt;

    public bool IsDone => !_isAnimating;

    /// <summary>Takes the parts as they stand.</summary>
    public void FindViews()
    {
        var views = new List<PrizeWheelView>();
        _viewRoot.Object.GetAllBelow(views, includeInactive: true);
        _views = [.. views];
    }

    public void StartRewardAnimation(RewardResultInfo? rewardResultInfo)
    {
        _isAnimating = rewardResultInfo is not null;
        // A page that is hidden can't turn its wheel, and nothing more could be bought anywhere.
        if (_isAnimating && !this.StartSafeCoroutine(Spin(rewardResultInfo!)).IsExecuted) _isAnimating = false;
    }

    protected override void Refresh(Game? game)
    {
        if (!_isInit)
        {
            _isInit = true;
            foreach (var product in ProductViews) product.SetCustomRewardAnimation(this);
            foreach (var view in _views) view.SetHighlight(false);
        }
        base.Refresh(game);
        var prizes = Elements;
        for (var i = 0; i < _views.Length && i < prizes?.Count; i++)
        {
            _views[i].SetReward(prizes[i].Value);
            _views[i].Object.SetActive(true);
        }
    }

    private IEnumerator Spin(RewardResultInfo result)
    {
        UIManager.Instance.SetInteraction(this, false);
        try
        {
            if (Find(result) is { } target) yield return TurnTo(target);
        }
        finally
        {
            UIManager.Instance.SetInteraction(this, true);
            _isAnimating = false;
        }
    }

    private IEnumerator TurnTo(PrizeWheelView target)
    {
        _onStart.Invoke();
        var part = 360f / _views.Length;
        var jitter = new MinMaxFloat(-0.4f * part, 0.4f * part).Random;
        var curve = _curve with { From = _wheelRoot.LocalEuler.Z, To = target.Object.SiblingIndex * part - _rollCount.Random * 360f + jitter };
        yield return curve.UnscaledRoutine(Turn);
        _onEnd.Invoke();
        yield return new WaitForSeconds(_rewardDelay, isUnscaled: true);
    }

    private void Turn(float angle)
    {
        _wheelRoot.LocalEuler = new(0f, 0f, angle);
        var half = 180f / _views.Length;
        foreach (var view in _views)
        {
            var away = MathF.Abs(MathF.IEEERemainder(angle + view.Transform.LocalEuler.Z, 360f));
            view.SetHighlight(away <= half);
            if (away > half || view == _pointedAt) continue;
            _pointedAt = view;
            _onTick.Invoke();
        }
    }

    /// <summary>The last part with what was drawn, amount included.</summary>
    private PrizeWheelView? Find(RewardResultInfo result)
    {
        if (result.GachaRewards?.Values.FirstOrDefault() is not [{ Reward: { } drawn }, ..]) return null;
        var prize = drawn.GachaRewards is { Count: > 0 } inner ? inner.Keys.First() : drawn.FirstReward;
        return _views.LastOrDefault(view => view.Reward.Equals(prize));
    }
}

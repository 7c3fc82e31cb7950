using System.Collections;
using System.Numerics;
using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>A ring of fields that the token walks around by the die. Where it stands pays, and each lap brings the bonus nearer.</summary>
public abstract class BoardPanel : MiniGamePanel
{
    /// <summary>A field pays the bundle of this name, "_" and its number.</summary>
    [Field] private string _rewardId = null!;

    /// <summary>In the order in which they are walked.</summary>
    [Field] private BoardGameCellView[] _cells = [];
    [Field] private RectTransform _player = null!;

    /// <summary>They take the places of fields over to the token's own layer.</summary>
    [Field] private RectTransform _refer1 = null!, _refer2 = null!;

    [Field] private Animator? _diceAnimator;
    [Field] private string _diceAnimationName = "";
    [Field] private FxPlayer? _fxRoll, _fxMove, _fxReward;

    /// <summary>Seconds for a step, and what it adds to the straight way.</summary>
    [Field] private float _playerCurveDuration = 0.3f;
    [Field] private FromTo01Curve _playerCurveX = FromTo01Curve.Default, _playerCurveY = FromTo01Curve.Default;

    /// <summary>Seconds.</summary>
    [Field] private float _diceAnimation = 1f, _rewardAnimation = 1f;

    protected abstract int Position { get; set; }
    protected abstract int Stack { get; set; }

    public override void Refresh()
    {
        RefreshBonus(Stack);
        Main.NextFrame(this, () => _player.Position = _cells[Position % _cells.Length].Transform.Position with { Z = 0f }); // Once the fields have found their places.
    }

    public void Roll() => Process(new MinMaxInt(1, 6).Rand(UserData.Rand));

    /// <summary>A turn of so many steps.</summary>
    public void Process(int number)
    {
        var start = Position % _cells.Length;
        var (laps, end) = Math.DivRem(start + number, _cells.Length);
        Position = end;
        RewardResultInfo? reward = null, bonus = null;
        if (TryGetReward(end, out var data)) UserData.Data.AddRewards(data.Elements, out reward);
        if (laps > 0 && BonusRewardStack > 0)
        {
            var stack = Stack + laps;
            if (stack >= BonusRewardStack && MonetizationManager.TryGetRewardData(BonusRewardId, out var gift)) UserData.Data.AddRewards(gift.Elements, out bonus);
            Stack = stack % BonusRewardStack;
        }
        Save();
        Play(Walk(number, start, end, reward is not null), reward, bonus);
    }

    public bool TryGetReward(int cellIndex, out RewardData reward) => MonetizationManager.TryGetRewardData($"{_rewardId}_{cellIndex}", out reward!);

    protected override void OnBought() => Roll();

    protected override void OnInit()
    {
        for (var i = 0; i < _cells.Length; i++)
        {
            var pays = TryGetReward(i, out var reward);
            if (pays) E.SetInfo(_cells[i].Reward, reward.Element);
            _cells[i].IsEmpty = !pays;
        }
    }

    /// <summary>The save should be written soon.</summary>
    protected virtual void Save() { }

    private IEnumerator Walk(int number, int start, int end, bool isPaid)
    {
        E.Play(_fxRoll);
        if (_diceAnimator.Exists())
        {
            (_diceAnimator.KeepsStateWhenDisabled, _diceAnimator.Enabled) = (true, true);
            _diceAnimator.Play($"{_diceAnimationName}{number}", 0, 0f);
            yield return new WaitForSeconds(_diceAnimation, isUnscaled: true);
        }
        for (var i = start; i < start + number; i++)
        {
            var (cell, next) = (_cells[i % _cells.Length], _cells[(i + 1) % _cells.Length]);
            cell.IsHighlight = true;
            E.Play(_fxMove);
            for (var time = 0f; time < _playerCurveDuration; time += App.Clock.UnscaledDelta)
            {
                var ratio = time / _playerCurveDuration;
                (_refer1.Position, _refer2.Position) = (cell.Transform.Position, next.Transform.Position);
                _player.AnchoredPosition = Vector2.Lerp(_refer1.AnchoredPosition, _refer2.AnchoredPosition, ratio) + new Vector2(_playerCurveX.Evaluate(ratio), _playerCurveY.Evaluate(ratio));
                yield return null;
            }
            cell.IsHighlight = false;
            next.PlayFxStep();
        }
        _cells[start].IsActivated = false;
        _cells[end].IsActivated = true;
        _cells[end].PlayFxActivated();
        if (isPaid) _cells[end].PlayFxReward();
        Refresh();
        if (!isPaid || !_fxReward.Exists()) yield break;
        _fxReward.Play();
        yield return new WaitForSeconds(_rewardAnimation, isUnscaled: true);
    }
}

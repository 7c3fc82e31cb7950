using System.Collections;
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A game on whose places somebody stands and walks.</summary>
public abstract class TokenPanel : MiniGamePanel
{
    [Field] private RectTransform _player = null!;

    /// <summary>They take the places of fields over to the token's own layer.</summary>
    [Field] private RectTransform _refer1 = null!, _refer2 = null!;

    /// <summary>Seconds for a step, and what it adds to the straight way.</summary>
    [Field] private float _playerCurveDuration = 0.3f;
    [Field] private FromTo01Curve _playerCurveX = FromTo01Curve.Default, _playerCurveY = FromTo01Curve.Default;

    /// <summary>In the next frame, once the places are where they belong.</summary>
    protected void StandOn(Transform place) => Main.NextFrame(this, () => _player.Position = place.Position with { Z = 0f });

    protected IEnumerator Step(Transform from, Transform to)
    {
        for (var time = 0f; time < _playerCurveDuration; time += App.Clock.UnscaledDelta)
        {
            var ratio = time / _playerCurveDuration;
            (_refer1.Position, _refer2.Position) = (from.Position, to.Position);
            _player.AnchoredPosition = Vector2.Lerp(_refer1.AnchoredPosition, _refer2.AnchoredPosition, ratio) + new Vector2(_playerCurveX.Evaluate(ratio), _playerCurveY.Evaluate(ratio));
            yield return null;
        }
        _player.Position = to.Position with { Z = 0f };
    }
}

using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A game of one good shot: whatever it hits is counted towards the bonus, and some plays count double.</summary>
public abstract class ShotPanel : MiniGamePanel
{
    [Field] private ToggleComponent? _toggleDouble;

    /// <summary>What was counted so far, and how it pops.</summary>
    [Field] private LocalizationText? _textPoint;
    [Field] private TweenController? _tweenPoint;
    [Field] private VaryingSound? _countSound;

    /// <summary>What moves by itself on the stage, but not while a shot is counted.</summary>
    [Field] private Component[] _tweens = [];

    [Field] private FxPlayer? _fxPlay, _fxFinish;

    /// <summary>Of the play that waits. It belongs to the page: who comes back later plays on without it.</summary>
    private bool _isDouble;

    protected int Worth => _isDouble ? 2 : 1;

    /// <param name="chance">In percent.</param>
    protected void BeginPlay(double chance)
    {
        _isDouble = UserData.Rand.NextDouble() <= chance * 0.01;
        E.Play(_fxPlay);
        MainManager.ReserveLocalSave();
    }

    protected void RefreshShot()
    {
        E.SetToggle(_toggleDouble, _isDouble);
        Hold(false);
        if (_tweenPoint.Exists()) _tweenPoint.HideImmediately();
    }

    /// <summary>Counts what was hit, one by one, after an effect of the shot itself.</summary>
    protected IEnumerator Count(IReadOnlyList<ShotTarget> hit, FxPlayer? shot)
    {
        Hold(true);
        E.SetText(_textPoint, "0");
        yield return Effect(shot);
        for (var i = 0; i < hit.Count; i++)
        {
            E.SetText(_textPoint, $"{(i + 1) * Worth}");
            if (_countSound.Exists()) _countSound.Play();
            if (_tweenPoint.Exists())
            {
                _tweenPoint.HideImmediately();
                _tweenPoint.Show();
            }
            yield return Effect(hit[i].Counting);
        }
        yield return Effect(_fxFinish);
        _isDouble = false;
    }

    private void Hold(bool isStill)
    {
        foreach (var tween in _tweens) tween.Enabled = !isStill;
    }
}

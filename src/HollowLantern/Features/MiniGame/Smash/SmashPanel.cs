using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A tower of bricks. The spirit smashes its way down, brick by brick, until one holds.</summary>
public sealed class SmashPanel : TokenPanel
{
    /// <summary>A brick pays the bundle of this name, "_" and its number, from 1 on.</summary>
    [Field] private string _rewardId = null!;

    /// <summary>In the order in which they are smashed.</summary>
    [Field] private SmashBrickView[] _views = [];

    /// <summary>The blow, up and down. The deeper the brick, the longer it is held.</summary>
    [Field] private TweenPlayer? _blow;
    [Field] private float _blowTime = 0.3f, _suspense = 0.055f;

    [Field] private FxPlayer? _fxStart, _fxFinish;

    private UserEvent.SmashData Data => Festival.Smash ?? Festival.CreateSmashData();

    public override void Refresh()
    {
        RefreshBonus(Data.Stack);
        foreach (var view in _views) view.SetState(SmashBrickView.StateType.None);
        E.Clear(_fxStart);
        E.Clear(_fxFinish);
        if (_blow.Exists()) _blow.Sample(0f);
        StandOn(_views[0].Transform);
    }

    protected override void OnInit()
    {
        for (var i = 0; i < _views.Length; i++) _views[i].Set($"{_rewardId}_{i + 1}", i + 1);
    }

    protected override void OnBought()
    {
        Data.Play(_rewardId, BonusRewardId, BonusRewardStack, out var count, out var reward, out var bonus);
        MainManager.ReserveLocalSave();
        Play(Smash(count), reward, bonus);
    }

    private IEnumerator Smash(int count)
    {
        yield return Effect(_fxStart);
        for (var i = 0; i <= count && i < _views.Length; i++)
        {
            var view = _views[i];
            if (i > 0) yield return Step(_views[i - 1].Transform, view.Transform);
            yield return Strike(_blowTime + i * _suspense);
            if (i < count)
            {
                view.SetState(SmashBrickView.StateType.Crack);
                while (view.IsAnimating) yield return null;
            }
            view.SetState(i < count ? SmashBrickView.StateType.Break : SmashBrickView.StateType.Survive);
            while (view.IsAnimating) yield return null;
        }
        yield return Effect(_fxFinish);
    }

    private IEnumerator Strike(float length)
    {
        if (!_blow.Exists()) yield break;
        for (var time = 0f; time < length; time += App.Clock.UnscaledDelta)
        {
            _blow.Sample(time / length);
            yield return null;
        }
        _blow.Sample(1f);
    }
}

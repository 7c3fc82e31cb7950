using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The screen of a hunt: the health of the bricks, then that of the beast.</summary>
[UIResourcePath("UI/Game/DivineBeast", "UIDivineBeastGame"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIDivineBeastGame : UITimedGame
{
    [Field] private LocalizationText _textHp = null!;
    [Field] private Gauge _gaugeHp = null!;

    private LargeNumber _hp, _hpMax;

    public override void PostReady()
    {
        base.PostReady();
        (_hp, _hpMax) = (-1.0, -1.0);
        ShowHp();
    }

    public override void Process()
    {
        base.Process();
        ShowHp();
    }

    private void ShowHp()
    {
        if (_game is not DivineBeastGame game) return;
        var (hp, max) = game.Stage switch
        {
            DivineBeastGame.StageType.DivineBeast when game.DivineBeast is { } beast => (beast.Hp < LargeNumber.Zero ? LargeNumber.Zero : beast.Hp, beast.HpMax),
            DivineBeastGame.StageType.DivineBeast => (LargeNumber.Zero, LargeNumber.Zero),
            DivineBeastGame.StageType.Block => (game.AllBlockHp, game.AllBlockHpMax),
            _ => (LargeNumber.Zero, LargeNumber.One),
        };
        if (hp == _hp && max == _hpMax) return;
        (_hp, _hpMax) = (hp, max);
        _textHp.SetText(hp.Display());
        E.SetGauge(_gaugeHp, max > LargeNumber.Zero ? (hp / max).ToFloat() : 0f);
    }
}

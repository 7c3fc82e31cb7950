using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The screen of a hunt: the health of the bricks, then that of the beast.</summary>
[UIResourcePath("UI/Game/DivineBeast", "UIDivineBeastGame"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIDivineBeastGame : UITimedGame
{
    [Field] private LocalizationText _textHp = null!;
    [Field] private Gauge _gaugeHp = null!;

    /// <summary>The stage is where the beast lives.</summary>
    [Field] private Image _lair = null!;
    [Field] private LocalizationText _textName = null!;

    /// <summary>What a win will give.</summary>
    [Field] private BeastPicture _prize = null!;
    [Field] private LocalizationText _textPrizeLevel = null!, _textPrize = null!;

    private LargeNumber _hp, _hpMax;

    public override void PostReady()
    {
        base.PostReady();
        (_hp, _hpMax) = (-1.0, -1.0);
        ShowHp();
        if (_game is not DivineBeastGame { DivineBeastData: var beast }) return;
        var name = C.GetDataName(beast.Id);
        _lair.Sprite = ResourceManager.Instance.LoadLairSprite(name);
        _textName.SetTextKey(Localization.GetNameKey(name));
        _prize.Show(beast.Id);
        _textPrizeLevel.SetTextKey("lv", beast.Level + 1);
        _textPrize.SetText(UIDivineBeastGameResult.Describe(beast.Id, beast.Level + 1));
    }

    /// <summary>Who follows a beast for the first time doesn't see it yet.</summary>
    public override void OnStartGame()
    {
        base.OnStartGame();
        if (_game is DivineBeastGame { DivineBeastData.Level: 0 }) UIManager.Instance.ShowToastTextKey("divine_beast_hunt_hint");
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

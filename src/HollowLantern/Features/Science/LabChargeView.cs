using Engine;

namespace HollowLantern;

/// <summary>A globe that a currency is poured into while its key is held, until it is full and the rank rises.</summary>
public sealed class LabChargeView : UIComponent
{
    [Field] private MasterElementType _money = MasterElementType.SciencePoint;
    [Field] private ChargeKey _key = null!;
    [Field] private LocalizationText? _textRank, _textExp;
    [Field] private Gauge? _gaugeExp;

    /// <summary>From low to high, while it fills.</summary>
    [Field(Names = "sound")] private string[] _tones = [];
    [Field] private WiredEvent _onRankUp;

    private (int Rank, LargeNumber Exp, LargeNumber Target)? _shown;
    private int _tone;

    /// <summary>Writes everything anew, also what hasn't changed.</summary>
    internal void Forget() => _shown = null;

    internal void Show(Lab lab, Game game)
    {
        var now = lab.ChargeOf(game, _money);
        if (now == _shown) return;
        if (now.Rank != _shown?.Rank) E.SetText(_textRank, $"{now.Rank}");
        _shown = now;
        E.SetText(_textExp, $"{now.Exp.Display(true)}/{now.Target.Display()}");
        E.SetGauge(_gaugeExp, Filled, 0f, 1f);
    }

    /// <summary>A frame of the player's hand. True when the rank has risen: that ends the hold.</summary>
    internal bool Charge(Lab lab, Game game, float deltaTime)
    {
        if (!_key.IsHeld) return false;
        var result = lab.RankUp(game, _money, deltaTime, out var isRankUp);
        _key.ShowFlow(result == ResultCode.Success);
        if (isRankUp)
        {
            _key.Release();
            _onRankUp.Invoke();
            return true;
        }
        if (result == ResultCode.Success) Sing(lab, game);
        return false;
    }

    private float Filled => _shown is not { } shown || !(shown.Target > LargeNumber.Zero) ? 0f : (float)(shown.Exp / shown.Target).ToDouble();

    /// <summary>A tone for each step of the way up.</summary>
    private void Sing(Lab lab, Game game)
    {
        Show(lab, game);
        var tone = (int)(Filled * _tones.Length);
        if (tone == _tone) return;
        if (tone > _tone && tone <= _tones.Length) SoundManager.Instance.Play(_tones[tone - 1], loop: false);
        _tone = tone;
    }
}

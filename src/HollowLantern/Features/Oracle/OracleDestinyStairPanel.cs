using Engine;

namespace HollowLantern;

/// <summary>Destiny as a stair of ten ranks at a time. The energy of all time climbs it; past the tenth step the next stair begins.</summary>
public sealed class OracleDestinyStairPanel : MachineUI
{
    [Field] private LocalizationText? _textRank, _textIntensity, _textTotalDestinyEnergy, _textBlessingSpeed, _textDestinyEnergyAdd;

    /// <summary>The steps from below.</summary>
    [Field] private OracleDestinyRankExpView[] _views = [];
    [Field] private ToggleComponent? _toggleMax;
    [Field] private FxPlayer? _fxRankUp, _fxBoardUp;

    public void OnClickCreation(bool isOn) => Do(game => game.SetMiracleCrystalCreation(isOn));

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        base.Listen(save, game, isOn);
        save.OnDestinyRankChanged -= OnDestinyRankChanged;
        if (isOn) save.OnDestinyRankChanged += OnDestinyRankChanged;
    }

    protected override void Draw(Game game, UserData.IReadOnlyGameData data)
    {
        var (rank, isLast) = (data.DestinyRank, data.DestinyRank >= M.Data.OracleSetting.MaxDestinyRank);
        E.SetText(_textRank, $"{rank}");
        Expression.DestinyIntensity(rank, out var intensity);
        E.SetText(_textIntensity, intensity.Display());
        var foot = FootOf(rank);
        for (var i = 0; i < _views.Length; i++)
        {
            if (!isLast)
            {
                var step = foot + 1 + i;
                Expression.DestinyIntensity(step, out intensity);
                Expression.DestinyRankExp(step - 1, out var begin);
                Expression.DestinyRankExp(step, out var end);
                _views[i].Set(step, step == rank, intensity, begin, end);
            }
            _views[i].Object.SetActive(!isLast);
        }
        E.SetToggle(_toggleMax, isLast);
    }

    protected override void DrawProgress(Game game, UserData.IReadOnlyGameData data)
    {
        E.SetText(_textTotalDestinyEnergy, data.DestinyEnergyTotalAllTime.Display());
        var foot = FootOf(data.DestinyRank);
        for (var i = 0; i < _views.Length; i++)
        {
            var step = foot + 1 + i;
            if (step == data.DestinyRank) _views[i].SetExp(data.DestinyEnergyTotalAllTime);
            else _views[i].SetExp(step < data.DestinyRank ? 1f : 0f);
        }
        E.SetTextKey(_textBlessingSpeed, "per_second_str", $"{data.OracleSpeed:N0}");
        Expression.DestinyEnergy(data.MiracleCrystal, data.RevelationLight, game.UpgradeStatus, out var energy);
        E.SetTextKey(_textDestinyEnergyAdd, "per_second_str", "+" + (energy * data.OracleSpeed).Display());
    }

    /// <summary>The rank below the first step.</summary>
    private static int FootOf(int rank) => rank / 10 * 10;

    private void OnDestinyRankChanged(UserData.IReadOnlyGameData data)
    {
        if (data != GameData) return;
        MarkChanged();
        if (_fxRankUp.Exists()) _fxRankUp.Play();
        if (data.DestinyRank % 10 == 0 && _fxBoardUp.Exists()) _fxBoardUp.Play();
    }
}

/// <summary>A step of the stair: its rank, what it is worth, and how much of it is climbed.</summary>
public sealed class OracleDestinyRankExpView : UIComponent
{
    [Field] private LocalizationText? _textRank, _textIntensity, _textTargetExp;
    [Field] private Gauge? _gaugeExp;
    [Field] private ToggleComponent? _toggleCurrent;

    /// <summary>Its bell has rung.</summary>
    [Field] private ToggleComponent? _toggleClimbed;

    private LargeNumber _prevExp, _targetExp;

    public void Set(int rank, bool isCurrent, LargeNumber intensity, LargeNumber prevExp, LargeNumber targetExp)
    {
        E.SetText(_textRank, $"{rank}");
        E.SetText(_textIntensity, intensity.Display());
        E.SetText(_textTargetExp, targetExp.Display());
        E.SetToggle(_toggleCurrent, isCurrent);
        (_prevExp, _targetExp) = (prevExp, targetExp);
    }

    public void SetExp(LargeNumber exp) => SetExp(((exp - _prevExp) / (_targetExp - _prevExp)).ToFloat());

    public void SetExp(float value)
    {
        E.SetGauge(_gaugeExp, value, 0f, 1f);
        E.SetToggle(_toggleClimbed, value >= 1f);
    }
}

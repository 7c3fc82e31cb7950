using Engine;

namespace HollowLantern;

/// <summary>The oracle in its theatre: a candle of years whose light drips into crystals and lights the dial of destiny.</summary>
public sealed class OracleMachine : MachineUI
{
    private const double Year = 365.0 * 86400.0;

    /// <summary>On while the candle burns; without it the whole machine looks cold.</summary>
    [Field] private ToggleComponent _toggleBurning = null!;
    [Field] private RectTransform _candle = null!;
    [Field] private RectTransform _wick = null!;
    [Field] private MinMaxFloat _candleHeight = new(114f, 310f);

    /// <summary>What turns and flickers, the faster the more the blessing is hurried.</summary>
    [Field] private TimeComponent[] _moving = [];
    [Field] private Image _liquid = null!;
    [Field] private SceneObject _drop = null!;
    [Field] private SceneObject[] _lamps = [];
    [Field] private SceneObject _dialCover = null!;
    [Field] private LocalizationText _textDestinyRank = null!;
    [Field] private LocalizationText? _textEnergy, _textCrystals, _textLight;

    private bool _isBurning;

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        base.Listen(save, game, isOn);
        save.OnBlessingAccelLevelChanged -= MarkChanged;
        save.OnBlessingTimeSecondsChanged -= OnTimeChanged;
        save.OnDestinyRankChanged -= MarkChanged;
        save.OnMiracleCrystalConversionChanged -= MarkChanged;
        save.OnUnlockedContentsChanged -= MarkChanged;
        if (!isOn) return;
        save.OnBlessingAccelLevelChanged += MarkChanged;
        save.OnBlessingTimeSecondsChanged += OnTimeChanged;
        save.OnDestinyRankChanged += MarkChanged;
        save.OnMiracleCrystalConversionChanged += MarkChanged;
        save.OnUnlockedContentsChanged += MarkChanged;
    }

    protected override void Draw(Game game, UserData.IReadOnlyGameData data)
    {
        _isBurning = data.BlessingTimeSeconds > 0.0;
        _toggleBurning.IsOn = _isBurning;
        foreach (var part in _moving) part.Enabled = _isBurning;
        // A thousand years are the whole candle; the first one is already well seen.
        var share = Math.Clamp(Math.Log10(1.0 + data.BlessingTimeSeconds / Year) / 3.0, 0.0, 1.0);
        _candle.SizeDelta = _candle.SizeDelta with { Y = _candleHeight.Min + (float)share * (_candleHeight.Max - _candleHeight.Min) };
        _wick.AnchoredPosition = _wick.AnchoredPosition with { Y = _candle.AnchoredPosition.Y + _candle.SizeDelta.Y - 14f };

        var hasDestiny = UserData.Data.IsUnlockedContents(ContentsType.OracleExpansion);
        _dialCover.SetActive(!hasDestiny);
        _textDestinyRank.SetText(hasDestiny ? $"{data.DestinyRank}" : "");
        for (var i = 0; i < _lamps.Length; i++) _lamps[i].SetActive(hasDestiny && i < data.DestinyRank % 10);

        var status = game.UpgradeStatus;
        E.SetTextKey(_textEnergy, "per_second_str", "+" + (_isBurning ? status.Get(MasterUpgradeType.BlessingEnergy) * data.OracleSpeed : LargeNumber.Zero).Display(true));
        Expression.RevelationLightCreationAmount(data.RevelationUpgradeTotalLevel, status, out var light);
        E.SetTextKey(_textLight, "per_second_str", "+" + light.Display(true));
    }

    protected override void DrawProgress(Game game, UserData.IReadOnlyGameData data)
    {
        if (_isBurning)
            foreach (var part in _moving) part.Time += App.Clock.UnscaledDelta * data.BlessingAccelLevel * 0.6;
        var capacity = game.UpgradeStatus.Get(MasterUpgradeType.MiracleCrystalConversionCapacity, LargeNumber.One);
        _liquid.FillAmount = Math.Clamp((data.MiracleCrystalConversion / capacity).ToFloat(), 0f, 1f);
        _drop.SetActive(data.IsMiracleCrystalCreationOn && data.MiracleCrystalConversion > LargeNumber.Zero);
        E.SetText(_textCrystals, "+" + Write(data.MiracleCrystalConversion * OracleMiraclePanel.Ratio(game.UpgradeStatus)));
    }

    private void OnTimeChanged(UserData.IReadOnlyGameData data, double seconds) => MarkChanged(data);
}

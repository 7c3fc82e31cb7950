using Engine;

namespace HollowLantern;

/// <summary>The lessons of the war AI. It learns one at a time, and what it learns grows before the player's eyes.</summary>
public sealed class LearningPanel : GameContentsUI
{
    [Field] private List<LessonView> _targetViews = [];
    [Field] private PriceLook? _toggleUnlockable;
    [Field] private LocalizationText? _textUnlockCost, _textName, _textNumber, _textBonus, _textBonusPerExecution, _textAppliedBonus;
    [Field] private ToggleComponent? _toggleLocked, _toggleActivated;

    // One for each phase.
    [Field] private List<LocalizationText> _textProcess = [], _textTime = [];
    [Field] private List<Gauge> _gaugeProcess = [];
    [Field] private Gauge? _gaugeAll;
    [Field] private WiredEvent _onBonusApplied;

    private int _selected;
    private bool _isMoneyChanged;

    public void OnSelectTarget(LessonView view)
    {
        _selected = view.Id;
        Show();
    }

    public void OnClickUnlock()
    {
        if (GameData is null || _selected == 0) return;
        var result = Game!.WarAITargetUpgrade(_selected, 1);
        if (result != ResultCode.Success) UIManager.Instance.ShowToast(result);
    }

    public void OnClickChangeTarget()
    {
        if (GameData is null || _selected == 0) return;
        UICommon.OpenButton2TextKey("war_ai", "war_ai_target_change_desc", _ =>
        {
            if (GameManager.Instance.Game is not { IsClosed: false } game) return;
            var result = game.SetWarAILearningTarget(_selected);
            if (result != ResultCode.Success) UIManager.Instance.ShowToast(result);
        });
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        Show();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnPowerChanged -= OnPowerChanged;
        save.OnWarAIRankChanged -= OnChanged;
        save.OnWarAILearningTargetChanged -= OnApplied;
        save.OnWarAILearningBonusChanged -= OnApplied;
        save.OnWarAIUpgradeChanged -= OnBought;
        if (!isOn) return;
        save.OnPowerChanged += OnPowerChanged;
        save.OnWarAIRankChanged += OnChanged;
        save.OnWarAILearningTargetChanged += OnApplied;
        save.OnWarAILearningBonusChanged += OnApplied;
        save.OnWarAIUpgradeChanged += OnBought;
    }

    protected override void OnUpdate()
    {
        if (GameData is null) return;
        if (_isMoneyChanged) ShowPrice();
        ShowProcess();
    }

    private void Show()
    {
        var data = GameData!;
        if (_selected == 0) _selected = Math.Max(data.WarAILearningTarget, 1);
        foreach (var view in _targetViews) view.Refresh(data, view.Id == _selected);
        if (M.Data.WarAILearningMap.TryGetValue(_selected, out var row)) E.SetLocalizeFunction(_textName, () => Localization.GetUpgradeName(row.UpgradeType));
        else E.SetText(_textName, "");
        E.SetText(_textNumber, $"{data.WarAILearningCount.GetValueOrDefault(_selected):N0}");
        E.SetTextKey(_textBonusPerExecution, "war_ai_per_execution", $"+{PerExecution.Display(true)}%");
        E.SetText(_textAppliedBonus, ValueOf(data.WarAILearningBonus.GetValueOrDefault(_selected)));
        E.SetToggle(_toggleLocked, data.GetWarAIUpgradeData(_selected).Level == 0);
        E.SetToggle(_toggleActivated, data.WarAILearningTarget == _selected);
        ShowPrice();
        ShowProcess();
    }

    private LargeNumber PerExecution => Expression.WarAIRankBonus(GameData!.WarAIRank) * M.Data.WarAISetting.LearningBonus;

    private void ShowPrice()
    {
        _isMoneyChanged = false;
        if (GameData!.GetWarAIUpgradeData(_selected).Level > 0) return;
        Expression.WarAILearningTargetUnlockCost(_selected, 0, Game!.UpgradeStatus, GameData.Power, 1, out var price, out _);
        E.SetToggle(_toggleUnlockable, price <= GameData.Power);
        E.SetText(_textUnlockCost, price.Display());
    }

    private void ShowProcess()
    {
        var data = GameData!;
        var bonus = data.WarAILearningBonus.GetValueOrDefault(_selected);
        if (data.WarAILearningTarget == _selected)
        {
            var (phase, seconds, length) = LearningPhases.At(data.WarAILearning);
            for (var i = 0; i < LearningPhases.Count; i++)
            {
                var part = i + 1 < phase ? 1.0 : i + 1 > phase ? 0.0 : seconds / length;
                if (i < _gaugeProcess.Count) E.SetGauge(_gaugeProcess[i], (float)part, 0f, 1f);
                if (i < _textProcess.Count) E.SetText(_textProcess[i], $"{part * 100.0:F2}%");
                if (i < _textTime.Count) E.SetText(_textTime[i], Localization.Format("per_second_c_str", $"{part * length:F2}", $"{length:0.#}"));
            }
            var all = data.WarAILearning / M.Data.WarAISetting.LearningTime;
            E.SetGauge(_gaugeAll, (float)all, 0f, 1f);
            bonus += PerExecution * all;
        }
        E.SetText(_textBonus, ValueOf(bonus, isGrowing: true));
    }

    /// <summary>As exact as there is room: a player wants to see it grow. Where it stands still, no zeros follow.</summary>
    internal static string ValueOf(LargeNumber value, bool isGrowing = false)
    {
        var number = value.ToDouble();
        if (number >= 1e6) return $"+{value.Display(4, isGrowing)}%";
        var decimals = 6;
        for (var bound = 1e3; number >= bound; bound *= 10) decimals--;
        return $"+{number.ToString("#,0." + new string(isGrowing ? '0' : '#', decimals))}%";
    }

    private void OnPowerChanged(UserData.IReadOnlyGameData data) => _isMoneyChanged |= data == GameData;

    private void OnChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) Show();
    }

    private void OnBought(UserData.IReadOnlyGameData data, int id) => OnChanged(data);

    private void OnApplied(UserData.IReadOnlyGameData data)
    {
        if (data != GameData) return;
        Show();
        _onBonusApplied.Invoke();
    }
}

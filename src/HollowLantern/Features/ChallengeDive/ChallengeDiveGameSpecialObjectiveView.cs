using Engine;
using Goal = MasterData.MasterGameGoalType;

namespace HollowLantern;

/// <summary>A trial's goal and how near it is. It is seen above every menu.</summary>
public sealed class ChallengeDiveGameSpecialObjectiveView : UIComponent
{
    private const int Order = 1000;

    [Field] private Canvas? _canvas;
    [Field] private LocalizationText? _textObjective, _textProgress, _textTarget;
    [Field] private Gauge? _gauge;
    [Field] private ToggleComponent? _toggleCompleted;
    [Field] private FxPlayer? _fxCompleted;

    private UIBase? _ui;
    private ChallengeDiveGame? _game;

    public void Init(ChallengeDiveGame game)
    {
        _game = game;
        E.SetText(_textObjective, "");
        E.SetText(_textProgress, "");
        E.SetGauge(_gauge, 0f);
        game.OnSpecialMissionValueChanged += Refresh;
        game.OnSpecialMissionCleared += OnCleared;
    }

    public void Ready()
    {
        if (_game is not { SpecialMissionId: > 0 } game) return;
        E.SetLocalizeFunction(_textObjective, () => Localization.GetGameGoalDesc(game.GoalType, game.GoalTarget, game.GoalValue, "dimension_dive_special_goal"));
        E.SetText(_textTarget, Count(game, game.GoalValue));
        Refresh();
    }

    public void Refresh()
    {
        if (_game is not { } game) return;
        E.SetText(_textProgress, Count(game, game.MissionValue));
        E.SetGauge(_gauge, game.GoalValue > LargeNumber.Zero ? Math.Min((game.MissionValue / game.GoalValue).ToFloat(), 1f) : 0f);
        E.SetToggle(_toggleCompleted, game.IsSpecialMissionCleared);
    }

    public void Close()
    {
        if (_game is not { } game) return;
        game.OnSpecialMissionValueChanged -= Refresh;
        game.OnSpecialMissionCleared -= OnCleared;
        _game = null;
    }

    /// <summary>What is counted piece by piece stands in full, so that the last one shows.</summary>
    private static string Count(ChallengeDiveGame game, LargeNumber value) =>
        game.GoalType is Goal.Rank or Goal.ResearchTier or Goal.BreakBlock ? $"{(int)value.ToDouble()}" : value.Display();

    protected override void OnEnable()
    {
        base.OnEnable();
        _ui = GetAbove<UIBase>();
        _ui?.OnOrderChanged += SetOrder;
        UIManager.Instance.OnTimeSeconds += SetOrder;
        SetOrder();
    }

    protected override void OnDisable()
    {
        _ui?.OnOrderChanged -= SetOrder;
        _ui = null;
        UIManager.Instance.OnTimeSeconds -= SetOrder;
        base.OnDisable();
    }

    private void OnCleared()
    {
        UIManager.Instance.ShowAchieve(Localization.Get("dive_special_mission_cleared"));
        E.Play(_fxCompleted);
        Refresh();
    }

    private void SetOrder()
    {
        if (_canvas.Exists() && _canvas.Order != Order) _canvas.Order = Order;
    }
}

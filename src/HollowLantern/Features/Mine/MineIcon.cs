using Engine;

namespace HollowLantern;

/// <summary>Tells from outside whether the mine can be emptied.</summary>
public sealed partial class MineIcon : UIComponent
{
    [Field] private ToggleComponent? _toggle;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = null!;

    public void Refresh() => E.SetToggle(_toggle, UIMine.Game is { } game && game.GameData.MiningData.AccumulatedTimeSeconds >= M.Data.MiningSetting.TimeMin);

    protected override void OnEnable()
    {
        _save = UserData.Data;
        UIManager.Instance.OnTimeSeconds += Refresh;
        GameManager.Instance.OnChangeGame += OnChangeGame;
        _save.OnGetMiningReward += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        UIManager.Instance.OnTimeSeconds -= Refresh;
        GameManager.Instance.OnChangeGame -= OnChangeGame;
        _save.OnGetMiningReward -= Refresh;
    }

    private void OnChangeGame(Game? game) => Refresh();
}

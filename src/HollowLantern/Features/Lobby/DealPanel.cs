using Engine;

namespace HollowLantern;

/// <summary>How the damage is shared among the weapons in the slots. It only reads; who opens it begins a new count.</summary>
public sealed class DealPanel : GameContentsUIPanel
{
    /// <summary>One for each slot.</summary>
    [Field] private DealView?[] _views = [];

    /// <summary>On while no slot has a weapon: there is nothing to share.</summary>
    [Field] private ToggleComponent? _toggleNothing;

    /// <summary>Seconds from one look to the next. They stand still with the battle.</summary>
    [Field] private float _updatePeriod = 0.25f;

    private float _time;

    protected override void OnUpdate()
    {
        _time += App.Clock.Delta;
        if (_time < _updatePeriod) return;
        _time = 0f;
        Refresh(Game);
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is not { } data)
        {
            Hide();
            return;
        }
        var (deals, total) = (game!.WeaponDealMap, LargeNumber.Zero);
        foreach (var (_, deal) in deals) total += deal;
        E.SetToggle(_toggleNothing, !data.WeaponSlots.Any(static slot => slot.Id > 0));
        for (var i = 0; i < _views.Length; i++)
        {
            if (_views[i] is not { } view || !view.Exists()) continue;
            var id = i < data.WeaponSlots.Count ? data.WeaponSlots[i].Id : 0;
            if (id < 1) view.SetEmpty();
            else view.Set(id, deals.GetValueOrDefault(id), total, deals.Count);
        }
    }
}

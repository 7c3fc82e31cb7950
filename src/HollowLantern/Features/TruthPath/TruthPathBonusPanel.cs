using Engine;

namespace HollowLantern;

/// <summary>What all walks have brought, or the one that has just been walked.</summary>
public sealed class TruthPathBonusPanel : GameContentsUIPanel
{
    [Field] private GardenBonusView _view = null!;
    [Field] private ToggleComponent? _toggleAscension;

    /// <summary>Its text takes the factor.</summary>
    [Field] private LocalizationText? _textAscensionBonus;
    [Field] private ToggleComponent? _toggleEmpty;
    [Field] private bool _isTotalBonus;

    private FlexibleList<GardenBonusView>? _views;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is not null) Show(GameData);
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnTruthPathCompleted -= OnChanged;
        save.OnTruthPathChanged -= OnChanged;
        if (!isOn) return;
        if (_isTotalBonus) save.OnTruthPathCompleted += OnChanged;
        else save.OnTruthPathChanged += OnChanged;
    }

    private void OnChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) Show(data);
    }

    private void Show(UserData.IReadOnlyGameData data)
    {
        _view.Object.SetActive(false);
        _views ??= new(_view, static view => view.Object.SetActive(false));
        var factor = TruthPathBoard.Factor(data);
        var bonuses = _isTotalBonus ? data.TruthPathBonuses : SumOfWay(data);
        _views.Set(bonuses.OrderBy(static pair => pair.Key), (view, pair) =>
        {
            var (id, value) = (pair.Key, pair.Value * factor);
            if (M.Data.TryGetTruthPath(id, out var row)) view.Set(row.Type, () => Describe(row, value));
            else view.Set(MasterUpgradeType.None, () => $"{id}");
            view.Object.SetActive(true);
        });
        E.SetToggle(_toggleEmpty, bonuses.Count == 0);
        E.SetToggle(_toggleAscension, data.AscensionLevel > 0);
        E.SetTextArgument(_textAscensionBonus, factor);
    }

    private static Dictionary<int, double> SumOfWay(UserData.IReadOnlyGameData data)
    {
        var sums = new Dictionary<int, double>();
        var play = data.TruthPathPlayData;
        foreach (var index in play.Path ?? [])
        {
            if (!TruthPathBoard.TryRead(play.Cells.SafeGet(index), out var cell)) continue;
            var value = TruthPathBoard.ValueOf(cell, data);
            sums[cell.Row.Id] = sums.GetValueOrDefault(cell.Row.Id) + (cell.IsRed ? -value : value);
        }
        return sums;
    }

    /// <summary>A loss in all counts as nothing, and is told behind it; that of a single walk stands as it is.</summary>
    private string Describe(MasterTruthPath row, double value)
    {
        var nothing = row.ValueType is MasterUpgradeValueType.Multiply or MasterUpgradeValueType.Divide ? 1.0 : 0.0;
        if (value >= nothing) return TruthPathBoard.Describe(row, value, "truth_path");
        return _isTotalBonus
            ? $"{TruthPathBoard.Describe(row, nothing, "truth_path_red")} (<color=#{RichText.GetColorCode("truth_path_red")}>{value:0.#}</color>)"
            : TruthPathBoard.Describe(row, value, "truth_path_red");
    }
}

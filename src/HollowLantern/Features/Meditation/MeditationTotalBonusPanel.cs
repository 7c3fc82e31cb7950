using Engine;

namespace HollowLantern;

/// <summary>All that meditation has brought so far, as enlightenment multiplies it.</summary>
public sealed class MeditationTotalBonusPanel : MachineUI
{
    [Field] private GardenBonusView _view = null!;
    [Field] private ToggleComponent? _toggleEnlighten;

    /// <summary>Its text takes the factor.</summary>
    [Field] private LocalizationText? _textEnlightenBonus;
    [Field] private ToggleComponent? _toggleEmpty;

    private FlexibleList<GardenBonusView>? _views;

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnMeditationComplete -= MarkChanged;
        if (isOn) save.OnMeditationComplete += MarkChanged;
    }

    protected override void Draw(Game game, UserData.IReadOnlyGameData data)
    {
        _view.Object.SetActive(false);
        _views ??= new(_view, static view => view.Object.SetActive(false));
        var factor = M.Data.TryGetEnlighten(data.EnlightenLevel, out var enlightenment) ? enlightenment.Bonus : 1.0;
        _views.Set(data.MeditationBonuses.OrderBy(static pair => pair.Key), (view, pair) =>
        {
            var (id, bonus) = pair;
            if (M.Data.TryGetMeditation(id, out var row)) view.Set(row.Type, () => MeditationHistoryView.Describe(row, factor * bonus));
            else view.Set(MasterUpgradeType.None, () => $"{id}");
            view.Object.SetActive(true);
        });
        E.SetToggle(_toggleEmpty, data.MeditationBonuses.Count == 0);
        E.SetToggle(_toggleEnlighten, data.EnlightenLevel > 0);
        E.SetTextArgument(_textEnlightenBonus, factor);
    }
}

using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>All that meditation has brought so far, as enlightenment multiplies it.</summary>
public sealed class MeditationTotalBonusPanel : GameContentsUI
{
    [Field] private GardenBonusView _view = null!;
    [Field] private ToggleComponent? _toggleEnlighten;

    /// <summary>Its text takes the factor.</summary>
    [Field] private LocalizationText? _textEnlightenBonus;
    [Field] private ToggleComponent? _toggleEmpty;

    private FlexibleList<GardenBonusView>? _views;
    private bool _isChanged;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        Show();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnMeditationComplete -= OnMeditationComplete;
        if (isOn) save.OnMeditationComplete += OnMeditationComplete;
    }

    protected override void OnUpdate()
    {
        if (_isChanged && GameData is not null) Show();
    }

    private void OnMeditationComplete(UserData.IReadOnlyGameData data) => _isChanged |= data == GameData;

    private void Show()
    {
        _isChanged = false;
        _view.Object.SetActive(false);
        _views ??= new(_view, static view => view.Object.SetActive(false));
        var factor = M.Data.TryGetEnlighten(GameData!.EnlightenLevel, out var enlightenment) ? enlightenment.Bonus : 1.0;
        _views.Set(GameData.MeditationBonuses.OrderBy(static pair => pair.Key), (view, pair) =>
        {
            var (id, bonus) = pair;
            if (M.Data.TryGetMeditation(id, out var row)) view.Set(row.Type, () => MeditationHistoryView.Describe(row, factor * bonus));
            else view.Set(MasterUpgradeType.None, () => $"{id}");
            view.Object.SetActive(true);
        });
        E.SetToggle(_toggleEmpty, GameData.MeditationBonuses.Count == 0);
        E.SetToggle(_toggleEnlighten, GameData.EnlightenLevel > 0);
        E.SetTextArgument(_textEnlightenBonus, factor);
    }
}

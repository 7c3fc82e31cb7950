/*
 * Lays out the merge page of the inventory and starts merges, either of the chosen copies or of
 * whole grades at once. Kind, selection and game come from the InventoryPanel, which Init must
 * hand over before anything else runs. Refresh turns the selection into places for copies and
 * costs. A merge ends in Refuse, which toasts the failure, or in Show, which plays an effect and
 * opens the reward popup. _isBusy spans that stretch: while it is set, Refresh keeps the old
 * picture and further merges are ignored.
 */
using Engine;

namespace HollowLantern;

/// <summary>
/// Several copies become one of the next grade. It shows beforehand what that takes and gives: what is missing, and what can't be paid,
/// is only a ghost.
/// </summary>
public sealed class ItemMergePanel : UIComponent
{
    [Field] private ElementPreviewView[] _sources = null!;
    [Field] private ElementPreviewView _result = null!;
    [Field] private LocalizationText _textResult = null!;

    /// <summary>On while the chosen copies can be merged, and while there is anything to merge in the chosen grades.</summary>
    [Field] private ToggleComponent _toggleMerge = null!, _toggleAutoMerge = null!;
    [Field] private SceneObject _keys = null!;
    [Field] private FxPlayer? _fxMerge, _fxGreatMerge, _fxAutoMerge;

    private InventoryPanel _panel = null!;

    /// <summary>From a merge until its popup closes. The copies behind have moved up: what is chosen now, nobody has chosen.</summary>
    private bool _isBusy;

    internal void Init(InventoryPanel panel)
    {
        _panel = panel;
        // Nothing unsubscribes here, so a second Init would make one click toggle a copy twice.
        foreach (var source in _sources) source.OnSelect += OnSelect;
    }

    internal void Refresh()
    {
        var isShown = _panel.UIMode == InventoryPanel.UIModeType.Merge;
        Object.SetActive(isShown);
        _keys.SetActive(isShown);
        // Visibility is settled first, so that the panel can hide even during a merge; the places
        // are rebuilt only when none is running.
        if (!isShown || _isBusy || _panel.GameData is not { } data) return;

        var kind = _panel.Kind;
        var source = _panel.SelectedId;
        var (need, cost) = (kind.MergeSourceCount(source.Grade), kind.MergeCost(source.Grade));
        var chosen = _panel.Selected.OrderBy(static id => id.Index).ToArray();
        List<(ElementInfo Info, bool IsGhost)> places = [];
        // Each chosen copy fills a place, and ghosts of the source fill the rest: with need 3 and
        // two chosen, places 0 and 1 are copies and place 2 is a ghost.
        for (var i = 0; i < need; i++) places.Add((ElementInfo.FromElementId(i < chosen.Length ? chosen[i] : source), i >= chosen.Length));
        AddCost(MasterElementType.MysticToken, cost.MysticToken, data.MysticToken);
        AddCost(MasterElementType.PrismStone, cost.PrismStone, data.PrismStone);
        AddCost(MasterElementType.PrismCrystal, cost.PrismCrystal, data.PrismCrystal);
        for (var i = 0; i < _sources.Length; i++)
        {
            var isUsed = i < places.Count && source.IsValid;
            _sources[i].Set(isUsed ? places[i].Info : default, !isUsed || places[i].IsGhost);
        }
        // The result is the same item one grade up. It turns solid once enough copies are chosen,
        // even if a cost still can't be paid.
        _result.Set(source.IsValid ? ElementInfo.FromElementId(source with { Grade = source.Grade + 1, Index = 0 }) : default, chosen.Length < need);
        _textResult.SetLocalizeFunction(() => Describe(kind, source));
        _toggleMerge.IsOn = source.IsValid && places.TrueForAll(static place => !place.IsGhost);
        _toggleAutoMerge.IsOn = data.IsAutoMergeAvailable(kind, Grades(kind));

        void AddCost(MasterElementType type, int count, long owned)
        {
            if (count > 0) places.Add((new() { Type = type, FreeCount = count }, owned < count));
        }
    }

    private static string Describe(ItemKind kind, ElementId source)
    {
        if (!source.IsValid) return Localization.Get("merge_choose");
        var text = kind.DescribeMerge(source.Id, source.Grade);
        return source.Grade switch
        {
            MasterExtendedGradeType.EpicPlus => $"{text}\n{kind.DescribeLegend(source.Id)}",
            MasterExtendedGradeType.LegendaryPlus2 => $"{text}\n{kind.DescribeMystic(source.Id)}",
            _ => text,
        };
    }

    private static ExtendedGradeTypeFlag Grades(ItemKind kind) => ItemGrades.Get(kind.AutoMergeState);

    private void OnSelect(ElementPreviewView place, ElementView view, bool isGhost)
    {
        if (isGhost || _isBusy || App.Pointer.IsDoubleClick) return; // The first half has taken one back, and the next has moved up.
        // Costs share these views with the copies: only a type equal to the kind's element can be
        // toggled, the rest just show their info.
        if (place.Info.Type == _panel.Kind.Element) _panel.Toggle(place.Info.ToElementId());
        else view.ShowInfo();
    }

    /// <summary>For templates.</summary>
    public void OnClickMerge()
    {
        if (_isBusy || _panel.Game is not { } game) return;
        if (_panel.Selected.Count == 0)
        {
            UIManager.Instance.ShowToast(_panel.Kind.NothingChosen);
            return;
        }
        // Set before the merge, so that a Refresh set off by it returns early; on success it stays
        // set until the popup closes.
        _isBusy = true;
        var result = game.Merge(_panel.Kind, [.. _panel.Selected], out var made);
        if (result == ResultCode.Success) Show(made.Grade >= MasterExtendedGradeType.Legendary ? _fxGreatMerge : _fxMerge, [made]);
        else Refuse(result);
    }

    /// <summary>For templates: merges all that can be merged in the chosen grades.</summary>
    public void OnClickAutoMerge()
    {
        if (_isBusy || _panel.Game is not { } game) return;
        // Caught here, so that the confirmed merge uses the kind and grades the question was asked
        // for.
        var (kind, grades) = (_panel.Kind, Grades(_panel.Kind));
        if (grades == ExtendedGradeTypeFlag.None) UIManager.Instance.ShowToast(Localization.Get($"{kind.Words}_merge_setting_message"));
        else if (!game.IsAutoMergeAvailable(kind, grades))
        {
            UIManager.Instance.ShowToast(Localization.Get($"{kind.Words}_no_auto_merge"));
            if (game.IsAutoMergeAvailable(kind, Mergeable(kind))) OnClickAutoMergeSetting(); // In other grades there is.
        }
        else
        {
            UICommon.OpenButton2(Localization.Get("auto_merge"), Localization.SafeFormat("auto_merge_alert", ItemGrades.Names(grades & Mergeable(kind))), _ =>
            {
                if (_isBusy) return;
                _isBusy = true;
                var result = game.AutoMerge(kind, grades, out var made);
                if (result == ResultCode.Success) Show(_fxAutoMerge, made);
                else Refuse(result);
            });
        }
    }

    public void OnClickAutoMergeSetting() => ItemGrades.Choose(_panel.Kind.AutoMergeState, $"{_panel.Kind.Words}_merge_setting_message", Mergeable(_panel.Kind), Refresh);

    /// <summary>
    /// Shifting the flag of LastMerged up by one and taking 1 away sets its bit and all below it: a
    /// flag of 8 gives 16 - 1 = 15. This needs a flag of one single bit.
    /// </summary>
    private static ExtendedGradeTypeFlag Mergeable(ItemKind kind) => kind.Grades() & (ExtendedGradeTypeFlag)(((int)UserData.GameData.LastMerged.ToFlag() << 1) - 1);

    private void Refuse(ResultCode result)
    {
        _isBusy = false;
        UIManager.Instance.ShowToast(result);
    }

    private void Show(FxPlayer? fx, List<ElementInfo> made)
    {
        UIManager.Instance.SetInteraction(this, false);
        // Without an effect, or with the panel hidden, Open is called directly, so that
        // interaction is switched on again either way.
        if (fx.Exists() && Object.IsActive) fx.Play(Open);
        else Open();

        void Open()
        {
            UIManager.Instance.SetInteraction(this, true);
            UIReward.Open(made, onOpen: ui => ui.OnClosing += () =>
            {
                // Cleared before the selection, because a Refresh caused by ClearSelection would
                // return early while busy.
                _isBusy = false;
                _panel.ClearSelection();
            });
        }
    }
}

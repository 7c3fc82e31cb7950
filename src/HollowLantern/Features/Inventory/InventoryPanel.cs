/*
 * Lists the copies a player owns of one kind and keeps the set of chosen ones, which the merge and
 * dissolve panels read. Taps, filters, modes and changes in the save don't redraw at once: they
 * alter the state and set _isChanged, and OnUpdate then calls Show. Show reads the stacks, filters
 * and sorts them, lets List turn each into single copies, fills the grid and at last refreshes the
 * child panels. OnCreate must have given those panels this one before the first Show. A change to
 * the choice should end in TellSelected, so that both the list and the listeners hear of it.
 */
using Engine;

namespace HollowLantern;

/// <summary>
/// What a player owns of a kind, copy by copy: to look at, to merge, or to take apart. Alone it fills a page; in other screens it
/// shows the copies of one item to choose from.
/// </summary>
public sealed class InventoryPanel : GameContentsUI
{
    public enum KindType { Artifact = 0, DimensionalGear = 1 }
    /// <summary>
    /// The names serve as keys of the mode toggles, in snake case, and are parsed back without
    /// regard to case. A name of two words would gain an underscore and no longer parse.
    /// </summary>
    public enum UIModeType { Default = 0, Merge = 1, Dissolve = 2 }
    /// <summary>
    /// The number is saved as the player's choice and the name is part of a text key, so neither
    /// can change freely.
    /// </summary>
    public enum SortType { Grade = 0, Id = 1 }

    [Field] private KindType _kind;
    [Field] private ScrollPanel _list = null!;
    [Field] private ElementScrollComponentRow _row = null!;

    /// <summary>Its keys are called as the modes. Without it there is nothing but to choose.</summary>
    [Field] private ToggleGroupComponent? _modes;
    [Field] private LocalizationText? _textSort;
    [Field] private ItemPickPanel? _pick;
    [Field] private ItemMergePanel? _merge;
    [Field] private ItemDissolvePanel? _dissolve;
    [Field] private ToggleComponent? _toggleEmpty;

    /// <summary>On while something can be merged.</summary>
    [Field] private ToggleComponent? _toggleMergeHighlight;

    private readonly List<ItemStack> _stacks = [];
    /// <summary>
    /// What the last Show listed. AutoSelect walks it, so it reaches just the copies that pass the
    /// id filter.
    /// </summary>
    private readonly List<ElementScrollComponent.ViewData> _copies = [];
    /// <summary>
    /// A set has no promised order. In merge mode that does no harm to SelectedId, as Toggle admits
    /// only copies that differ in nothing but their index.
    /// </summary>
    private readonly HashSet<ElementId> _selected = [];
    /// <summary>
    /// Copy indexes of the stack that List is working on; emptied for the next one.
    /// </summary>
    private readonly HashSet<int> _inPlace = [];
    /// <summary>
    /// _isChanged gathers any number of changes into one redraw. _isFilterNew makes the next Show
    /// scroll once, so that later redraws leave the player's position alone.
    /// </summary>
    private bool _isChanged, _isFilterNew;
    private int _columns, _idFilter;
    private MasterExtendedGradeType _gradeFilter;

    /// <summary>The copies that are chosen are others now.</summary>
    public event Action? OnSelected;

    public ItemKind Kind => _kind == KindType.Artifact ? ItemKind.Artifact : ItemKind.DimensionalGear;
    public UIModeType UIMode { get; private set; }
    public SortType Sort { get; private set; }
    public IReadOnlyCollection<ElementId> Selected => _selected;

    /// <summary>The one that is chosen where only one can be; else the first.</summary>
    public ElementId SelectedId => _selected.FirstOrDefault();

    /// <param name="id">Of the only item that is listed; 0 for all.</param>
    /// <param name="grade">All others are dimmed; none for no matter which.</param>
    public void SetFilter(int id, MasterExtendedGradeType grade = MasterExtendedGradeType.None)
    {
        (_idFilter, _gradeFilter, _isFilterNew) = (id, grade, true);
        // This also asks for the redraw that applies the new filter.
        ClearSelection();
    }

    public void SetUIMode(UIModeType mode)
    {
        UIMode = mode;
        // Without notify, as the toggle's event leads back to SetUIMode.
        _modes?.SetValueWithoutNotify(mode.ToString().ToSnakeCase());
        ClearSelection();
    }

    /// <summary>For templates: by grade, or by what it is.</summary>
    public void OnClickChangeSort()
    {
        Sort = Sort == SortType.Grade ? SortType.Id : SortType.Grade;
        UserData.Data.SetNumberState(Kind.SortState, (long)Sort);
        _isChanged = true;
    }

    public void ClearSelection()
    {
        _selected.Clear();
        TellSelected();
    }

    /// <summary>A tap on a copy: chooses it, or takes the choice back.</summary>
    public void Toggle(ElementId id)
    {
        if (GameData is null || !id.IsValid) return;
        // Remove is false when the copy was not chosen, and then the rules for adding apply.
        // Taking a choice back needs no checks.
        if (!_selected.Remove(id))
        {
            // Only one can be chosen here, so the new one replaces the old. In the other modes
            // choices add up, and copies that sit in a place are refused.
            if (UIMode == UIModeType.Default) _selected.Clear();
            else if (GameData.IsInPlace(Kind, id))
            {
                UIManager.Instance.ShowToast(Kind.InPlace);
                return;
            }
            else if (UIMode == UIModeType.Merge && _selected.Count > 0)
            {
                var first = SelectedId;
                // The grade of the first copy sets the limit: where three are needed, a fourth tap
                // does nothing.
                if (_selected.Count >= Kind.MergeSourceCount(first.Grade)) return;
                if (!first.EqualWithoutIndex(id))
                {
                    UIManager.Instance.ShowToast(Localization.Get($"{Kind.Words}_merge_select_valid_{Kind.Words}"));
                    return;
                }
            }
            _selected.Add(id);
        }
        TellSelected();
    }

    /// <summary>Chooses one for who has a reason of his own to.</summary>
    public void Select(ElementId id)
    {
        // Skips the checks of Toggle for mode, places and limit. An invalid id leaves nothing
        // chosen.
        _selected.Clear();
        if (id.IsValid) _selected.Add(id);
        TellSelected();
    }

    /// <summary>Chooses all copies of some grades that can be taken apart.</summary>
    public void AutoSelect(ExtendedGradeTypeFlag gradeFlag)
    {
        _selected.Clear();
        foreach (var copy in _copies)
        {
            var id = copy.Info.ToElementId();
            // The mask leaves a bit when the grade is not among the wanted ones. With Common and
            // Rare wanted, a Rare copy leaves 0 and passes, while an Epic one keeps its bit and is
            // passed over.
            if ((id.Grade.ToFlag() & ~gradeFlag) == 0 && !copy.Info.IsEquipped && Kind.IsDissolvable(id.Grade)) _selected.Add(id);
        }
        UIManager.Instance.ShowToast(Localization.SafeFormat($"{Kind.Words}_auto_selected", _selected.Count));
        TellSelected();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _list.OnInitComponent += view => ((ElementScrollComponentRow)view).OnSelect += cell =>
        {
            // The second tap of a double click would take back what the first one chose.
            if (!App.Pointer.IsDoubleClick) Toggle(cell.Data.Info.ToElementId());
        };
        if (_modes.Exists()) _modes.OnValueChanged += mode => SetUIMode(Enum.Parse<UIModeType>(mode!, ignoreCase: true));
        _merge?.Init(this);
        _dissolve?.Init(this);
    }

    protected override void Refresh(Game? game)
    {
        // The argument is null here, so the call goes through the Game property, before
        // base.Refresh hears of the null.
        if (game is null && _modes.Exists()) Game?.ForgetNewItems(Kind);
        base.Refresh(game);
        if (GameData is null) return;
        // Without modes the saved order is ignored and grades come first. Any saved number other
        // than that of Id means Grade too.
        Sort = _modes.Exists() && UserData.Data.GetNumberStateValue(Kind.SortState) == (long)SortType.Id ? SortType.Id : SortType.Grade;
        // Sets the toggle to the current mode again and drops choices made before the refresh.
        SetUIMode(UIMode);
        Show();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        // Taken off first, so that listening twice doesn't subscribe twice.
        save.OnValueChanged -= OnValueChanged;
        if (isOn) save.OnValueChanged += OnValueChanged;
    }

    protected override void OnUpdate()
    {
        if (GameData is not null && (_isChanged || _columns != CountColumns())) Show();
    }

    /// <summary>
    /// At least one column, even while the list is too narrow for a cell.
    /// </summary>
    private int CountColumns() => Math.Max(_row.CountIn(_list.Rect!.Size.X), 1);

    /// <summary>
    /// Listeners run before the redraw: they see the new choice, but the list still shows the old
    /// one until Show.
    /// </summary>
    private void TellSelected()
    {
        _isChanged = true;
        OnSelected.SafeInvoke();
    }

    /// <summary>
    /// Holders count because the list marks copies in places; the three currencies because merging
    /// and dissolving deal in them. The flag is only ever raised here.
    /// </summary>
    private void OnValueChanged(ElementId id) => _isChanged |= id.Type == Kind.Element || id.Type == Kind.HolderElement
        || id.Type is MasterElementType.PrismCrystal or MasterElementType.PrismStone or MasterElementType.MysticToken;

    /// <summary>Sorts stacks and asks their places once: there may be thousands of copies.</summary>
    private void Show()
    {
        _isChanged = false;
        _columns = CountColumns();
        GameData!.GetItems(Kind, _stacks);
        // SetCount keeps a record even at zero, so emptied stacks must be dropped here.
        _stacks.RemoveAll(stack => stack.Count < 1 || stack.Id.Grade == MasterExtendedGradeType.None || (_idFilter > 0 && stack.Id.ItemId != _idFilter));
        // By grade, the highest comes first and equal grades go by item id; by id, the lowest id
        // comes first and its grades run from high to low. The second key keeps the order steady,
        // as Sort itself doesn't preserve the order of equals.
        _stacks.Sort(Sort == SortType.Grade
            ? static (a, b) => a.Id.Grade != b.Id.Grade ? b.Id.Grade.CompareTo(a.Id.Grade) : a.Id.ItemId.CompareTo(b.Id.ItemId)
            : static (a, b) => a.Id.ItemId != b.Id.ItemId ? a.Id.ItemId.CompareTo(b.Id.ItemId) : b.Id.Grade.CompareTo(a.Id.Grade));
        if (_pick.Exists() && UIMode == UIModeType.Default && _selected.Count == 0 && _stacks.Count > 0) _selected.Add(Kind.Copy(_stacks[0].Id, 0)); // The stage is never empty.
        _copies.Clear();
        var isAnyMergeable = false;
        // List must run for all stacks, since it also adds the copies. The |= doesn't
        // short-circuit; with || the listing would stop at the first mergeable stack.
        foreach (var stack in _stacks) isAnyMergeable |= List(stack);

        _list.ShowGrid(_copies, _row, _columns);
        if (_isFilterNew && _copies.FindIndex(static copy => !copy.Info.IsDimmed) is >= 0 and var first) _list.MoveTo(first, false); // What fits is in sight.
        _isFilterNew = false;
        E.SetToggle(_toggleEmpty, _copies.Count == 0);
        E.SetToggle(_toggleMergeHighlight, isAnyMergeable);
        E.SetTextKey(_textSort, $"sort_by_{Sort.ToString().ToSnakeCase()}");
        E.SetActive(_pick, UIMode == UIModeType.Default);
        if (_pick.Exists()) _pick.Set(Kind, SelectedId);
        _merge?.Refresh();
        _dissolve?.Refresh();
    }

    /// <returns>Whether some of them can be merged.</returns>
    private bool List(ItemStack stack)
    {
        var (id, grade) = (stack.Id.ItemId, stack.Id.Grade);
        var isMergeable = GameData!.IsMergeAvailable(Kind, stack.Id);
        // Grades above MysticPlus are left out of the merge list altogether, before any copy is
        // added.
        if (UIMode == UIModeType.Merge && grade > MasterExtendedGradeType.MysticPlus) return false;
        _inPlace.Clear();
        for (var i = 0; i < Kind.PlaceCount; i++)
        {
            // Places hold a grade and a copy index, so only those of this grade matter. If one
            // place holds Epic copy 0 and another Rare copy 2, the Epic stack marks just copy 0.
            if (GameData.GetPlace(Kind, id, i) is var place && place.Grade == grade) _inPlace.Add(place.Index);
        }
        var isDimmed = IsDimmed(stack.Id);
        // New copies are taken to be the last ones: of 5 with 2 new, indexes 3 and 4 are marked.
        var firstNew = stack.Count - GameData.GetNewItemCount(Kind, stack.Id);
        for (var i = 0; i < stack.Count; i++)
        {
            var copy = Kind.Copy(stack.Id, i);
            var isSelected = _selected.Contains(copy);
            var info = ElementInfo.FromElementId(copy);
            info.IsEquipped = _inPlace.Contains(i);
            // A chosen copy is shown as selected where one is picked and as completed where
            // several are gathered. It is never dimmed, so it stays easy to find and take back.
            info.IsSelected = isSelected && UIMode == UIModeType.Default;
            info.IsCompleted = isSelected && UIMode != UIModeType.Default;
            info.IsDimmed = isDimmed && !isSelected;
            _copies.Add(new() { Info = info, IsHighlighted = isMergeable && UIMode == UIModeType.Merge && !info.IsEquipped && !info.IsDimmed, IsNew = i >= firstNew });
        }
        return isMergeable;
    }

    private bool IsDimmed(ExtendedGradeItemId id)
    {
        if (_gradeFilter != MasterExtendedGradeType.None && _gradeFilter != id.Grade) return true;
        if (UIMode == UIModeType.Dissolve) return !Kind.IsDissolvable(id.Grade);
        if (UIMode != UIModeType.Merge || _selected.Count == 0) return false;
        var first = SelectedId;
        // With too few chosen, copies of the same item and grade stay bright; once the number is
        // reached, all unchosen ones are dimmed.
        return _selected.Count >= Kind.MergeSourceCount(first.Grade) || first.Id != id.ItemId || first.Grade != id.Grade;
    }
}

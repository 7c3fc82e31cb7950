using Engine;

namespace HollowLantern;

/// <summary>The holders of a kind, one for each item, and the one that was opened: its nine places, the copies that can go in, and what they give.</summary>
public sealed class ItemPlacesPanel : GameContentsUI, IStepBack
{
    /// <summary>The one in the middle.</summary>
    private const int FirstPlace = 4;

    [Field] private ItemHolderView[] _holders = null!;

    /// <summary>What is seen before a holder is opened, and with it.</summary>
    [Field] private SceneObject _shelf = null!, _box = null!;
    [Field] private ItemPlaceView[] _places = null!;
    [Field] private ItemBonusView[] _bonuses = null!;
    [Field] private LocalizationText _textName = null!;
    [Field] private IconLoader _icon = null!;
    [Field] private InventoryPanel _copies = null!;

    /// <summary>The chosen copy, and what it does.</summary>
    [Field] private ItemPickPanel _pick = null!;

    /// <summary>What can be done with the chosen place: "locked", "fill" or "clear"; else "none".</summary>
    [Field] private ToggleGroupComponent _toggleState = null!;
    [Field] private ValueLabel _unlockCost = null!;
    [Field] private FxPlayer? _fxFill;

    /// <summary>Shows the item itself, by its id.</summary>
    [Field] private ToggleGroupComponent? _toggleItem;

    /// <summary>All that moves in it is driven by the filled places, the faster the more there are.</summary>
    [Field] private SceneObject? _drive;

    private int _id, _chosen = FirstPlace;
    private bool _isChanged;
    private readonly List<TimeComponent> _wheels = [];
    private int _filled;

    private ItemKind Kind => _copies.Kind;

    /// <summary>For templates: back to all holders.</summary>
    public void OnClickClose() => Open(0);

    public bool GoBack()
    {
        if (_id == 0) return false;
        Open(0);
        return true;
    }

    public void Open(int id)
    {
        (_id, _chosen) = (id, FirstPlace);
        if (id != 0 && Game is { } game && game.GameData.CountUnlockedPlaces(Kind, id) == 0 && Kind.PlacePrice(0) == 0) game.UnlockPlace(Kind, id, FirstPlace);
        _shelf.SetActive(id == 0);
        _box.SetActive(id != 0);
        Choose(FirstPlace);
    }

    private void Choose(int index)
    {
        _chosen = index;
        _isChanged = true;
        if (_id == 0 || GameData is null) return;
        _copies.SetFilter(_id);
        if (GameData.GetPlace(Kind, _id, index) is { IsEmpty: false } place) _copies.Select(CopyIn(place));
    }

    private ElementId CopyIn(ItemPlace place) => Kind.Copy(new(_id, place.Grade), place.Index);

    /// <summary>Whoever chooses a copy that is in a place means that place.</summary>
    private void FollowCopy()
    {
        _isChanged = true;
        if (_id == 0 || GameData is null || _copies.SelectedId is not { IsValid: true } pick) return;
        for (var i = 0; i < _places.Length; i++)
        {
            if (GameData.GetPlace(Kind, _id, i) is { IsEmpty: false } place && CopyIn(place) == pick) _chosen = i;
        }
    }

    public void OnClickUnlock() => Change(game => game.UnlockPlace(Kind, _id, _chosen));

    public void OnClickUnequip() => Change(game => game.ClearPlace(Kind, _id, _chosen));

    public void OnClickEquip()
    {
        var pick = _copies.SelectedId;
        if (!pick.IsValid) UIManager.Instance.ShowToast(Kind.NothingChosen);
        else if (Change(game => game.FillPlace(Kind, pick, _chosen)) && _fxFill.Exists()) _fxFill.Play();
    }

    private bool Change(Func<Game, ResultCode> command)
    {
        _isChanged = true;
        return _id != 0 && Do(command);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var holder in _holders) holder.OnSelect += Open;
        for (var i = 0; i < _places.Length; i++)
        {
            var index = i;
            _places[i].OnSelect += () => Choose(index);
        }
        _copies.OnSelected += FollowCopy;
        if (_drive.Exists()) _drive.GetAllBelow(_wheels, includeInactive: true);
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        Open(0);
        Show();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnValueChanged -= OnValueChanged;
        if (isOn) save.OnValueChanged += OnValueChanged;
    }

    protected override void OnUpdate()
    {
        if (_isChanged && GameData is not null) Show();
        // One runs at its own pace, and each further one adds to it.
        if (_id != 0 && _filled > 1) foreach (var wheel in _wheels) wheel.Time += App.Clock.UnscaledDelta * 0.6 * (_filled - 1);
    }

    private void OnValueChanged(ElementId id) => _isChanged |= id.Type == Kind.HolderElement || id.Type == Kind.Element || id.Type == MasterElementType.PrismCrystal;

    private void Show()
    {
        _isChanged = false;
        if (_id == 0)
        {
            var next = 0;
            foreach (var id in Kind.Ids())
            {
                if (next < _holders.Length) _holders[next++].Show(GameData!, Kind, id);
            }
            for (; next < _holders.Length; next++) _holders[next].Object.SetActive(false);
            return;
        }
        var item = Kind.Copy(new(_id, MasterExtendedGradeType.Common), 0);
        ElementTexts.ShowName(_textName, item);
        E.LoadIcon(_icon, item);
        _filled = 0;
        for (var i = 0; i < _places.Length; i++)
        {
            var place = GameData!.GetPlace(Kind, _id, i);
            _places[i].Show(Kind, _id, place, i == _chosen);
            if (!place.IsEmpty) _filled++;
        }
        foreach (var wheel in _wheels) wheel.Enabled = _filled > 0;
        if (_toggleItem.Exists()) _toggleItem.Value = $"{_id}";
        var bonuses = Kind.Bonuses(GameData!, _id);
        var ash = Game!.UpgradeStatus.TargetEnhances.GetValueOrDefault(_id, LargeNumber.One).ToDouble();
        for (var i = 0; i < _bonuses.Length; i++) _bonuses[i].Show(i < bonuses.Count ? bonuses[i] : default, ash, Kind.HolderColor);

        var chosen = GameData!.GetPlace(Kind, _id, _chosen);
        var pick = _copies.SelectedId;
        var isFitting = pick.IsValid && !GameData.IsInPlace(Kind, pick);
        _pick.Set(Kind, pick.IsValid || chosen.IsEmpty ? pick : CopyIn(chosen));
        _toggleState.Value = !chosen.IsUnlocked ? "locked" : isFitting ? "fill" : !chosen.IsEmpty ? "clear" : "none";
        if (!chosen.IsUnlocked) _unlockCost.Set(new ElementId { GameMode = GameMode, Type = MasterElementType.PrismCrystal }, Kind.PlacePrice(GameData.CountUnlockedPlaces(Kind, _id)));
    }
}

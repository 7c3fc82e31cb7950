using Engine;

namespace HollowLantern;

/// <summary>
/// A shelf: the cards of all that a shop shows now, each at the player's stage. It isn't there while it is empty. The cards keep
/// themselves up to date; the panel only looks whether others are due.
/// </summary>
public sealed class ShopPanel : GameContentsUI
{
    /// <summary>It waits for this content, if one is named.</summary>
    [Field] private ToggleValue<ContentsType> _contentsType;

    /// <summary>Off: the running mode.</summary>
    [Field] private ToggleValue<MasterGameModeType> _gameMode;
    [Field] private string _shopId = "";

    /// <summary>A screen that closes when there is nothing to show.</summary>
    [Field] private UIBase? _ui;
    [Field] private SceneObject? _pivot;
    [Field] private LayoutElement? _layoutElement;

    /// <summary>What the cards stand on; the panel itself when none is named.</summary>
    [Field] private RectTransform? _viewRoot;

    /// <summary>What else stands there, and stays.</summary>
    [Field] private SceneObject[] _preservedObjects = [];

    private readonly Dictionary<PlacementData, ProductView> _cards = [];
    private List<PlacementData>? _placements;
    private List<PlacementData> _newPlacements = [];
    private bool _unlockState;
    private UserData? _save;

    public ShopData? ShopData { get; private set; }

    public ToggleValue<ContentsType> ContentsType
    {
        get => _contentsType;
        set => Set(value, _gameMode, _shopId);
    }

    public ToggleValue<MasterGameModeType> ShopGameMode
    {
        get => _gameMode;
        set => Set(_contentsType, value, _shopId);
    }

    public string ShopId
    {
        get => _shopId;
        set => Set(_contentsType, _gameMode, value);
    }

    public void Set(ToggleValue<ContentsType> contentsType, ToggleValue<MasterGameModeType> gameMode, string shopId)
    {
        (_contentsType, _gameMode, _shopId) = (contentsType, gameMode, shopId);
        Refresh(forced: true);
    }

    public void Refresh(bool forced)
    {
        if (_contentsType.IsEnabled && !UserData.Data.IsUnlockedContents(_contentsType.Value))
        {
            SetState(false);
            return;
        }
        Look();
        var isUnlocked = PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked;
        if (isUnlocked == _unlockState && !forced && _placements is not null && _placements.SequenceEqual(_newPlacements))
        {
            if (_cards.Count == 0) CloseScreen();
            return;
        }
        _unlockState = isUnlocked;
        var placements = _newPlacements;
        (_placements, _newPlacements) = (placements, _placements ?? []);
        SetState(LayOut(placements));
    }

    public void SetState(bool isEnabled)
    {
        E.SetActive(_pivot, isEnabled);
        if (_layoutElement.Exists()) _layoutElement.IsIgnored = !isEnabled;
        if (!isEnabled) CloseScreen();
    }

    /// <summary>It looks around already while it is being loaded; then there is nothing to close yet.</summary>
    private void CloseScreen()
    {
        if (_ui.Exists() && _ui.IsActivated) _ui.Close();
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (game is not null) Refresh(forced: false);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        MonetizationManager.OnPurchased += OnPurchased;
        UIManager.Instance.OnTimeSeconds += OnTimeSeconds;
        (_save = UserData.Data).OnGemChanged += OnTimeSeconds;
        Refresh(forced: false);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        MonetizationManager.OnPurchased -= OnPurchased;
        UIManager.Instance.OnTimeSeconds -= OnTimeSeconds;
        if (_save is not null) _save.OnGemChanged -= OnTimeSeconds;
    }

    /// <summary>What the shop shows now, in the order of its places.</summary>
    private void Look()
    {
        _newPlacements.Clear();
        var mode = _gameMode.IsEnabled ? _gameMode.Value : GameMode;
        MonetizationManager.TryGetShop(mode, _shopId, out var shop);
        ShopData = shop;
        if (shop is null || UserData.Data.GetGameData(mode == MasterGameModeType.None ? MasterGameModeType.Main : mode) is not { } game) return;
        foreach (var (id, stages) in shop.Placements)
        {
            game.ShopData.TryGetPlacementState(_shopId, id, out var state);
            if (state.Stage >= 0 && state.Stage < stages.Count && stages[state.Stage].IsDisplayed()) _newPlacements.Add(stages[state.Stage]);
        }
        // Places that sort alike keep the order of their ids, or each look would find another one.
        _newPlacements.Sort(static (a, b) => a.Sort != b.Sort ? a.Sort.CompareTo(b.Sort) : a.PlacementId.CompareTo(b.PlacementId));
    }

    /// <summary>Cards that are there already stay. False when none is left.</summary>
    private bool LayOut(List<PlacementData> placements)
    {
        var root = _viewRoot.Exists() ? _viewRoot.Object : Object;
        foreach (var (place, card) in _cards.ToArray())
        {
            if (placements.Contains(place) && card.Exists()) continue;
            _cards.Remove(place);
            if (card.Exists()) Scene.Destroy(card.Object);
        }
        foreach (var child in root.Children.ToArray())
            if (!_preservedObjects.Contains(child) && !_cards.Values.Any(card => card.Object == child)) Scene.Destroy(child);

        foreach (var place in placements)
        {
            if (_cards.TryGetValue(place, out var card)) card.Refresh(); // One that has hidden doesn't listen.
            else if (Make(place, root) is { } made) _cards[place] = card = made;
            else continue;
            card.Object.MoveLast();
        }
        return _cards.Count > 0;
    }

    private ProductView? Make(PlacementData place, SceneObject root)
    {
        var name = place.ProductData?.TemplateName is { Length: > 0 } template ? template : place.ProductId;
        if (ResourceManager.Instance.LoadProduct(name) is not { } look || Scene.Instantiate(look, root).Get<ProductView>() is not { } card) return null;
        card.Set(place.GameMode, _shopId, place.PlacementId);
        return card;
    }

    private void OnPurchased() => Refresh(forced: true);
    private void OnTimeSeconds() => Refresh(forced: false);
}

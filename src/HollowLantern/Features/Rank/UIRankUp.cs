using Engine;

namespace HollowLantern;

/// <summary>The ladder of ranks, a tier at a time: what each gives, what it asks for, and the way to it.</summary>
[UIResourcePath("UI/Rank", "UIRankUp"), UIManage(UIInstanceType.Single, UICachingType.Caching)]
public partial class UIRankUp : UIPopup
{
    [Field] private SwipePanel _swipePanel = null!;
    [Field] private IconLoader? _iconAchievedRank;
    [Field] private LocalizationText? _textAchievedRankNumber, _textAchievedRank, _textAchievedPower;

    /// <summary>The keys of the tiers, where there are more of them than fit.</summary>
    [Field] private ScrollView? _scroll;
    [Field] private RankTierButton[] _rankTierButtons = [];

    private Game? _game;
    private UserData? _boundData;
    private bool _isPowerChanged;

    public SwipePanel SwipePanel => _swipePanel;

    /// <summary>The tier whose ranks are shown.</summary>
    public int Tier { get; private set; } = 1;

    /// <summary>Its first and its last rank.</summary>
    public MinMaxInt GameRankRange { get; private set; }

    /// <summary>The ranks that can be swiped to: once the tier is done, also the first one of the next.</summary>
    public MinMaxInt RankRange { get; private set; }

    public void SetTier(int tier)
    {
        Tier = Math.Clamp(tier, 1, M.RankRanges.Count);
        foreach (var button in _rankTierButtons) button.SetSelect(button.Tier == Tier);
        Refresh(true);
    }

    public void Refresh(bool moveToCurrentRank)
    {
        _game = GameManager.Instance.Game;
        GameRankRange = _game?.GetTierRankRange(Tier) ?? default;
        var isTierDone = (_game?.GameData.AchievedRank ?? 1) >= GameRankRange.Max;
        RankRange = Tier < M.RankRanges.Count && isTierDone ? new(GameRankRange.Min, GameRankRange.Max + 1) : GameRankRange;

        // A rank looks different at the end of its own tier and of the one before.
        foreach (var card in Cards) card.Init(this);
        _swipePanel.IndexRange = RankRange;
        if (_game is not null && moveToCurrentRank) _swipePanel.MoveToIndexImmediately(Math.Min(_game.GameData.Rank, GameRankRange.Max));
        OnRefresh(_swipePanel);
        RefreshAchievedPower();
    }

    public void RefreshAchievedPower() => E.SetText(_textAchievedPower, UserData.Data.MainGame.PowerTotalAllTime.Display());

    public void OnClickInfo() => UIManager.Instance.OpenUI<UIRankInfo>();
    public void OnClickTier(RankTierButton button) => SetTier(button.Tier);

    protected override void OnLoad()
    {
        base.OnLoad();
        _swipePanel.OnRefresh += OnRefresh;
        foreach (var card in Cards) card.OnSelect += OnSelectComponent;
        foreach (var button in _rankTierButtons) button.Get<Button>()?.Clicked += () => OnClickTier(button);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        _game = GameManager.Instance.Game;
        _index = -1; // The same rank may have another state by now.
        var achieved = _game?.GameData.AchievedRank ?? 1;
        if (_iconAchievedRank.Exists()) _iconAchievedRank.Load(new() { Type = MasterElementType.Rank, Id = achieved });
        C.SetRankNumberName(_textAchievedRankNumber, achieved, skipCommonRankName: true);
        E.SetTextKey(_textAchievedRank, Localization.GetNameKey(GetInfo(achieved).Name));
        foreach (var button in _rankTierButtons) button.Set(C.GetRankTier(achieved) >= button.Tier);

        _boundData = UserData.Data;
        _boundData.OnPowerChanged += OnPowerChanged;
        GameManager.Instance.OnChangeGame += OnChangeGame;
        SetTier(C.GetRankTier(_game?.GameData.Rank ?? 1));
        if (_scroll.Exists()) _scroll.HorizontalPosition = 1f;
    }

    protected override void OnClose()
    {
        _boundData?.OnPowerChanged -= OnPowerChanged;
        GameManager.Instance.OnChangeGame -= OnChangeGame;
        base.OnClose();
    }

    protected override void OnBeginShow()
    {
        base.OnBeginShow();
        if (UIManager.Instance.GetOpenedUI<UIGame>(out var battle)) battle.SetRankLayer(this, true);
    }

    protected override void OnEndShow()
    {
        base.OnEndShow();
        if (GameManager.Instance.Game is null) Close();
        else _swipePanel.MoveToIndex(Goal);
    }

    protected override void OnEndHide()
    {
        if (UIManager.Instance.GetOpenedUI<UIGame>(out var battle)) battle.SetRankLayer(this, false);
        base.OnEndHide();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!_isPowerChanged) return;
        _isPowerChanged = false;
        _info = GetInfo(_index);
        RefreshState();
        RefreshAchievedPower();
    }

    private IEnumerable<RankSwipeComponent> Cards => _swipePanel.Components.OfType<RankSwipeComponent>();

    /// <summary>What the player has come for: the highest rank that can be taken, as there may be several after a prestige, or the next one.</summary>
    private int Goal
    {
        get
        {
            var rank = RankRange.Max;
            while (rank > RankRange.Min && GetInfo(rank).State is RankStateType.Locked or RankStateType.Unlocked) rank--;
            return GetInfo(rank).State == RankStateType.Upgradable ? rank : Math.Min((_game?.GameData.Rank ?? 0) + 1, RankRange.Max);
        }
    }

    private void OnSelectComponent(RankSwipeComponent card) => _swipePanel.MoveToIndex(card.Index);

    /// <summary>Many hits in a frame bring power; it is drawn once.</summary>
    private void OnPowerChanged(UserData.IReadOnlyGameData data) => _isPowerChanged = true;

    private void OnChangeGame(Game? game)
    {
        if (game != _game) Close();
    }
}

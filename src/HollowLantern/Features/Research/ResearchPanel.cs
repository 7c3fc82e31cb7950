using Engine;

namespace HollowLantern;

/// <summary>All research, tier by tier.</summary>
public sealed partial class ResearchPanel : GameContentsUI, IScrollController
{
    private const float Room = 12f;

    [Field] private ScrollPanel _scrollPanel = null!;
    [Field] private ResearchTierView _tierView = null!;
    [Field] private ResearchAssistView _assistView = null!;
    [Field] private ResearchView _researchView = null!;
    [Field] private ToggleComponent? _toggleAssistPlusUnlock, _toggleAssistPlusUnlockAvailable;

    private readonly List<object> _dataList = [];

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;
    private bool _isInit, _isAssistEnabled, _isAssistProcessing, _isRefreshAssistResourceStateReserved, _isGoldChanged;

    /// <summary>The run has begun anew: the list goes back to its beginning.</summary>
    public static bool IsScrollReset { get; set; }

    public int GetDataCount() => _dataList.Count;
    public object? GetData(int index) => index >= 0 && index < _dataList.Count ? _dataList[index] : null;

    public ScrollComponent? GetTemplate(int index) => GameData is null ? null : GetData(index) switch
    {
        ResearchTierView.ViewData => _tierView,
        ResearchAssistView.ViewData assist => GameData.CompletedTier.Contains(assist.Tier) ? null : _assistView,
        ResearchView.ViewData research => GameData.GetTierData(research.Master.Tier).IsFolded ? null : _researchView,
        _ => null,
    };

    /// <summary>To the first tier that is still closed.</summary>
    public void OnClickQuickDown()
    {
        if (GameData is null) return;
        var closed = _dataList.FindIndex(data => data is ResearchTierView.ViewData header && !GameData.UnlockedTier.Contains(header.Tier));
        _scrollPanel.MoveTo(closed < 0 ? _dataList.Count : closed, false, Room, Room);
    }

    public void OnClickQuickUp() => _scrollPanel.MoveTo(0, false, Room, Room);

    /// <summary>Finishes every tier that gold can pay for.</summary>
    public void OnClickAssistResearchPlus()
    {
        if (Game is null) return;
        _isAssistProcessing = true;
        try
        {
            if (Game.ResearchPlusAssist(out var count) != ResultCode.Success || count <= 0) return;
            UIManager.Instance.ShowToast(Localization.SafeFormat("upgrade_assist", count));
            Rebuild();
            OnClickQuickDown();
        }
        finally
        {
            _isAssistProcessing = false;
        }
    }

    public void RefreshAssistState()
    {
        if (Game is null) return;
        _isAssistEnabled = UserData.Data.IsSystemAssistEnabled(MasterSystemAssistType.ResearchPlus);
        E.SetToggle(_toggleAssistPlusUnlock, _isAssistEnabled);
        RefreshAssistResourceState();
    }

    public void RefreshAssistResourceState()
    {
        if (Game is not null) E.SetToggle(_toggleAssistPlusUnlockAvailable, _isAssistEnabled && Game.IsResearchPlusAssistAvailable());
    }

    protected override void Refresh(Game? game)
    {
        if (!_isInit) (_isInit, _scrollPanel.Controller) = (true, this);
        Listen(false);
        base.Refresh(game);
        _dataList.Clear();
        if (GameData is null)
        {
            _scrollPanel.Clear(false);
            return;
        }
        BuildList(GameData);
        Listen(true);
        _scrollPanel.Refresh();
        RefreshAssistState();
    }

    protected override void OnUpdate()
    {
        if (_isRefreshAssistResourceStateReserved)
        {
            _isRefreshAssistResourceStateReserved = false;
            RefreshAssistResourceState();
        }
        if (_isGoldChanged)
        {
            _isGoldChanged = false;
            foreach (var view in _scrollPanel.Components.Values) TellGoldChanged(view);
        }
        if (IsScrollReset)
        {
            IsScrollReset = false;
            Main.NextFrame(this, () => _scrollPanel.DirectedNormalizedPosition = 1f);
        }
    }

    private static void TellGoldChanged(ScrollComponent view)
    {
        if (!view.IsUsing) return;
        if (view is ResearchView research) research.OnGoldChanged();
        else if (view is ResearchAssistView assist) assist.OnGoldChanged();
    }

    private void BuildList(UserData.IReadOnlyGameData gameData)
    {
        var hasAssist = UserData.Data.IsSystemAssistEnabled(MasterSystemAssistType.Research);
        _dataList.Add(new ResearchTierView.ViewData(1, default));
        if (hasAssist && !gameData.CompletedTier.Contains(1)) _dataList.Add(new ResearchAssistView.ViewData(1));

        var last = Game!.Constraints.TryGetValue(MasterGameConstraintType.LimitedResearch, out var limit) && limit >= 0 ? limit : int.MaxValue;
        if (GameMode == MasterGameModeType.Main && gameData.AchievedRank <= 1) last = Math.Min(last, 2); // A new player sees what he can reach.
        foreach (var row in M.Data.UpgradeList)
        {
            if (C.GetDataIdType(row.Id) != DataIdType.Research || row.Tier > last) continue;
            if (!row.IsTierBasic)
            {
                _dataList.Add(new ResearchView.ViewData(row));
                continue;
            }
            _dataList.Add(new ResearchTierView.ViewData(row.Tier, row));
            if (hasAssist) _dataList.Add(new ResearchAssistView.ViewData(row.Tier));
        }
    }
}

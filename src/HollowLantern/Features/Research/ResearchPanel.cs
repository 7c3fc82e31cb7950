using Engine;

namespace HollowLantern;

/// <summary>All research, tier by tier.</summary>
public sealed class ResearchPanel : UpgradeListPanel
{
    [Field] private ResearchTierView _tierView = null!;
    [Field] private ResearchAssistView _assistView = null!;
    [Field] private ResearchView _researchView = null!;
    [Field] private ToggleComponent? _toggleAssistPlusUnlock, _toggleAssistPlusUnlockAvailable;

    private bool _isAssistEnabled, _isAssistProcessing;

    /// <summary>The run has begun anew: the list goes back to its beginning.</summary>
    public static bool IsScrollReset { get; set; }

    /// <summary>The first tier that is still closed.</summary>
    protected override int NextIndex
    {
        get
        {
            for (var i = 0; i < Items.Count; i++)
                if (Items[i] is ResearchTierView.ViewData header && !GameData!.UnlockedTier.Contains(header.Tier)) return i;
            return Items.Count;
        }
    }

    protected override bool IsClimbed => true;

    public override ScrollComponent? GetTemplate(int index) => GameData is null ? null : GetData(index) switch
    {
        ResearchTierView.ViewData => _tierView,
        ResearchAssistView.ViewData assist => GameData.CompletedTier.Contains(assist.Tier) ? null : _assistView,
        ResearchView.ViewData research => GameData.GetTierData(research.Master.Tier).IsFolded ? null : _researchView,
        _ => null,
    };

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

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        _isAssistEnabled = UserData.Data.IsSystemAssistEnabled(MasterSystemAssistType.ResearchPlus);
        E.SetToggle(_toggleAssistPlusUnlock, _isAssistEnabled);
        RefreshAssistResourceState();
    }

    protected override void Fill(Game game, List<object> items)
    {
        var gameData = game.GameData;
        var hasAssist = UserData.Data.IsSystemAssistEnabled(MasterSystemAssistType.Research);
        items.Add(new ResearchTierView.ViewData(1, default));
        if (hasAssist && !gameData.CompletedTier.Contains(1)) items.Add(new ResearchAssistView.ViewData(1));

        var last = game.Constraints.TryGetValue(MasterGameConstraintType.LimitedResearch, out var limit) && limit >= 0 ? limit : int.MaxValue;
        if (GameMode == MasterGameModeType.Main && gameData.AchievedRank <= 1) last = Math.Min(last, 2); // A new player sees what he can reach.
        foreach (var row in M.Data.UpgradeList)
        {
            if (C.GetDataIdType(row.Id) != DataIdType.Research || row.Tier > last) continue;
            if (!row.IsTierBasic)
            {
                items.Add(new ResearchView.ViewData(row));
                continue;
            }
            items.Add(new ResearchTierView.ViewData(row.Tier, row));
            if (hasAssist) items.Add(new ResearchAssistView.ViewData(row.Tier));
        }
    }

    /// <summary>Tiers open long before they can be paid for, so the first one that isn't finished stands at the top.</summary>
    protected override void GoToPlayer()
    {
        if (GameData is null) return;
        for (var i = 0; i < Items.Count; i++)
        {
            if (Items[i] is not ResearchTierView.ViewData header || C.IsTierResearchMax(GameData, header.Tier)) continue;
            MoveTo(Items.Count - 1); // From below it stops at the upper edge.
            MoveTo(i);
            return;
        }
        OnClickQuickDown();
    }

    protected override void RefreshMoney()
    {
        RefreshAssistResourceState();
        base.RefreshMoney();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!IsScrollReset) return;
        IsScrollReset = false;
        GoToBeginning();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnSystemAssistStateChanged -= OnSystemAssistStateChanged;
        save.OnGoldChanged -= OnMoneyChanged;
        save.OnTierDataChanged -= OnTierDataChanged;
        game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        game.OnRankChanged -= Rebuild;
        if (!isOn) return;
        save.OnSystemAssistStateChanged += OnSystemAssistStateChanged;
        save.OnGoldChanged += OnMoneyChanged;
        save.OnTierDataChanged += OnTierDataChanged;
        game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
        game.OnRankChanged += Rebuild;
    }

    private void RefreshAssistResourceState() =>
        E.SetToggle(_toggleAssistPlusUnlockAvailable, _isAssistEnabled && Game!.IsResearchPlusAssistAvailable());

    private void Rebuild()
    {
        ScrollPanel.Clear(false);
        Refresh(Game);
    }

    private void OnSystemAssistStateChanged(MasterSystemAssistType type) => Rebuild();

    private void OnTierDataChanged(UserData.IReadOnlyGameData gameData, int tier)
    {
        if (gameData != GameData || ScrollPanel.Content is not { } content) return;
        var position = content.AnchoredPosition;
        Rebuild();
        if (!_isAssistProcessing) Main.NextFrame(this, () => content.AnchoredPosition = position);
    }
}

using Engine;

namespace HollowLantern;

/// <summary>Finishes all research of a tier at once.</summary>
public sealed class ResearchAssistView : ScrollComponent<ResearchAssistView.ViewData>
{
    [Field] private LocalizationText? _textCost;
    [Field] private ToggleComponent? _toggleUpgradable, _toggleLocked;
    [Field] private WiredEvent<ResearchAssistView> _onResearch;

    private bool _isHidden;
    private LargeNumber _cost, _costDisplay = -1.0;

    public readonly record struct ViewData(int Tier);

    public event Action<ResearchAssistView>? OnResearch;

    public bool IsLocked { get; private set; }

    public override void SetActive(bool isEnabled) => base.SetActive(isEnabled && Data.Tier > 0 && !_isHidden);

    public override void Refresh()
    {
        if (Data.Tier == 0 || GameManager.Instance.Game is not { } game) return;
        IsLocked = game.GameData.Tier < Data.Tier && !game.GameData.UnlockedTier.Contains(Data.Tier);
        _cost = game.GetResearchAssistCost(Data.Tier);
        RefreshCost();
        OnGoldChanged();
        E.SetToggle(_toggleLocked, IsLocked);
        _isHidden = game.GameData.CompletedTier.Contains(Data.Tier);
    }

    public void RefreshCost()
    {
        if (_cost == _costDisplay) return;
        _costDisplay = _cost;
        E.SetText(_textCost, _cost.Display());
    }

    public void OnGoldChanged()
    {
        if (IsLocked) return;
        if (GameManager.Instance.Game is not { } game)
        {
            E.SetToggle(_toggleUpgradable, false);
            return;
        }
        _cost = game.GetResearchAssistCost(Data.Tier);
        RefreshCost();
        E.SetToggle(_toggleUpgradable, _cost <= game.GameData.Gold);
    }

    public void OnClickUpgrade()
    {
        if (Data.Tier == 0 || IsLocked || GameManager.Instance.Game is not { } game) return;
        var tier = Data.Tier; // The list may give this row to another tier meanwhile.
        var result = game.ResearchAssist(tier, out _);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        UIManager.Instance.ShowToast(Localization.SafeFormat("research_assist", tier));
        game.SetTierData(tier, game.GameData.GetTierData(tier) with { IsFolded = true });
        Refresh();
        _onResearch.Invoke(this);
        OnResearch?.Invoke(this);
    }
}

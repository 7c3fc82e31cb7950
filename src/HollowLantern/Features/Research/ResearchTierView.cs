using Engine;

namespace HollowLantern;

/// <summary>The board that heads a tier: what the whole tier gives, or how far it is from opening. A tap folds the tier.</summary>
public sealed class ResearchTierView : ScrollComponent<ResearchTierView.ViewData>
{
    private const int SilverTier = 20, GoldTier = 25;

    [Field] private SceneObject? _tierNormal, _tier20, _tier25;
    [Field] private LocalizationText?[] _textTier = [];
    [Field] private LocalizationText? _textDesc, _textLock;
    [Field] private ToggleComponent? _toggleLocked, _toggleMax, _toggleFolded;

    /// <param name="Master">The study that the tier brings along. The first tier has none.</param>
    public readonly record struct ViewData(int Tier, MasterUpgrade Master);

    public bool IsLocked { get; private set; }

    public override void Refresh()
    {
        if (GameManager.Instance.GameData is not { } gameData) return;
        var tier = Data.Tier;
        E.SetText(_textTier, $"{tier}");
        if (Data.Master.ByteBuffer is null) E.SetText(_textDesc, "");
        else
        {
            var row = Data.Master;
            E.SetLocalizeFunction(_textDesc, () => Localization.GetDesc(row, 1, false).Replace("\n", Localization.Get("bonus_joint")));
        }

        IsLocked = gameData.Tier < tier && !gameData.UnlockedTier.Contains(tier);
        if (!IsLocked) E.SetText(_textLock, "");
        else E.SetTextKey(_textLock, "tier_locked", M.Data.TryGetTier(tier, out var master)
            ? C.GetTierTotalPrevResearchCount(tier) - master.Research - gameData.TotalResearchedCount
            : "?");

        E.SetActive(_tierNormal, tier < SilverTier);
        E.SetActive(_tier20, tier is >= SilverTier and < GoldTier);
        E.SetActive(_tier25, tier >= GoldTier);
        E.SetToggle(_toggleLocked, IsLocked);
        E.SetToggle(_toggleMax, C.IsTierResearchMax(gameData, tier));
        E.SetToggle(_toggleFolded, gameData.GetTierData(tier).IsFolded);
    }

    public void OnClickExpand()
    {
        if (App.Pointer.IsDoubleClick || GameManager.Instance.Game is not { } game || GetAbove<UpgradeListPanel>()?.TakesClick() == false) return;
        var data = game.GameData.GetTierData(Data.Tier);
        game.SetTierData(Data.Tier, data with { IsFolded = !data.IsFolded });
    }
}

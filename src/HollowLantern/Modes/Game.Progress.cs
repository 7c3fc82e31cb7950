using Engine;

namespace HollowLantern;

// Ranks, fields and what they change.
public partial class Game
{
    private const int DefaultBoardSize = 2;

    /// <summary>
    /// What the player had right after the last reset. It is what he has again when the show of his new rank is over:
    /// until then nothing that he earns counts.
    /// </summary>
    private LargeNumber _rankUpAfterGold, _rankUpAfterPower;

    private readonly Dictionary<int, LargeNumber> _researchFullCostMap = [];

    /// <summary>The show of a new rank goes on, and the field has begun anew behind it.</summary>
    public bool IsRankUp => _isRankUp;

    /// <summary>What it costs to finish each research.</summary>
    public IReadOnlyDictionary<int, LargeNumber> ResearchFullCostMap => _researchFullCostMap;

    public ResultCode SetRank(int rank) => _gameData.SetRank(RankRange.Clamp(rank), OnSuccess(() => OnChangeRank(true)));

    public ResultCode SetField(int field) => _gameData.SetField(field, OnSuccess(() => OnChangeField(_gameData.Field)));

    public ResultCode SetTier(int tier) => _gameData.SetTier(tier);
    public ResultCode SetTierData(int tier, UserData.TierData data) => _gameData.SetTierData(tier, data);

    /// <summary>The ranks of a tier; none outside of them.</summary>
    public virtual MinMaxInt GetTierRankRange(int tier) => tier >= 1 && tier <= M.RankRanges.Count ? M.RankRanges[tier - 1] : default;

    /// <param name="withoutReset">Keeps all that the run has gathered.</param>
    public ResultCode RankUp(bool checkAvailable, int rank, bool withoutReset)
    {
        var isDimensionKnown = UserData.Data.IsUnlockedContents(ContentsType.Dimension);
        return _gameData.RankUp(checkAvailable, RankRange.Clamp(rank), withoutReset, _upgradeStatus, OnSuccess(() =>
        {
            KeepEarnings();
            if (Constraints.TryGetValue(MasterGameConstraintType.FixedField, out var field)) _gameData.SetField(field);
            if (!withoutReset)
            {
                _isRankUp = true;
                if (!isDimensionKnown) ClearDimensionTotals();
            }
            OnChangeRank(withoutReset);
        }));
    }

    /// <summary>The show of the new rank is over, or there was none.</summary>
    public virtual void OnRankUpFinished(bool isSuccess)
    {
        _isRankUp = false;
        if (!isSuccess) return;
        _gameData.SetGold(_rankUpAfterGold);
        _gameData.SetGoldTotalRank(_rankUpAfterGold);
        _gameData.SetPower(_rankUpAfterPower);
        _gameData.SetPowerTotalRank(_rankUpAfterPower);
    }

    protected virtual void OnChangeRank(bool withoutReset)
    {
        if (!withoutReset) ClearElements();
        ClearDps();
        RefreshUpgradeStatus();
        OnRankChanged?.Invoke();
    }

    protected virtual void OnChangeField(int field)
    {
        BuildBlockCreationChances();
        if (Field.Exists()) Field.SetBoardSize(M.Data.TryGetField(field, out var row) ? row.BoardSize : DefaultBoardSize, IsDealTest);
    }

    /// <summary>Says what boards are filled with.</summary>
    protected virtual void BuildBlockCreationChances() => BlockCreation.Clear();

    /// <summary>Begins the field anew, as a new rank does.</summary>
    public void ClearElements()
    {
        UIManager.Instance.ClearCurrencyAnimations();
        SoundManager.Instance.StopAllSfx();
        for (var slot = 0; slot < _weapons.Count; slot++) EmptySlot(slot);
        if (Field.Exists()) Field.RemoveAllBlocks(true);
        _bullets.Clear();
        _skills.Clear();
        if (Effector.Exists()) Effector.ClearDrops();
        OnChangeField(_gameData.Field);
        ClearWeaponDeal();
        OnClearElements();
    }

    /// <summary>The lists of the lobby begin anew, too.</summary>
    partial void OnClearElements();

    public virtual ResultCode AddGold(LargeNumber amount) => _isRankUp ? ResultCode.InvalidOperation : _gameData.ModifyGold(amount);
    public virtual ResultCode AddPower(LargeNumber amount) => _isRankUp ? ResultCode.InvalidOperation : _gameData.ModifyPower(amount);

    public ResultCode AddRankSpecialBonus(UserData.RankSpecialBonusData data) => _gameData.AddRankSpecialBonus(data, OnSuccess(RefreshUpgradeStatus));

    /// <summary>Reckons the bonuses anew at the end of this frame, once for all who ask.</summary>
    public void ReserveRefreshUpgradeStatus() => _isUpgradeStatusRefreshReserved = true;

    public virtual void RefreshUpgradeStatus()
    {
        _upgradeStatus.Refresh();
        _upgradeStatusWithoutTemporaryTypes.Refresh();
        SetDefaultWeapon(); // A bonus may have just enhanced it.
        OnRefreshUpgradeStatus();
        RefreshResearchCosts();
        OnUpgradeStatusChanged?.Invoke(_upgradeStatus, _upgradeStatusWithoutTemporaryTypes);
    }

    protected virtual void OnRefreshUpgradeStatus() { }

    private void RefreshResearchCosts()
    {
        _researchFullCostMap.Clear();
        foreach (var row in M.Data.UpgradeList)
        {
            if (row.IsTierBasic || C.GetDataIdType(row.Id) != DataIdType.Research) continue;
            var level = _gameData.CompletedTier.Contains(row.Tier) ? row.MaxLevel : _gameData.GetResearchData(row.Id).Level;
            _researchFullCostMap[row.Id] = Expression.ResearchRestCost(row, level, _upgradeStatus);
        }
    }

    /// <summary>What it costs to finish all research of a tier.</summary>
    public LargeNumber GetResearchAssistCost(int tier)
    {
        var cost = LargeNumber.Zero;
        foreach (var row in M.TierResearches[tier])
            if (!row.IsTierBasic) cost += _researchFullCostMap.GetValueOrDefault(row.Id);
        return cost;
    }

    private void KeepEarnings() => (_rankUpAfterGold, _rankUpAfterPower) = (_gameData.Gold, _gameData.Power);

    private void ClearDimensionTotals()
    {
        _gameData.SetGoldTotalDimension(LargeNumber.Zero);
        _gameData.SetPowerTotalDimension(LargeNumber.Zero);
        _gameData.SetSoulTotalDimension(LargeNumber.Zero);
    }

    private static Action<ResultCode> OnSuccess(Action act) => code =>
    {
        if (code == ResultCode.Success) act();
    };
}

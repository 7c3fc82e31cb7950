namespace HollowLantern;

public partial class UserData
{
    // Research is bought with gold. Enough levels of it open the next tier, which brings its basic research along.
    public partial class GameData
    {
        public ResultCode SetTier(int tier, Action<ResultCode>? onResult = null)
        {
            if (tier < 1 || tier > M.TierMax) return Answer(ResultCode.OutOfRange, onResult);
            _tier = tier;
            // A basic research that gold can't pay for comes with a later tier.
            foreach (var row in M.Data.UpgradeList)
            {
                if (row.IsTierBasic && row.Tier <= tier && !_researches.ContainsKey(row.Id)) Research(row.Id, null, 1);
            }

            Answer(ResultCode.Success, onResult);
            Data?.OnTierChanged.SafeInvoke(this);
            RaiseValueChanged(MasterElementType.Tier, tier);
            return ResultCode.Success;
        }

        /// <summary>Buys levels: as many as are asked for, or with a count of 0 as many as gold can pay.</summary>
        public ResultCode Research(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            var level = GetResearchData(id).Level;
            var result = CheckResearch(id, level, out var row);
            var (cost, levels) = (LargeNumber.Zero, 0);
            if (result == ResultCode.Success) result = Expression.ResearchCost(id, level, upgradeStatus, _gold, upgradeCount, out cost, out levels);
            if (result == ResultCode.Success) result = ModifyGold(-cost);
            if (result != ResultCode.Success) return Answer(result, onResult);
            level += levels;
            _researches[id] = new() { Id = id, Level = level };
            if (!row.IsTierBasic) RefreshResearchState();

            Answer(ResultCode.Success, onResult);
            Data?.OnResearchChanged.SafeInvoke(this, id);
            RaiseValueChanged(MasterElementType.Research, id, level);
            Progress(MasterMissionType.Research, levels);
            if (_gameMode == MasterGameModeType.Main && level >= row.MaxLevel) Data?.UnlockProfileImage(id);
            return ResultCode.Success;
        }

        private ResultCode CheckResearch(int id, int level, out MasterUpgrade row)
        {
            if (!M.Data.TryGetUpgrade(id, out row)) return ResultCode.NotFoundUpgrade;
            if (_tier < row.Tier) return ResultCode.NotEnoughTier;
            if (C.GetDataIdType(id) != DataIdType.Research) return ResultCode.DataError;
            return level >= row.MaxLevel ? ResultCode.ReachedLimitation : ResultCode.Success;
        }

        /// <summary>Counts the research, climbs to the tiers that it opens, and notes which are open and which complete.</summary>
        public void RefreshResearchState()
        {
            TotalResearchedCount = 0;
            foreach (var research in _researches.Values)
            {
                if (M.Data.TryGetUpgrade(research.Id, out var row) && !row.IsTierBasic) TotalResearchedCount += research.Level;
            }
            ClimbTiers();

            _unlockedTier.Clear();
            _completedTier.Clear();
            var levelsBelow = C.GetTierTotalPrevResearchCount(1);
            for (var tier = 1; tier <= M.TierMax; tier++)
            {
                if (M.Data.TryGetTier(tier, out var row) && TotalResearchedCount >= levelsBelow - row.Research) _unlockedTier.Add(tier);
                if (C.IsTierResearchMax(this, tier)) _completedTier.Add(tier);
                levelsBelow += C.GetTierTotalResearchCount(tier);
            }
        }

        private void ClimbTiers()
        {
            while (M.Data.TryGetTier(_tier + 1, out var row)
                && TotalResearchedCount >= C.GetTierTotalPrevResearchCount(row.Tier) - row.Research
                && SetTier(row.Tier) == ResultCode.Success) { }
        }

        /// <summary>Finishes all research of a tier, or none when gold can't pay for all.</summary>
        public ResultCode ResearchAssist(int tier, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null)
        {
            count = 0;
            if (tier > _tier) return Answer(ResultCode.NotEnoughTier, onResult);
            if (C.IsTierResearchMax(this, tier)) return Answer(ResultCode.ReachedLimitation, onResult);
            var result = Expression.ResearchAssistCost(this, tier, upgradeStatus, out var cost, out var levels);
            if (result == ResultCode.Success) result = ModifyGold(-cost);
            if (result != ResultCode.Success) return Answer(result, onResult);
            count = levels;
            foreach (var row in M.TierResearches[tier])
            {
                if (!row.IsTierBasic) _researches[row.Id] = new() { Id = row.Id, Level = row.MaxLevel };
            }
            RefreshResearchState();

            Answer(ResultCode.Success, onResult);
            Data?.OnResearchChanged.SafeInvoke(this, -1);
            RaiseValueChanged(MasterElementType.Research, -1);
            Progress(MasterMissionType.Research, count);
            return ResultCode.Success;
        }

        /// <summary>Finishes tier after tier, from the first one again as long as that opens new ones or pays for more.</summary>
        /// <param name="limited">The last tier of the mode; 0 for no limit.</param>
        public ResultCode ResearchPlusAssist(int limited, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null)
        {
            count = 0;
            int bought;
            do
            {
                bought = 0;
                var last = limited >= 1 ? Math.Min(limited, _tier) : _tier;
                for (var tier = 1; tier <= last; tier++)
                {
                    if (ResearchAssist(tier, upgradeStatus, out var levels) != ResultCode.Success) continue;
                    SetTierData(tier, GetTierData(tier) with { IsFolded = true });
                    bought += levels;
                }
                count += bought;
            }
            while (bought > 0);
            return Answer(ResultCode.Success, onResult);
        }

        public ResultCode SetTierData(int tier, TierData data)
        {
            _tiers[tier] = data with { Tier = tier };
            Data?.OnTierDataChanged.SafeInvoke(this, tier);
            return ResultCode.Success;
        }

        /// <summary>Notes how many bricks of a rare kind came today.</summary>
        public ResultCode SetBlockData(BlockData data)
        {
            _blocks[data.Id] = data;
            RaiseValueChanged(MasterElementType.Brick, data.Id);
            return ResultCode.Success;
        }

        public ResultCode ResetBlockData()
        {
            _blocks.Clear();
            return ResultCode.Success;
        }
    }
}

namespace HollowLantern;

public partial class UserData
{
    // The schema tells which fields belong to the run, which are permanent, and which stay with the slot of the mode.
    public partial class GameData
    {
        /// <summary>A copy to be written: what follows from the records is not worked out in it.</summary>
        public GameData Copy()
        {
            var copy = new GameData();
            copy.Init(_gameMode);
            copy.CopyAllPlayData(this);
            copy.CopySlot(this);
            (copy._newFieldTimestamp, copy._newRankTimestamp) = (_newFieldTimestamp, _newRankTimestamp);
            return copy;
        }

        /// <summary>Takes everything that was reached in another mode; shop, mine and surprises stay as they are.</summary>
        public void CopyAllPlayData(GameData other)
        {
            CopyRun(other);
            (_unlockedTier, _completedTier) = (other._unlockedTier.Copied(), other._completedTier.Copied());
            (TotalResearchedCount, Special3WeaponCount) = (other.TotalResearchedCount, other.Special3WeaponCount);
            CopyPermanentPlayData(other);
        }

        /// <summary>Takes what no rank-up and no prestige resets.</summary>
        public void CopyPermanentPlayData(GameData other)
        {
            CopyPermanent(other);
            _revelationBonuses.Merge(other._revelationBonuses);
            (TotalInnovationWeaponUpgradeCount, TotalInnovationBrickUpgradeCount) =
                (other.TotalInnovationWeaponUpgradeCount, other.TotalInnovationBrickUpgradeCount);
        }

        /// <summary>Takes the dimension techs alone, as a dive does.</summary>
        public void SetDive(GameData other) => _dimensionTechUpgrades = other._dimensionTechUpgrades.Copied();
    }
}

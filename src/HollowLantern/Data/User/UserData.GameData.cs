namespace HollowLantern;

public partial class UserData
{
    /// <summary>What a mode's state tells beyond its records. A record that isn't there reads as nothing but its id.</summary>
    public partial interface IReadOnlyGameData
    {
        /// <summary>Tiers whose research is open.</summary>
        IReadOnlySet<int> UnlockedTier { get; }
        IReadOnlySet<int> CompletedTier { get; }

        /// <summary>Levels of research that count towards the next tier.</summary>
        int TotalResearchedCount { get; }
        int TotalInnovationWeaponUpgradeCount { get; }
        int TotalInnovationBrickUpgradeCount { get; }

        /// <summary>How many techs of the expansion are owned.</summary>
        int DimensionMilestonePoint { get; }

        /// <summary>What all revelations bring together, by MasterUpgradeType.</summary>
        IReadOnlyDictionary<int, RevelationBonusData> RevelationBonuses { get; }
        int RevelationUpgradeTotalLevel { get; }

        /// <summary>Weapons whose special grade is 3 or more.</summary>
        int Special3WeaponCount { get; }

        int DevilOrderRank { get; }
        int WarAIRank { get; }
        int GoldenCubeRank { get; }
        int TotalDimensionTechPoint { get; }

        /// <summary>Points left for techs; below 0 when more are owned than the rank allows.</summary>
        int DimensionTechPoint { get; }

        /// <summary>1 from ten years of blessing time, 2 from a hundred, 3 from a thousand.</summary>
        int BlessingTimeLevel { get; }
        IReadOnlyList<SurpriseBoxData> SurpriseBoxes { get; }

        /// <summary>How many tickets of a kind there are.</summary>
        long GetCardTicket(MasterGachaTicketType type);
    }

    /// <summary>The sum of what revelations add to one kind of bonus.</summary>
    public record struct RevelationBonusData(int Id, double Bonus);

    // What follows from the records is worked out again after each load, by RefreshData.
    public partial class GameData
    {
        private HashSet<int> _unlockedTier = [], _completedTier = [];
        private readonly Dictionary<int, RevelationBonusData> _revelationBonuses = [];
        private int _revelationUpgradeTotalLevel;

        /// <summary>When the last new field and rank were reached, since the game was started.</summary>
        private Timestamp _newFieldTimestamp, _newRankTimestamp;

        public int TotalResearchedCount { get; private set; }
        public int TotalInnovationWeaponUpgradeCount { get; private set; }
        public int TotalInnovationBrickUpgradeCount { get; private set; }
        public int DimensionMilestonePoint { get; private set; }
        public int Special3WeaponCount { get; private set; }

        public IReadOnlySet<int> UnlockedTier => _unlockedTier;
        public IReadOnlySet<int> CompletedTier => _completedTier;
        public IReadOnlyDictionary<int, RevelationBonusData> RevelationBonuses => _revelationBonuses;
        public int RevelationUpgradeTotalLevel => _revelationUpgradeTotalLevel;

        public int DevilOrderRank => _devilOrderSciencePointRank + _devilOrderSoulRank;
        public int WarAIRank => _warAISciencePointRank + _warAIPowerRank;
        public int GoldenCubeRank => _goldenCubeSciencePointRank + _goldenCubeGoldRank;
        public int TotalDimensionTechPoint => _dimensionRank;
        public int DimensionTechPoint => _dimensionRank - _dimensionTechUpgrades.Count;

        public int BlessingTimeLevel
        {
            get
            {
                const double tenYears = 10 * 365 * 24 * 3600;
                return _blessingTimeSeconds switch { < tenYears => 0, < 10 * tenYears => 1, < 100 * tenYears => 2, _ => 3 };
            }
        }

        public IReadOnlyList<SurpriseBoxData> SurpriseBoxes => _surpriseData.Boxes;

        public long GetCardTicket(MasterGachaTicketType type) => _cardTickets.GetValueOrDefault(type);

        /// <summary>Raises <see cref="OnValueChanged"/> for something of this mode. -1 as id or level stands for many.</summary>
        private void RaiseValueChanged(MasterElementType type, int id = 0, int level = 0, int subId = 0) =>
            Data?.OnValueChanged.SafeInvoke(new ElementId { GameMode = _gameMode, Type = type, Id = id, SubId = subId, Level = level });
    }
}

/*
 * Derives yes-or-no answers and times from the stored fields of single records, without changing
 * them. Levels and remaining times count as present above 0, and timestamps are compared with the
 * present time at each reading, so an answer can change while the record doesn't.
 */
namespace HollowLantern;

/// <summary>What the records of the save tell beyond their fields.</summary>
public partial class UserData
{
    public partial record struct WeaponData
    {
        public readonly bool IsBrought => Level > 0;
    }

    public partial record struct CardData
    {
        public readonly bool IsHave => Level > 0;
    }

    public partial record struct DivineBeastData
    {
        public readonly bool IsHave => Level > 0;
    }

    public partial record struct BoosterData
    {
        public readonly bool IsActive => RemainTimeSeconds > 0;
    }

    public partial record struct ForgeSlotData
    {
        /// <summary>
        /// Skipped time brings the end forward: a finish at 12:00 with 600 seconds skipped is over
        /// at 11:50.
        /// </summary>
        public readonly Timestamp EstimatedFinishTimestamp => FinishTimestamp - TimeSpan.FromSeconds(SkipTimeSeconds);
        /// <summary>
        /// Also 0 when nothing is being made, so ask IsMakingFinished whether something is ready.
        /// </summary>
        public readonly double MakingRemainSeconds => IsMaking ? EstimatedFinishTimestamp.RemainSeconds : 0.0;
        public readonly bool IsMakingFinished => IsMaking && EstimatedFinishTimestamp.IsOver;
    }

    public partial record struct PlacementStateData
    {
        /// <summary>
        /// A timestamp that isn't valid sets no limit: it neither locks nor expires.
        /// </summary>
        public readonly bool IsLocked => LockedTimestamp is { IsValid: true, IsNotOver: true };
        public readonly bool IsExpired => ExpiryTimestamp is { IsValid: true, IsOver: true };
        public readonly bool IsTimeValid => !IsLocked && !IsExpired;
    }

    public partial record struct ExplorationDimensionData
    {
        public readonly bool IsUnlocked => Unlock > 0;
    }

    public partial record struct ExplorationAreaData
    {
        public readonly int AreaId => new ExplorationAreaId(Id).AreaId;
        public readonly int DimensionIndex => new ExplorationAreaId(Id).DimensionIndex;
        /// <summary>
        /// Without zone states an area is never complete, but an empty array with a count of 0 is.
        /// </summary>
        public readonly bool IsCompleted => ZoneStates is not null && CompletedZoneCount >= ZoneStates.Length;
    }
}

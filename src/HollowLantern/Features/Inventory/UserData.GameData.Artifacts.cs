/*
 * Keeps the counts of owned artifacts and dimensional gears, one entry for each item and grade, in
 * two parallel sets of methods. Copies have no record of their own: a copy is an index from 0 up
 * to its entry's count less one. Adding stores the new count, tells the listeners and then moves
 * missions on. Removing first takes the copy out of its holder, then stores and tells. The Set
 * methods only store, so whoever calls them directly has to raise the events.
 */
using static MasterData.MasterMissionType;

namespace HollowLantern;

public partial class UserData
{
    public partial interface IReadOnlyGameData
    {
        bool IsEquippedArtifact(ElementId elementId);
        bool IsEquippedDimensionalGear(ElementId elementId);

        /// <summary>How many copies there are of the chosen grades.</summary>
        int GetArtifactCount(ExtendedGradeTypeFlag gradeFlag);

        /// <summary>How many copies there are of the chosen grades.</summary>
        int GetDimensionalGearCount(ExtendedGradeTypeFlag gradeFlag);
    }

    // Artifacts and gears are owned in copies. An ElementId names one by item, grade and index.
    public partial class GameData
    {
        // For each grade from which on it counts.
        private static readonly (MasterExtendedGradeType From, MasterMissionType Mission)[]
            ArtifactMissions =
            [
                (MasterExtendedGradeType.None, GetArtifact), (MasterExtendedGradeType.Heroic, GetArtifactHeroic), (MasterExtendedGradeType.Epic, GetArtifactEpic),
                (MasterExtendedGradeType.Legendary, GetArtifactLegend), (MasterExtendedGradeType.Mystic, GetArtifactMystic),
            ],
            GearMissions =
            [
                (MasterExtendedGradeType.None, GetDimensionalGear), (MasterExtendedGradeType.Heroic, GetDimensionalGearHeroic),
                (MasterExtendedGradeType.Epic, GetDimensionalGearEpic), (MasterExtendedGradeType.Legendary, GetDimensionalGearLegend),
                (MasterExtendedGradeType.Mystic, GetDimensionalGearMystic),
            ];

        /// <summary>
        /// The holder is found by the item's own id, so grade and index are enough to name the copy
        /// in it.
        /// </summary>
        public bool IsEquippedArtifact(ElementId elementId) => GetMysticCubeData(elementId.Id).IsEquipped(elementId.Grade, elementId.Index);
        public bool IsEquippedDimensionalGear(ElementId elementId) => GetDimensionalSystemData(elementId.Id).IsEquipped(elementId.Grade, elementId.Index);

        public int GetArtifactCount(ExtendedGradeTypeFlag gradeFlag)
        {
            var count = 0;
            foreach (var artifact in _artifacts.Values)
            {
                // Copies that sit in a holder are counted too, as the entry's count is taken
                // whole.
                if (IsChosen(artifact.Id, gradeFlag)) count += artifact.Count;
            }
            return count;
        }

        public int GetDimensionalGearCount(ExtendedGradeTypeFlag gradeFlag)
        {
            var count = 0;
            foreach (var gear in _dimensionalGears.Values)
            {
                if (IsChosen(gear.Id, gradeFlag)) count += gear.Count;
            }
            return count;
        }

        /// <summary>
        /// True when the grade's flag has no bit outside the mask: flag 4 against mask 6 leaves 0
        /// and counts, against mask 3 it leaves 4 and doesn't.
        /// </summary>
        private static bool IsChosen(ExtendedGradeItemId id, ExtendedGradeTypeFlag gradeFlag) => (id.Grade.ToFlag() & ~gradeFlag) == 0;

        public ResultCode SetArtifactData(ArtifactData data)
        {
            _artifacts[data.Id] = data;
            return ResultCode.Success;
        }

        public ResultCode SetDimensionalGearData(DimensionalGearData data)
        {
            _dimensionalGears[data.Id] = data;
            return ResultCode.Success;
        }

        public ResultCode AddArtifact(ExtendedGradeItemId id, int amount)
        {
            // Zero and negative amounts are refused before anything is stored, so a gain can't
            // lower a count.
            if (amount < 1) return ResultCode.InvalidArgument;
            var data = GetArtifactData(id);
            SetArtifactData(data with { Count = data.Count + amount });
            TellArtifactChanged(id);
            ReportGain(id.Grade, ArtifactMissions);
            return ResultCode.Success;
        }

        public ResultCode AddDimensionalGear(ExtendedGradeItemId id, int amount)
        {
            if (amount < 1) return ResultCode.InvalidArgument;
            var data = GetDimensionalGearData(id);
            SetDimensionalGearData(data with { Count = data.Count + amount });
            TellGearChanged(id);
            ReportGain(id.Grade, GearMissions);
            return ResultCode.Success;
        }

        /// <summary>Missions count gains, not copies.</summary>
        private void ReportGain(MasterExtendedGradeType grade, (MasterExtendedGradeType From, MasterMissionType Mission)[] missions)
        {
            // Each threshold is tested on its own, so one gain can move several missions: an Epic
            // item moves each one whose From isn't above Epic.
            foreach (var (from, mission) in missions)
            {
                if (grade >= from) Progress(mission, 1);
            }
        }

        /// <summary>Takes one copy away, also out of its place. Of several, take the highest index first.</summary>
        public ResultCode RemoveArtifact(ElementId elementId)
        {
            var data = GetArtifactData(new(elementId.Id, elementId.Grade));
            if (elementId.Index < 0) return ResultCode.InvalidArgument;
            // Valid indexes end at the count less one. This is why the order matters: of copies 0,
            // 1 and 2, taking 0 leaves a count of 2, and a following call for 2 fails here, while
            // 2 and then 0 both pass.
            if (elementId.Index >= data.Count) return ResultCode.ItemNotOwned;
            if (GetMysticCubeData(elementId.Id).OnRemoved(elementId.Grade, elementId.Index))
            {
                // The lower count isn't stored yet at this point, so a listener that reads it
                // still gets the old one.
                Data?.OnMysticCubeChanged.SafeInvoke(this, elementId.Id);
                RaiseValueChanged(MasterElementType.MysticCube, elementId.Id);
            }
            SetArtifactData(data with { Count = data.Count - 1 });
            TellArtifactChanged(data.Id);
            return ResultCode.Success;
        }

        /// <summary>Takes one copy away, also out of its place. Of several, take the highest index first.</summary>
        public ResultCode RemoveDimensionalGear(ElementId elementId)
        {
            var data = GetDimensionalGearData(new(elementId.Id, elementId.Grade));
            if (elementId.Index < 0) return ResultCode.InvalidArgument;
            if (elementId.Index >= data.Count) return ResultCode.ItemNotOwned;
            if (GetDimensionalSystemData(elementId.Id).OnRemoved(elementId.Grade, elementId.Index))
            {
                Data?.OnDimensionalSystemChanged.SafeInvoke(this, elementId.Id);
                RaiseValueChanged(MasterElementType.DimensionalSystem, elementId.Id);
            }
            // Taking the last copy leaves an entry with count 0, not a missing one.
            SetDimensionalGearData(data with { Count = data.Count - 1 });
            TellGearChanged(data.Id);
            return ResultCode.Success;
        }

        /// <summary>
        /// Tells twice: those who follow artifacts get the item and grade, those who follow values
        /// in general get an ElementId. Its Index isn't set, as the count of a whole entry changed.
        /// Without Data nobody is told.
        /// </summary>
        private void TellArtifactChanged(ExtendedGradeItemId id)
        {
            Data?.OnArtifactChanged.SafeInvoke(this, id);
            Data?.OnValueChanged.SafeInvoke(new ElementId { Type = MasterElementType.Artifact, Id = id.ItemId, Grade = id.Grade });
        }

        /// <summary>
        /// Call it after the count is stored, so that listeners read the new one.
        /// </summary>
        private void TellGearChanged(ExtendedGradeItemId id)
        {
            Data?.OnDimensionalGearChanged.SafeInvoke(this, id);
            Data?.OnValueChanged.SafeInvoke(new ElementId { Type = MasterElementType.DimensionalGear, Id = id.ItemId, Grade = id.Grade });
        }
    }
}

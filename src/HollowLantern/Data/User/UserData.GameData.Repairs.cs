/*
 * Mends stored data: FixTimestamp pulls back stamps that lie in the future, and Fix_2_2_4 empties
 * a table of upgrades and returns the levels it held. The stamps are named one by one, so a new
 * stamp field needs its own line here.
 */
namespace HollowLantern;

public partial class UserData
{
    public partial class GameData
    {
        /// <summary>Takes back the times that a clock running ahead has written.</summary>
        public void FixTimestamp()
        {
            NotAfterToday(ref _dailyResetTimestamp);
            NotAfterToday(ref _truthTreeEtherCreationTimestamp);
            // The keys are copied first, so the loop doesn't walk the dictionary that it writes
            // to.
            foreach (var id in _goldenCubeGoldenPowerTimestamp.Keys.ToArray())
                _goldenCubeGoldenPowerTimestamp[id] = C.FixTimestamp(_goldenCubeGoldenPowerTimestamp[id], 0);

            // IsPrestigeAvailable adds the time lock to this stamp, so one that stood a day ahead
            // would lengthen the wait by a day.
            NotAhead(ref _lastPrestigeTimestamp);
            NotAhead(ref _lastDimensionWarpTimestamp);
            NotAhead(ref _sciencePointProductionTimestamp);
            NotAhead(ref _warAILearningTimestamp);
            NotAhead(ref _meditationTimestamp);
            NotAhead(ref _enlightenSoulTimestamp);
            NotAhead(ref _enlightenMindTimestamp);
            NotAhead(ref _enlightenTruthTimestamp);
            NotAhead(ref _ascensionMindTimestamp);
            NotAhead(ref _ascensionTimeTimestamp);
            NotAhead(ref _ascensionTruthTimestamp);
            NotAhead(ref _tachyonProductionTimestamp);
            NotAhead(ref _explorationTimestamp);
            NotAhead(ref _rulerTimestamp);
            NotAhead(ref _wheelOfLifeProductionTimestamp);
            NotAhead(ref _blessingTimestamp);
            NotAhead(ref _miracleCrystalConversionTimestamp);
            NotAhead(ref _revelationLightCreationTimestamp);
            NotAhead(ref _quantumPointProductionTimestamp);
            NotAhead(ref _runeIncinerationTimestamp);
            NotAhead(ref _modeContentScienceProductionTimestamp);
            NotAhead(ref _newFieldTimestamp);
            NotAhead(ref _newRankTimestamp);
        }

        /// <summary>Takes the levels of the old drop control away, and tells how many there were.</summary>
        public int Fix_2_2_4()
        {
            // Summed before the clear, which would leave nothing to count: levels 3 and 4 return
            // 7, and a second call returns 0.
            var levels = _dropControlUpgrades.Values.Sum(static upgrade => upgrade.Level);
            _dropControlUpgrades.Clear();
            return levels;
        }
    }
}

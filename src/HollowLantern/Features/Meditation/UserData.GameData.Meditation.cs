using static MasterData.MasterStandardGradeType;

namespace HollowLantern;

public partial class UserData
{
    // Ether is meditated away. When the time is over, each skill that hits leaves a small bonus for ever.
    public partial class GameData
    {
        private const int MeditationHistoryMax = 100;

        private static readonly RuneSkills MeditationSkills = new(
            MasterUpgradeType.MeditationSkillLevel, static (id, level) => M.Data.GetMeditation(id).GetCost(level), static game => game._meditationUpgrades,
            static data => data.OnMeditationUpgradeChanged, MasterElementType.MeditationUpgrade);

        /// <summary>Learns a skill, or raises it by a level.</summary>
        public ResultCode MeditationUpgrade(UserData? userData, int id, UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            if (!M.Data.TryGetMeditation(id, out var row)) return Answer(ResultCode.NotFoundMeditation, onResult);
            if (_achievedRank < row.UnlockRank) return Answer(ResultCode.NotUnlocked, onResult);
            return Learn(MeditationSkills, userData, id, upgradeStatus, onResult);
        }

        /// <summary>Changes the ether that the next run takes. The one under way keeps its odds.</summary>
        public ResultCode ModifyMeditationCost(int amount)
        {
            _meditationCostNext = (int)Math.Clamp((long)_meditationCostNext + amount, 1, Math.Max(M.Data.MeditationSetting.CostMax, 1));
            Data?.OnMeditationCostChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        public ResultCode SetMeditationAuto(bool isEnabled)
        {
            _isMeditationAuto = isEnabled;
            Data?.OnMeditationAutoChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        public ResultCode ActiveMeditation() => BeginMeditation(Timestamp.Now);

        private ResultCode BeginMeditation(Timestamp start)
        {
            if (_meditationTimestamp.IsValid) return ResultCode.AlreadyHaveOrSet;
            if (_meditationUpgrades.Count == 0) return ResultCode.NoMeditationSkill;
            var payment = ModifyEther(-_meditationCostNext);
            if (payment != ResultCode.Success) return payment;
            (_meditationTimestamp, _meditationCost) = (start, _meditationCostNext);
            Data?.OnMeditationActive.SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <summary>
        /// Ends the run whose time is over. Automatic ones follow each other without a gap, so an absence is played run by run, as
        /// long as the ether lasts.
        /// </summary>
        public ResultCode ProcessMeditation(UpgradeStatus? upgradeStatus)
        {
            if (_meditationUpgrades.Count == 0) return ResultCode.Success;
            if (!_meditationTimestamp.IsValid)
            {
                // Asked up to thirty times a second: what can't be paid isn't even tried.
                if (_isMeditationAuto && _ether >= _meditationCostNext) ActiveMeditation();
                return ResultCode.Success;
            }
            // Whatever bonuses do to it, a run takes a second: an absence has to come to an end.
            var time = TimeSpan.FromSeconds(Math.Max(M.Data.MeditationSetting.Time * (upgradeStatus?.Get(MasterUpgradeType.MeditationTime, 1.0) ?? 1.0), 1.0));
            var now = Timestamp.Now;
            if (now - _meditationTimestamp >= time) EndMeditations(now, time, upgradeStatus);
            return ResultCode.Success;
        }

        private void EndMeditations(Timestamp now, TimeSpan time, UpgradeStatus? upgradeStatus)
        {
            var mystic = upgradeStatus?.Get(MasterUpgradeType.MeditationMysticGrade, 0) ?? 0;
            var odds = new List<DecWeightValue<MasterStandardGradeType>>();
            var (runs, oddsCost) = (0, 0);
            do
            {
                if (oddsCost != _meditationCost)
                {
                    oddsCost = _meditationCost;
                    FillGradeOdds(odds, mystic, grade => Expression.MeditationGradeWeight(grade, oddsCost));
                }
                var end = _meditationTimestamp + time;
                Meditate(end, odds, mystic);
                _meditationTimestamp = default;
                runs++;
                if (!_isMeditationAuto || BeginMeditation(end) != ResultCode.Success) break;
            }
            while (now - _meditationTimestamp >= time);

            Data?.OnMeditationComplete.SafeInvoke(this);
            Progress(MasterMissionType.CompleteMeditation, runs);
            MainManager.ReserveLocalSave(); // Its grades are drawn once.
        }

        private void Meditate(Timestamp end, List<DecWeightValue<MasterStandardGradeType>> odds, int mystic)
        {
            var isEnlightened = M.Data.TryGetEnlighten(_enlightenLevel, out var enlightenment);
            var (hits, crystals) = (0, 0L);
            foreach (var (id, skill) in _meditationUpgrades)
            {
                if (skill.Level < 1 || !M.Data.TryGetMeditation(id, out var row) || Rand.NextDouble() > row.Chance * 0.01) continue;
                hits++;
                var grade = DecWeightUtility.SelectElement(odds, Rand).Value;
                var value = row.GetValue(grade, row.GetLevelBonus(skill.Level)) * MysticFactor(grade, mystic);
                _meditationBonuses[row.BonusId] = _meditationBonuses.GetValueOrDefault(row.BonusId) + value;
                _meditationHistory.Add(new() { Timestamp = end, Id = id, Grade = (int)grade, Value = value });
                if (isEnlightened) crystals += enlightenment.GetTruthCrystal(grade);
            }
            if (hits == 0) _meditationHistory.Add(new() { Timestamp = end });
            if (crystals >= 1) ModifyTruthCrystal(crystals);
            if (_meditationHistory.Count > MeditationHistoryMax) _meditationHistory.RemoveRange(0, _meditationHistory.Count - MeditationHistoryMax);
        }

        private static readonly MasterStandardGradeType[] _truthGrades = [Common, Rare, Epic, Legendary, Mystic];

        /// <summary>The grades that the truth garden draws. From the first mystic point on, common ones don't come any more.</summary>
        private static void FillGradeOdds(List<DecWeightValue<MasterStandardGradeType>> odds, int mystic, Func<MasterStandardGradeType, decimal> weight)
        {
            odds.Clear();
            foreach (var grade in _truthGrades)
            {
                if (grade != (mystic < 1 ? Mystic : Common)) odds.Add(new() { Value = grade, Weight = weight(grade) });
            }
        }

        private static double MysticFactor(MasterStandardGradeType grade, int mystic) => grade == Mystic ? (mystic + 100) * 0.01 : 1.0;
    }
}

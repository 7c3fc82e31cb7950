namespace HollowLantern;

public partial class UserData
{
    public partial interface IReadOnlyGameData
    {
        /// <summary>How many seconds the oracle works in one. Without blessing time it can't be hurried.</summary>
        int OracleSpeed { get; }
    }

    // As long as there is blessing time the oracle makes energy. A converter turns that into crystals, crystals buy revelations,
    // revelations shine, and crystals and light together make destiny.
    public partial class GameData
    {
        private const int SecondsPerYear = 365 * 24 * SecondsPerHour, ConversionsMax = (1 << 23) - 1;

        public int OracleSpeed => _blessingTimeSeconds > 0.0 ? Math.Max(M.Data.OracleSetting.ClampedAccel(_blessingAccelLevel), 1) : 1;

        public ResultCode ActivateOracle() => Activate(ref _isOracleActivated);

        /// <summary>A machine runs for good once it does.</summary>
        private static ResultCode Activate(ref bool isActivated)
        {
            if (isActivated) return ResultCode.AlreadyHaveOrSet;
            isActivated = true;
            return ResultCode.Success;
        }

        public ResultCode ChangeBlessingAccelLevel(UpgradeStatus? upgradeStatus, int add, Action<ResultCode>? onResult = null)
        {
            if (!(_blessingTimeSeconds > 0.0)) return Answer(ResultCode.NotEnoughBlessingAccelTime, onResult);
            var levelMax = Math.Max(upgradeStatus?.Get(MasterUpgradeType.BlessingAccelLevel, 0) ?? 0, 0);
            _blessingAccelLevel = (int)Math.Clamp((long)_blessingAccelLevel + add, 0, levelMax);
            Answer(ResultCode.Success, onResult);
            Data?.OnBlessingAccelLevelChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        public ResultCode UseMagicClockToBlessing(UserData? userData, int count, bool isGold, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            if (count < 1) return Answer(ResultCode.InvalidArgument, onResult);
            var payment = userData.ModifyMagicClock(isGold, -count);
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            var years = (long)count * (isGold ? M.Data.OracleSetting.MagicClockGoldTimeYear : M.Data.OracleSetting.MagicClockTimeYear);
            var seconds = (double)years * SecondsPerYear;
            var level = BlessingTimeLevel;
            _blessingTimeSeconds += seconds;
            Answer(ResultCode.Success, onResult);
            Data?.OnBlessingTimeSecondsChanged.SafeInvoke(this, seconds);
            if (BlessingTimeLevel != level) Data?.OnBlessingTimeLevelChanged.SafeInvoke(this);
            Progress(MasterMissionType.UseMagicClock, count);
            Progress(MasterMissionType.OracleBlessingCharge, years);
            return ResultCode.Success;
        }

        /// <summary>Turns the converter on or off. What it has loaded stays in it.</summary>
        public ResultCode SetMiracleCrystalCreation(bool isOn)
        {
            (_isMiracleCrystalCreationOn, _miracleCrystalConversionTimestamp) = (isOn, Timestamp.Now);
            Data?.OnMiracleCrystalConversionChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <param name="isExpansion">Whether there is destiny.</param>
        public ResultCode ProcessOracle(UpgradeStatus upgradeStatus, bool isExpansion)
        {
            var now = Timestamp.Now;
            var seconds = Bless(now, upgradeStatus);
            if (_isMiracleCrystalCreationOn) ConvertToCrystals(now, upgradeStatus);
            Shine(now, upgradeStatus);
            if (isExpansion) FollowDestiny(seconds, upgradeStatus);
            return ResultCode.Success;
        }

        /// <returns>The seconds that have passed, as many times as the oracle is faster.</returns>
        private double Bless(Timestamp now, UpgradeStatus upgradeStatus)
        {
            // Destiny goes on without blessing time.
            if (!(_blessingTimeSeconds > 0.0)) return SecondsSince(ref _blessingTimestamp);
            if (!_blessingTimestamp.IsValid) _blessingTimestamp = now;
            if (now <= _blessingTimestamp) return 0.0;
            var seconds = (now - _blessingTimestamp).TotalSeconds;
            var speed = OracleSpeed;
            if (seconds * speed < 1.0) return 0.0;

            var level = BlessingTimeLevel;
            var used = Math.Min(seconds * speed, _blessingTimeSeconds);
            // When the time ends on the way, the rest goes at the usual speed.
            var worth = seconds - used / speed + used;
            _blessingTimeSeconds -= used;
            Data?.OnBlessingTimeSecondsChanged.SafeInvoke(this, -used);
            _blessingTimestamp += TimeSpan.FromMilliseconds(Math.Round(seconds * 1000.0));
            ModifyBlessingEnergy(upgradeStatus.Get(MasterUpgradeType.BlessingEnergy) * worth);
            if (BlessingTimeLevel != level) Data?.OnBlessingTimeLevelChanged.SafeInvoke(this);
            return worth;
        }

        private void ConvertToCrystals(Timestamp now, UpgradeStatus upgradeStatus)
        {
            if (!_miracleCrystalConversionTimestamp.IsValid) _miracleCrystalConversionTimestamp = now;
            var capacity = upgradeStatus.Get(MasterUpgradeType.MiracleCrystalConversionCapacity);
            LoadConverter(capacity);
            if (_miracleCrystalConversion > LargeNumber.Zero && now > _miracleCrystalConversionTimestamp)
            {
                var period = upgradeStatus.Get(MasterUpgradeType.MiracleCrystalConversionTime, 0.0);
                var count = (int)Math.Min((now - _miracleCrystalConversionTimestamp).TotalSeconds / period, ConversionsMax);
                if (count >= 1) Convert(count, period, capacity, upgradeStatus);
            }
            LoadConverter(capacity);
            // Empty, it saves up no time.
            if (!(_miracleCrystalConversion > LargeNumber.Zero)) _miracleCrystalConversionTimestamp = now;
        }

        private void LoadConverter(LargeNumber capacity)
        {
            if (_miracleCrystalConversion >= capacity || !(_blessingEnergy > LargeNumber.Zero)) return;
            var room = capacity - _miracleCrystalConversion;
            var load = room < _blessingEnergy ? room : _blessingEnergy;
            if (ModifyBlessingEnergy(-load) == ResultCode.Success) _miracleCrystalConversion += load;
        }

        /// <summary>Converts what is loaded, and for the other periods of an absence full batches straight from the energy.</summary>
        private void Convert(int count, double period, LargeNumber capacity, UpgradeStatus upgradeStatus)
        {
            var chance = upgradeStatus.Get(MasterUpgradeType.MiracleChance, 0.0) * 0.01;
            var strength = upgradeStatus.Get(MasterUpgradeType.MiracleValue, LargeNumber.One);
            var amount = _miracleCrystalConversion;
            _miracleCrystalConversion = LargeNumber.Zero;
            var miracles = Rand.NextDouble() < chance ? 1 : 0;
            if (miracles > 0) amount *= strength;

            var more = (int)Math.Min(count - 1, Math.Floor((_blessingEnergy / capacity).ToDouble()));
            if (more > 0)
            {
                var lucky = Math.Max(MathUtil.BinomialSample(more, chance, Rand), 0);
                miracles += lucky;
                amount += capacity * (more - lucky) + capacity * lucky * strength;
                var energy = capacity * more;
                ModifyBlessingEnergy(-(energy < _blessingEnergy ? energy : _blessingEnergy));
            }
            _totalMiracleCount += miracles;
            _miracleCrystalConversionTimestamp += TimeSpan.FromSeconds((more + 1) * period);
            ModifyMiracleCrystal(amount * upgradeStatus.Get(MasterUpgradeType.MiracleCrystal, LargeNumber.One) * M.Data.OracleSetting.MiracleCrystalConversion);
            Data?.OnMiracleCrystalConversionCompleted.SafeInvoke(this, miracles > 0);
        }

        private void Shine(Timestamp now, UpgradeStatus upgradeStatus)
        {
            if (!_revelationLightCreationTimestamp.IsValid) _revelationLightCreationTimestamp = now;
            if (now <= _revelationLightCreationTimestamp) return;
            var seconds = Math.Floor((now - _revelationLightCreationTimestamp).TotalSeconds);
            if (seconds < 1.0) return;
            _revelationLightCreationTimestamp += TimeSpan.FromSeconds(seconds);
            if (_revelationUpgradeTotalLevel < 1) return;
            Expression.RevelationLightCreationAmount(_revelationUpgradeTotalLevel, upgradeStatus, out var light);
            ModifyRevelationLight(light * seconds);
        }

        private void FollowDestiny(double seconds, UpgradeStatus upgradeStatus)
        {
            if (seconds > 0.0)
            {
                Expression.DestinyEnergy(_miracleCrystal, _revelationLight, upgradeStatus, out var energy);
                if (energy > LargeNumber.Zero) ModifyDestinyEnergy(energy * seconds);
            }
            var rank = _destinyRank;
            for (; _destinyRank < M.Data.OracleSetting.MaxDestinyRank; _destinyRank++)
            {
                Expression.DestinyRankExp(_destinyRank, out var target);
                if (_destinyEnergyTotalAllTime < target) break;
            }
            if (_destinyRank != rank) Data?.OnDestinyRankChanged.SafeInvoke(this);
        }
    }
}

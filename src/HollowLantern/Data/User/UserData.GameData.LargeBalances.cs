/*
 * Keeps the large currencies of a game. For each, a static Balance names the element, the code for
 * a shortage, the event and perhaps a mission; the methods next to it hand that record, with
 * references to the currency's own fields, to the shared Set and Modify, which check, write and
 * announce. Set overwrites one field, while Modify moves the balance and lets gains grow the
 * totals. The fields are written before the callback runs, then come the currency's event and the
 * general value change, and mission progress is last. A refused call changes no field and just
 * reports its code.
 */
namespace HollowLantern;

public partial class UserData
{
    // Balances that outgrow whole numbers. Each knows the most that was ever held and all that was ever gained.
    public partial class GameData
    {
        /// <summary>
        /// Shared by all games, so it holds no amounts. The lambda reads the event from the given
        /// data at each change, which is why handlers added later are reached too.
        /// </summary>
        private static readonly Balance GoldBalance = new(MasterElementType.Gold, ResultCode.NotEnoughGold, static data => data.OnGoldChanged, MasterMissionType.GetGold);
        /// <summary>
        /// A negative value is refused with OutOfRange. With 200 as the highest value, setting 50
        /// leaves the 200, and setting 300 lifts it to 300.
        /// </summary>
        public ResultCode SetGold(LargeNumber value, Action<ResultCode>? onResult = null) => Set(GoldBalance, ref _gold, ref _goldMax, value, onResult);
        /// <summary>
        /// A total lifts the highest value as well: if that was 300, a total of 500 makes it 500,
        /// though the gold in hand stays the same. The gold event is raised all the same.
        /// </summary>
        public ResultCode SetGoldTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(GoldBalance, ref _goldTotalAllTime, ref _goldMax, value, onResult);
        public ResultCode SetGoldTotalRank(LargeNumber value, Action<ResultCode>? onResult = null) => Set(GoldBalance, ref _goldTotalRank, ref _goldMax, value, onResult);
        public ResultCode SetGoldTotalDimension(LargeNumber value, Action<ResultCode>? onResult = null) => Set(GoldBalance, ref _goldTotalDimension, ref _goldMax, value, onResult);
        /// <summary>
        /// Spending everything is allowed, as only a sum below zero is refused. From 100, an amount
        /// of -30 leaves 70 and adds nothing to the rank and dimension totals, while -101 returns
        /// NotEnoughGold.
        /// </summary>
        public ResultCode ModifyGold(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(GoldBalance, ref _gold, ref _goldMax, ref _goldTotalAllTime, ref _goldTotalRank, ref _goldTotalDimension, amount, onResult);

        private static readonly Balance PowerBalance = new(MasterElementType.Power, ResultCode.NotEnoughPower, static data => data.OnPowerChanged, MasterMissionType.GetPower);
        public ResultCode SetPower(LargeNumber value, Action<ResultCode>? onResult = null) => Set(PowerBalance, ref _power, ref _powerMax, value, onResult);
        /// <summary>
        /// A total set below the highest value lasts until the next ModifyPower that succeeds,
        /// which first lifts it to that value. With a highest value of 40, a total of 10 becomes 40
        /// even when power is spent.
        /// </summary>
        public ResultCode SetPowerTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(PowerBalance, ref _powerTotalAllTime, ref _powerMax, value, onResult);
        public ResultCode SetPowerTotalRank(LargeNumber value, Action<ResultCode>? onResult = null) => Set(PowerBalance, ref _powerTotalRank, ref _powerMax, value, onResult);
        public ResultCode SetPowerTotalDimension(LargeNumber value, Action<ResultCode>? onResult = null) => Set(PowerBalance, ref _powerTotalDimension, ref _powerMax, value, onResult);
        /// <summary>
        /// The totals go in as all time, rank, dimension. They share one type, so the compiler
        /// wouldn't notice a swap.
        /// </summary>
        public ResultCode ModifyPower(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(PowerBalance, ref _power, ref _powerMax, ref _powerTotalAllTime, ref _powerTotalRank, ref _powerTotalDimension, amount, onResult);

        private static readonly Balance SoulBalance = new(MasterElementType.Soul, ResultCode.NotEnoughSoul, static data => data.OnSoulChanged, MasterMissionType.GetSoul);
        public ResultCode SetSoul(LargeNumber value, Action<ResultCode>? onResult = null) => Set(SoulBalance, ref _soul, ref _soulMax, value, onResult);
        public ResultCode SetSoulTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(SoulBalance, ref _soulTotalAllTime, ref _soulMax, value, onResult);
        public ResultCode SetSoulTotalDimension(LargeNumber value, Action<ResultCode>? onResult = null) => Set(SoulBalance, ref _soulTotalDimension, ref _soulMax, value, onResult);
        public ResultCode ModifySoul(LargeNumber amount, Action<ResultCode>? onResult = null)
        {
            // The overload that takes a dimension total wants a rank total too. Soul keeps none,
            // so this local takes the gain and is dropped. The shorter overload would drop the
            // dimension total along with it.
            var totalRank = LargeNumber.Zero;
            return Modify(SoulBalance, ref _soul, ref _soulMax, ref _soulTotalAllTime, ref totalRank, ref _soulTotalDimension, amount, onResult);
        }

        private static readonly Balance SciencePointBalance = new(MasterElementType.SciencePoint, ResultCode.NotEnoughSciencePoint, static data => data.OnSciencePointChanged, MasterMissionType.GetSciencePoint);
        public ResultCode SetSciencePoint(LargeNumber value, Action<ResultCode>? onResult = null) => Set(SciencePointBalance, ref _sciencePoint, ref _sciencePointMax, value, onResult);
        public ResultCode SetSciencePointTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(SciencePointBalance, ref _sciencePointTotalAllTime, ref _sciencePointMax, value, onResult);
        /// <summary>
        /// The shorter overload brings its own throwaway totals for rank and dimension, so a gain
        /// is recorded in the all-time total alone.
        /// </summary>
        public ResultCode ModifySciencePoint(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(SciencePointBalance, ref _sciencePoint, ref _sciencePointMax, ref _sciencePointTotalAllTime, amount, onResult);

        private static readonly Balance TachyonBalance = new(MasterElementType.Tachyon, ResultCode.NotEnoughTachyon, static data => data.OnTachyonChanged, MasterMissionType.GetTachyon);
        public ResultCode SetTachyon(LargeNumber value, Action<ResultCode>? onResult = null) => Set(TachyonBalance, ref _tachyon, ref _tachyonMax, value, onResult);
        public ResultCode SetTachyonTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(TachyonBalance, ref _tachyonTotalAllTime, ref _tachyonMax, value, onResult);
        /// <summary>
        /// An amount of zero succeeds: the callback and the events still run, but no mission moves,
        /// because it isn't a gain.
        /// </summary>
        public ResultCode ModifyTachyon(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(TachyonBalance, ref _tachyon, ref _tachyonMax, ref _tachyonTotalAllTime, amount, onResult);

        private static readonly Balance DStoneBalance = new(MasterElementType.DStone, ResultCode.NotEnoughDStone, static data => data.OnDStoneChanged, MasterMissionType.GetDStone);
        public ResultCode SetDStone(LargeNumber value, Action<ResultCode>? onResult = null) => Set(DStoneBalance, ref _dStone, ref _dStoneMax, value, onResult);
        public ResultCode SetDStoneTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(DStoneBalance, ref _dStoneTotalAllTime, ref _dStoneMax, value, onResult);
        /// <summary>
        /// The mission is told the gain and not the new balance: 5 gained on top of 20 reports 5.
        /// </summary>
        public ResultCode ModifyDStone(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(DStoneBalance, ref _dStone, ref _dStoneMax, ref _dStoneTotalAllTime, amount, onResult);

        /// <summary>
        /// No mission is named here, so the default None applies and gains skip the progress step.
        /// </summary>
        private static readonly Balance BlessingEnergyBalance = new(MasterElementType.BlessEnergy, ResultCode.NotEnoughBlessingEnergy, static data => data.OnBlessingEnergyChanged);
        public ResultCode SetBlessingEnergy(LargeNumber value, Action<ResultCode>? onResult = null) => Set(BlessingEnergyBalance, ref _blessingEnergy, ref _blessingEnergyMax, value, onResult);
        public ResultCode SetBlessingEnergyTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(BlessingEnergyBalance, ref _blessingEnergyTotalAllTime, ref _blessingEnergyMax, value, onResult);
        public ResultCode ModifyBlessingEnergy(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(BlessingEnergyBalance, ref _blessingEnergy, ref _blessingEnergyMax, ref _blessingEnergyTotalAllTime, amount, onResult);

        private static readonly Balance MiracleCrystalBalance = new(MasterElementType.MiracleCrystal, ResultCode.NotEnoughMiracleCrystal, static data => data.OnMiracleCrystalChanged);
        public ResultCode SetMiracleCrystal(LargeNumber value, Action<ResultCode>? onResult = null) => Set(MiracleCrystalBalance, ref _miracleCrystal, ref _miracleCrystalMax, value, onResult);
        public ResultCode SetMiracleCrystalTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(MiracleCrystalBalance, ref _miracleCrystalTotalAllTime, ref _miracleCrystalMax, value, onResult);
        /// <summary>
        /// The result arrives twice, as the return value and through onResult, so a caller should
        /// act on one of them.
        /// </summary>
        public ResultCode ModifyMiracleCrystal(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(MiracleCrystalBalance, ref _miracleCrystal, ref _miracleCrystalMax, ref _miracleCrystalTotalAllTime, amount, onResult);

        private static readonly Balance RevelationLightBalance = new(MasterElementType.RevelationLight, ResultCode.NotEnoughRevelationLight, static data => data.OnRevelationLightChanged);
        public ResultCode SetRevelationLight(LargeNumber value, Action<ResultCode>? onResult = null) => Set(RevelationLightBalance, ref _revelationLight, ref _revelationLightMax, value, onResult);
        public ResultCode SetRevelationLightTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(RevelationLightBalance, ref _revelationLightTotalAllTime, ref _revelationLightMax, value, onResult);
        /// <summary>
        /// The callback runs when the fields are already written but before
        /// OnRevelationLightChanged. If it changes the balance again, that change is announced in
        /// full before this one.
        /// </summary>
        public ResultCode ModifyRevelationLight(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(RevelationLightBalance, ref _revelationLight, ref _revelationLightMax, ref _revelationLightTotalAllTime, amount, onResult);

        private static readonly Balance DestinyEnergyBalance = new(MasterElementType.DestinyEnergy, ResultCode.NotEnoughDestinyEnergy, static data => data.OnDestinyEnergyChanged, MasterMissionType.GetDestinyEnergy);
        public ResultCode SetDestinyEnergy(LargeNumber value, Action<ResultCode>? onResult = null) => Set(DestinyEnergyBalance, ref _destinyEnergy, ref _destinyEnergyMax, value, onResult);
        public ResultCode SetDestinyEnergyTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(DestinyEnergyBalance, ref _destinyEnergyTotalAllTime, ref _destinyEnergyMax, value, onResult);
        /// <summary>
        /// Without user data the currency's event and the mission are skipped, while the callback
        /// and the general value change still run.
        /// </summary>
        public ResultCode ModifyDestinyEnergy(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(DestinyEnergyBalance, ref _destinyEnergy, ref _destinyEnergyMax, ref _destinyEnergyTotalAllTime, amount, onResult);

        private static readonly Balance QuantumPointBalance = new(MasterElementType.QuantumPoint, ResultCode.NotEnoughQuantumPoint, static data => data.OnQuantumPointChanged, MasterMissionType.GetQuantumPoint);
        /// <summary>
        /// Setting is no gain, even when the value rises: neither the all-time total nor the
        /// GetQuantumPoint mission grows. What the player earns has to go through
        /// ModifyQuantumPoint.
        /// </summary>
        public ResultCode SetQuantumPoint(LargeNumber value, Action<ResultCode>? onResult = null) => Set(QuantumPointBalance, ref _quantumPoint, ref _quantumPointMax, value, onResult);
        public ResultCode SetQuantumPointTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(QuantumPointBalance, ref _quantumPointTotalAllTime, ref _quantumPointMax, value, onResult);
        public ResultCode ModifyQuantumPoint(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(QuantumPointBalance, ref _quantumPoint, ref _quantumPointMax, ref _quantumPointTotalAllTime, amount, onResult);

        private static readonly Balance TCrystalBalance = new(MasterElementType.TCrystal, ResultCode.NotEnoughTCrystal, static data => data.OnTCrystalChanged, MasterMissionType.GetTCrystal);
        public ResultCode SetTCrystal(LargeNumber value, Action<ResultCode>? onResult = null) => Set(TCrystalBalance, ref _tCrystal, ref _tCrystalMax, value, onResult);
        public ResultCode SetTCrystalTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(TCrystalBalance, ref _tCrystalTotalAllTime, ref _tCrystalMax, value, onResult);
        /// <summary>
        /// The amount is signed, so a price has to come in negated. The sum is tested before
        /// anything is written: 4 held and -5 asked would give -1, so the call is refused and there
        /// is nothing to roll back.
        /// </summary>
        public ResultCode ModifyTCrystal(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(TCrystalBalance, ref _tCrystal, ref _tCrystalMax, ref _tCrystalTotalAllTime, amount, onResult);

        private static readonly Balance AshBalance = new(MasterElementType.Ash, ResultCode.NotEnoughAsh, static data => data.OnAshChanged, MasterMissionType.GetAsh);
        public ResultCode SetAsh(LargeNumber value, Action<ResultCode>? onResult = null) => Set(AshBalance, ref _ash, ref _ashMax, value, onResult);
        public ResultCode SetAshTotalAllTime(LargeNumber value, Action<ResultCode>? onResult = null) => Set(AshBalance, ref _ashTotalAllTime, ref _ashMax, value, onResult);
        /// <summary>
        /// The highest value follows the balance after the change, not the gain: at 30 with a
        /// highest value of 80, gaining 20 gives 50 and the 80 stays.
        /// </summary>
        public ResultCode ModifyAsh(LargeNumber amount, Action<ResultCode>? onResult = null) =>
            Modify(AshBalance, ref _ash, ref _ashMax, ref _ashTotalAllTime, amount, onResult);
    }
}

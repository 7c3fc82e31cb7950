/*
 * Keeps the currencies that are counted in long or int. A static Balance describes one by its
 * element, the code for a shortage, its change event and, for prism crystals and ether, a mission;
 * thin methods pass it with the field by ref to the shared Set or Modify. Three go their own way:
 * ether also keeps a maximum and a total, bullets are capped to int, and card tickets lie in a
 * dictionary by type.
 */
namespace HollowLantern;

public partial class UserData
{
    // Balances in whole numbers.
    public partial class GameData
    {
        /// <summary>
        /// Holds no amount, so one instance serves all GameData objects. The event is fetched
        /// through a function because it belongs to the UserData at hand.
        /// </summary>
        private static readonly Balance PrismCrystalBalance = new(MasterElementType.PrismCrystal, ResultCode.NotEnoughPrismCrystal, static data => data.OnPrismCrystalChanged, MasterMissionType.GetPrismCristal);
        public ResultCode SetPrismCrystal(long value, Action<ResultCode>? onResult = null) => Set(PrismCrystalBalance, ref _prismCrystal, value, onResult);
        /// <summary>
        /// Takes the change, not the new value: 10 held and an amount of -3 leave 7.
        /// </summary>
        public ResultCode ModifyPrismCrystal(long amount, Action<ResultCode>? onResult = null) => Modify(PrismCrystalBalance, ref _prismCrystal, amount, onResult);

        private static readonly Balance PrismStoneBalance = new(MasterElementType.PrismStone, ResultCode.NotEnoughPrismStone, static data => data.OnPrismStoneChanged);
        public ResultCode SetPrismStone(long value, Action<ResultCode>? onResult = null) => Set(PrismStoneBalance, ref _prismStone, value, onResult);
        public ResultCode ModifyPrismStone(long amount, Action<ResultCode>? onResult = null) => Modify(PrismStoneBalance, ref _prismStone, amount, onResult);

        private static readonly Balance MysticTokenBalance = new(MasterElementType.MysticToken, ResultCode.NotEnoughMysticToken, static data => data.OnMysticTokenChanged);
        public ResultCode SetMysticToken(long value, Action<ResultCode>? onResult = null) => Set(MysticTokenBalance, ref _mysticToken, value, onResult);
        public ResultCode ModifyMysticToken(long amount, Action<ResultCode>? onResult = null) => Modify(MysticTokenBalance, ref _mysticToken, amount, onResult);

        private static readonly Balance EternalTokenBalance = new(MasterElementType.EternalToken, ResultCode.NotEnoughEternalToken, static data => data.OnEternalTokenChanged);
        public ResultCode SetEternalToken(long value, Action<ResultCode>? onResult = null) => Set(EternalTokenBalance, ref _eternalToken, value, onResult);
        public ResultCode ModifyEternalToken(long amount, Action<ResultCode>? onResult = null) => Modify(EternalTokenBalance, ref _eternalToken, amount, onResult);

        private static readonly Balance SpellBookBalance = new(MasterElementType.SpellBook, ResultCode.NotEnoughSpellBook, static data => data.OnSpellBookChanged);
        public ResultCode ModifySpellBook(long amount, Action<ResultCode>? onResult = null) => Modify(SpellBookBalance, ref _spellBook, amount, onResult);

        private static readonly Balance PrestigeBonusPointBalance = new(MasterElementType.PrestigeBonusPoint, ResultCode.NotEnoughPrestigeBonusPoint, static data => data.OnPrestigeBonusPointChanged);
        public ResultCode SetPrestigeBonusPoint(long value, Action<ResultCode>? onResult = null) => Set(PrestigeBonusPointBalance, ref _prestigeBonusPoint, value, onResult);
        public ResultCode ModifyPrestigeBonusPoint(long amount, Action<ResultCode>? onResult = null) => Modify(PrestigeBonusPointBalance, ref _prestigeBonusPoint, amount, onResult);

        private static readonly Balance TruthSeedBalance = new(MasterElementType.TruthSeed, ResultCode.NotEnoughTruthSeed, static data => data.OnTruthSeedChanged);
        public ResultCode SetTruthSeed(long value, Action<ResultCode>? onResult = null) => Set(TruthSeedBalance, ref _truthSeed, value, onResult);
        /// <summary>
        /// MoveToNewTruthTree calls this from Init, perhaps before the master data is loaded, so it
        /// must not come to depend on that data.
        /// </summary>
        public ResultCode ModifyTruthSeed(long amount, Action<ResultCode>? onResult = null) => Modify(TruthSeedBalance, ref _truthSeed, amount, onResult);

        private static readonly Balance TruthCrystalBalance = new(MasterElementType.TruthCrystal, ResultCode.NotEnoughTruthCrystal, static data => data.OnTruthCrystalChanged);
        public ResultCode ModifyTruthCrystal(long amount, Action<ResultCode>? onResult = null) => Modify(TruthCrystalBalance, ref _truthCrystal, amount, onResult);

        private static readonly Balance TruthStoneBalance = new(MasterElementType.TruthStone, ResultCode.NotEnoughTruthStone, static data => data.OnTruthStoneChanged);
        public ResultCode ModifyTruthStone(long amount, Action<ResultCode>? onResult = null) => Modify(TruthStoneBalance, ref _truthStone, amount, onResult);

        private static readonly Balance EtherBalance = new(MasterElementType.Ether, ResultCode.NotEnoughEther, static data => data.OnEtherChanged, MasterMissionType.GetEther);
        /// <summary>
        /// _etherMax goes along by ref as a second value that the shared method can update; the
        /// balances above pass none.
        /// </summary>
        public ResultCode SetEther(long value, Action<ResultCode>? onResult = null) => Set(EtherBalance, ref _ether, ref _etherMax, value, onResult);
        public ResultCode SetEtherTotalAllTime(long value, Action<ResultCode>? onResult = null) => Set(EtherBalance, ref _etherTotalAllTime, ref _etherMax, value, onResult);

        /// <summary>The only whole number that also knows the most that was ever held and all that was ever gained.</summary>
        public ResultCode ModifyEther(long amount, Action<ResultCode>? onResult = null)
        {
            // Refused before a record is touched: with 5 held, -8 gives -3, and the maximum and
            // the total stay as they were.
            if (Sum(_ether, amount) < 0) return Answer(ResultCode.NotEnoughEther, onResult);
            // The records are written ahead of Modify, so onResult finds the new maximum in place.
            // With 5 held, +3 makes it at least 8.
            AtLeast(ref _etherMax, Sum(_ether, amount));
            AtLeast(ref _etherTotalAllTime, _etherMax);
            // A spend counts as 0 here, so -4 takes nothing off the total.
            _etherTotalAllTime = Sum(_etherTotalAllTime, Math.Max(amount, 0));
            // Modify adds the amount itself, so _ether must still hold the old balance here.
            return Modify(EtherBalance, ref _ether, amount, onResult);
        }

        /// <summary>The shots of the default weapon in hand.</summary>
        private static readonly Balance BulletBalance = new(MasterElementType.Bullet, ResultCode.OutOfRange, static data => data.OnBulletChanged);
        public ResultCode SetBullet(int value, Action<ResultCode>? onResult = null) => Set(BulletBalance, ref _bullet, value, onResult);
        /// <summary>
        /// Adds as long and caps before the cast, since an int sum could wrap round: 2,147,483,000
        /// and 1,000 give 2,147,483,647. There is no cap below: 3 held and -5 hand -2 to Set.
        /// </summary>
        public ResultCode ModifyBullet(int amount, Action<ResultCode>? onResult = null) =>
            Set(BulletBalance, ref _bullet, (int)Math.Min((long)_bullet + amount, int.MaxValue), onResult);

        /// <summary>
        /// The count lies in a dictionary, whose entries can't be passed by ref like a field, so
        /// check, store, answer and report are written out here.
        /// </summary>
        public ResultCode ModifyCardTicket(MasterGachaTicketType type, long amount, Action<ResultCode>? onResult = null)
        {
            var count = Sum(GetCardTicket(type), amount);
            // 2 tickets and -3 give -1, which is refused with nothing written.
            if (count < 0) return Answer(ResultCode.NotEnoughCardTicket, onResult);
            // Adds the entry when the type has none yet, and comes before the answer so that
            // onResult and the listeners see the new count.
            _cardTickets[type] = count;
            Answer(ResultCode.Success, onResult);
            Data?.OnCardTicketChanged.SafeInvoke(this, type);
            RaiseValueChanged(MasterElementType.CardTicket, (int)type);
            return ResultCode.Success;
        }
    }
}

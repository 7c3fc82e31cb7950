using static HollowLantern.ResultCode;

namespace HollowLantern;

/// <summary>
/// What belongs to the player in every game mode. A positive amount adds, a negative one spends, and nothing falls below
/// zero. Of what is bought and earned apart, the earned part is spent first.
/// </summary>
public partial class UserData
{
    public ResultCode AddGem(long paidCount, long freeCount) => Add(ref _gem, paidCount, freeCount, NotEnoughGem, MasterElementType.Gem, OnGemChanged);
    public ResultCode SpendGem(long amount) => Spend(ref _gem, amount, NotEnoughGem, MasterElementType.Gem, OnGemChanged);
    public ResultCode AddPrismKey(long paidCount, long freeCount) => Add(ref _prismKey, paidCount, freeCount, NotEnoughPrismKey, MasterElementType.PrismKey, OnPrismKeyChanged);
    public ResultCode SpendPrismKey(long amount) => Spend(ref _prismKey, amount, NotEnoughPrismKey, MasterElementType.PrismKey, OnPrismKeyChanged);

    public ResultCode ModifyPrismCard(long amount) => Modify(ref _prismCard, amount, NotEnoughPrismCard, MasterElementType.PrismCard, OnPrismCardChanged);
    public ResultCode ModifyPrismTicket(long amount) => Modify(ref _prismTicket, amount, NotEnoughPrismTicket, MasterElementType.PrismTicket, OnPrismTicketChanged);
    public ResultCode ModifyChallengeExTicket(long amount) => Modify(ref _challengeExTicket, amount, NotEnoughChallengeExchangeTicket, MasterElementType.ChallengeExTicket, OnChallengeExTicketChanged);
    public ResultCode ModifyRune(long amount) => Modify(ref _rune, amount, NotEnoughRune, MasterElementType.Rune, OnRuneChanged);
    public ResultCode ModifyBlessing(long amount) => Modify(ref _blessing, amount, NotEnoughBlessing, MasterElementType.Blessing, OnBlessingChanged);
    public ResultCode ModifyExStar(long amount) => Modify(ref _exStar, amount, NotEnoughExStar, MasterElementType.ExStar, OnExStarChanged);
    public ResultCode ModifyRuinShard(long amount) => Modify(ref _ruinShard, amount, NotEnoughRuinShard, MasterElementType.RuinShard, OnRuinShardChanged);
    public ResultCode ModifyRuinStone(long amount) => Modify(ref _ruinStone, amount, NotEnoughRuinStone, MasterElementType.RuinStone, OnRuinStoneChanged);
    public ResultCode ModifyDShard(long amount) => Modify(ref _dShard, amount, NotEnoughDShard, MasterElementType.DShard, OnDShardChanged);
    public ResultCode ModifyDStar(long amount) => Modify(ref _dStar, amount, NotEnoughDStar, MasterElementType.DStar, OnDStarChanged);
    public ResultCode ModifyEventCoin(long amount) => Modify(ref _eventCoin, amount, NotEnoughEventCoin, MasterElementType.EventCoin, OnEventCoinChanged);

    /// <summary>Has no code of its own for too few.</summary>
    public ResultCode ModifyNicknameTicket(long amount) => Modify(ref _nicknameTicket, amount, NotEnoughRune, MasterElementType.NicknameTicket, OnNicknameTicketChanged);

    public ResultCode ModifyMagicClock(bool isGold, long amount) =>
        Modify(ref isGold ? ref _magicClockGold : ref _magicClock, amount, isGold ? NotEnoughMagicClockGold : NotEnoughMagicClock, MasterElementType.MagicClock, OnMagicClockChanged, isGold, isGold ? 1 : 0);

    public ResultCode ModifyMap(bool isGold, long amount) =>
        Modify(ref isGold ? ref _mapGold : ref _map, amount, isGold ? NotEnoughMapGold : NotEnoughMap, MasterElementType.Map, OnMapChanged, isGold, isGold ? 1 : 0);

    public ResultCode ModifyBoosterPoint(long amount)
    {
        var result = Modify(ref _boosterPoint, amount, NotEnoughBoosterPoint, MasterElementType.BoosterPoint, OnBoosterPointChanged);
        if (result == Success && amount > 0) _mission.Progress(MasterMissionType.GetBoosterPoint, amount);
        return result;
    }

    public long GetChallengeTicket(MasterChallengeModeType mode) => _challengeTicket.GetValueOrDefault(mode);

    public ResultCode ModifyChallengeTicket(MasterChallengeModeType mode, long amount)
    {
        var count = GetChallengeTicket(mode);
        if (!TryAdd(ref count, amount)) return NotEnoughChallengeTicket;
        _challengeTicket[mode] = count;
        OnChallengeTicketChanged.SafeInvoke(mode);
        RaiseValueChanged(MasterElementType.ChallengeTicket, (int)mode);
        return Success;
    }

    public long GetEventPoint(int eventId) => _eventPoint.GetValueOrDefault(eventId);

    /// <summary>Missions count what an event ever gave, also after it was spent.</summary>
    public ResultCode ModifyEventPoint(int eventId, long amount)
    {
        var (count, gained) = (GetEventPoint(eventId), _eventPointMissionValue.GetValueOrDefault(eventId));
        if (!TryAdd(ref count, amount)) return NotEnoughEventPoint;
        _eventPoint[eventId] = count;
        if (amount > 0)
        {
            TryAdd(ref gained, amount);
            _eventPointMissionValue[eventId] = gained;
            if (M.MainEventId.TryGetValue(eventId, out var id)) _mission.Progress(MasterMissionType.GetEventPoint, id, gained);
        }
        OnEventPointChanged.SafeInvoke(eventId);
        RaiseValueChanged(MasterElementType.EventPoint, eventId, mode: MasterGameModeType.Main);
        return Success;
    }

    /// <summary>Prolongs the pass, or begins one now.</summary>
    public ResultCode AddPrismPass(int days)
    {
        var start = IsPrismPassEnabled ? _prismPass : Timestamp.Now;
        return SetPrismPass((long)Int128.Clamp(start.Value + (Int128)days * TimeSpan.TicksPerDay, 0, Timestamp.Max.Value));
    }

    public void ClearPrismPass() => SetPrismPass(0);

    private ResultCode SetPrismPass(Timestamp end)
    {
        _prismPass = end;
        OnPrismPassChanged.SafeInvoke();
        RaiseValueChanged(MasterElementType.PrismPass);
        return Success;
    }

    private ResultCode Modify(ref long count, long amount, ResultCode notEnough, MasterElementType type, Action? changed)
    {
        if (!TryAdd(ref count, amount)) return notEnough;
        changed.SafeInvoke();
        RaiseValueChanged(type);
        return Success;
    }

    private ResultCode Modify<T>(ref long count, long amount, ResultCode notEnough, MasterElementType type, Action<T>? changed, T kind, int id)
    {
        if (!TryAdd(ref count, amount)) return notEnough;
        changed.SafeInvoke(kind);
        RaiseValueChanged(type, id);
        return Success;
    }

    /// <summary>Only the sum must not fall below zero: a correction may take more from one part than it has.</summary>
    private ResultCode Add(ref Currency currency, long paid, long free, ResultCode notEnough, MasterElementType type, Action? changed)
    {
        if ((Int128)currency.PaidCount + currency.FreeCount + paid + free < 0) return notEnough;
        currency = new(Sum(currency.PaidCount, paid), Sum(currency.FreeCount, free));
        changed.SafeInvoke();
        RaiseValueChanged(type);
        return Success;
    }

    private ResultCode Spend(ref Currency currency, long amount, ResultCode notEnough, MasterElementType type, Action? changed)
    {
        if (currency.TotalCount < amount) return notEnough;
        var free = currency.FreeCount - amount;
        currency = free < 0 ? new(currency.PaidCount + free, 0) : currency with { FreeCount = free };
        changed.SafeInvoke();
        RaiseValueChanged(type);
        return Success;
    }

    private static bool TryAdd(ref long count, long amount)
    {
        var sum = Sum(count, amount);
        if (sum < 0) return false;
        count = sum;
        return true;
    }

    /// <summary>What outgrows a whole number stays at the largest one.</summary>
    private static long Sum(long now, long amount) => (long)Int128.Clamp((Int128)now + amount, long.MinValue, long.MaxValue);

    /// <summary>Raises <see cref="OnValueChanged"/> for something of the account. -1 as id or level stands for many.</summary>
    private void RaiseValueChanged(
        MasterElementType type, int id = 0, int level = 0, MasterExtendedGradeType grade = MasterExtendedGradeType.None, MasterGameModeType mode = MasterGameModeType.None) =>
        OnValueChanged.SafeInvoke(new ElementId { GameMode = mode, Type = type, Id = id, Level = level, Grade = grade });
}

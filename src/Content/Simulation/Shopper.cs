using HollowLantern;
using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;

namespace Content.Simulation;

/// <summary>
/// Spends gold as a sensible player does: on what gives the most for its price among all that can be paid by now or very soon.
/// He sees what the lobby's panels show him, and taps once a second.
/// </summary>
internal sealed partial class Shopper(IBattle battle)
{
    /// <param name="Gain">How much faster everything goes with it: 0.1 is a tenth.</param>
    private readonly record struct Choice(int Id, LargeNumber Price, double Gain, Func<ResultCode> Buy);

    /// <summary>What a player has never had, he wants to see.</summary>
    private const double Curiosity = 0.1;

    private readonly HashSet<int> _known = [];

    /// <summary>How long a player saves for the better thing.</summary>
    private const double Patience = 20;

    /// <summary>What costs such a part of the gold is bought without thinking, as much of it as there is.</summary>
    private const double Trifle = 10;

    private readonly List<Choice> _offers = [];

    private readonly Game _game = battle.Game;

    private UserData.IReadOnlyGameData Data => _game.GameData;

    /// <summary>The cheapest thing of the last look: there is no need to look again before there is gold for it.</summary>
    private LargeNumber _least;

    /// <summary>A new run, with other prices.</summary>
    public void Begin() => (_least, _idle) = (LargeNumber.Zero, 0);

    private bool Buy(LargeNumber income)
    {
        if (Data.Gold < _least) return false;
        _least = LargeNumber.MaxValue;
        _offers.Clear();
        OfferWeapons();
        OfferResearch();
        OfferField();
        var reach = Data.Gold + income * Patience;
        Choice? best = null;
        foreach (var offer in _offers)
        {
            if (offer.Gain <= 0) continue;
            _least = MathUtil.Min(_least, offer.Price);
            if (offer.Price <= reach && (best is not { } other || offer.Gain * other.Price > other.Gain * offer.Price)) best = offer;
        }
        if (best is not { } choice || choice.Price > Data.Gold || choice.Buy() != ResultCode.Success) return false;
        _known.Add(choice.Id);
        _least = LargeNumber.Zero;
        return true;
    }

    /// <summary>Moves to the field that pays most.</summary>
    public void ChooseField()
    {
        var (best, most, last) = (Data.Field, PayOf(Data.Field) * 1.1, LargeNumber.Zero);
        for (var field = Data.UnlockedField; field >= 1; field--)
        {
            // Above are bricks that are too hard for him, below are those that pay too little.
            var pay = PayOf(field);
            if (pay < last) break;
            if (pay > most) (best, most) = (field, pay);
            last = pay;
        }
        if (best == Data.Field || best == Data.SelectedField) return;
        battle.Hand.SelectField(best);
        _busy++;
    }

    private int Limit(MasterGameConstraintType constraint) => _game.Constraints.GetValueOrDefault(constraint, int.MaxValue);

    private void Offer(int id, LargeNumber price, double gain, Func<ResultCode> buy) =>
        _offers.Add(new(id, price, _known.Contains(id) ? gain : Math.Max(gain, Curiosity), buy));

    private void OfferWeapons()
    {
        var status = _game.UpgradeStatus;
        var total = Data.GetAllWeaponPower(status) + 1;
        var (oldest, weakest) = WeakestWeapon();
        foreach (var row in M.Data.WeaponList)
        {
            if (row.IsDefault || row.UnlockIndex >= Limit(MasterGameConstraintType.LimitedWeapon) || row.UnlockIndex > Data.UnlockedWeaponIndex + 1 || IsNew && row.UnlockIndex >= FirstWeapons) continue;
            var (id, level) = (row.Id, Data.GetWeaponData(row.Id).Level);
            Expression.WeaponPower(id, Math.Max(level, 1), status, out var power);
            if (level < 1)
            {
                Expression.WeaponPrice(id, status, out var price);
                if (price * Trifle < Data.Gold && HasAssist(MasterSystemAssistType.WeaponBuy)) Offer(id, price, 1, BuyWeapons);
                else Offer(id, price, (power / total).ToDouble(), () => BuyWeapon(id));
                continue;
            }
            if (level > status.Get(AllWeaponLevel, 0)) continue;
            if (!Data.IsEquippedWeapon(id, out _))
            {
                if (row.UnlockIndex > oldest) OfferIdleWeapon(id, level, weakest, total);
                continue;
            }
            // Many cheap levels at once.
            Expression.WeaponEnhanceCost(id, level, status, Data.Gold * 0.3, 0, out _, out var payable);
            var atOnce = payable switch { >= 100 => 100, >= 10 => 10, _ => 1 };
            Expression.WeaponEnhanceCost(id, level, status, Data.Gold, atOnce, out var cost, out var count);
            if (count < 1) continue;
            Expression.WeaponPower(id, level + count, status, out var enhanced);
            Offer(id, cost, ((enhanced - power) / total).ToDouble(), () => battle.Hand.EnhanceWeapon(id, TurnTo(atOnce)));
        }
    }

    /// <summary>Bought with many others at once, it fires as soon as some cheap levels make it stronger than one that does.</summary>
    private void OfferIdleWeapon(int id, int level, LargeNumber weakest, LargeNumber total)
    {
        const int atOnce = 100;
        const double worthTheTaps = 1;
        Expression.WeaponEnhanceCost(id, level, _game.UpgradeStatus, Data.Gold, atOnce, out var cost, out var count);
        if (cost * Trifle > Data.Gold)
        {
            _least = MathUtil.Min(_least, cost * Trifle);
            return;
        }
        Expression.WeaponPower(id, level + count, _game.UpgradeStatus, out var power);
        var gain = ((power - weakest) / total).ToDouble();
        if (gain > worthTheTaps) Offer(id, cost, gain, () => EnhanceIdleWeapon(id, atOnce));
    }

    private void OfferResearch()
    {
        for (var tier = 1; tier <= Math.Min(Limit(MasterGameConstraintType.LimitedResearch), IsNew ? Math.Min(Data.Tier, FirstTiers) : Data.Tier); tier++)
        {
            if (C.IsTierResearchMax(Data, tier)) continue;
            if (HasAssist(MasterSystemAssistType.Research) && _game.GetResearchAssistCost(tier) is var all && all * Trifle < Data.Gold)
            {
                var whole = tier;
                Offer(0, all, 1, () => _game.ResearchAssist(whole, out _));
                continue;
            }
            foreach (var row in M.TierResearches[tier])
            {
                var (id, level) = (row.Id, Data.GetResearchData(row.Id).Level);
                if (row.IsTierBasic || level >= row.MaxLevel) continue; // The first come with their tier.
                Expression.ResearchCost(id, level, _game.UpgradeStatus, Data.Gold, 1, out var cost, out _);
                Offer(id, cost, GainOf(row, level), () => battle.Hand.Research(id, TurnTo(1)));
            }
        }
    }

    /// <summary>Each level also brings the next tier nearer.</summary>
    private static double GainOf(MasterUpgrade row, int level)
    {
        var step = row.ValueUpType == MasterUpgradeValueType.None ? 0 : row.SafeGetValueUpList(0);
        var now = row.SafeGetValueList(0) + step * level;
        if (level == 0) (step, now) = (step + now, 0);
        var gain = row.ValueType switch
        {
            MasterUpgradeValueType.Percent => step / (100 + now),
            MasterUpgradeValueType.Divide => step / now,
            _ => 0.02,
        };
        return 0.005 + row.SafeGetTypeList(0) switch
        {
            AllWeaponDmg or Gold or AllWeaponSpd or DefaultWeaponDmg => gain,
            Power or CriDmg or WeaponEnhanceCostDown or WeaponEnhanceBonus => gain * 0.5,
            CriChance or SuperCriChance or DoubleShotChance or AutoTap or TapBuff => 0.01,
            _ => 0,
        };
    }

    private void OfferField()
    {
        var next = Data.UnlockedField + 1;
        if (!M.Data.TryGetField(next, out var row) || IsNew && next > FirstFields) return;
        var price = C.ParseLargeNumberWithCache(row.Price);
        if (price * Trifle < Data.Gold && HasAssist(MasterSystemAssistType.FieldUnlock))
        {
            Offer(next, price, 1, () => _game.UnlockFieldAssist(out _));
            return;
        }
        var gain = (PayOf(next) / PayOf(Data.UnlockedField)).ToDouble() - 1;
        Offer(next, price, gain, () => battle.Hand.UnlockField(next));
    }

    /// <summary>Gold of a second in a field: what a board pays over the time that it takes to arrive and to be broken.</summary>
    private LargeNumber PayOf(int field)
    {
        var row = M.Data.GetField(field);
        var brick = M.Data.GetBlock(row.Block);
        var count = row.BoardSize * row.BoardSize / 2;
        var seconds = ReckonedBattle.Arrival + ReckonedBattle.LastBricks + (_game.GetBlockHp(brick) * count / (battle.Dps + 0.01)).ToDouble();
        return _game.GetBlockGold(brick) * (count / seconds);
    }
}

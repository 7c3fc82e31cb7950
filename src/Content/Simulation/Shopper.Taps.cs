using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

// What the panels ask of the player's hand, and what they don't show him yet.
internal sealed partial class Shopper
{
    /// <summary>What the panels list until the first new rank.</summary>
    private const int FirstWeapons = 3, FirstTiers = 2, FirstFields = 3;

    /// <summary>The levels that a tap buys, in the order of the key that changes them.</summary>
    private static readonly int[] _counts = [1, 10, 100, 0];

    /// <summary>The weapon that was bought and waits for its slot.</summary>
    private int _idle;

    private int _busy;
    private int _count = 1;

    private bool IsNew => UserData.Data.MainGame.AchievedRank <= 1;

    /// <returns>Something was bought.</returns>
    /// <param name="income">Gold of a second.</param>
    public bool Tap(LargeNumber income)
    {
        if (_busy > 0 && --_busy > 0) return false;
        if (_idle == 0) return Buy(income);
        battle.Hand.SetWeapon(WeakestSlot(), _idle);
        _idle = 0;
        return false;
    }

    private bool HasAssist(MasterSystemAssistType type) => M.Data.TryGetSystemAssist(row => row.Type == type, out var assist) && UserData.Data.MainGame.AchievedRank >= assist.UnlockRank;

    /// <summary>Turns the key to so many levels at once; each turn is a tap.</summary>
    private int TurnTo(int count)
    {
        _busy = 1 + (Array.IndexOf(_counts, count) - Array.IndexOf(_counts, _count) + _counts.Length) % _counts.Length;
        return _count = count;
    }

    /// <summary>To equip takes two taps: on the weapon and on the slot.</summary>
    private ResultCode BuyWeapon(int id)
    {
        var result = battle.Hand.BuyWeapon(id);
        if (result == ResultCode.Success) (_idle, _busy) = (id, 2);
        return result;
    }

    private ResultCode BuyWeapons()
    {
        var result = _game.BuyWeaponAssist(out _);
        _game.EquipWeaponAssist(out _);
        return result;
    }

    private ResultCode EnhanceIdleWeapon(int id, int count)
    {
        var result = battle.Hand.EnhanceWeapon(id, TurnTo(count));
        if (result == ResultCode.Success) (_idle, _busy) = (id, _busy + 1);
        return result;
    }

    /// <summary>Of those that fire: its place in the list, and its power.</summary>
    private (int Place, LargeNumber Power) WeakestWeapon()
    {
        var id = Data.GetWeaponSlotData(WeakestSlot()).Id;
        if (id == 0) return (-1, LargeNumber.Zero);
        Expression.WeaponPower(id, Data.GetWeaponData(id).Level, _game.UpgradeStatus, out var power);
        return (M.Data.GetWeapon(id).UnlockIndex, power);
    }

    private int WeakestSlot()
    {
        var (weakest, least) = (0, LargeNumber.MaxValue);
        for (var slot = 0; slot < Data.WeaponSlots.Count; slot++)
        {
            var id = Data.GetWeaponSlotData(slot).Id;
            if (id == 0) return slot;
            Expression.WeaponPower(id, Data.GetWeaponData(id).Level, _game.UpgradeStatus, out var power);
            if (power < least) (weakest, least) = (slot, power);
        }
        return weakest;
    }
}

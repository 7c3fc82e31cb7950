using System.Numerics;

namespace HollowLantern;

// The weapons in their slots, and the one that the player's finger fires.
public partial class Game
{
    private const int PlainDefaultWeapon = 5001, EnhancedDefaultWeapon = 5099;

    private readonly List<GameWeapon?> _weapons = new(5);
    private readonly ClassicPool<GameWeapon> _weaponPool = new(6);

    /// <summary>What each weapon has dealt to bricks.</summary>
    private readonly Dictionary<int, LargeNumber> _weaponDealMap = [];

    private float _defaultWeaponFireDelay, _defaultWeaponAutoFireDelay;
    private bool _hasFiredDefaultWeapon;

    public GameWeapon? DefaultWeapon { get; private set; }

    /// <summary>One for each slot.</summary>
    public IReadOnlyList<GameWeapon?> Weapons => _weapons;
    public IReadOnlyDictionary<int, LargeNumber> WeaponDealMap => _weaponDealMap;

    /// <summary>Nothing happens before the player fires: no weapon of his is in the battle, and none fires by itself.</summary>
    public bool IsAwaitingFirstShot =>
        !_hasFiredDefaultWeapon && _upgradeStatus.Get(MasterUpgradeType.AutoTap, 0) < 1 && _weapons.TrueForAll(static weapon => weapon is null);

    public GameWeapon? GetWeapon(int slotIndex) => slotIndex >= 0 && slotIndex < _weapons.Count ? _weapons[slotIndex] : null;

    /// <summary>Puts a weapon into a slot of the battle; an id below 1 empties it. No weapon is in two slots.</summary>
    public void LoadWeapon(int slotIndex, int id)
    {
        while (_weapons.Count <= slotIndex) _weapons.Add(null);
        for (var slot = 0; slot < _weapons.Count; slot++)
            if (slot != slotIndex && _weapons[slot]?.Id == id) EmptySlot(slot);
        EmptySlot(slotIndex);
        if (id < 1) return;

        var weapon = _weaponPool.Next;
        if (!weapon.Activate(this, id, PlayerTeam)) return;
        _weapons[slotIndex] = weapon;
        OnWeaponSlotChanged?.Invoke(slotIndex);
    }

    private void EmptySlot(int slot)
    {
        if (_weapons[slot] is not { } weapon) return;
        weapon.Deactivate();
        _weapons[slot] = null;
        OnWeaponSlotChanged?.Invoke(slot);
    }

    public virtual void SetDefaultWeapon() =>
        SetDefaultWeapon(_upgradeStatus.Get(MasterUpgradeType.DefaultWeaponEnhance, 0) < 1 ? PlainDefaultWeapon : EnhancedDefaultWeapon);

    protected void SetDefaultWeapon(int id)
    {
        if (DefaultWeapon?.Id == id) return;
        DefaultWeapon?.Deactivate();
        var weapon = _weaponPool.Next;
        DefaultWeapon = weapon.Activate(this, id, PlayerTeam) ? weapon : null;
    }

    /// <summary>A shot of the player's finger, or one that the game fires for the player.</summary>
    /// <param name="isFreeFire">Takes no bullet and waits for nothing.</param>
    /// <param name="isContinuous">The finger stays: it keeps the weapon's exact pace. A tap fires at once.</param>
    /// <param name="targetPosition">Where to; without it the weapon looks for a target.</param>
    public virtual void FireDefaultWeapon(bool isFreeFire, bool isContinuous, Vector2? targetPosition = null)
    {
        if (DefaultWeapon is not { } weapon) return;
        if (!isFreeFire)
        {
            if (_gameData.Bullet < 1 || isContinuous && _defaultWeaponFireDelay > 0f || _gameData.ModifyBullet(-1) != ResultCode.Success) return;
            var delay = 1f / _upgradeStatus.Get(MasterUpgradeType.DefaultWeaponSpd, 1f);
            _defaultWeaponFireDelay = isContinuous ? _defaultWeaponFireDelay + delay : delay;
        }
        weapon.Fire(targetPosition, false);
        _hasFiredDefaultWeapon = true;
        OnFireDefaultWeapon?.Invoke();
    }

    public void ClearWeaponDeal() => _weaponDealMap.Clear();
}

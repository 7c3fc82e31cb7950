using Engine;

namespace HollowLantern;

// What is on the field. Everything there tells the game what becomes of it.
public partial class Game
{
    private readonly FieldList<GameEntity> _entities;
    private readonly FieldList<GameBullet> _bullets = new();
    private readonly FieldList<GameSkill> _skills = new();

    private readonly Dictionary<int, GameEntity> _entityMap = [];
    private readonly Dictionary<Collider, GameEntity> _entityColliderMap = [];
    private readonly Dictionary<int, List<GameEntity>> _entitiesTeamMap = [];
    private int _entitySequence, _bulletSequence;

    protected Game() => _entities = new(Forget);

    /// <summary>All entities, in the order in which they came; also some that are just leaving.</summary>
    public IReadOnlyList<GameEntity> Entities => _entities.Elements;
    public IReadOnlyList<GameBullet> Bullets => _bullets.Elements;
    public IReadOnlyList<GameSkill> Skills => _skills.Elements;

    /// <summary>How many shots of the player's finger are in the air.</summary>
    public int TapBuffStack { get; private set; }

    /// <summary>What they add to each other's damage, in percent.</summary>
    public LargeNumber TapBuffBonus
    {
        get
        {
            var (bonus, max) = (_upgradeStatus.Get(MasterUpgradeType.TapBuffBonus) * TapBuffStack, _upgradeStatus.Get(MasterUpgradeType.TapBuffMax));
            return bonus < max ? bonus : max;
        }
    }

    /// <summary>Takes in what has come onto the field, and gives it its number.</summary>
    public virtual int OnActivateEntity(GameEntity entity)
    {
        _entitySequence = NextSequence(_entitySequence);
        _entities.Add(entity);
        _entityMap[_entitySequence] = entity;
        if (entity.MainCollider.Exists()) _entityColliderMap[entity.MainCollider] = entity;
        if (entity.TargetCollider.Exists()) _entityColliderMap[entity.TargetCollider] = entity;
        if (!_entitiesTeamMap.TryGetValue(entity.Team, out var team)) _entitiesTeamMap[entity.Team] = team = [];
        team.Add(entity);
        return _entitySequence;
    }

    /// <summary>Nothing finds it any more; it leaves the lists when they are stepped next.</summary>
    public virtual void OnInvalidateEntity(GameEntity entity)
    {
        if (entity.MainCollider is { } main) _entityColliderMap.Remove(main);
        if (entity.TargetCollider is { } target) _entityColliderMap.Remove(target);
        if (entity is GameBlock block && Field.Exists()) Field.OnInvalidateBlock(block);
    }

    public virtual void OnDeactivateEntity(GameEntity entity) { }

    /// <summary>Damage to a brick is power for the player, and counts for the weapon that dealt it.</summary>
    public virtual void OnBeHitEntity(GameEntity entity, in GameAttackInfo attackInfo, LargeNumber dmg)
    {
        if (entity is not GameBlock { Team: BlockTeam } block || dmg <= LargeNumber.Zero) return;
        if (block.Master is not null) AddPower(dmg * _upgradeStatus.Get(MasterUpgradeType.Power));
        var weapon = attackInfo.WeaponData.Id;
        if (weapon > 0) _weaponDealMap[weapon] = _weaponDealMap.GetValueOrDefault(weapon) + dmg;
    }

    public virtual int OnActivateBullet(GameBullet bullet)
    {
        _bulletSequence = NextSequence(_bulletSequence);
        _bullets.Add(bullet);
        if (bullet.TapBuff) TapBuffStack++;
        return _bulletSequence;
    }

    public virtual void OnInvalidateBullet(GameBullet bullet)
    {
        if (bullet.TapBuff) TapBuffStack--;
    }

    public virtual void OnDeactivateBullet(GameBullet bullet) { }
    public virtual void OnBreakBullet(GameBullet bullet) { }

    public virtual void OnActiveWeapon(GameWeapon weapon)
    {
        if (IsDealTest) _dealTestWeaponActive++;
    }

    public Color GetDamageColor(LargeNumber dmg) => Color.White;

    /// <summary>From 1 up to the number before the highest there is, and again.</summary>
    private static int NextSequence(int last) => last >= int.MaxValue - 1 ? 1 : last + 1;

    private void Forget(GameEntity entity)
    {
        _entityMap.Remove(entity.SequenceId);
        if (_entitiesTeamMap.TryGetValue(entity.Team, out var team)) team.Remove(entity);
    }
}

using System.Collections;
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>The Lagrange point: three weapons against waves of monsters that shoot back. All beasts that the player owns stand behind the weapons.</summary>
public sealed class ChallengeLagrangeGame : DuelGame
{
    [Field] private int _fieldSize = 12;
    [Field] private float _monsterScale = 1f;

    private readonly Dictionary<int, GameBrickMonster> _liveMonsters = [];
    private readonly Dictionary<int, BattleStat> _monsterStats = [];
    private readonly Dictionary<int, LargeNumber> _deals = [];
    private readonly ClassicPool<BattleStat> _battleStatPool = new(1);

    private UIChallengeLagrangeGame? _ui;
    private MinMaxFloat _monsterAttackPeriod;
    private float _creationDelay;

    /// <summary>So many waves are still to come when something is sure to drop.</summary>
    private int _dropPerfectIndex;

    public event Action? OnFieldCreate, OnFieldClear;
    public event Action<LargeNumber>? OnPlayerHit;

    public override MasterGameModeType GameMode => MasterGameModeType.Challenge_Lagrange;

    public override int PlayTime => M.Data.ChallengeLagrangeSetting.LimitTime;

    /// <summary>Waves that have not begun.</summary>
    public int BattleCount { get; private set; }

    /// <summary>Those on the field and how strong they are, by sequence id.</summary>
    public IReadOnlyDictionary<int, GameBrickMonster> LiveMonsters => _liveMonsters;
    public IReadOnlyDictionary<int, BattleStat> MonsterStats => _monsterStats;

    protected override int SavedTime
    {
        get => Record.Time;
        set => Record.SetTime(value);
    }

    private protected override ChallengeStageTable Table => ChallengeStageTable.Lagrange;
    protected override int Seed => Record.Seed;
    protected override MasterElementType LootType => MasterElementType.DimensionalGear;
    protected override float LootScale => 3f;
    protected override IEnumerable<ElementInfo> Found => Record.Rewards;

    private static UserData.ChallengeLagrangeData Record => UserData.Data.ChallengeLagrange;

    /// <summary>What a weapon has dealt to monsters so far.</summary>
    public LargeNumber DealOf(int weaponId) => _deals.GetValueOrDefault(weaponId);

    public override void Init(GameManager gameManager)
    {
        base.Init(gameManager);
        Effector.OnDropDimensionalGear += fx => Land(fx.ElementId.ToElementInfo(LargeNumber.Zero, LargeNumber.One));
    }

    public override IEnumerator Load()
    {
        yield return OpenScreen<UIChallengeLagrangeGame>();
        _ui = (UIChallengeLagrangeGame)UIGame!;
        yield return base.Load();
    }

    public override IEnumerator Ready()
    {
        var setting = M.Data.ChallengeLagrangeSetting;
        BattleCount = Math.Max(0, setting.BattleCount - Record.BattleIndex);
        _monsterAttackPeriod = new(setting.MonsterAttackPeriodMin, setting.MonsterAttackPeriodMax);
        _dropPerfectIndex = _random.NextInt(BattleCount - 1);
        Field.SetBoardSize(_fieldSize, true);
        (UseWeaponStandardPower, WeaponStandardPower) = (true, PlayerStrength().Atk);
        for (var slot = 0; slot < M.LagrangePointDeckSize; slot++) LoadWeapon(slot, Record.Deck._SafeGet(slot));
        yield return base.Ready();
    }

    public override void SetStrength(LargeNumber hp, LargeNumber atk)
    {
        base.SetStrength(hp, atk);
        WeaponStandardPower = atk;
    }

    public override void StartGame()
    {
        base.StartGame();
        IsDisplayDamage = true;
    }

    public override void OnBeHitEntity(GameEntity entity, in GameAttackInfo attackInfo, LargeNumber dmg)
    {
        base.OnBeHitEntity(entity, attackInfo, dmg);
        if (attackInfo.WeaponData.Id is > 0 and var weapon) _deals[weapon] = _deals.GetValueOrDefault(weapon) + dmg;
    }

    public override void OnInvalidateEntity(GameEntity entity)
    {
        base.OnInvalidateEntity(entity);
        if (!IsActive || !_liveMonsters.Remove(entity.SequenceId) || !_monsterStats.Remove(entity.SequenceId, out var stat)) return; // A closed run counts none.
        stat.IsUsing = false;
        DropLoot(stat, entity.Position, BattleCount == _dropPerfectIndex);
        OnFieldClear.SafeInvoke();
    }

    protected override void OnProcess()
    {
        var delta = GameTime.DeltaTime;
        RunClock();
        if (BattleCount > 0 && _liveMonsters.Count == 0)
        {
            if (_creationDelay > 0f) _creationDelay -= delta;
            if (_creationDelay <= 0f) CreateWave();
        }
        foreach (var (id, monster) in _liveMonsters)
        {
            if (!monster.IsLive) continue;
            var stat = _monsterStats[id];
            stat.Hp = monster.Hp;
            stat.AttackTimer -= delta;
            if (stat.AttackTimer > 0f) continue;
            stat.AttackTimer = _monsterAttackPeriod.Rand(Rand);
            FireMonsterBullet(monster, stat);
        }
        CheckEnd(isCleared: BattleCount < 1 && _liveMonsters.Count == 0);
    }

    protected override (LargeNumber Hp, LargeNumber Atk) PlayerStrength()
    {
        UserData.Data.GetDivineBeastTotalBattleStatus(_upgradeStatus, out var hp, out var atk);
        return (hp, atk);
    }

    protected override void OpenStage(int stage) => Record.SetUnlockedStage(Math.Max(Record.UnlockedStage, stage));

    protected override void Keep(ElementInfo info) => Record.AddReward(info);

    protected override void Drop(ElementInfo info, Vector2 position) => Effector.DropDimensionalGear(info, position, LootScale);

    protected override void ShowResult(ResultType result)
    {
        var (stage, rewards) = (Stage, Record.Rewards.ToList());
        UserData.Data.AddRewards(rewards, out _);
        Record.SetSeed(0);
        Record.SetTime(0);
        Record.SetBattleIndex(0);
        Record.ClearRewards();
        ShowResult<UIChallengeLagrangeGameResult>(ui => ui.Set(stage, result, rewards), isGain: result == ResultType.Cleared);
    }

    /// <summary>One boss, or four groups around the middle.</summary>
    private void CreateWave()
    {
        BattleCount--;
        _creationDelay = M.Data.ChallengeLagrangeSetting.CreationDelay;
        var (center, cell) = (Field.Rect.Center, Field.Rect.Size / 9f);
        if (Table.Boss.Chance > _random.NextInt(99)) CreateMonster(MonsterUnitType.Boss, center);
        else
        {
            foreach (var side in (ReadOnlySpan<Vector2>)[new(2f), new(-2f), new(2f, -2f), new(-2f, 2f)])
            {
                var middle = center + cell * side;
                if (Table.Elite.Chance > _random.NextInt(99)) CreateMonster(MonsterUnitType.Elite, middle);
                else CreateNormalMonsters(middle, cell);
            }
        }
        Record.SetBattleIndex(Record.BattleIndex + 1);
        OnFieldCreate.SafeInvoke();
    }

    private void CreateNormalMonsters(Vector2 middle, Vector2 cell)
    {
        foreach (var side in (ReadOnlySpan<Vector2>)[default, new(1f), new(-1f), new(1f, -1f), new(-1f, 1f)])
            CreateMonster(MonsterUnitType.Normal, middle + cell * side);
    }

    private void CreateMonster(MonsterUnitType type, Vector2 position)
    {
        var monster = CreateEntity<GameBrickMonster, GameBrickMonster.Property>("brick_monster_spaceship_" + type.ToString().ToLowerInvariant(), position,
            (made, property) => Config(property, (MonsterUnitType)made.UnitType)) ?? throw new InvalidOperationException($"There is no monster of the kind {type}.");
        monster.Transform.LocalScale = new(_monsterScale);
        var stat = _battleStatPool.Next;
        (stat.IsUsing, stat.UnitType) = (true, type);
        (stat.Hp, stat.HpMax, stat.Atk) = (monster.HpMax, monster.HpMax, monster.Atk);
        stat.AttackTimer = new MinMaxFloat(0f, _monsterAttackPeriod.Min).Rand(Rand);
        SetDrop(stat, type);
        _liveMonsters[monster.SequenceId] = monster;
        _monsterStats[monster.SequenceId] = stat;
    }

    private void FireMonsterBullet(GameBrickMonster monster, BattleStat stat)
    {
        var target = _ui!.GetTargetPosition(Rand);
        var attack = new GameAttackInfo(BlockTeam, GameTargetFilter.Default, monster.GetFirePosition(0), 0) { Atk = stat.Atk };
        if (CreateBullet("bt_brick_monster_spaceship_" + stat.UnitType.ToString().ToLowerInvariant(), attack, target, 0f, null) is { } bullet)
            bullet.OnBulletBreak += OnMonsterBulletBreak;
    }

    private void OnMonsterBulletBreak(GameBullet bullet)
    {
        HurtPlayer(bullet.AttackInfo.Atk);
        OnPlayerHit.SafeInvoke(bullet.AttackInfo.Atk);
    }
}

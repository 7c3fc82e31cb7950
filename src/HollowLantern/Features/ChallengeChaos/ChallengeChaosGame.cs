using System.Collections;
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>The temple of chaos: three beasts against one monster after the other, blow for blow.</summary>
public sealed class ChallengeChaosGame : DuelGame
{
    private const int BoardSize = 4;

    [Field] private float _monsterScale = 1f;

    private float _creationDelay;

    /// <summary>So many monsters are left, this one among them, when something is sure to drop.</summary>
    private int _dropPerfectIndex;

    public event Action<LargeNumber>? OnPlayerAttack, OnMonsterAttack;
    public event Action? OnMonsterCreate, OnMonsterDie;

    public override MasterGameModeType GameMode => MasterGameModeType.Challenge_Chaos;

    public override int PlayTime => M.Data.ChallengeChaosSetting.LimitTime;

    /// <summary>That of the monster on the field, or of the last one.</summary>
    public BattleStat MonsterStat { get; } = new();
    public MonsterUnitType MonsterType { get; private set; }

    /// <summary>None between two of them.</summary>
    public GameBrickMonster? Monster { get; private set; }

    /// <summary>Those still to be beaten, the one on the field among them.</summary>
    public int MonsterCount { get; private set; }

    protected override int SavedTime
    {
        get => Record.Time;
        set => Record.SetTime(value);
    }

    private protected override ChallengeStageTable Table => ChallengeStageTable.Chaos;
    protected override int Seed => Record.Seed;
    protected override MasterElementType LootType => MasterElementType.Artifact;
    protected override float LootScale => 1f;
    protected override IEnumerable<ElementInfo> Found => Record.Artifacts.Select(InfoOf).Concat(Record.ExtraItems);

    private static UserData.ChallengeChaosData Record => UserData.Data.ChallengeChaos;

    public override void Init(GameManager gameManager)
    {
        base.Init(gameManager);
        Effector.OnDropArtifact += fx => Land(fx.ElementId.ToElementInfo(LargeNumber.Zero, LargeNumber.One));
    }

    public override IEnumerator Load()
    {
        yield return OpenScreen<UIChallengeChaosGame>();
        yield return base.Load();
    }

    public override IEnumerator Ready()
    {
        var setting = M.Data.ChallengeChaosSetting;
        (PlayerStat.AttackPeriod, PlayerStat.AttackTimer) = (setting.PlayerAttackPeriod, 0f);
        MonsterCount = Math.Max(0, setting.MonsterCount - Record.MonsterIndex);
        _dropPerfectIndex = _random.NextInt(1, MonsterCount);
        Field.SetBoardSize(BoardSize, true);
        yield return base.Ready();
    }

    public override void OnInvalidateEntity(GameEntity entity)
    {
        base.OnInvalidateEntity(entity);
        if (entity != Monster || !IsActive) return; // A closed run counts none.
        var count = MonsterCount--;
        Monster = null;
        OnMonsterDie.SafeInvoke();
        Record.SetMonsterIndex(Record.MonsterIndex + 1);
        _creationDelay = M.Data.ChallengeChaosSetting.CreationDelay;
        DropLoot(MonsterStat, entity.Position, count == _dropPerfectIndex);
    }

    protected override void OnProcess()
    {
        var delta = GameTime.DeltaTime;
        RunClock();
        PlayerStat.AttackTimer -= delta;
        if (MonsterCount > 0 && Monster is null)
        {
            if (_creationDelay > 0f) _creationDelay -= delta;
            if (_creationDelay <= 0f) CreateMonster();
        }
        if (Monster is { } monster)
        {
            if (monster.IsLive)
            {
                MonsterStat.AttackTimer -= delta;
                if (MonsterStat.AttackTimer <= 0f) StrikePlayer(monster);
                if (PlayerStat.AttackTimer <= 0f) StrikeMonster(monster);
            }
            MonsterStat.Hp = monster.Hp;
        }
        CheckEnd(isCleared: MonsterCount < 1);
    }

    protected override (LargeNumber Hp, LargeNumber Atk) PlayerStrength()
    {
        var (hp, atk) = (LargeNumber.Zero, LargeNumber.Zero);
        foreach (var id in Deck.DivineBeasts.Places)
        {
            if (!Deck.DivineBeasts.IsCandidate(id)) continue;
            var strength = Deck.DivineBeasts.StrengthOf(id, _upgradeStatus);
            (hp, atk) = (hp + strength.Hp, atk + strength.Atk);
        }
        return (hp, atk);
    }

    protected override void OpenStage(int stage) => Record.SetUnlockedStage(Math.Max(Record.UnlockedStage, stage));

    protected override void Keep(ElementInfo info)
    {
        if (info.Type == LootType) Record.AddArtifact(new(info.Id, info.Grade));
        else Record.AddExtraItem(info);
    }

    protected override void Drop(ElementInfo info, Vector2 position) => Effector.DropArtifact(info.ToElementId(), position, LootScale);

    protected override void ShowResult(ResultType result)
    {
        var (stage, artifacts, extraItems) = (Stage, Record.Artifacts.ToList(), Record.ExtraItems.ToList());
        foreach (var id in artifacts) UserData.Data.GetGameDataInternal(MasterGameModeType.Main)!.AddArtifact(id, 1);
        UserData.Data.AddRewards(extraItems, out _);
        Record.SetSeed(0);
        Record.SetTime(0);
        Record.SetMonsterIndex(0);
        Record.ClearAllItems();
        ShowResult<UIChallengeChaosGameResult>(ui => ui.Set(stage, result, artifacts, extraItems), isGain: result == ResultType.Cleared);
    }

    internal static ElementInfo InfoOf(ExtendedGradeItemId id) => new() { GameMode = MasterGameModeType.Main, Type = MasterElementType.Artifact, Id = id.ItemId, Grade = id.Grade, FreeCount = 1 };

    private void CreateMonster()
    {
        MonsterType = DrawUnitType();
        Monster = CreateEntity<GameBrickMonster, GameBrickMonster.Property>("brick_monster_" + MonsterType.ToString().ToLowerInvariant(), Vector2.Zero, OnConfig);
        if (Monster is null) throw new InvalidOperationException($"There is no monster of the kind {MonsterType}.");
        Monster.Transform.LocalScale = new(_monsterScale);
        OnMonsterCreate.SafeInvoke();
    }

    private void OnConfig(GameBrickMonster monster, GameBrickMonster.Property property)
    {
        Config(property, MonsterType);
        (MonsterStat.Hp, MonsterStat.HpMax, MonsterStat.Atk) = (property.HpMax, property.HpMax, property.Atk);
        (MonsterStat.AttackPeriod, MonsterStat.AttackTimer) = (M.Data.ChallengeChaosSetting.MonsterAttackPeriod, 0f);
        SetDrop(MonsterStat, MonsterType);
    }

    private void StrikePlayer(GameBrickMonster monster)
    {
        MonsterStat.AttackTimer = MonsterStat.AttackPeriod;
        HurtPlayer(MonsterStat.Atk);
        monster.PlayAnimation("attack");
        OnMonsterAttack.SafeInvoke(MonsterStat.Atk);
    }

    private void StrikeMonster(GameBrickMonster monster)
    {
        PlayerStat.AttackTimer = PlayerStat.AttackPeriod;
        monster.ModifyHp(-PlayerStat.Atk);
        monster.ShowBlow();
        Effector.Emit("fx_paw", monster.Position, 1f);
        MonsterStat.Hp = monster.Hp;
        OnPlayerAttack.SafeInvoke(PlayerStat.Atk);
    }
}

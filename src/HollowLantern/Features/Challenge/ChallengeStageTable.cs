using static MasterData.MasterExtendedGradeType;

namespace HollowLantern;

/// <summary>The stages of a challenge that is won stage by stage: how strong their monsters are, and what they drop.</summary>
public abstract class ChallengeStageTable
{
    public static readonly ChallengeStageTable Chaos = new ChaosTable(), Lagrange = new LagrangeTable();

    public abstract int SelectedStage { get; }
    public abstract int UnlockedStage { get; }
    public abstract MasterUpgradeType Drop { get; }

    /// <summary>The monsters that are more than normal ones.</summary>
    public abstract MonsterRank Elite { get; }
    public abstract MonsterRank Boss { get; }

    public abstract bool IsStage(MasterBlockBattle row);
    public abstract int StageOf(MasterBlockBattle row);
    public abstract (LargeNumber Min, LargeNumber Max) HpOf(MasterBlockBattle row);
    public abstract (LargeNumber Min, LargeNumber Max) AtkOf(MasterBlockBattle row);
    public abstract (double Map, double RuinShard) FindsOf(MasterBlockBattle row);

    /// <summary>How often each grade drops, beside the others.</summary>
    public abstract (MasterExtendedGradeType Grade, double Weight)[] GradesOf(MasterBlockBattle row);

    /// <summary>There is none to choose beyond it, also when it was won.</summary>
    public int LastStage => M.Data.BlockBattleList.Where(IsStage).Max(StageOf);

    /// <summary>A stage with its monsters; the last one for all beyond it.</summary>
    public (int Stage, MasterBlockBattle Monsters) Find(int stage)
    {
        stage = Math.Clamp(stage, 1, LastStage);
        return (stage, M.Data.BlockBattleList.First(row => IsStage(row) && StageOf(row) == stage));
    }

    public MonsterRank RankOf(DuelGame.MonsterUnitType type) => type switch
    {
        DuelGame.MonsterUnitType.Boss => Boss,
        DuelGame.MonsterUnitType.Elite => Elite,
        _ => new(100, 1, 1, 1),
    };

    /// <param name="Chance">In percent.</param>
    /// <param name="Hp">This and what follows: how many times as much as a normal one.</param>
    public readonly record struct MonsterRank(double Chance, double Hp, double Atk, double Drop);

    private sealed class ChaosTable : ChallengeStageTable
    {
        public override int SelectedStage => UserData.Data.ChallengeChaos.SelectedStage;
        public override int UnlockedStage => UserData.Data.ChallengeChaos.UnlockedStage;
        public override MasterUpgradeType Drop => MasterUpgradeType.ArtifactDrop;
        public override MonsterRank Elite => M.Data.ChallengeChaosSetting is var set ? new(set.EliteMonsterChance, set.EliteMonsterHp, set.EliteMonsterAtk, set.EliteMonsterDrop) : default;
        public override MonsterRank Boss => M.Data.ChallengeChaosSetting is var set ? new(set.BossMonsterChance, set.BossMonsterHp, set.BossMonsterAtk, set.BossMonsterDrop) : default;

        public override bool IsStage(MasterBlockBattle row) => true;
        public override int StageOf(MasterBlockBattle row) => row.Field;
        public override (LargeNumber, LargeNumber) HpOf(MasterBlockBattle row) => (row.GetChaosHpMin(), row.GetChaosHpMax());
        public override (LargeNumber, LargeNumber) AtkOf(MasterBlockBattle row) => (row.GetChaosAtkMin(), row.GetChaosAtkMax());
        public override (double, double) FindsOf(MasterBlockBattle row) => (row.DropMap, row.DropRuinShard);

        public override (MasterExtendedGradeType, double)[] GradesOf(MasterBlockBattle row) =>
        [
            (None, row.DropArtifactNone), (Common, row.DropArtifactCommon), (Superior, row.DropArtifactSuperior), (Rare, row.DropArtifactRare),
            (Heroic, row.DropArtifactHeroic), (HeroicPlus, row.DropArtifactHeroicPlus), (Epic, row.DropArtifactEpic),
            (EpicPlus, row.DropArtifactEpicPlus), (Legendary, row.DropArtifactLegend),
        ];
    }

    private sealed class LagrangeTable : ChallengeStageTable
    {
        public override int SelectedStage => UserData.Data.ChallengeLagrange.SelectedStage;
        public override int UnlockedStage => UserData.Data.ChallengeLagrange.UnlockedStage;
        public override MasterUpgradeType Drop => MasterUpgradeType.LagrangeDrop;
        public override MonsterRank Elite => M.Data.ChallengeLagrangeSetting is var set ? new(set.EliteMonsterChance, set.EliteMonsterHp, set.EliteMonsterAtk, set.EliteMonsterDrop) : default;
        public override MonsterRank Boss => M.Data.ChallengeLagrangeSetting is var set ? new(set.BossMonsterChance, set.BossMonsterHp, set.BossMonsterAtk, set.BossMonsterDrop) : default;

        public override bool IsStage(MasterBlockBattle row) => row.Field >= M.LagrangePointStageFieldRange.Min && row.Field <= M.LagrangePointStageFieldRange.Max;
        public override int StageOf(MasterBlockBattle row) => row.GetLagrangePointStage();
        public override (LargeNumber, LargeNumber) HpOf(MasterBlockBattle row) => (row.GetLagrangeHpMin(), row.GetLagrangeHpMax());
        public override (LargeNumber, LargeNumber) AtkOf(MasterBlockBattle row) => (row.GetLagrangeAtkMin(), row.GetLagrangeAtkMax());
        public override (double, double) FindsOf(MasterBlockBattle row) => (row.LagrangeDropMap, row.LagrangeDropRuinShard);

        public override (MasterExtendedGradeType, double)[] GradesOf(MasterBlockBattle row) =>
        [
            (None, row.DropDGearNone), (Rare, row.DropDGearRare), (Heroic, row.DropDGearHeroic), (HeroicPlus, row.DropDGearHeroicPlus),
            (Epic, row.DropDGearEpic), (EpicPlus, row.DropDGearEpicPlus), (Legendary, row.DropDGearLegend),
        ];
    }
}

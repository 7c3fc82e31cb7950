using MasterData;
using static MasterData.MasterExtendedGradeType;

namespace HollowLantern;

/// <summary>The stages of a challenge that is won stage by stage: how strong their monsters are, and what they drop.</summary>
internal abstract class ChallengeStageTable
{
    public static readonly ChallengeStageTable Chaos = new ChaosTable(), Lagrange = new LagrangeTable();

    public abstract int SelectedStage { get; }
    public abstract int UnlockedStage { get; }
    public abstract MasterUpgradeType Drop { get; }
    public abstract (double Elite, double Boss) DropFactors { get; }

    public abstract bool IsStage(MasterBlockBattle row);
    public abstract int StageOf(MasterBlockBattle row);
    public abstract (LargeNumber Min, LargeNumber Max) HpOf(MasterBlockBattle row);
    public abstract (LargeNumber Min, LargeNumber Max) AtkOf(MasterBlockBattle row);
    public abstract (double Map, double RuinShard) FindsOf(MasterBlockBattle row);

    /// <summary>How often each grade drops, beside the others.</summary>
    public abstract (MasterExtendedGradeType Grade, double Weight)[] GradesOf(MasterBlockBattle row);

    private sealed class ChaosTable : ChallengeStageTable
    {
        public override int SelectedStage => UserData.Data.ChallengeChaos.SelectedStage;
        public override int UnlockedStage => UserData.Data.ChallengeChaos.UnlockedStage;
        public override MasterUpgradeType Drop => MasterUpgradeType.ArtifactDrop;
        public override (double, double) DropFactors => (M.Data.ChallengeChaosSetting.EliteMonsterDrop, M.Data.ChallengeChaosSetting.BossMonsterDrop);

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
        public override (double, double) DropFactors => (M.Data.ChallengeLagrangeSetting.EliteMonsterDrop, M.Data.ChallengeLagrangeSetting.BossMonsterDrop);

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

using static HollowLantern.UpgradeStatus.ContentType;

namespace HollowLantern;

public sealed partial class UpgradeStatus
{
    /// <summary>
    /// Sums up anew. The order of the sources is part of the result: what is added after a factor isn't multiplied by it,
    /// and some sources read what others have given. A mode without a game state leaves everything as it was.
    /// </summary>
    public void Refresh()
    {
        if (UserData.Data.GetGameData(GameMode) is not { } game) return;
        Clear();
        Seed();

        AddDimensionTechs(game);
        AddDimensionMilestones(game);
        AddAshUpgrades(game);
        AddPrismPass();
        AddCommonUpgrades();
        AddEpicUpgrades();
        AddEpicWeaponUpgrades();
        AddMemberships();

        if (ContentTypes.HasFlag(DivineBeast)) AddDivineBeasts(game);
        if (ContentTypes.HasFlag(ChallengeWall)) AddChallengeWall();
        if (ContentTypes.HasFlag(ChallengeDive)) AddChallengeDive();

        AddRank(game);
        AddRankSpecialBonuses(game);
        AddResearches(game);
        AddCards(game);
        AddPrestigeBonus(game);
        AddSoulAltar(game);
        AddSoulUpgrades(game);

        AddSciencePointUpgrades(game);
        AddInnovations(game);
        AddDevilOrders(game);
        AddWarAILearning(game);
        AddGoldenPowers(game);

        AddTruthTree(game);
        AddMeditations(game);
        AddTruthPath(game);
        AddTruthUpgrades(game);

        AddMysticCubes(game);
        AddEternityCubes(game);
        AddTachyonUpgrade(game);
        AddExplorations(game);

        AddOracle(game);
        AddNexus(game);
        AddDimensionalSystems(game);
        AddRagnarok(game);
        AddScienceRank(game);

        if (ContentTypes.HasFlag(ModeContent)) AddModeContents(game);
        if (TemporaryTypes.HasFlag(TemporaryType.GameEvent)) AddBuffEvents();
        if (TemporaryTypes.HasFlag(TemporaryType.Booster)) AddBoosters();
        if (TemporaryTypes.HasFlag(TemporaryType.Item)) AddItems();
        if (TemporaryTypes.HasFlag(TemporaryType.SurpriseBuff)) AddSurpriseBuffs(game);
        AddBuffBoxes();
        AddDiveTimeLimit();

        _special3WeaponCount = game.Special3WeaponCount;
    }

    private void Clear()
    {
        _upgrades.Clear();
        _weaponDmgBonus.Clear();
        _weaponEnhanceCostDown.Clear();
        _blockGoldBonus.Clear();
        _blockHpBonus.Clear();
        _divineBeastHpBonus.Clear();
        _divineBeastBattleStatBonus.Clear();
        _targetEnhances.Clear();
    }
}

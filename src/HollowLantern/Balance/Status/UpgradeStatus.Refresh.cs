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

        if (Has(ContentType.DivineBeast)) AddDivineBeasts(game);
        if (Has(ContentType.ChallengeWall)) AddChallengeWall();
        if (Has(ContentType.ChallengeDive)) AddChallengeDive();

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

        if (Has(ContentType.ModeContent)) AddModeContents(game);
        if (Has(TemporaryType.GameEvent)) AddBuffEvents();
        if (Has(TemporaryType.Booster)) AddBoosters();
        if (Has(TemporaryType.Item)) AddItems();
        if (Has(TemporaryType.SurpriseBuff)) AddSurpriseBuffs(game);
        AddBuffBoxes();
        AddDiveTimeLimit();

        _special3WeaponCount = game.Special3WeaponCount;
    }

    // Enum.HasFlag would leave garbage until the method is optimized.
    private bool Has(ContentType type) => (ContentTypes & type) != 0;
    private bool Has(TemporaryType type) => (TemporaryTypes & type) != 0;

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
        NextEnd = default;
    }

    /// <summary>When the next bonus that goes by the clock runs out, so that somebody reckons anew; invalid without one.</summary>
    public Timestamp NextEnd { get; private set; }

    private void EndAt(Timestamp end)
    {
        if (!NextEnd.IsValid || end < NextEnd) NextEnd = end;
    }
}

using static MasterData.MasterStandardGradeType;

namespace HollowLantern;

public static partial class Test
{
    [Command("forgets the bricks that were hit")] public static object ResetBlockData() => Mode(data => data.ResetBlockData());

    [Command("takes all weapons away but the first ones")]
    public static object Weapon0() => Mode(data =>
    {
        foreach (var weapon in BoughtWeapons)
        {
            data.SetWeaponLevel(weapon.Id, 0);
            data.UnequipWeapon(weapon.Id);
        }
        data.SetUnlockedWeaponIndex(-1);
        for (var slot = 0; slot < data.WeaponSlots.Count; slot++) GameManager.Instance.Game?.LoadWeapon(slot, 0); // They would go on firing.
    });

    [Command("gives all weapons")] public static object Weapon1() => SetWeapons(1);
    [Command("gives all weapons, a hundred times enhanced")] public static object Weapon100() => SetWeapons(101);

    [Command("begins anew with every divine beast")] public static void ResetDivineBeast() => Beasts(id => Data.ResetDivineBeast(id));
    [Command("raises every divine beast by a level")] public static void LevelUpDivineBeast() => Beasts(id => Data.LevelUpDivineBeast(id));

    [Command("raises every divine beast to its limit and beyond")]
    public static void ExDivineBeast() => Beasts(id =>
    {
        for (var i = 0; i < M.DivineBeastLevelMax; i++) Data.LevelUpDivineBeast(id);
        Data.ModifyExStar(1);
        Data.ExceedDivineBeast(id);
    });

    [Command("the next level's copies of every common card")] public static object Card_Common() => AddCards(Common);
    [Command("the next level's copies of every superior card")] public static object Card_Superior() => AddCards(Superior);
    [Command("the next level's copies of every rare card")] public static object Card_Rare() => AddCards(Rare);
    [Command("the next level's copies of every heroic card")] public static object Card_Heroic() => AddCards(Heroic);
    [Command("the next level's copies of every epic card")] public static object Card_Epic() => AddCards(Epic);
    [Command("the next level's copies of every legendary card")] public static object Card_Legendary() => AddCards(Legendary);

    [Command("raises every card of a grade to the last level")]
    public static object CardMaxLevel(MasterStandardGradeType grade) =>
        Cards(grade, (data, card) => data.SetCardData(new() { Id = card.Id, Level = M.CardLevelMax }));

    [Command("the next level's molds of every card of a grade")]
    public static object CardMold(MasterStandardGradeType grade) => Cards(grade, (data, card) =>
    {
        C.TryGetMysticCardCost(data.GetCardData(card.Id).Level, out var cost);
        data.AddCard(card.Id, cost.Mold);
    });

    [Command("counts for missions, such as BreakBlock 1000", Screen = typeof(UIMission))]
    public static void Mission(MasterMissionType type, long count)
    {
        if (type.IsLargeNumberType()) Data.Mission.Progress(type, new LargeNumber(count));
        else Data.Mission.Progress(type, count);
    }

    [Command("gives a membership or a pass, such as ms_mission or rank_pass_epic", Screen = typeof(UIPass))]
    public static void Membership(string id)
    {
        Data.AddRewards([new() { Type = MasterElementType.Membership, Tag = id, FreeCount = 1 }], out _);
        Data.Mission.Refresh();
    }

    [Command("every item, in a grade", Screen = typeof(UIItem))]
    public static void Item(MasterStandardGradeType grade)
    {
        foreach (var item in M.Data.ItemList) Data.ModifyItem(new StandardGradeItemId(item.Id, grade), 1);
    }

    [Command("three of every artifact, in a grade")]
    public static object Artifact(MasterExtendedGradeType grade) => Mode(data =>
    {
        foreach (var artifact in M.Data.ArtifactList) data.AddArtifact(new(artifact.Id, grade), 3);
    });

    [Command("three of every dimensional gear, in a grade")]
    public static object DimensionalGear(MasterExtendedGradeType grade) => Mode(data =>
    {
        foreach (var gear in M.Data.DimensionalGearList) data.AddDimensionalGear(new(gear.Id, grade), 3);
    });

    [Command("opens all zones of the areas that are open")]
    public static void UnlockAllExplorationZones() => Zones(id => MainData.UnlockAllExplorationZones(id));

    [Command("finishes all zones of the areas that are open")]
    public static void CompleteAllExplorationZones() => Zones(id => MainData.CompleteAllExplorationZones(id));

    [Command("fills the charges of all civilisations")]
    public static void ChargeExplorationCivilUpgrade()
    {
        foreach (var area in OpenAreas) MainData.ChargeExplorationCivilLevelUpgrade(area);
    }

    [Command("sets the science rank")] public static void ScienceRank(int rank) => MainData.SetScienceRank(rank);
    [Command("sets the quantum rank")] public static void QuantumRank(int rank) => MainData.SetQuantumRank(rank);
    [Command("sets the dimension")] public static void DimensionRank(int rank) => MainData.SetDimensionRank(rank);
    [Command("raises every revelation by a level")] public static void LevelUpAllRevelationUpgrades() => MainData.LevelUpAllRevelationUpgrades();

    [Command("sets the level of enlightenment")] public static object EnlightenLevel(int level) => MainData.SetEnlightenLevel(level);
    [Command("raises enlightenment by a level")] public static object EnlightenLevelUp() => EnlightenLevel(MainData.EnlightenLevel + 1);
    [Command("fills the trainings of enlightenment")] public static object FinishEnlightenTraining() => MainData.FinishEnlightenTraining();
    [Command("sets the level of ascension")] public static object AscensionLevel(int level) => MainData.SetAscensionLevel(level);
    [Command("raises ascension by a level")] public static object AscensionLevelUp() => AscensionLevel(MainData.AscensionLevel + 1);
    [Command("fills the trainings of ascension")] public static object FinishAscensionTraining() => MainData.FinishAscensionTraining();
    [Command("throws away the boards that wait")] public static object ClearTruthPathGridList() => MainData.ClearTruthPathGridList();
    [Command("puts away the board that is walked on")] public static object ClearTruthPathPlayData() => MainData.ClearTruthPathPlayData();

    private static int[] OpenAreas => M.Data.ExplorationList.Select(row => row.Id).Where(id => MainData.GetExplorationDimensionData(id).IsUnlocked).ToArray();

    private static void Zones(Action<ExplorationAreaId> act)
    {
        foreach (var area in OpenAreas)
        {
            for (var dimension = 0; dimension < M.Data.ExplorationSetting.DimensionCount; dimension++) act(new(area, dimension));
        }
    }

    private static UserData.GameData MainData => (UserData.GameData)Data.MainGame;
    private static IEnumerable<MasterWeapon> BoughtWeapons => M.Data.WeaponList.Where(weapon => !weapon.IsDefault);

    private static object SetWeapons(int level) => Mode(data =>
    {
        foreach (var weapon in BoughtWeapons) data.SetWeaponLevel(weapon.Id, level);
    });

    private static void Beasts(Action<int> act)
    {
        foreach (var beast in M.Data.DivineBeastList) act(beast.Id);
    }

    private static object Cards(MasterStandardGradeType grade, Action<UserData.GameData, MasterCard> act) => Mode(data =>
    {
        foreach (var card in M.Data.CardList.Where(card => card.Grade == grade)) act(data, card);
    });

    private static object AddCards(MasterStandardGradeType grade) =>
        Cards(grade, (data, card) => data.AddCard(card.Id, C.GetCardLevelUpCount(card.IsUltimate, grade, data.GetCardData(card.Id).Level)));
}

/*
 * Checks the extensions that read elements, flags, prices and stats out of master rows. Row.Of
 * turns a plain object with a few set fields into a row, so each test names only the columns it
 * needs. Missing rows are passed as default and must give default or zero.
 */
using HollowLantern.Tests.Balance;
using static MasterData.MasterElementType;
using static MasterData.MasterGameModeType;

namespace HollowLantern.Tests.Data.Elements;

public class RowElementTests
{
    [Fact]
    public void Rows_name_their_elements()
    {
        var card = Row.Of(new CardRow { Id = 6001, Mode = MasterGameModeType.Main, Grade = MasterStandardGradeType.Epic });
        Assert.Equal(new ElementId { GameMode = MasterGameModeType.Main, Type = Card, Id = 6001, Grade = MasterExtendedGradeType.Epic }, card.ToElementId());
        // The mold takes the mode from the argument, not from its row.
        Assert.Equal(new ElementId { GameMode = NewWorld_Fire, Type = CardMold, Id = 6001, Grade = MasterExtendedGradeType.Epic }, card.ToMoldItemElementId(NewWorld_Fire));
        Assert.Equal(default, default(MasterCard).ToElementId());
        // Without a row the given grade is dropped too, so no half-filled id comes out.
        Assert.Equal(default, default(MasterItem).ToElementId(MasterExtendedGradeType.Epic));

        var cube = Row.Of(new EternityCubeRow { Artifact5 = 15005, Grade5 = MasterExtendedGradeType.EpicPlus });
        // The index starts at 0 while the columns start at 1, so 4 reads Artifact5 and Grade5, and
        // 5 is out of range.
        Assert.Equal(new ElementId { Type = Artifact, Id = 15005, Grade = MasterExtendedGradeType.EpicPlus }, cube.GetElementId(4));
        Assert.Equal(default, cube.GetElementId(5));

        var recipe = Row.Of(new ForgeRecipeRow { ItemGameMode = MasterGameModeType.Main, ItemType = Gacha, ItemTag = "start", ItemCount = 3 });
        // The row's count becomes the free amount.
        Assert.Equal(new ElementInfo { GameMode = MasterGameModeType.Main, Type = Gacha, Tag = "start", FreeCount = 3 }, recipe.GetElementInfo());
    }

    [Fact]
    public void Flags_stand_where_their_grades_and_days_do()
    {
        // Grades and flags are separate enums, so they are matched by name. A grade added up to
        // Eternal needs a flag of the same name.
        foreach (var grade in Enum.GetValues<MasterExtendedGradeType>().Where(grade => grade <= MasterExtendedGradeType.Eternal))
            Assert.Equal($"{grade}", $"{grade.ToFlag()}");
        foreach (var grade in Enum.GetValues<MasterStandardGradeType>().Where(grade => grade <= MasterStandardGradeType.Eternal))
            Assert.Equal($"{grade}", $"{grade.ToFlag()}");
        foreach (var day in Enum.GetValues<MasterDayType>())
            Assert.Equal($"{day}", $"{day.ToFlag()}");
        // Grades beyond Eternal are not covered by the loops; Golden has no flag and gives None.
        Assert.Equal(ExtendedGradeTypeFlag.None, MasterExtendedGradeType.Golden.ToFlag());
    }

    [Fact]
    public void Shops_sell_in_their_stores()
    {
        Assert.True(Row.Of(new ShopRow { StoreList = [(int)StoreType.AppleAppStore, (int)StoreType.GooglePlayStore] }).IsSaleStore());
        // A list that holds only None sells nowhere.
        Assert.False(Row.Of(new ShopRow { StoreList = [(int)StoreType.None] }).IsSaleStore());
    }

    [Fact]
    public void Beasts_are_caught_for_whole_prices()
    {
        var beast = Row.Of(new DivineBeastRow { Rune = 1, SpellBook = 3 });
        var level = Row.Of(new DivineBeastLevelRow { Rune = 2.5, SpellBook = 2.5 });
        // Halves round to the even number: 1 * 2.5 = 2.5 gives 2, and 3 * 2.5 = 7.5 gives 8.
        // Rounding up or cutting off would each break one of them. Without a level row the price
        // is 0.
        Assert.Equal((2, 8, 0), (beast.RunePrice(level), beast.SpellBookPrice(level), beast.RunePrice(default)));
    }

    [Fact]
    public void Monsters_vary_around_their_stats()
    {
        var row = Row.Of(new BlockBattleRow { Field = 7, BattleHp = 200, BattleAtk = 10, LagrangeBattleHp = 2000, LagrangeBattleAtk = 100 });
        // Health varies by 10% both ways, 200 to 180 and 220. Attack goes from 80% to 125%, 10 to
        // 8 and 12.5. The Lagrange stats use the same factors.
        Assert.Equal<LargeNumber>([180, 220, 8, 12.5, 1800, 2200, 80, 125],
        [
            row.GetChaosHpMin(), row.GetChaosHpMax(), row.GetChaosAtkMin(), row.GetChaosAtkMax(),
            row.GetLagrangeHpMin(), row.GetLagrangeHpMax(), row.GetLagrangeAtkMin(), row.GetLagrangeAtkMax(),
        ]);
        // The stage is one below the field, 7 - 1 = 6.
        Assert.Equal(6, row.GetLagrangePointStage());
    }
}

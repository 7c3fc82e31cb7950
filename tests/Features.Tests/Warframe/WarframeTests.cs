using Engine;
using HollowLantern.Features.Tests.DimensionGate;
using MasterData;
using QuenAsset;
using static HollowLantern.Features.Tests.GameRun;
using static MasterData.MasterExtendedGradeType;

namespace HollowLantern.Features.Tests.Warframe;

/// <summary>Dimensional gears by the player's own hand: into a system, and apart.</summary>
public class WarframeTests : IClassFixture<GameRun>
{
    private const int Robot = 21006, Kite = 21010;

    private readonly GameRun _run;

    public WarframeTests(GameRun run)
    {
        _run = run;
        Shelf.Open(run, ContentsType.DimensionGear);
    }

    private static UserData.GameData Data => (UserData.GameData)GameRun.Game.GameData;

    private SceneObject Page(string tab, string name) => Shelf.Page(_run, "warframe", "Warframe", tab, name);

    private void Tap(SceneObject page, string id)
    {
        _run.Tap(Part(page, id));
        _run.Run(0.3);
    }

    private void TapCopy(SceneObject page, int id, int index)
    {
        List<ElementScrollComponent> cells = [];
        page.GetAllBelow(cells);
        _run.Tap(Part(cells.First(cell => cell.Data.Info.Id == id && cell.Data.Info.Index == index).Object, "element"));
        _run.Run(0.2);
    }

    [Fact]
    public void Gears_drive_their_system_and_are_safe_in_it()
    {
        Data.AddDimensionalGear(new(Robot, Epic), 3);
        Data.SetPrismCrystal(1000);
        var damage = GameRun.Game.UpgradeStatus.Get(MasterUpgradeType.DefaultWeaponDmg, LargeNumber.One);
        var page = Page("system", "GearSystems");
        Tap(page, "h6");
        Assert.True(Data.GetPlace(ItemKind.DimensionalGear, Robot, 4).IsUnlocked); // The one in the middle is free.
        Assert.Equal(1000, Data.PrismCrystal);
        var wheel = Part(Part(page, "place5"), "wheel");
        Assert.False(wheel.IsActive);
        TapCopy(page, Robot, 1);
        Tap(page, "fill");
        Assert.True(wheel.IsActive);
        Assert.True(Part(page, "robot").IsActive);
        Assert.True(GameRun.Game.UpgradeStatus.Get(MasterUpgradeType.DefaultWeaponDmg, LargeNumber.One) > damage);

        Tap(page, "place1");
        Tap(page, "unlockCost");
        Assert.Equal(1000 - Expression.DimensionalSystemSlotUnlockPrice(1), Data.PrismCrystal);
        TapCopy(page, Robot, 1); // It works already.
        Assert.False(Part(page, "fill").IsActive);
        _run.Shoot("gear-system");

        page = Page("gear", "GearRoom");
        Tap(page, "mergeTab");
        TapCopy(page, Robot, 1);
        TapCopy(page, Robot, 0);
        TapCopy(page, Robot, 2);
        Tap(page, "mergeKey");
        Assert.Equal(3, Data.GetItemCount(ItemKind.DimensionalGear, new ExtendedGradeItemId(Robot, Epic)));
        Assert.Empty(_run.Errors);
    }

    /// <summary>Precious ones want a yes that is held.</summary>
    [Fact]
    public void Gears_come_apart_after_a_held_yes()
    {
        Data.AddDimensionalGear(new(Kite, Legendary), 1);
        var page = Page("gear", "GearRoom");
        Tap(page, "dissolveTab");
        TapCopy(page, Kite, 0);
        Tap(page, "dissolveKey");
        _run.Run(0.6);
        UIManager.Instance.GetOpenedUI<UICommon>(out var question);
        var hold = Part(question!, "hold");
        _run.Down(hold.Path);
        _run.Run(2);
        Assert.Equal(1, Data.GetItemCount(ItemKind.DimensionalGear, new ExtendedGradeItemId(Kite, Legendary)));
        _run.Run(1.5);
        _run.Up(Shelf.Menu);
        Assert.Equal(0, Data.GetItemCount(ItemKind.DimensionalGear, new ExtendedGradeItemId(Kite, Legendary)));
        _run.RunUntil(static () => UIManager.Instance.GetOpenedUI<UIReward>(out _), limit: 4);
        _run.Run(1.5);
        _run.Press(Key.Escape);
        _run.Run(1);
        Assert.Equal(M.Data.DimensionalGearSetting.DsLegend, UserData.Data.DShard);
        Assert.Empty(_run.Errors);
    }
}

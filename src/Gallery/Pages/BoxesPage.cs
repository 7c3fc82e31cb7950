/*
 * Shows surprise boxes in fixed states next to piggy banks that fill while one watches. OnCreate
 * puts a box into each prepared place and starts Fill, which waits for the shop and then saves
 * points into the player's data without end.
 */
using System.Collections;
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>Piggy banks from empty to full and again, and surprise boxes as they wait and as their bonus runs.</summary>
public sealed class BoxesPage : PlaygroundPage
{
    /// <summary>Mission points that come each second.</summary>
    private const int Points = 100;

    /// <summary>
    /// Paired by position with the children of _boxes: two boxes that wait, then four whose bonus
    /// runs with 60 seconds left. Zip stops at the shorter side, so a further box needs a further
    /// place.
    /// </summary>
    private static readonly UserData.SurpriseBoxData[] Boxes =
    [
        new() { BoxType = MasterSurpriseBoxType.Reward }, new() { BoxType = MasterSurpriseBoxType.Buff, type = (int)MasterUpgradeType.Gold },
        Running(MasterUpgradeType.Gold), Running(MasterUpgradeType.Power), Running(MasterUpgradeType.AllWeaponDmg), Running(MasterUpgradeType.AutoTap),
    ];

    [Field] private RectTransform _banks = null!, _boxes = null!;

    public static void Build(SceneObject root) => root.Open("Gallery/Boxes");

    private static UserData.SurpriseBoxData Running(MasterUpgradeType type) =>
        new() { BoxType = MasterSurpriseBoxType.Buff, type = (int)type, IsActive = true, RemainTimeSeconds = 60 };

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (place, box) in _boxes.Object.Children.Zip(Boxes))
        {
            var view = Scene.Instantiate(App.Resources.Load<Template>("UI/Main/SurpriseBox")!, place).Get<SurpriseView>()!;
            view.Set(box);
            view.IsValid = true;
        }
        this.StartSafeCoroutine(Fill());
    }

    private IEnumerator Fill()
    {
        while (!MonetizationManager.Instance.IsInitialized) yield return null;
        Scene.Instantiate(App.Resources.Load<Template>("UI/Shop/PiggyBanks")!, _banks.Object);
        var shop = UserData.Data.Shop;
        while (true)
        {
            shop.AddPiggyBankSaving(Points);
            // The wait stands between saving and testing, so a full bank stays in sight for a
            // second before its products are removed and the saving starts anew.
            yield return new WaitForSeconds(1);
            if (shop.GetCustomProduct(M.ShopId_PiggyBank, 1).Elements![0].TotalCount >= M.Data.PiggyBankSetting.SafeGetSavingMax(0)) shop.RemoveCustomProducts(M.ShopId_PiggyBank);
        }
    }
}

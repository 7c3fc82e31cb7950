/*
 * Gives the player's main-game data a stock to play with and runs a game on it while the page is
 * open. Opening adds artifacts and gears in three grades plus crystals and stones, then swaps a
 * new MainGame into the shared GameManager. Closing puts the earlier game back.
 */
using Engine;
using HollowLantern;
using MasterData;
using static HollowLantern.UpgradeStatus;

namespace Gallery.Pages;

/// <summary>One inventory, two uses: artifacts and their boxes, gears and their systems. All of it can be merged, taken apart and put in.</summary>
public sealed class InventoriesPage : PlaygroundPage
{
    private const int Copies = 4;

    private Game? _running;

    public static void Build(SceneObject root) => root.Open("Gallery/Inventories");

    protected override void OnCreate()
    {
        base.OnCreate();
        var data = (UserData.GameData)UserData.Data.MainGame;
        foreach (var grade in (ReadOnlySpan<MasterExtendedGradeType>)[MasterExtendedGradeType.Common, MasterExtendedGradeType.Rare, MasterExtendedGradeType.Legendary])
        {
            // Each row is added once per grade, so one artifact row yields 3 * 4 = 12 copies.
            foreach (var row in M.Data.ArtifactList) data.AddArtifact(new(row.Id, grade), Copies);
            foreach (var row in M.Data.DimensionalGearList) data.AddDimensionalGear(new(row.Id, grade), Copies);
        }
        data.ModifyPrismCrystal(1_000_000);
        data.ModifyPrismStone(1_000_000);
        UserData.Data.SetGameMode(data.GameMode);
        // Kept before the swap, so that OnDestroy can hand the same game back to the GameManager.
        _running = GameManager.Instance.Game;
        GameManager.Instance.Game = new MainGame().On(data, Status(TemporaryType.All), Status(TemporaryType.None));

        UpgradeStatus Status(TemporaryType temporary) => new(data.GameMode, ContentType.All, temporary, isInfoIncluded: false);
    }

    protected override void OnDestroy()
    {
        GameManager.Instance.Game = _running;
        base.OnDestroy();
    }
}

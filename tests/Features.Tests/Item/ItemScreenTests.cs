using Engine;
using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Items;

/// <summary>The shelf of items, and what is seen of them on the stage.</summary>
public class ItemScreenTests(GameRun run) : IClassFixture<GameRun>
{
    private static UserData Data => UserData.Data;

    [Fact]
    public void Each_item_is_used_once_and_those_at_work_are_seen_run_out_and_can_be_used_again()
    {
        Test.Contents_UnlockAll();
        Test.Weapon1();
        Test.Item(MasterStandardGradeType.Rare);
        Test.Item(MasterStandardGradeType.Legendary);
        var screen = run.Open<UIItem>();
        foreach (var row in M.Data.ItemList)
        {
            run.Run(0.3);
            screen.Panel.OnSelectItem(ViewOf(screen, row.Id));
            run.Run(0.1);
            var isLasting = row.Type is not (MasterUpgradeType.FastMining or MasterUpgradeType.FastSciencePoint or MasterUpgradeType.FastEther);
            run.Tap(GameRun.Part(screen, "use").Path);
            run.Run(0.2);
            Assert.Equal(0, Data.GetItemData(new(row.Id, MasterStandardGradeType.Legendary)).Count);
            Assert.Equal(isLasting, Data.ActiveItems.ContainsKey(row.Id));
            if (isLasting) continue;
            run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIReward>(out _), limit: 3);
            run.Run(1.5);
            while (UIManager.Instance.GetOpenedUI<UIReward>(out _))
            {
                run.Press(Key.Escape);
                run.Run(0.5);
            }
        }

        // One of them has two effects to choose from.
        GameRun.Game.ActivateNexus();
        screen.Panel.OnSelectItem(ViewOf(screen, 8008));
        run.Run(0.1);
        var told = GameRun.Part(screen, "textDesc").Get<Text>()!.Content;
        foreach (var isOther in (bool[])[true, false])
        {
            run.Tap(GameRun.Part(screen, "other"));
            run.Run(0.15);
            run.Tap(GameRun.Part(screen, "other")); // A double click is one click.
            run.Run(0.5);
            Assert.Equal(isOther, GameRun.Part(screen, "textDesc").Get<Text>()!.Content != told);
        }

        // Of the same kind another grade stands by until the time is over.
        var tonic = M.Data.ItemList[1].Id;
        screen.Panel.OnSelectItem(ViewOf(screen, tonic));
        run.Run(0.1);
        Assert.True(GameRun.Part(screen, "working").IsActive);
        Data.RefreshItems(100_000);
        run.Run(0.2);
        Assert.Empty(Data.ActiveItems);
        Assert.False(ViewOf(screen, tonic).IsDimmed);
        run.Tap(GameRun.Part(screen, "use").Path);
        Assert.True(Data.ActiveItems.ContainsKey(tonic));
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void The_times_of_items_at_work_keep_apart()
    {
        Test.Contents_UnlockAll();
        Test.Item(MasterStandardGradeType.Legendary);
        foreach (var row in M.Data.ItemList) Data.UseItem(new(row.Id, MasterStandardGradeType.Legendary), 0, addTime: true, out _);
        run.Run(0.2);
        var icons = new List<ItemIcon>();
        GameRun.Part(UIManager.Instance.GetOpenedUI<UILobby>()!, "work").GetAllBelow(icons, includeInactive: false);
        var times = icons.ConvertAll(icon => GameRun.Part(icon.Object, "textTime").Rect!.GetWorldRect());
        Assert.Equal(6, times.Count);
        Assert.DoesNotContain(times.Index(), time => times.Skip(time.Index + 1).Any(other => other.Overlaps(time.Item)));
        Data.RefreshItems(100_000);
    }

    /// <summary>The best one of its kind.</summary>
    private static ElementView ViewOf(UIItem screen, int id) =>
        GameRun.Part(screen, "things").Children.Select(child => child.Get<ElementView>()).First(view => view is { Object.IsActive: true } && view.Info.Id == id)!;
}

using System.Numerics;
using Engine;
using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Battle;

/// <summary>Late boards are full of gold bricks and break in a second. What they pay must not cover them.</summary>
public sealed class PayTests(GameRun run) : IClassFixture<GameRun>
{
    private const int GoldBrick = 2101, Seconds = 10, Bricks = 40;

    /// <summary>Much more than the few that bricks hold by chance.</summary>
    private const int Rune = 1000;

    [Theory]
    [InlineData(UserConfig.SpecSettingType.Normal, 16, 20, 6)]
    [InlineData(UserConfig.SpecSettingType.Low, 8, 10, 3)]
    [InlineData(UserConfig.SpecSettingType.Minimum, 1, 0, 0)]
    public void However_many_bricks_pay_only_so_much_is_in_the_air_and_nothing_is_lost(UserConfig.SpecSettingType sparkle, int flying, int gold, int runes)
    {
        UserConfig.Save(UserConfig.Load() with { SpecSetting = sparkle });
        MainManager.Instance.Invoke_OnSpecSettingChanged();
        var game = GameRun.Game;
        game.Field.OnConfigBlock += static (block, property) => property.IsImmortal = block.BlockId != GoldBrick;
        game.SetField(15);
        run.RunUntil(() => !game.Field.IsCreating && Dropping("") == 0, limit: 10);
        var (before, runesBefore, paid) = (game.GameData.Gold, UserData.Data.Rune, LargeNumber.Zero);
        var worth = game.GetBoardGold(M.Data.GetBlock(GoldBrick)!.BoardGold, game.Field.ForEachBlockIds());

        var most = (Flying: 0, Gold: 0, Runes: 0);
        for (var frame = 0; frame < Seconds * 60; frame++)
        {
            for (var i = 0; frame % 30 == 0 && i < Bricks; i++)
            {
                var place = new Vector2(i % 8 - 4, i / 8);
                game.CreateBlock(GoldBrick, place, game.Field.OnConfig)!.DebugDie();
                game.Effector.DropGold(place, 3);
                game.Effector.DropRune(place, Rune);
                paid += worth + 3;
            }
            run.Step();
            most = (Math.Max(most.Flying, Flying()), Math.Max(most.Gold, Dropping("fx_drop_gold")), Math.Max(most.Runes, Dropping("fx_drop_rune")));
        }
        Assert.Equal((flying, gold, runes), most);

        run.RunUntil(() => Flying() + Dropping("") == 0, limit: 5);
        Assert.Equal(1.0, ((game.GameData.Gold - before) / paid).ToDouble(), 9);
        Assert.Equal(Seconds * 2 * Bricks, (UserData.Data.Rune - runesBefore) / Rune);
        Assert.Equal(0, UIManager.Instance.GetAnimatingValue(new ElementId { GameMode = game.GameMode, Type = MasterElementType.Gold }));

        int Dropping(string kind) => game.Effector.Object.Children.Count(drop => drop.Get<GameDropFx>() is { IsUsing: true } && drop.Name.StartsWith(kind, StringComparison.Ordinal));
    }

    private static int Flying() => Below(UIManager.Instance.Object).Count(static part => part.Get<UIElementProjectile>() is { IsUsing: true });

    private static IEnumerable<SceneObject> Below(SceneObject top) => top.Children.SelectMany(Below).Append(top);
}

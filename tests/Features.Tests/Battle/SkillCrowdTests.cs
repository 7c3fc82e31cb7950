using MasterData;

namespace HollowLantern.Features.Tests.Battle;

/// <summary>All skills as they are sold, on the widest board.</summary>
public sealed class SkillCrowdTests(GameRun run) : IClassFixture<GameRun>
{
    private const int Shots = 2, Starless = 1, Starred = 101, PerSecondOfCooldown = 15;

    /// <summary>Five skills at the greatest haste, each shot twice, fire about a hundred times as often as one does at first.</summary>
    [Fact]
    public void No_shot_keeps_more_in_the_air_than_the_stage_can_show()
    {
        var game = GameRun.Game;
        game.Field.OnConfigBlock += static (_, property) => property.IsImmortal = true;
        game.SetField(15);
        run.RunUntil(() => !game.Field.IsCreating, limit: 10);

        var crowds = new List<string>();
        foreach (var weapon in M.Data.FindAllWeapon(static row => row.UseSkill))
            foreach (var level in (int[])[Starless, Starred])
                if (Crowd(weapon, level) is var crowd && crowd > PerSecondOfCooldown * weapon.Cooldown)
                    crowds.Add($"{weapon.Name} at {level}: {crowd:0} bullets times seconds, and {PerSecondOfCooldown * weapon.Cooldown} are allowed");
        Assert.Empty(crowds);

        double Crowd(MasterWeapon weapon, int level)
        {
            for (var i = 0; i < Shots; i++)
                game.CreateSkill(new() { Id = weapon.Id, Level = level }, "sk_" + weapon.Name, Game.PlayerTeam, null, null, 0f);
            var seconds = 0.0;
            do
            {
                run.Step();
                seconds += game.Bullets.Count * (double)game.GameTime.DeltaTime;
            } while (game.Bullets.Count + game.Skills.Count > 0);
            return seconds / Shots;
        }
    }
}

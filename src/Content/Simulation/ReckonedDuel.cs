using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>The temple of chaos without a stage: the same chance, the same monsters, blow for blow.</summary>
public static class ReckonedDuel
{
    /// <summary>Seconds in which a monster steps onto the stage, and in which it goes.</summary>
    private const double Entrance = 0.25, Exit = 0.25;

    /// <returns>The seconds that a win takes; none if it is lost.</returns>
    public static double? Fight(int stage, LargeNumber hp, LargeNumber atk, int seed)
    {
        var (set, table, chance) = (M.Data.ChallengeChaosSetting, ChallengeStageTable.Chaos, new DuelRandom(seed));
        var (_, monsters) = table.Find(stage);
        var ((hpMin, hpMax), (atkMin, atkMax)) = (table.HpOf(monsters), table.AtkOf(monsters));
        chance.NextInt(1, set.MonsterCount);
        var (time, ready) = (0.0, 0.0);
        for (var left = set.MonsterCount; left > 0; left--)
        {
            var roll = chance.NextInt(99);
            var rank = table.RankOf(table.Boss.Chance > roll ? DuelGame.MonsterUnitType.Boss : table.Boss.Chance + table.Elite.Chance > roll ? DuelGame.MonsterUnitType.Elite : DuelGame.MonsterUnitType.Normal);
            var health = (hpMin + (hpMax - hpMin) * chance.NextDouble()) * rank.Hp;
            var strength = (atkMin + (atkMax - atkMin) * chance.NextDouble()) * rank.Atk;
            time += Entrance;
            // Both strike at once, and then each in its own time.
            for (double strike = time, blow = Math.Max(time, ready); ;)
            {
                if (strike <= blow)
                {
                    hp -= strength;
                    strike += set.MonsterAttackPeriod;
                    continue;
                }
                time = blow;
                health -= atk;
                ready = blow += set.PlayerAttackPeriod;
                if (health <= LargeNumber.Zero) break;
                if (hp <= LargeNumber.Zero || time > set.LimitTime) return null;
            }
            time += Exit + set.CreationDelay;
            chance.NextDouble(); // Its loot.
        }
        return hp > LargeNumber.Zero && time <= set.LimitTime ? time : null;
    }
}

using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>Things that come in copies of many grades, as battles leave them behind: found, merged, and put into the places of their holders.</summary>
internal sealed class Hoard(ItemKind kind, ChallengeStageTable battles, int monsters)
{
    private readonly Random _random = new(1);

    /// <summary>What a won battle leaves behind, monster by monster.</summary>
    public IEnumerable<MasterExtendedGradeType> Fight(int stage, UpgradeStatus status)
    {
        var grades = battles.GradesOf(battles.Find(stage).Monsters).Select(static grade => new DecWeightValue<MasterExtendedGradeType> { Value = grade.Grade, Weight = (decimal)grade.Weight }).ToList();
        for (var i = 0; i < monsters; i++)
        {
            var type = _random.NextDouble() * 100 is var roll && roll < battles.Boss.Chance ? DuelGame.MonsterUnitType.Boss
                : roll < battles.Boss.Chance + battles.Elite.Chance ? DuelGame.MonsterUnitType.Elite : DuelGame.MonsterUnitType.Normal;
            var drops = battles.RankOf(type).Drop * (1.0 + status.Get(battles.Drop, 0.0) * 0.01);
            for (; drops > 0.0; drops--)
                if (_random.NextDouble() < drops && DecWeightUtility.SelectElement(grades, _random).Value is var grade and not MasterExtendedGradeType.None) yield return grade;
        }
    }

    public T Any<T>(IReadOnlyList<T> items) => items[_random.Next(items.Count)];

    /// <summary>The best copies of an item, for the places of its holder.</summary>
    public IEnumerable<ElementId> Best(int item, IEnumerable<(ExtendedGradeItemId Id, int Count)> stacks) => stacks
        .Where(stack => stack.Count > 0 && stack.Id.ItemId == item).OrderByDescending(static stack => stack.Id.Grade)
        .SelectMany(stack => Enumerable.Range(0, stack.Count).Select(index => new ElementId { Type = kind.Element, Id = stack.Id.ItemId, Grade = stack.Id.Grade, Index = index }))
        .Take(kind.PlaceCount);
}

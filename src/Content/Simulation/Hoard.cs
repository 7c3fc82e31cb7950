using HollowLantern;
using MasterData;
using QuenAsset;
using static HollowLantern.ResultCode;
using static MasterData.MasterExtendedGradeType;

namespace Content.Simulation;

/// <summary>Things that come in copies of many grades, as battles leave them behind: found, merged, taken apart, and put into the places of their holders.</summary>
internal sealed class Hoard(ItemKind kind, ChallengeStageTable battles, int monsters, CrystalPurse purse)
{
    /// <summary>What is so many grades below all that runs in a full holder is worth more in parts.</summary>
    private const int Outgrown = 2;

    private readonly Random _random = new(1);
    private readonly List<ItemStack> _stacks = [];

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
                if (_random.NextDouble() < drops && DecWeightUtility.SelectElement(grades, _random).Value is var grade and not None) yield return grade;
        }
    }

    /// <summary>There are copies enough for a merge, and prism stones are all that is missing.</summary>
    public static bool IsWaitingForStones(UserData.IReadOnlyGameData data)
    {
        List<ItemStack> stacks = [];
        foreach (var kind in (ItemKind[])[ItemKind.Artifact, ItemKind.DimensionalGear])
        {
            data.GetItems(kind, stacks);
            if (stacks.Exists(stack => stack.Count >= kind.MergeSourceCount(stack.Id.Grade) && kind.MergeCost(stack.Id.Grade) is var cost
                && cost.PrismStone > data.PrismStone && cost.MysticToken <= data.MysticToken)) return true;
        }
        return false;
    }

    public T Any<T>(IReadOnlyList<T> items) => items[_random.Next(items.Count)];

    /// <summary>Everything can be merged and given away now.</summary>
    public void Empty(UserData.GameData data)
    {
        foreach (var id in kind.Ids())
            for (var place = 0; place < kind.PlaceCount; place++) data.ClearPlace(kind, id, place);
    }

    /// <summary>Merges all that he can pay for, opens places, takes apart what none needs any more, and lets the best run.</summary>
    /// <param name="kept">This grade and all better ones are still needed as they are.</param>
    /// <returns>The grades that came of it.</returns>
    public IReadOnlyCollection<MasterExtendedGradeType> Tend(UserData.GameData data, MasterExtendedGradeType kept = Eternal)
    {
        var free = Enum.GetValues<MasterExtendedGradeType>().Where(grade => grade > None && grade < kept && kind.MergeCost(grade).PrismCrystal == 0)
            .Aggregate(default(ExtendedGradeTypeFlag), static (flags, grade) => flags | grade.ToFlag());
        data.AutoMerge(kind, free, out var gains);
        var merged = gains.Select(static gain => gain.Grade).ToHashSet();
        while (Wishes(data, kept).OrderBy(static wish => wish.Price).FirstOrDefault() is var wish && purse.IsNext(this, wish.Take is null ? null : wish.Price)
            && purse.Book($"{kind.Words} {(wish.Grade == None ? "places" : "merges")}", wish.Take!) == Success)
            if (wish.Grade != None) merged.Add(wish.Grade);
        foreach (var id in kind.Ids())
        {
            var copies = Copies(data, id).ToList();
            var open = data.CountUnlockedPlaces(kind, id);
            var outgrown = copies.Skip(open).Where(copy => copy.Grade + Outgrown <= copies[open - 1].Grade).ToArray();
            if (open > 0 && outgrown.Length > 0) purse.Book($"{kind.Words} taken apart", () => data.Dissolve(kind, outgrown, out _));
            foreach (var (place, copy) in copies.Take(open).Index()) data.FillPlace(kind, copy, place);
        }
        return merged;
    }

    /// <summary>What he would pay prism crystals for.</summary>
    private IEnumerable<(int Price, MasterExtendedGradeType Grade, Func<ResultCode> Take)> Wishes(UserData.GameData data, MasterExtendedGradeType kept)
    {
        data.GetItems(kind, _stacks);
        foreach (var (id, count) in _stacks)
        {
            var (price, sources) = (kind.MergeCost(id.Grade).PrismCrystal, kind.MergeSourceCount(id.Grade));
            if (id.Grade < kept && price > 0 && count >= sources)
                yield return (price, id.Grade + 1, () => data.Merge(kind, [.. Enumerable.Range(0, sources).Select(index => kind.Copy(id, index))], out _));
        }
        foreach (var copies in _stacks.GroupBy(static stack => stack.Id.ItemId))
        {
            var open = data.CountUnlockedPlaces(kind, copies.Key);
            if (open < kind.PlaceCount && copies.Sum(static stack => stack.Count) > open) yield return (kind.PlacePrice(open), None, () => data.UnlockPlace(kind, copies.Key, open));
        }
    }

    /// <summary>The best first.</summary>
    private IEnumerable<ElementId> Copies(UserData.GameData data, int item)
    {
        data.GetItems(kind, _stacks);
        return _stacks.Where(stack => stack.Id.ItemId == item).OrderByDescending(static stack => stack.Id.Grade)
            .SelectMany(stack => Enumerable.Range(0, stack.Count).Select(index => kind.Copy(stack.Id, index)));
    }
}

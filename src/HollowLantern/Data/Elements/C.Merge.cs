using System.Runtime.InteropServices;

namespace HollowLantern;

/// <summary>Everyday questions about the game's data. For the main thread only: it keeps what it found out.</summary>
public static partial class C
{
    /// <summary>Adds the line's amounts to the first entry that it stacks with, or appends it.</summary>
    public static List<ElementInfo> Merge(List<ElementInfo>? list, ElementInfo line)
    {
        list ??= [];
        foreach (ref var entry in CollectionsMarshal.AsSpan(list))
        {
            if (!entry.CanMerge(line)) continue;
            entry.PaidCount += line.PaidCount;
            entry.FreeCount += line.FreeCount;
            return list;
        }
        list.Add(line);
        return list;
    }

    public static List<ElementInfo> Merge(List<ElementInfo>? list, IEnumerable<ElementInfo>? lines)
    {
        list ??= [];
        foreach (var line in lines ?? []) Merge(list, line);
        return list;
    }

    /// <summary>Appends everything to the target without stacking it. The target shares lists with what was added.</summary>
    public static RewardResultInfo Merge(RewardResultInfo? target, RewardResultInfo? added)
    {
        target ??= new();
        if (added is null) return target;
        Append(ref target.Rewards, added.Rewards);
        Append(ref target.BoxRewards, added.BoxRewards);
        Append(ref target.GachaRewards, added.GachaRewards);
        Append(ref target.GachaSelections, added.GachaSelections);
        return target;
    }

    private static void Append<T>(ref List<T>? target, List<T>? added)
    {
        if (added is { Count: > 0 }) (target ??= []).AddRange(added);
    }

    private static void Append<TKey, T>(ref Dictionary<TKey, List<T>>? target, Dictionary<TKey, List<T>>? added) where TKey : notnull
    {
        if (added is not { Count: > 0 }) return;
        target ??= [];
        foreach (var (key, results) in added)
        {
            if (!target.TryAdd(key, results)) target[key].AddRange(results);
        }
    }
}

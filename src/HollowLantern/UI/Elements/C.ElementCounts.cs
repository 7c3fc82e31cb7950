using System.Runtime.InteropServices;

namespace HollowLantern;

public static partial class C
{
    /// <summary>Adds the row's count to every entry of the same line, amounts included, or appends the row.</summary>
    public static List<ElementCountView.ViewData> MergeElementCount(List<ElementCountView.ViewData>? list, ElementCountView.ViewData row)
    {
        list ??= [];
        var isFound = false;
        foreach (ref var entry in CollectionsMarshal.AsSpan(list))
        {
            if (entry.Info != row.Info) continue;
            entry.Count += row.Count;
            isFound = true;
        }
        if (!isFound) list.Add(row);
        return list;
    }

    public static List<ElementCountView.ViewData> MergeElementCount(List<ElementCountView.ViewData>? list, IEnumerable<ElementCountView.ViewData>? rows)
    {
        list ??= [];
        foreach (var row in rows ?? []) MergeElementCount(list, row);
        return list;
    }
}

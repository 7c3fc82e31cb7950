using Engine;

namespace HollowLantern;

/// <summary>A row of a rack. The first and the last one of a grade have the rack's rounded edges.</summary>
public sealed class CardViewRow : CellRow<CardView>
{
    /// <summary>Reaches beyond the row where the rack goes on, so that its edge is cut off.</summary>
    private const float Beyond = 32f;

    [Field] private RectTransform? _ground;

    /// <summary>Tells of the row that begins at an index whether it is the first and whether it is the last one of its rack.</summary>
    internal Func<int, (bool IsFirst, bool IsLast)>? FindEdges { get; set; }

    /// <summary>Takes the new cards that came into sight.</summary>
    internal HashSet<int>? Seen { get; set; }

    public override void OnAfterSetData(int itemCount)
    {
        foreach (var view in Views)
            if (view.IsNew && Seen?.Add(view.Data.Info.Id) == true) UserData.Data.SetNumberState(view.Data.Info.Id, 1);
        if (!_ground.Exists() || FindEdges is null) return;
        var (isFirst, isLast) = FindEdges(Index);
        _ground.OffsetMin = new(0f, isLast ? 0f : -Beyond);
        _ground.OffsetMax = new(0f, isFirst ? 0f : Beyond);
    }
}

using System.Diagnostics.CodeAnalysis;

namespace HollowLantern;

/// <summary>A shop of a game mode, or with mode None one that all share.</summary>
public sealed class ShopData(MasterShop row, IEnumerable<PlacementData> placements)
{
    public MasterGameModeType GameMode { get; } = row.GameMode;
    public string ShopId { get; } = row.ShopId ?? "";

    /// <summary>The stages of each place, from the first.</summary>
    public IReadOnlyDictionary<int, IReadOnlyList<PlacementData>> Placements { get; } =
        placements.GroupBy(place => place.PlacementId).ToDictionary(place => place.Key, IReadOnlyList<PlacementData> (place) => [.. place]);

    public bool TryGetPlacements(int placementId, [NotNullWhen(true)] out IReadOnlyList<PlacementData>? list) => Placements.TryGetValue(placementId, out list);

    public bool TryGetPlacement(int placementId, int stage, [NotNullWhen(true)] out PlacementData? placement)
    {
        placement = TryGetPlacements(placementId, out var list) && stage >= 0 && stage < list.Count ? list[stage] : null;
        return placement is not null;
    }
}

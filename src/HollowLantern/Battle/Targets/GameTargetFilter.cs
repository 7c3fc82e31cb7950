namespace HollowLantern;

/// <summary>Which entities an attack or a search may touch.</summary>
public struct GameTargetFilter(GameTeamMask teamMask)
{
    public GameTeamMask TeamMask = teamMask;
    public GameEntityType EntityType = GameEntityType.All;

    /// <summary>Sequence ids of entities to leave out. It belongs to whoever made the filter, and may change.</summary>
    public HashSet<int>? IgnoredSet;

    public static GameTargetFilter Default => new(GameTeamMask.Empty);

    public readonly bool Filtering(GameEntity entity) => TeamMask.Contain(entity.Team) && FilteringWithoutTeam(entity);

    /// <summary>For who has looked at the teams already.</summary>
    public readonly bool FilteringWithoutTeam(GameEntity entity) =>
        (entity.EntityType & ~EntityType) == 0 && entity.CanBeTarget && IgnoredSet?.Contains(entity.SequenceId) != true;
}

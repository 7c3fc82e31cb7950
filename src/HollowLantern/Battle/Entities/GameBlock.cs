namespace HollowLantern;

/// <summary>A brick.</summary>
public class GameBlock : GameEntity<GameEntity.Property>
{
    public override GameEntityType EntityType => GameEntityType.Block;
    public MasterBlock? Master { get; protected set; }
}

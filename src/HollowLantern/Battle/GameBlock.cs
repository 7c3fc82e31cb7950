/*
 * Gives an entity master data that only it or subclasses set.
 */
namespace HollowLantern;

/// <summary>A brick.</summary>
public class GameBlock : GameEntity
{
    public MasterBlock? Master { get; protected set; }
}

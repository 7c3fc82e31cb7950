namespace Engine;

/// <summary>Marks the key that leads out of a place. Who wants out of two goes on with the next such key sooner than with any other.</summary>
public sealed class WayBack : Component;

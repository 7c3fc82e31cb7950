namespace HollowLantern;

/// <summary>The field of the miner. The marker stays where the finger leaves it; a key digs there.</summary>
public sealed class MiniGameMinerField : SelectionField;

namespace HollowLantern;

/// <summary>How one target is chosen among many: each step keeps the best of what the last one left.</summary>
public sealed class GameTargetSearch
{
    public GameTargetSearchType[] Sequences = [];
}

public enum GameTargetSearchType { Random = 0, Center = 1, HighHp = 10, LowHp = 11, Up = 20, Down = 21, Left = 22, Right = 23 }

namespace HollowLantern;

/// <summary>Where something stands beside something else.</summary>
public enum DirectionType { Up = 0, Down = 1, Left = 2, Right = 3 }

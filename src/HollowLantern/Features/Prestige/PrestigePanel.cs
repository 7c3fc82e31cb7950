namespace HollowLantern;

/// <summary>At the foot of the altar: what giving up the run would pay.</summary>
public sealed class PrestigePanel : GameContentsUI;

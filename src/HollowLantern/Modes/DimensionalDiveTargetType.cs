namespace HollowLantern;

/// <summary>What a dive is measured by.</summary>
public enum DimensionalDiveTargetType { Rank, Dmg, Gold, Power, Soul, SciencePoint, DStone }

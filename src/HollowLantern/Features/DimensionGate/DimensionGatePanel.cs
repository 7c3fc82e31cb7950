namespace HollowLantern;

/// <summary>The way to further dimensions, and what is learnt there.</summary>
public sealed class DimensionGatePanel : DimensionPanel;

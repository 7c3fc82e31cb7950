namespace QuenAsset;

/// <summary>A value for each side.</summary>
public record struct LayoutValue<T>(T Left, T Right, T Top, T Bottom);

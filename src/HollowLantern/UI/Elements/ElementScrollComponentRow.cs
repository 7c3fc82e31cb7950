namespace HollowLantern;

/// <summary>A row of a grid of elements.</summary>
public sealed class ElementScrollComponentRow : CellRow<ElementScrollComponent>;

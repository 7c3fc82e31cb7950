namespace HollowLantern;

/// <summary>Candidates side by side.</summary>
public abstract class DeckViewRow : CellRow<DeckView>;

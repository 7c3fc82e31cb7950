namespace Content.Simulation;

public enum StepKind { Purchase, Field, Weapon, Study, Upgrade, Card, Rank, Prestige, Altar }

/// <summary>Something that the player had for the first time.</summary>
/// <param name="Number">Its level or its id.</param>
/// <param name="Time">Seconds since the first start, with all absences.</param>
/// <param name="Played">Seconds with the game open.</param>
public sealed record Step(StepKind Kind, int Number, double Time, double Played);

namespace Engine;

/// <summary>Cuts everything below to this object's rectangle, for the eye and for taps. Nested clips intersect.</summary>
public sealed class RectClip : Component, IDrawn;

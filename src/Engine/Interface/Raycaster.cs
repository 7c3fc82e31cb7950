namespace Engine;

/// <summary>
/// The switch for taps on a canvas: switched off, nothing on the canvas is hit, nor on nested canvases that have no
/// raycaster of their own. A canvas without one takes taps.
/// </summary>
public sealed class Raycaster : Component;

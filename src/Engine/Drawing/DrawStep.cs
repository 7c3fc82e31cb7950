namespace Engine;

internal enum StepKind
{
    /// <summary>Puts a sheet of vertices on the picture.</summary>
    Draw,

    /// <summary>Lays a clear picture over the one so far, as large as what its sheet shows.</summary>
    Open,

    /// <summary>Keeps of the picture below only what lies under this one.</summary>
    CloseMask,

    /// <summary>Mixes the uppermost picture into the one below.</summary>
    Close,

    /// <summary>Softens what lies behind a canvas.</summary>
    Blur,
}

/// <summary>One thing to do for a frame, and the camera that sees it: null for the plain view of a scene without cameras.</summary>
internal readonly record struct DrawStep(StepKind Kind, DrawSheet? Sheet = null, Canvas? Canvas = null, Camera? Camera = null);

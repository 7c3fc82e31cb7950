namespace HollowLantern;

/// <summary>How a bullet moves and when it hits.</summary>
public enum GameBulletType
{
    /// <summary>Stays and hits nothing.</summary>
    None = 0,

    /// <summary>Follows its target and hits it at the end.</summary>
    Guided = 1,

    /// <summary>Flies to a place and hits what is there.</summary>
    Point = 2,

    /// <summary>Flies straight on and hits all in its way.</summary>
    Directive = 3,

    /// <summary>An area where it was aimed.</summary>
    Fixed = 4,

    /// <summary>Goes round a middle.</summary>
    Rotation = 5,

    /// <summary>A beam to its target, which it hits at the end.</summary>
    GuidedLaser = 6,

    /// <summary>A beam whose end moves from one place to another.</summary>
    PointLaser = 7,

    /// <summary>A beam through everything.</summary>
    DirectiveLaser = 8,
}

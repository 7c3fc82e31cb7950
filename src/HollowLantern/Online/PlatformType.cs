namespace HollowLantern;

/// <summary>The kind of device that a build is for.</summary>
public enum PlatformType
{
    None = 0,
    Android = 1,
    iOS = 2,
}

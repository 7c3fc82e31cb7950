namespace HollowLantern;

/// <summary>Where a build is sold. The numbers stand in the rows of the shop.</summary>
public enum StoreType
{
    None = 0,
    GooglePlayStore = 10,
    AppleAppStore = 20,
}

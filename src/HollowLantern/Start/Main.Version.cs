namespace HollowLantern;

/// <summary>Which version of the game runs.</summary>
public partial class Main
{
    public static string VersionString => Version.ToString();

    /// <summary>That of the running application; tools have that of the build.</summary>
    public static Version Version => Surroundings.Scene?.App.Options.Version ?? BuildVersion;

    /// <summary>With the number of the build.</summary>
    public static string FullVersion => $"{VersionString} ({PlatformManager.Instance.VersionCode})";

    private static readonly Version BuildVersion = new(typeof(Main).Assembly.GetName().Version!.ToString(3));
}

using Engine;

namespace HollowLantern;

/// <summary>Small texts that belong to the machine and not to the save. Each change is on the disk at once.</summary>
public static partial class DataUtil
{
    private static Preferences? _preferences;

    /// <summary>What this machine remembers.</summary>
    internal static Preferences Kept => _preferences ?? throw new InvalidOperationException($"Call {nameof(DataUtil)}.{nameof(Use)} first.");

    /// <summary>Takes data folder and preferences from the application. Comes before everything that reads or writes.</summary>
    public static void Use(Application app)
    {
        UseFolder(app.Options.DataFolder);
        _preferences = app.Preferences;
    }

    /// <summary>The application has ended, and its folder may be gone.</summary>
    public static void Leave(Application app)
    {
        if (_preferences == app.Preferences) (_dataPath, _preferences) = (null, null);
    }

    public static bool IsExistPlayerPrefabsData(string key) => Kept.Has(key);
    public static string LoadPlayerPrefabsData(string key, string otherwise = "") => Kept.GetText(key, otherwise);
    public static void SavePlayerPrefabsData(string key, string text) => Kept.Set(key, text);
    public static void DeletePlayerPrefabsData(string key) => Kept.Remove(key);
}

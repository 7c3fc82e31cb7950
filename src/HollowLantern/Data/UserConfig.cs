namespace HollowLantern;

/// <summary>
/// The settings of this machine. They are no part of the save: a new game or another player's save leaves them alone.
/// Who changes one loads them, changes it and saves them all.
/// </summary>
public static class UserConfig
{
    private const string Key = "uc";

    /// <summary>What was read last, so that asking often costs nothing.</summary>
    private static (string Text, Data Data) _read = ("", default);

    /// <summary>After settings were saved while the announced version stayed the one that the player knows.</summary>
    public static event Action? OnVersionChanged;

    public enum FrameSettingType { Low, High, Unlimited }
    public enum SpecSettingType { Normal, Low, Minimum }

    /// <summary>What an older file lacks reads as 0 or false, not as the default.</summary>
    public record struct Data
    {
        /// <summary>The newest announced version that the player has been told of.</summary>
        public string? Version;
        /// <summary>None until it is chosen.</summary>
        public LanguageType Language;
        public bool IsMasterMuted;
        public float MasterVolume;
        public bool IsBgmMuted;
        public float BgmVolume;
        public bool IsSfxMuted;
        public float SfxVolume;
        public bool IsNotificationDisabled;
        public bool IsAutoSaveDisabled;
        public FrameSettingType FrameSetting;
        public bool IsHighResolutionEnabled;
        public SpecSettingType SpecSetting;
        public bool IsSuperLowSpecEnabled;
        /// <summary>Instead of letters for large numbers.</summary>
        public bool UseScientificNotation;
        public bool IsDisplayDamageDisabled;
        public bool ScreenSaverDisabled;

        public static Data Default => new() { MasterVolume = 1f, BgmVolume = 0.4f, SfxVolume = 0.8f, FrameSetting = FrameSettingType.High };

        /// <summary>Where settings that no longer fit would be mended, between loading and saving at the start.</summary>
        public readonly void Check() { }
    }

    public static Data Load() => Load(out _);

    /// <param name="isFirst">There were none, and the defaults were stored.</param>
    public static Data Load(out bool isFirst)
    {
        isFirst = !DataUtil.IsExistPlayerPrefabsData(Key);
        if (isFirst) Store(Data.Default);
        var text = DataUtil.LoadPlayerPrefabsData(Key);
        if (text != _read.Text) _read = (text, Read(text));
        C.UseScientificNotation = _read.Data.UseScientificNotation;
        return _read.Data;
    }

    public static void Save(Data data)
    {
        var version = _read.Data.Version;
        Store(data);
        Load();
        if (string.Equals(data.Version, version, StringComparison.Ordinal)) OnVersionChanged.SafeInvoke();
    }

    private static void Store(Data data) => DataUtil.SavePlayerPrefabsData(Key, J.Encode(data));

    /// <summary>Settings that can't be read are no reason not to start.</summary>
    private static Data Read(string text)
    {
        try
        {
            return J.Decode<Data>(text);
        }
        catch (PayloadException fault)
        {
            L.LogError(LogCategory.Data, $"The settings can't be read, so they begin anew: {fault.Message}");
            return Data.Default;
        }
    }
}

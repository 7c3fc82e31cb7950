using Engine;

namespace HollowLantern;

/// <summary>The things that the whole game stands on.</summary>
public sealed class GlobalResource : DataAsset
{
    [NullError] private string _masterData = null!;
    [Field] private FontSetData? _fontSetDefault;
    [NullError] private CommonData _commonData = null!;
    [Field] private Template? _iosAttContextScreenView;
    [Field] private Material? _matSpriteDefault;
    [Field] private Material? _matGray;
    [Field] private Sprite? _ed_Sprite;

    /// <summary>Loaded when it is first asked for, and again when it was unloaded; nothing while it is missing.</summary>
    public static GlobalResource? Instance => ResourceManager.Instance.Load<GlobalResource>("GlobalResource");

    /// <summary>The bytes of the master data. They are read anew each time, since its store keeps them.</summary>
    public byte[]? MasterData
    {
        get
        {
            var bytes = ResourceManager.Instance.Load<byte[]>(_masterData);
            ResourceManager.Instance.Unload(bytes);
            return bytes;
        }
    }

    public FontSetData? FontSetDefault => _fontSetDefault;
    public CommonData CommonData => _commonData;

    /// <summary>Explains why one system asks about tracking; there is none here that does.</summary>
    public Template? IOSAttContextScreenView => _iosAttContextScreenView;

    public Material? MatSpriteDefault => _matSpriteDefault;
    public Material? MatGray => _matGray;

    /// <summary>Stands in where designers have set no sprite yet.</summary>
    public Sprite? Ed_Sprite => _ed_Sprite;
}

using Engine;

namespace HollowLantern;

/// <summary>A picture for each grade.</summary>
public sealed class GradeAsset : DataAsset
{
    public readonly record struct AssetData(MasterExtendedGradeType Grade, Sprite? Sprite);

    [Field] public AssetData[] DataList = [];

    private readonly Dictionary<MasterExtendedGradeType, Sprite?> _sprites = [];

    /// <summary>The first one of that grade, or nothing.</summary>
    public Sprite? Get(MasterExtendedGradeType grade)
    {
        if (!_sprites.TryGetValue(grade, out var sprite)) _sprites[grade] = sprite = Array.Find(DataList, data => data.Grade == grade).Sprite;
        return sprite;
    }
}

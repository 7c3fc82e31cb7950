using Engine;

namespace HollowLantern;

/// <summary>A colour for each grade.</summary>
public sealed class GradeColorAsset : DataAsset
{
    public readonly record struct AssetData(MasterExtendedGradeType Grade, Color Color);

    [Field] public AssetData[] DataList = [];

    /// <summary>Clear black for a grade that isn't listed.</summary>
    public Color Get(MasterExtendedGradeType grade)
    {
        foreach (var data in DataList)
        {
            if (data.Grade == grade) return data.Color;
        }
        return default;
    }
}

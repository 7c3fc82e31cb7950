using Engine;

namespace HollowLantern;

/// <summary>The headings of the card list: one for each mode and grade.</summary>
public sealed class CardCategoryAsset : DataAsset
{
    public readonly record struct AssetData(MasterGameModeType GameMode, MasterStandardGradeType Grade, Sprite? Sprite);

    [Field] public AssetData[] DataList = [];

    /// <summary>An empty entry when there is none.</summary>
    public AssetData Get(MasterGameModeType gameMode, MasterStandardGradeType grade) =>
        Array.Find(DataList, data => data.GameMode == gameMode && data.Grade == grade);
}

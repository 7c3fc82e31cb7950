using static MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>Rows of the master data as elements. No row gives the empty element.</summary>
public static partial class Extensions
{
    public static ElementId ToElementId(this MasterCard card) => card.ToElementId(card.Mode);
    public static ElementId ToElementId(this MasterCard card, MasterGameModeType mode) => CardElement(card, mode, Card);

    /// <summary>The mold from which a mystic card is made.</summary>
    public static ElementId ToMoldItemElementId(this MasterCard card, MasterGameModeType mode) => CardElement(card, mode, CardMold);

    private static ElementId CardElement(MasterCard card, MasterGameModeType mode, MasterElementType type) =>
        card.ByteBuffer is null ? default : new() { GameMode = mode, Type = type, Id = card.Id, Grade = card.Grade.ToExtended() };

    public static ElementId ToElementId(this MasterArtifact artifact, MasterGameModeType mode, MasterExtendedGradeType grade) =>
        artifact.ByteBuffer is null ? default : new() { GameMode = mode, Type = Artifact, Id = artifact.Id, Grade = grade };

    public static ElementId ToElementId(this MasterItem item, MasterExtendedGradeType grade) =>
        item.ByteBuffer is null ? default : new() { Type = ConsumableItem, Id = item.Id, Grade = grade };

    /// <summary>One of the five artifacts that a cube asks for, from 0.</summary>
    public static ElementId GetElementId(this MasterEternityCube cube, int index)
    {
        if (cube.ByteBuffer is null || index is < 0 or > 4) return default;
        var (id, grade) = index switch
        {
            0 => (cube.Artifact1, cube.Grade1),
            1 => (cube.Artifact2, cube.Grade2),
            2 => (cube.Artifact3, cube.Grade3),
            3 => (cube.Artifact4, cube.Grade4),
            _ => (cube.Artifact5, cube.Grade5),
        };
        return new() { Type = Artifact, Id = id, Grade = grade };
    }

    /// <summary>What a recipe makes.</summary>
    public static ElementInfo GetElementInfo(this MasterForgeRecipe recipe) => new()
    {
        GameMode = recipe.ItemGameMode, Type = recipe.ItemType, Id = recipe.ItemId, SubId = recipe.ItemSubId, Grade = recipe.ItemGrade,
        Tag = recipe.ItemTag, FreeCount = recipe.ItemCount,
    };

    /// <summary>What a recipe takes.</summary>
    public static ElementInfo GetElementInfo(this MasterForgeRecipeSource source) => new()
    {
        GameMode = source.ItemGameMode, Type = source.ItemType, Id = source.ItemId, SubId = source.ItemSubId, Grade = source.ItemGrade,
        Tag = source.ItemTag, FreeCount = source.ItemCount,
    };
}

namespace HollowLantern;

/// <summary>Texts whose keys follow from what they name.</summary>
public static partial class Localization
{
    /// <summary>Of anything with a data name.</summary>
    public static string GetNameKey(string? dataName) => "name_" + dataName;
    public static string GetName(string? dataName) => Get(GetNameKey(dataName));

    /// <summary>"Reed Bow +12", once it was enhanced.</summary>
    public static string GetWeaponName(string? dataName, int level) =>
        level < 2 ? GetName(dataName) : RichText.Process($"{GetName(dataName)} <color=enhance>+{level - 1}</color>");
    public static string GetDescKey(string? dataName) => "desc_" + dataName;
    public static string GetDesc(string? dataName) => Get(GetDescKey(dataName));

    public static string GetNameKey(MasterStandardGradeType grade) => "grade_" + grade.ToSnakeCase();
    public static string GetName(MasterStandardGradeType grade) => Get(GetNameKey(grade));
    public static string GetNameKey(MasterExtendedGradeType grade) => "grade_" + grade.ToSnakeCase();
    public static string GetName(MasterExtendedGradeType grade) => Get(GetNameKey(grade));

    public static string GetNameKey(MasterEternityCube cube) => $"name_eternity_cube_{cube.Id}";
    public static string GetName(MasterEternityCube cube) => Get(GetNameKey(cube));

    /// <summary>What a player reads when something failed; codes without words of their own show their number.</summary>
    public static string GetError(ResultCode code)
    {
        // Two failures share a number: it goes by the words of the first.
        var key = "error_" + (code == ResultCode.NotFoundGoldenCube ? nameof(ResultCode.NotFoundGoldenCube) : code.ToString()).ToSnakeCase();
        var text = Get(key);
        return text != key ? text : SafeFormat("error_alert", (int)code);
    }
}

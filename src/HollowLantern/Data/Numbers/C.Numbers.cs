using System.Globalization;
using System.Text;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

/// <summary>Numbers read from the game's texts, and shown to the player.</summary>
public static partial class C
{
    private static readonly Dictionary<string, LargeNumber> _largeNumberCache = [];
    private static readonly Dictionary<string, ContentsType> ContentsTypes =
        Enum.GetValues<ContentsType>().ToDictionary(type => type.ToString(), StringComparer.OrdinalIgnoreCase);

    /// <summary>The player's choice: 1.25e16 in place of 12.5aa.</summary>
    public static bool UseScientificNotation
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            OnNotationChanged?.Invoke();
        }
    }

    /// <summary>Standing amounts must be written anew.</summary>
    public static event Action? OnNotationChanged;

    /// <summary>Reads "1.5e20", "1,500" and the like; what is no number reads as zero.</summary>
    public static LargeNumber ParseLargeNumber(string? text) => LargeNumber.Parse(text);

    /// <summary>The same for texts of the master data, which come again and again.</summary>
    public static LargeNumber ParseLargeNumberWithCache(string? text)
    {
        if (string.IsNullOrEmpty(text)) return LargeNumber.Zero;
        if (!_largeNumberCache.TryGetValue(text, out var number)) _largeNumberCache[text] = number = ParseLargeNumber(text);
        return number;
    }

    // Any written form, the same on every device; 0 when there is no number.
    public static bool TryParseInt(string? text, out int result) => int.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out result);
    public static bool TryParseUInt(string? text, out uint result) => uint.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out result);
    public static bool TryParseLong(string? text, out long result) => long.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out result);
    public static bool TryParseULong(string? text, out ulong result) => ulong.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out result);
    public static bool TryParseFloat(string? text, out float result) => float.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out result);
    public static bool TryParseDouble(string? text, out double result) => double.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out result);
    public static bool TryParseDecimal(string? text, out decimal result) => decimal.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out result);

    /// <summary>By its name in any case; none for an unknown one.</summary>
    public static ContentsType GetContentsType(string? text) => ContentsTypes.GetValueOrDefault(text ?? "");

    /// <summary>"999,999", and from a million on as a large number.</summary>
    public static string GetShortNumberString(long count) =>
        count < 1_000_000 ? count.ToString("N0") : new LargeNumber(count).Display(appendFloatingPointForSmallNumber: false);

    /// <summary>A bonus with its sign: "+5", "+5%", "×5", "÷5".</summary>
    public static string GetValueString(LargeNumber value, MasterUpgradeValueType type) => GetValueString(value, false, type);

    public static string GetValueString(LargeNumber value, bool appendFloatingPointForSmallNumber, MasterUpgradeValueType type) =>
        SignBonus(value.Display(appendFloatingPointForSmallNumber), value >= LargeNumber.Zero, type);

    public static string GetValueString(double value, MasterUpgradeValueType type) => SignBonus(value.ToString("0.#"), value >= 0.0, type);

    private static string SignBonus(string number, bool isPositive, MasterUpgradeValueType type) => type switch
    {
        Add => isPositive ? "+" + number : number,
        Percent => (isPositive ? "+" + number : number) + "%",
        Multiply => "×" + number,
        Divide => "÷" + number,
        _ => number,
    };

    /// <summary>A star for each.</summary>
    public static string GetExString(int count) => new('★', Math.Max(0, count));

    /// <summary>1 to 10 as one Roman letter each.</summary>
    public static string GetRomeNumber(int number) => number is >= 1 and <= 10 ? "ⅠⅡⅢⅣⅤⅥⅦⅧⅨⅩ".Substring(number - 1, 1) : "０";

    /// <summary>A text in letters that fit everywhere.</summary>
    public static string EncodeText(string? text) => string.IsNullOrEmpty(text) ? "" : Convert.ToBase64String(Encoding.UTF8.GetBytes(text));

    /// <summary>The reverse of <see cref="EncodeText"/>; fails on any other text.</summary>
    public static string DecodeText(string? text) => string.IsNullOrEmpty(text) ? "" : Encoding.UTF8.GetString(Convert.FromBase64String(text));
}

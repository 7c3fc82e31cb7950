using System.Text;

namespace HollowLantern;

/// <summary>
/// What bonuses do, a line each. Whoever asks hands in functions that tell a line's bonus, how its value works and its value at
/// a level. With the next level included, a line goes on with the value there.
/// </summary>
public static partial class Localization
{
    private static StringBuilder? _sb;

    /// <summary>Values as numbers: the text decides how they are written.</summary>
    /// <param name="parameterColorCode">The colour of the values: a name, or digits as in "FF7F00"; none for the text's own.</param>
    public static string GetUpgradeDesc(int level, bool includeNext, Func<int, MasterUpgradeType>? funcType, int typeCount,
        Func<int, MasterUpgradeValueType>? funcValueType, Func<int, int, double>? funcValue, string? parameterColorCode) =>
        GetUpgradeDesc(level, includeNext, funcType, typeCount, funcTarget: null, funcValueType, funcValue, parameterColorCode);

    /// <summary>Bonuses on one particular thing name it. Target 0 names none.</summary>
    public static string GetUpgradeDesc(int level, bool includeNext, Func<int, MasterUpgradeType>? funcType, int typeCount, Func<int, int, int>? funcTarget,
        Func<int, MasterUpgradeValueType>? funcValueType, Func<int, int, double>? funcValue, string? parameterColorCode) =>
        Describe("", level, includeNext, funcType, typeCount, funcValueType, (index, type, _, at) =>
        {
            var target = funcTarget?.Invoke(index, at) ?? 0;
            return (target < 1 ? null : TargetName(type, target), funcValue?.Invoke(index, at) ?? 0.0);
        }, parameterColorCode);

    /// <summary>Values without an upper bound, with their sign unless they multiply or divide.</summary>
    /// <param name="valueFloating">Small values keep decimals.</param>
    public static string GetUpgradeDesc(int level, bool includeNext, Func<int, MasterUpgradeType>? funcType, int typeCount,
        Func<int, MasterUpgradeValueType>? funcValueType, Func<int, int, LargeNumber>? funcValue, bool valueFloating, string? parameterColorCode) =>
        Describe("", level, includeNext, funcType, typeCount, funcValueType,
            (index, _, valueType, at) => (null, Written(funcValue?.Invoke(index, at) ?? LargeNumber.Zero, valueType, valueFloating)), parameterColorCode);

    /// <summary>The same for values that grow with something else; the first line tells with what, and how much.</summary>
    public static string GetUpgradeDesc(int level, bool includeNext, Func<int, MasterUpgradeType>? funcType, int typeCount,
        MasterUpgradeReferType referType, int referValue, double referMultiplier,
        Func<int, MasterUpgradeValueType>? funcValueType, Func<int, int, LargeNumber>? funcValue, bool valueFloating, string? parameterColorCode)
    {
        var refer = RichText.TryGetColorCode("innovation_refer", out var code) ? RichText.Colored($"{referValue}", code) : $"{referValue}";
        var head = $"∝{GetDesc("refer_" + referType.ToString().ToLowerInvariant())}({refer})×{referMultiplier:0.####}\n";
        LargeNumber scale = Math.Max(referValue * referMultiplier, 1.0);
        return Describe(head, level, includeNext, funcType, typeCount, funcValueType,
            (index, _, valueType, at) => (null, Written((funcValue?.Invoke(index, at) ?? LargeNumber.Zero) * (at < 1 ? LargeNumber.One : scale), valueType, valueFloating)), parameterColorCode);
    }

    /// <summary>One line from a text of one's own, for bonuses that no table has. Without a second key there is no next level.</summary>
    public static string GetUpgradeDesc(string? key, string? value, string? nextValue, string? nextValueTextKey, string? parameterColorCode) =>
        DescribeOne(key, value, nextValue, nextValueTextKey, parameterColorCode);

    public static string GetUpgradeDesc(string? key, double value, double nextValue, string? nextValueTextKey, string? parameterColorCode) =>
        DescribeOne(key, value, nextValue, nextValueTextKey, parameterColorCode);

    /// <summary>What a line's text is filled with at a level: the name of what the bonus is for, if any, and the value.</summary>
    private delegate (string? Target, object Value) LineValue(int index, MasterUpgradeType type, MasterUpgradeValueType valueType, int level);

    private static string Describe(string head, int level, bool includeNext, Func<int, MasterUpgradeType>? funcType, int typeCount,
        Func<int, MasterUpgradeValueType>? funcValueType, LineValue valueOf, string? parameterColorCode)
    {
        if (funcType is null || typeCount < 1) return "";
        var converter = Coloring(parameterColorCode);
        var text = Begin().Append(head);
        for (var i = 0; i < typeCount; i++)
        {
            if (i > 0) text.Append('\n');
            var type = funcType(i);
            var valueType = funcValueType?.Invoke(i) ?? MasterUpgradeValueType.None;
            text.Append(Fill(GetUpgradeDescKey(type, valueType), converter, valueOf(i, type, valueType, level)));
            if (includeNext) text.Append(' ').Append(Fill(GetNextValueTextKey(type, valueType), converter, valueOf(i, type, valueType, level + 1)));
        }
        return End(text);
    }

    private static string DescribeOne(string? key, object? value, object? nextValue, string? nextValueTextKey, string? parameterColorCode)
    {
        var converter = Coloring(parameterColorCode);
        var text = SafeFormat(key, converter, value);
        return string.IsNullOrEmpty(nextValueTextKey) ? text : $"{text} {SafeFormat(nextValueTextKey, converter, nextValue)}";
    }

    private static string Fill(string? key, Func<string, string>? converter, (string? Target, object Value) with) =>
        with.Target is null ? SafeFormat(key, converter, with.Value) : SafeFormat(key, converter, with.Target, with.Value);

    private static string Written(LargeNumber value, MasterUpgradeValueType valueType, bool valueFloating) =>
        valueType is MasterUpgradeValueType.Multiply or MasterUpgradeValueType.Divide ? value.Display(valueFloating) : value.DisplayWithSign(valueFloating);

    private static string TargetName(MasterUpgradeType type, int target) => type switch
    {
        MasterUpgradeType.EnhanceResearch or MasterUpgradeType.EnhanceDivineBeast => GetName(C.GetDataName(target)),
        MasterUpgradeType.EnhanceEternityCube when M.Data.TryGetEternityCube(target, out var cube) => GetName(cube),
        _ => $"{target}",
    };

    private static Func<string, string>? Coloring(string? colorCode) =>
        string.IsNullOrEmpty(colorCode) ? null : text => RichText.ColoredParameterText(text, colorCode);

    // One buffer serves all descriptions, and one that is made within another finds its own.
    private static StringBuilder Begin()
    {
        var text = _sb ?? new();
        _sb = null;
        return text.Clear();
    }

    private static string End(StringBuilder text)
    {
        _sb = text;
        return text.ToString();
    }
}

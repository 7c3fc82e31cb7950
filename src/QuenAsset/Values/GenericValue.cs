/*
 * Parses one stored text on demand into single values, vectors, ranges and comma-separated lists.
 * A property hands its own cache field and a parser to Read or ReadList, which parse on the first
 * call and return the kept result afterwards. ReadList splits the text first and runs the parser
 * on each part. Numbers go through Invariant.Parse, so the device's culture plays no role. Only
 * the text is serialized; the caches fill again from it.
 */
using System.Numerics;
using Engine;
using Newtonsoft.Json;

namespace QuenAsset;

/// <summary>
/// A text that can be read as numbers, switches, ranges and lists of them. Each reading is kept: after changing the text
/// call <see cref="ClearCache"/>. What can't be read is 0, false or empty.
/// </summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class GenericValue(string? value) : IWritten<GenericValue>
{
    /// <summary>
    /// Assigning here leaves the caches as they are: once IntValue has read "5", a new text "7"
    /// still gives 5 until ClearCache runs.
    /// </summary>
    [JsonProperty("v")] public string? Value = value;

    private ValueCache<bool> _boolValue;
    private ValueCache<int> _intValue;
    private ValueCache<float> _floatValue;
    private ValueCache<double> _doubleValue;
    private ValueCache<Vector4> _vectorValue;
    private ValueCache<MinMaxInt> _minMaxIntValue;
    private ValueCache<MinMaxFloat> _minMaxFloatValue;
    private ValueCache<IReadOnlyList<string>> _stringListValue;
    private ValueCache<IReadOnlyList<bool>> _boolListValue;
    private ValueCache<IReadOnlyList<int>> _intListValue;
    private ValueCache<IReadOnlyList<float>> _floatListValue;
    private ValueCache<IReadOnlyList<double>> _doubleListValue;
    private ValueCache<IReadOnlyList<Vector4>> _vectorListValue;
    private ValueCache<IReadOnlyList<MinMaxInt>> _minMaxIntListValue;
    private ValueCache<IReadOnlyList<MinMaxFloat>> _minMaxFloatListValue;

    /// <summary>A new value without text, each time.</summary>
    public static GenericValue Empty => new("");

    public string? StringValue => Value;
    public bool BoolValue => Read(ref _boolValue, ParseBool);
    /// <summary>
    /// A fraction is not cut to a whole number: "2.5" doesn't parse as an int and gives 0.
    /// </summary>
    public int IntValue => Read(ref _intValue, Invariant.Parse<int>);
    public float FloatValue => Read(ref _floatValue, Invariant.Parse<float>);
    public double DoubleValue => Read(ref _doubleValue, Invariant.Parse<double>);

    /// <summary>Up to four numbers: "1/2/3".</summary>
    public Vector4 VectorValue => Read(ref _vectorValue, ParseVector);

    /// <summary>"1~3", or "2" for a range of one number.</summary>
    public MinMaxInt MinMaxIntValue => Read(ref _minMaxIntValue, ParseMinMaxInt);
    public MinMaxFloat MinMaxFloatValue => Read(ref _minMaxFloatValue, ParseMinMaxFloat);

    /// <summary>The parts between commas.</summary>
    public IReadOnlyList<string> StringListValue => ReadList(ref _stringListValue, static part => part.Trim().ToString());
    public IReadOnlyList<bool> BoolListValue => ReadList(ref _boolListValue, ParseBool);
    /// <summary>
    /// Commas separate here, so "1,000" gives 1 and 0, while IntValue reads the same text as 1000.
    /// An empty part keeps its place as 0.
    /// </summary>
    public IReadOnlyList<int> IntListValue => ReadList(ref _intListValue, Invariant.Parse<int>);
    public IReadOnlyList<float> FloatListValue => ReadList(ref _floatListValue, Invariant.Parse<float>);
    public IReadOnlyList<double> DoubleListValue => ReadList(ref _doubleListValue, Invariant.Parse<double>);
    public IReadOnlyList<Vector4> VectorListValue => ReadList(ref _vectorListValue, ParseVector);
    public IReadOnlyList<MinMaxInt> MinMaxIntListValue => ReadList(ref _minMaxIntListValue, ParseMinMaxInt);
    public IReadOnlyList<MinMaxFloat> MinMaxFloatListValue => ReadList(ref _minMaxFloatListValue, ParseMinMaxFloat);

    /// <summary>Lets every reading look at the text again.</summary>
    public void ClearCache()
    {
        // A cache field added to the class has to be reset here too, or its reading would outlive
        // a change of the text.
        _boolValue = default;
        _intValue = default;
        _floatValue = default;
        _doubleValue = default;
        _vectorValue = default;
        _minMaxIntValue = default;
        _minMaxFloatValue = default;
        _stringListValue = default;
        _boolListValue = default;
        _intListValue = default;
        _floatListValue = default;
        _doubleListValue = default;
        _vectorListValue = default;
        _minMaxIntListValue = default;
        _minMaxFloatListValue = default;
    }

    public override string ToString() => $"GenericValue ({Value})";

    static GenericValue IWritten<GenericValue>.Read(Given given) => new(given.Text);

    /// <summary>
    /// Takes a span so that a whole text and a part of a list fit the same parser; a null text
    /// arrives as an empty span.
    /// </summary>
    private delegate T Parser<out T>(ReadOnlySpan<char> text);

    private T Read<T>(ref ValueCache<T> cache, Parser<T> parse)
    {
        // The cache is a struct and comes by reference; passed by value, the result would be
        // stored in a copy and parsed anew each time.
        if (!cache.Cache) cache = new() { V = parse(Value), Cache = true };
        return cache.V;
    }

    private IReadOnlyList<T> ReadList<T>(ref ValueCache<IReadOnlyList<T>> cache, Parser<T> parse)
    {
        if (!cache.Cache) cache = new() { V = ParseList(Value, parse), Cache = true };
        return cache.V;
    }

    /// <summary>
    /// Without the check, splitting an empty text would yield one empty part, and so a list with a
    /// single 0 or false.
    /// </summary>
    private static T[] ParseList<T>(string? text, Parser<T> parse) =>
        string.IsNullOrEmpty(text) ? [] : Array.ConvertAll(text.Split(','), part => parse(part));

    /// <summary>
    /// "True" counts in any casing and with white space around it; "1" is false.
    /// </summary>
    private static bool ParseBool(ReadOnlySpan<char> text) => bool.TryParse(text, out var value) && value;

    private static Vector4 ParseVector(ReadOnlySpan<char> text)
    {
        var vector = Vector4.Zero;
        var index = 0;
        foreach (var part in text.Split('/'))
        {
            // A fifth part would index past the vector's end, so the rest is ignored. Missing
            // parts stay 0: "1/2" gives (1, 2, 0, 0).
            if (index == 4) break;
            vector[index++] = Invariant.Parse<float>(text[part]);
        }
        return vector;
    }

    private static MinMaxInt ParseMinMaxInt(ReadOnlySpan<char> text) => ParseRange<int>(text) is var (a, b) ? new(a, b) : default;

    private static MinMaxFloat ParseMinMaxFloat(ReadOnlySpan<char> text) => ParseRange<float>(text) is var (a, b) ? new(a, b) : default;

    private static (T, T) ParseRange<T>(ReadOnlySpan<char> text) where T : struct, INumberBase<T>
    {
        var cut = text.IndexOf('~');
        // The sign must follow at least one character: "-5~-2" splits into -5 and -2, but "~3" is
        // parsed whole, fails and gives 0 for both ends. The callers' constructors put the ends in
        // order, so "5~2" becomes 2 to 5.
        if (cut > 0) return (Invariant.Parse<T>(text[..cut]), Invariant.Parse<T>(text[(cut + 1)..]));
        var value = Invariant.Parse<T>(text);
        return (value, value);
    }

    private struct ValueCache<T>
    {
        public T V;
        /// <summary>
        /// Tells a kept 0, false or empty result from a reading that hasn't happened yet, which the
        /// value alone couldn't show.
        /// </summary>
        public bool Cache;
    }
}

/*
 * Turns what a template gives for a field, a text or an element, into a value of the field's type.
 * The constructor and Add fill a table of readers by exact type; Read looks there first, then goes
 * by the kind of type: self-written, nullable, enum, object, list and last a record. Lists and
 * records call Read again for their parts, so they nest. Whatever doesn't fit ends in a
 * FieldException that the caller turns into a fault.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;

namespace Engine;

/// <summary>
/// How values of each type are written in templates. New types say it themselves with <see cref="IWritten{TSelf}"/>; a
/// record needs nothing: its fields are attributes of its element, or its values in their order when they fit one text.
/// </summary>
public sealed class FieldValues
{
    /// <summary>
    /// The type to add is known only at run time, so AddWritten is found by its name and closed
    /// over that type when Read first meets it.
    /// </summary>
    private static readonly MethodInfo AddOwn = typeof(FieldValues).GetMethod(nameof(AddWritten), BindingFlags.Instance | BindingFlags.NonPublic)!;

    /// <summary>
    /// Keyed by the exact type: a subclass or the nullable form isn't found here. Adding a type
    /// again replaces its reader.
    /// </summary>
    private readonly Dictionary<Type, Func<Given, object?>> _readers = [];
    private readonly ComponentTypes _types;

    internal FieldValues(ComponentTypes types)
    {
        _types = types;
        // Add takes its key from what the lambda returns, here string, so changing a lambda's
        // return type changes which fields it serves.
        Add(given => given.Text);
        Add(given => given.Text is [var letter] ? letter : throw new FieldException($"\"{given.Text}\" is not one letter"));
        Add(given => given.Text switch { "true" => true, "false" => false, var text => throw new FieldException($"\"{text}\" is neither true nor false") });
        AddNumber<int>("whole number");
        AddNumber<long>("whole number");
        AddNumber<float>("number");
        AddNumber<double>("number");
        AddNumber<decimal>("number");
        AddNumber<byte>("whole number");
        AddNumber<short>("whole number");
        AddNumber<uint>("whole number");
        AddNumber<ulong>("whole number");
        // "is var n" is true for whatever comes back and only gives the array a name. "2 3"
        // becomes (2, 3), and "2" alone becomes (2, 2).
        Add(given => Numbers(given, 2) is var n ? new Vector2(n[0], n[1]) : default);
        Add(given => Numbers(given, 3) is var n ? new Vector3(n[0], n[1], n[2]) : default);
        Add(given => Numbers(given, 4) is var n ? new Vector4(n[0], n[1], n[2], n[3]) : default);
        // Needs TextAnchor to count row by row from the top left. ReadCorner gives 0, 0.5 or 1 on
        // each axis: "top left" is (0, 1) and gives 0 + 3 * 0 = 0, "center" gives 1 + 3 * 1 = 4,
        // "bottom right" gives 2 + 3 * 2 = 8.
        Add(given => Placement.ReadCorner(given.Text) is var corner ? (TextAnchor)((int)(corner.X * 2f) + 3 * (int)(2f - corner.Y * 2f)) : default);
        Add(Palette.ReadColors);
        Add(DrawnValues.ReadColor);
        Add(DrawnValues.ReadFont);
        Add(DrawnValues.ReadGradient);
        Add(DrawnValues.ReadInterpolation);
        Add(DrawnValues.ReadCurve);
        Add(DrawnValues.ReadMinMaxCurve);
    }

    /// <summary>Tells how a type is written that can't say it itself.</summary>
    public void Add<T>(Func<Given, T> read) => _readers[typeof(T)] = given => read(given);

    /// <param name="current">What the field holds: an element changes the record that is there.</param>
    internal object? Read(Given given, Type type, object? current)
    {
        // Set before any reader runs, so that a type's own reader can see the value it is to
        // change.
        given.Current = current;
        if (_readers.TryGetValue(type, out var read)) return read(given);
        if (type.GetInterfaces().Any(own => own.IsGenericType && own.GetGenericTypeDefinition() == typeof(IWritten<>)))
        {
            // Only registers T.Read. The reading waits for the next line, because an exception
            // thrown inside Invoke would arrive wrapped and no longer be a FieldException.
            AddOwn.MakeGenericMethod(type).Invoke(this, null);
            return _readers[type](given);
        }
        // An empty text means null; anything else is read as the inner type, so "5" for an int?
        // goes through the int reader.
        if (Nullable.GetUnderlyingType(type) is { } inner) return given.IsText(out var text) && text.Length == 0 ? null : Read(given, inner, null);
        if (type.IsEnum) return ReadEnum(given.Text, type);
        if (type.IsAssignableTo(typeof(IWired))) return WiredReader.Read(given, type);
        if (type.IsAssignableTo(typeof(EngineObject))) return given.Reader.FindObject(given, type);
        // Lists don't get the current value: what the template gives replaces the whole list
        // instead of adding to it.
        if (type.IsArray) return ReadItems(given, type.GetElementType()!);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IReadOnlyList<>)) return ReadItems(given, type.GetGenericArguments()[0]);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>)) return Activator.CreateInstance(type, [ReadItems(given, type.GetGenericArguments()[0])]);
        return ReadRecord(given, type, current);
    }

    /// <summary>Cuts a text at the commas that stand neither in quotes nor in brackets.</summary>
    internal static List<string> Split(string text, char separator = ',')
    {
        // "a, (b, c), 'd,e'" gives three parts: a, (b, c) and 'd,e' with its quotes still on.
        // "a,,b" keeps the empty part in the middle.
        var parts = new List<string>();
        var (start, depth, isQuoted) = (0, 0, false);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '\'') isQuoted = !isQuoted;
            else if (isQuoted) continue;
            else if (text[i] == '(') depth++;
            else if (text[i] == ')') depth--;
            else if (text[i] == separator && depth == 0)
            {
                parts.Add(text[start..i].Trim());
                start = i + 1;
            }
        }
        // An empty rest is dropped, so "a, b," has two parts and an empty text has none.
        if (text[start..].Trim() is { Length: > 0 } last) parts.Add(last);
        return parts;
    }

    private void AddWritten<T>() where T : IWritten<T> => Add(T.Read);

    private void AddNumber<T>(string kind) where T : struct, INumber<T> => Add(given => Number<T>(given.Text, kind));

    /// <summary>
    /// Integers take this style too: "1e3" is 1000, while "2.5" for an int or "300" for a byte
    /// fails like any word. The invariant culture keeps the point as decimal sign on every machine.
    /// </summary>
    private static T Number<T>(string text, string kind) where T : struct, INumber<T> =>
        T.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : throw new FieldException($"\"{text}\" is no {kind}");

    /// <summary>So many numbers, or one that stands for all of them.</summary>
    private static float[] Numbers(Given given, int count)
    {
        var words = given.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = Array.ConvertAll(words, word => Number<float>(word, "number"));
        // No words at all match neither case, so an empty text is refused.
        if (numbers.Length == 1) return [.. Enumerable.Repeat(numbers[0], count)];
        return numbers.Length == count ? numbers : throw new FieldException($"\"{given.Text}\" does not have {count} numbers");
    }

    /// <summary>
    /// Capitals don't matter. A wrong name is refused with the nearest known one, or with the list
    /// of them.
    /// </summary>
    private static object ReadEnum(string text, Type type)
    {
        // A digit would pass as the value itself, named or not.
        if (text.Length > 0 && !char.IsAsciiDigit(text[0]) && text[0] != '-' && Enum.TryParse(type, text, ignoreCase: true, out var value)) return value;
        throw new FieldException($"\"{text}\" is no {type.Name}{Names.Suggest(text, Enum.GetNames(type))}");
    }

    /// <summary>
    /// A text is cut at its commas, and one bad part fails the whole list. With child elements,
    /// each goes through TryRead with its own line, and an item that can't be read is left out
    /// while the others stay.
    /// </summary>
    private Array ReadItems(Given given, Type type)
    {
        var items = new List<object?>();
        if (given.IsText(out var text)) items.AddRange(Split(text).Select(part => Read(given.With(Unquote(part)), type, null)));
        else if (given.Element!.Attributes.Length > 0) throw new FieldException("is a list: each of its items is an element inside it");
        else
        {
            foreach (var element in given.Element.Children)
                if (given.Reader.TryRead(given.Scope, element.Line, () => ReadItem(new Given(given.Reader, given.Scope, element), type), out var item)) items.Add(item);
        }
        // The item type is known only at run time. A real array of that type is needed, since it
        // is stored as it is in array and IReadOnlyList fields and copied into a List.
        var array = Array.CreateInstance(type, items.Count);
        for (var i = 0; i < items.Count; i++) array.SetValue(items[i], i);
        return array;
    }

    /// <summary>An item's element may say its kind: "Scale", or "ScaleTween" in full, in a list of tweens.</summary>
    private object? ReadItem(Given given, Type type)
    {
        // A name with a small letter says nothing about the kind, so the item is read as the
        // list's own item type.
        if (!given.Element!.IsThing) return Read(given, type, null);
        var kinds = _types.KindsOf(type);
        var name = given.Element.Name;
        var kind = kinds.FirstOrDefault(kind => kind.Name == name || kind.Name == name + type.Name)
            ?? throw new FieldException($"\"{name}\" is no {type.Name}{Names.Suggest(name, kinds.Select(kind => kind.Name.Replace(type.Name, "")))}");
        return ReadRecord(given, kind, null);
    }

    /// <summary>
    /// Changes the current record in place, or creates one. A struct comes boxed, so the caller has
    /// to store what is returned.
    /// </summary>
    internal object ReadRecord(Given given, Type type, object? current)
    {
        // An abstract type can't be created, but its field element may hold a single thing that
        // names the kind, which is then read like an item of a list.
        if (current is null && type.IsAbstract && given.Element?.Children is [{ IsThing: true } only]) return ReadItem(new Given(given.Reader, given.Scope, only), type)!;
        if (current is null && (type.IsAbstract || type == typeof(object))) throw new FieldException($"can't hold a {type.Name} as such");
        var table = _types.Fields.Of(type);
        var record = current ?? table.Create();
        if (!given.IsText(out var text)) given.Reader.ReadFields(record, table, given);
        else
        {
            var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length > table.Fields.Length) throw new FieldException($"\"{text}\" has more than the {table.Fields.Length} values of {type.Name}: {string.Join(", ", table.Fields.Select(field => field.Name))}");
            // Words go to the fields in the table's order. With fewer words than fields, the
            // remaining fields keep what the record had. The cut is at each blank, quoted or not,
            // so a value with blanks needs the element form.
            for (var i = 0; i < words.Length; i++) table.Fields[i].Set(record, Read(given.With(words[i]), table.Fields[i].Type, null));
        }
        return record;
    }

    /// <summary>
    /// Takes off one pair, and only when both quotes are there: '' becomes an empty text, a single
    /// quote stays.
    /// </summary>
    internal static string Unquote(string text) => text is ['\'', .. var inner, '\''] ? inner : text;
}

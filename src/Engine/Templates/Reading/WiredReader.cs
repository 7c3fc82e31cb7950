/*
 * Turns wiring text into an instance of the event type, holding one resolved call for each piece
 * between semicolons. Read splits the text; ReadCall cuts a piece into head and arguments, asks
 * the given's TemplateReader for the part and its targets, lists candidate methods with
 * OperationsOf and binds the first that Fit accepts. The order of targets and candidates therefore
 * decides what is bound. A call that can't be resolved throws a FieldException, so one bad call
 * fails the whole text.
 */
using System.Reflection;

namespace Engine;

/// <summary>
/// Reads what a template wires to an event: "Buy()", "#panel.Hide()", "#detail.OpenWeapon(5, 3)", "#sound.IsOn = true",
/// several with ";" between them. Without a part, the call goes to the object at the top of the file. Without brackets
/// the operation is handed what the event carries.
/// </summary>
internal static class WiredReader
{
    private const BindingFlags Public = BindingFlags.Instance | BindingFlags.Public;

    /// <summary>
    /// A type's index is its rank in OperationsOf: int 1, float 3, and 5 for a type not listed. For
    /// "5", Open(int) is thus tried before Open(float).
    /// </summary>
    private static readonly Type[] LiteralOrder = [typeof(bool), typeof(int), typeof(long), typeof(float), typeof(double)];

    public static object Read(Given given, Type eventType)
    {
        // Empty pieces are dropped, so a trailing ";" is allowed. The query is lazy: ReadCall
        // runs, and may throw, only when the next statement spreads it.
        var calls = FieldValues.Split(given.Text, ';').Where(call => call.Length > 0).Select(call => ReadCall(given, call, eventType.GetGenericArguments()));
        return ((IWired)Activator.CreateInstance(eventType)!).With([.. calls]);
    }

    private static WiredCall ReadCall(Given given, string call, Type[] carried)
    {
        var (head, arguments) = Cut(call);
        var words = head.Split('.', StringSplitOptions.TrimEntries);
        var part = given.Reader.FindPart(given, words[0].StartsWith('#') ? words[0] : null);
        // With the part gone, one word is an operation, two are a component's type name and an
        // operation. "#panel" alone leaves none and is refused below.
        if (words[0].StartsWith('#')) words = words[1..];
        if (words.Length is 0 or > 2) throw new FieldException($"\"{call}\" is no call like #part.Operation()");

        var targets = TemplateReader.TargetsIn(part).ToArray();
        if (words.Length == 2)
        {
            targets = [.. targets.Where(target => target.GetType().Name == words[0])];
            if (targets.Length == 0) throw new FieldException($"\"{call}\": there is no {words[0]} on {part.Name}");
        }
        // The first target that has the name decides: if none of its overloads fits, the call
        // fails and later targets aren't tried.
        foreach (var target in targets)
        {
            var operations = OperationsOf(target.GetType(), words[^1]).ToArray();
            if (operations.Length == 0) continue;
            // Without brackets the longest parameter list goes first: for an event carrying an
            // int, Open(int) wins over Open().
            if (arguments is null) Array.Reverse(operations);
            foreach (var operation in operations)
            {
                if (Fit(given, operation, arguments, carried) is not { } constants) continue;
                // An unknown name throws here, outside Fit, and so ends the search instead of
                // leading to the next overload.
                foreach (var (parameter, constant) in operation.GetParameters().Zip(constants))
                    if (parameter.GetCustomAttribute<FieldAttribute>()?.Names is { } kind) given.Reader.CheckNames(kind, constant);
                return new(target, operation, MethodInvoker.Create(operation), arguments is null ? null : constants);
            }
            var ways = operations.Select(operation => $"{words[^1]}({string.Join(", ", operation.GetParameters().Select(p => $"{p.ParameterType.Name} {p.Name}"))})");
            throw new FieldException($"\"{call}\" does not fit {string.Join(" or ", ways)} of {target.GetType().Name}");
        }
        var known = targets.SelectMany(target => target.GetType().GetMethods(Public)).Where(method => !method.IsSpecialName && method.DeclaringType != typeof(object)).Select(method => method.Name);
        throw new FieldException($"\"{call}\": {part.Name} has no public operation \"{words[^1]}\"{Names.Suggest(words[^1], known)}");
    }

    /// <summary>"Open(5, 3)" gives "Open" and two arguments, "IsOn = true" gives "IsOn" and one, "Open" gives none at all.</summary>
    private static (string Head, List<string>? Arguments) Cut(string call)
    {
        var bracket = call.IndexOf('(');
        var equals = call.IndexOf('=');
        // An "=" assigns only when it stands before any bracket; in "Say('a=b')" it belongs to the
        // argument.
        if (equals > 0 && (bracket < 0 || equals < bracket)) return (call[..equals].Trim(), [call[(equals + 1)..].Trim()]);
        if (bracket < 0) return (call, null);
        if (!call.EndsWith(')')) throw new FieldException($"\"{call}\" lacks its closing bracket");
        return (call[..bracket].Trim(), FieldValues.Split(call[(bracket + 1)..^1]));
    }

    /// <summary>Methods, and setters of properties. A number in the file means the plainest type that some overload takes.</summary>
    private static IEnumerable<MethodInfo> OperationsOf(Type type, string name) =>
        type.GetMethods(Public)
            .Where(method => (method.Name == name || method.Name == "set_" + name) && !method.IsGenericMethodDefinition && method.DeclaringType != typeof(object))
            .OrderBy(method => method.GetParameters().Length)
            .ThenBy(method => method.GetParameters().Sum(p => Array.IndexOf(LiteralOrder, p.ParameterType) is var at and >= 0 ? at : LiteralOrder.Length));

    /// <summary>The constants for a method, or null when it does not fit.</summary>
    private static object?[]? Fit(Given given, MethodInfo method, List<string>? arguments, Type[] carried)
    {
        var parameters = method.GetParameters();
        if (arguments is null)
        {
            // A method may take fewer values than the event carries, matched from the first on.
            // The length check is needed because Zip ignores surplus parameters.
            var takesCarried = parameters.Length <= carried.Length && parameters.Zip(carried).All(pair => pair.Second.IsAssignableTo(pair.First.ParameterType));
            return takesCarried ? [] : null;
        }
        // Parameters left out at the end need defaults: Open(int a, int b = 2) given "5" yields
        // [5, 2].
        if (arguments.Count > parameters.Length || parameters.Skip(arguments.Count).Any(parameter => !parameter.HasDefaultValue)) return null;
        var constants = new object?[parameters.Length];
        for (var i = 0; i < constants.Length; i++)
        {
            if (i >= arguments.Count) constants[i] = parameters[i].DefaultValue;
            else if (!TryRead(given, arguments[i], parameters[i].ParameterType, out constants[i])) return null;
        }
        return constants;
    }

    private static bool TryRead(Given given, string argument, Type type, out object? value)
    {
        value = null;
        // Without this check a quoted '5' would lose its quotes below and could fit an int.
        if (argument.StartsWith('\'') && type != typeof(string)) return false;
        try { value = given.With(FieldValues.Unquote(argument)).Read(type); }
        catch (FieldException) { return false; }
        return true;
    }
}

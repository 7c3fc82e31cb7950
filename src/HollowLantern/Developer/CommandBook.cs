using System.Reflection;

namespace HollowLantern;

/// <summary>All commands that there are.</summary>
public sealed class CommandBook
{
    private readonly List<Command> _all = [];

    /// <summary>By name.</summary>
    public IReadOnlyList<Command> All => _all;

    /// <summary>Takes up the static operations of a class that are marked as commands.</summary>
    public void Add(Type type)
    {
        _all.AddRange(type.GetMethods().Where(method => method.IsStatic && method.IsDefined(typeof(CommandAttribute))).Select(method => new Command(method)));
        _all.Sort((a, b) => string.Compare(a.Usage, b.Usage, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>Those whose name begins with a text, then those that have it further on.</summary>
    public IEnumerable<Command> Complete(string text) =>
        _all.Where(command => command.Name.Contains(text, StringComparison.OrdinalIgnoreCase))
            .OrderBy(command => !command.Name.StartsWith(text, StringComparison.OrdinalIgnoreCase));

    /// <summary>A line with its last word completed, be it the command's name or one of its choices; nothing when none fits.</summary>
    public string? Continue(string line)
    {
        var words = line.Split(' ');
        if (words.Length == 1) return Complete(line).FirstOrDefault() is { } fitting ? fitting.Name + (fitting.Operation.GetParameters().Length > 0 ? " " : "") : null;
        var choice = Named(words[0])
            .SelectMany(command => command.ChoicesFor(words.Length - 2))
            .FirstOrDefault(name => name.StartsWith(words[^1], StringComparison.OrdinalIgnoreCase));
        return choice is null ? null : string.Join(' ', [.. words[..^1], choice]);
    }

    /// <summary>Does what a line says, and answers what its operation does.</summary>
    /// <exception cref="FormatException">There is no such command, or it takes something else.</exception>
    public object? Call(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var named = Named(words[0]).ToArray();
        foreach (var command in named)
        {
            if (SpokenArguments.Read(command.Operation, words.Skip(1)) is { } arguments) return command.Call(arguments);
        }
        throw new FormatException(named.Length > 0
            ? $"It is: {string.Join("; or ", named.Select(command => command.Usage + command.Choices))}."
            : $"There is no command \"{words[0]}\"; \"help\" lists them.");
    }

    private IEnumerable<Command> Named(string name) => _all.Where(command => command.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
}

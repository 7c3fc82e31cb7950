using System.Reflection;

namespace HollowLantern;

/// <summary>Makes a command of an operation; the text tells testers what it does.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CommandAttribute(string help) : Attribute
{
    public string Help { get; } = help;

    /// <summary>The screen on which one sees what it did.</summary>
    public Type? Screen { get; init; }
}

/// <summary>Something that a tester can have done by its name. Commands of one name differ in what they take.</summary>
public sealed record Command(MethodInfo Operation)
{
    public string Name => Operation.Name;
    public string Help { get; } = Operation.GetCustomAttribute<CommandAttribute>()!.Help;

    /// <summary>Does it. Where the screen for it is still missing, the answer says so, and not that all is well.</summary>
    public object? Call(object?[] arguments)
    {
        var answer = Operation.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        return Operation.GetCustomAttribute<CommandAttribute>()!.Screen is { } screen && IsComing(screen)
            ? $"{answer ?? "Done"}, but {screen.Name} is still being built: the game doesn't show it yet."
            : answer;
    }

    /// <summary>Their templates are all they need.</summary>
    private static readonly Type[] _plainScreens = [typeof(UIShop), typeof(UIPiggyBank), typeof(UIChallengeDiveSpecialMission)];

    /// <summary>A screen without anything of its own is only a place for one.</summary>
    public static bool IsComing(Type screen) => !_plainScreens.Contains(screen) && screen.GetMembers(
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly).All(static member => member is ConstructorInfo);

    /// <summary>The name and what follows it: "MainEvent eventId timeSeconds".</summary>
    public string Usage => string.Join(' ', Operation.GetParameters().Select(parameter => parameter.HasDefaultValue ? $"[{parameter.Name}]" : parameter.Name).Prepend(Name));

    /// <summary>The words to choose from, where only some are known: " (grade: Common, Rare)".</summary>
    public string Choices => string.Concat(Operation.GetParameters().Select((parameter, i) => (parameter.Name, Words: ChoicesFor(i)))
        .Where(parameter => parameter.Words.Length > 0)
        .Select(parameter => $" ({parameter.Name}: {string.Join(", ", parameter.Words)})"));

    /// <summary>The words to choose from for one of its arguments; none where anything goes.</summary>
    public string[] ChoicesFor(int argument) => Operation.GetParameters().ElementAtOrDefault(argument)?.ParameterType switch
    {
        { IsEnum: true } type => Enum.GetNames(type),
        { } type when type == typeof(bool) => ["true", "false"],
        _ => [],
    };
}

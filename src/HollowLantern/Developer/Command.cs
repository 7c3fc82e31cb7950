using System.Reflection;

namespace HollowLantern;

/// <summary>Makes a command of an operation; the text tells testers what it does.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CommandAttribute(string help) : Attribute
{
    public string Help { get; } = help;
}

/// <summary>Something that a tester can have done by its name. Commands of one name differ in what they take.</summary>
public sealed record Command(MethodInfo Operation)
{
    public string Name => Operation.Name;
    public string Help { get; } = Operation.GetCustomAttribute<CommandAttribute>()!.Help;

    /// <summary>The name and what follows it: "MainEvent eventId timeSeconds".</summary>
    public string Usage => string.Join(' ', Operation.GetParameters().Select(parameter => parameter.HasDefaultValue ? $"[{parameter.Name}]" : parameter.Name).Prepend(Name));

    /// <summary>The words to choose from, where only some are known: " (grade: Common, Rare)".</summary>
    public string Choices => string.Concat(Operation.GetParameters().Where(parameter => parameter.ParameterType.IsEnum)
        .Select(parameter => $" ({parameter.Name}: {string.Join(", ", Enum.GetNames(parameter.ParameterType))})"));
}

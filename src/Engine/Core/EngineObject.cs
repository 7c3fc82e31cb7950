using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Anything that can be destroyed: scene objects, components, assets. A destroyed one is as good as
/// missing, so test with <see cref="Existence.Exists"/>: null tests don't see the difference.
/// </summary>
public abstract class EngineObject
{
    internal bool IsDestroyed { get; set; }

    /// <summary>Its copy, while a copy of the tree around it is being made.</summary>
    internal EngineObject? Copy;

    public virtual string Name { get; set; } = "";

    public override string ToString() => IsDestroyed ? $"{Name} (destroyed {GetType().Name})" : $"{Name} ({GetType().Name})";
}

public static class Existence
{
    /// <summary>True for an object that is neither null nor destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this EngineObject? value) => value is { IsDestroyed: false };

    /// <summary>The object itself, or null when it is missing or destroyed: makes "?." and "??" safe behind it.</summary>
    public static T? OrNull<T>(this T? value) where T : EngineObject => value.Exists() ? value : null;
}

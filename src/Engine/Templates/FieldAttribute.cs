namespace Engine;

/// <summary>
/// A template may set this, and a copy of an object takes it along. In a file `_likeThis` reads `likeThis`, and
/// `_isOpen` reads `open`. One whose type can't be null is refused without a value. On a parameter of an operation only <see cref="Names"/> counts.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Parameter)]
public class FieldAttribute : Attribute
{
    /// <summary>Another name in files.</summary>
    public string? Name { get; init; }

    /// <summary>A template that leaves it empty is refused, though its type allows that. What can't be null needs no such mark.</summary>
    public virtual bool IsRequired { get; init; }

    /// <summary>What the text is a name of, as in "text" or "sound": the content check looks it up there.</summary>
    public string? Names { get; init; }
}

/// <summary>A public property that templates and copies leave alone, since it belongs to the moment.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotFieldAttribute : Attribute;

/// <summary>In this assembly every public property of a component that can be read and written is a field.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class PropertiesAreFieldsAttribute : Attribute;

/// <summary>The component needs another one on its object, which is put before it if it is missing.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class RequiresAttribute(Type component) : Attribute
{
    public Type Component { get; } = component;
}

using System.Reflection;

namespace Engine;

/// <summary>One field of a component, a record or an asset, as templates know it.</summary>
internal sealed class TemplateField
{
    private readonly FieldInfo? _field;
    private readonly PropertyInfo? _property;

    public TemplateField(MemberInfo member, string name)
    {
        Member = member;
        Name = name;
        (_field, _property) = (member as FieldInfo, member as PropertyInfo);
        Type = _field?.FieldType ?? _property!.PropertyType;
        if (_property is { SetMethod: null }) throw new InvalidOperationException($"{member.DeclaringType!.Name}.{member.Name} is marked as a field but can't be set.");
        var mark = member.GetCustomAttribute<FieldAttribute>();
        IsRequired = mark?.IsRequired ?? false;
        Names = mark?.Names;
    }

    public MemberInfo Member { get; }
    public string Name { get; }
    public Type Type { get; }
    public bool IsRequired { get; }
    public string? Names { get; }

    public object? Get(object owner) => _field is not null ? _field.GetValue(owner) : _property!.GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (_field is not null) _field.SetValue(owner, value);
        else _property!.SetValue(owner, value, BindingFlags.DoNotWrapExceptions, null, null, null);
    }

    /// <summary>`_isOpen` and `IsOpen` read `open`, `UIRoot` reads `uiRoot`.</summary>
    public static string NameOf(string member)
    {
        var name = member.TrimStart('_');
        if (name.Length > 2 && name[..2] is "is" or "Is" && char.IsUpper(name[2])) name = name[2..];
        var capitals = 0;
        while (capitals < name.Length && char.IsUpper(name[capitals])) capitals++;
        var lower = capitals > 1 && capitals < name.Length && char.IsLower(name[capitals]) ? capitals - 1 : capitals;
        return name[..lower].ToLowerInvariant() + name[lower..];
    }
}

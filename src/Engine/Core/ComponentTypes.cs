using System.Reflection;

namespace Engine;

/// <summary>What the engine knows of component classes: their names in templates and the hooks they use.</summary>
public sealed class ComponentTypes
{
    private readonly Dictionary<Type, Hooks> _hooks = [];
    private readonly Dictionary<Type, Type[]> _needed = [];
    private readonly Dictionary<string, Type> _byName = new(StringComparer.Ordinal);
    private readonly Dictionary<(Type, string), Action<Component, string>?> _operations = [];

    /// <summary>Makes every component class of an assembly known by its plain name.</summary>
    public void AddAssembly(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            if (type.IsAbstract || type.IsGenericTypeDefinition || !type.IsSubclassOf(typeof(Component))) continue;
            if (_byName.TryGetValue(type.Name, out var other) && other != type)
                throw new InvalidOperationException($"Two components are called {type.Name}: {other.FullName} and {type.FullName}.");
            _byName[type.Name] = type;
        }
    }

    public Type? Find(string name) => _byName.GetValueOrDefault(name);

    public IEnumerable<Type> All => _byName.Values;

    internal FieldTables Fields { get; } = new();

    /// <summary>What a class and its base classes declare with <see cref="RequiresAttribute"/>.</summary>
    internal Type[] NeededBy(Type type)
    {
        if (!_needed.TryGetValue(type, out var needed))
            _needed[type] = needed = [.. type.GetCustomAttributes<RequiresAttribute>().Select(mark => mark.Component)];
        return needed;
    }

    /// <summary>The public operation of a class that takes a text or nothing, or null.</summary>
    internal Action<Component, string>? FindOperation(Type type, string name)
    {
        if (_operations.TryGetValue((type, name), out var known)) return known;
        var method = type.GetMethod(name, [typeof(string)]) ?? type.GetMethod(name, []);
        if (method is null || method.IsStatic) return _operations[(type, name)] = null;
        var invoker = MethodInvoker.Create(method);
        return _operations[(type, name)] = method.GetParameters().Length == 0
            ? (component, _) => invoker.Invoke(component)
            : (component, argument) => invoker.Invoke(component, argument);
    }

    internal Hooks HooksOf(Type type)
    {
        if (_hooks.TryGetValue(type, out var hooks)) return hooks;
        hooks = (Overrides(type, "OnStart") ? Hooks.Start : 0)
              | (Overrides(type, "OnUpdate") ? Hooks.Update : 0)
              | (Overrides(type, "OnAfterUpdate") ? Hooks.AfterUpdate : 0)
              | (Overrides(type, "OnRectChange") ? Hooks.RectChange : 0)
              | (type.IsAssignableTo(typeof(IDrawn)) ? Hooks.Drawn : 0);
        return _hooks[type] = hooks;
    }

    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
}

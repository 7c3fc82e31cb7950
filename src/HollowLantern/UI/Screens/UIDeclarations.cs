namespace HollowLantern;

public enum UIInstanceType
{
    /// <summary>Opened again, the open one comes to the front.</summary>
    Single = 0,
    Multi = 1,
}

public enum UICachingType
{
    /// <summary>Made once and hidden when it closes.</summary>
    Caching = 0,

    /// <summary>Made for each opening and destroyed when it has closed.</summary>
    NonCaching = 1,
}

/// <summary>Where a screen's template lies. Stands on the class itself; derived ones have their own.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class UIResourcePathAttribute(string path, string name) : Attribute
{
    public string Path { get; } = path;
    public string Name { get; } = name;
}

/// <summary>How many of a screen there are, and how long they live.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class UIManageAttribute(UIInstanceType instanceType, UICachingType cachingType) : Attribute
{
    public UIInstanceType InstanceType { get; } = instanceType;
    public UICachingType CachingType { get; } = cachingType;
}

/// <summary>Another class that stands in for a screen; variant 0 counts.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class UIVariantAttribute(int variant, Type type) : Attribute
{
    public int Variant { get; } = variant;
    public Type Type { get; } = type;
}

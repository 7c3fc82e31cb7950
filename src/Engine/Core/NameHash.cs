namespace Engine;

/// <summary>Numbers that stand for names, the same in every run.</summary>
internal static class NameHash
{
    public static int Of(string name)
    {
        var hash = 2166136261u;
        foreach (var letter in name) hash = (hash ^ letter) * 16777619u;
        return (int)hash;
    }
}

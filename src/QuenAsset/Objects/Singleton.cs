namespace QuenAsset;

/// <summary>Gives a class one object for the whole run, made when it is first asked for.</summary>
public abstract class Singleton<T> where T : class, new()
{
    private static T? _instance;

    public static T Instance => _instance ??= new T();
}

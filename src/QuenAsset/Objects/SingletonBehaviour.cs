using Engine;

namespace QuenAsset;

/// <summary>Gives a component class one component for the whole run. The one created last counts.</summary>
public abstract class SingletonBehaviour<T> : Component where T : SingletonBehaviour<T>, new()
{
    private static T? _instance;

    /// <summary>The component: found in the scene, or made on an object of its own.</summary>
    public static T Instance
    {
        get
        {
            var scene = Surroundings.Scene ?? throw new InvalidOperationException($"{typeof(T).Name} needs an application: call Surroundings.Use first.");
            // Another application, as in the next test, has a component of its own.
            if (_instance.Exists() && _instance.Scene == scene) return _instance;
            return _instance = scene.FindAny<T>() ?? scene.Create(typeof(T).Name).Add<T>();
        }
    }

    protected override void OnCreate() => _instance = (T)this;
}

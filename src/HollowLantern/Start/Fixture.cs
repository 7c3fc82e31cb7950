using Engine;

namespace HollowLantern;

/// <summary>Components of which there is one for the whole run: found in the scene, or made from their template.</summary>
internal static class Fixture
{
    /// <summary>Without an application, as in tools, it stands for itself and gets no hooks.</summary>
    public static T Get<T>(ref T? known, string template) where T : Component, new()
    {
        if (Surroundings.Scene is not { } scene) return known is { Object: null } ? known : known = new T();
        // Another application, as in the next test, has its own.
        if (known.Exists() && known.Object is not null && known.Scene == scene) return known;
        return known = scene.FindAny<T>() ?? Make<T>(scene, template);
    }

    private static T Make<T>(Scene scene, string path) where T : Component, new()
    {
        var name = Path.GetFileName(path);
        if (scene.App.Resources.Load<Template>(path, log: false) is not { } template) return scene.Create(name).Add<T>();
        var made = scene.Instantiate(template);
        made.Name = name;
        return made.Get<T>() ?? made.Add<T>();
    }
}

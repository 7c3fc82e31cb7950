using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>
/// The game's way to everything that is loaded by a path. What is missing is one line in the log and nothing in the
/// hand, never an exception. A callback comes in the same call when the thing is there already, else in a later frame.
/// A component, or an object as such, is taken from the top of the template that lies there, to be copied into the scene.
/// </summary>
public sealed partial class ResourceManager : SingletonBehaviour<ResourceManager>
{
    private const string InvalidPath = "Invalid path(null or empty).";

    public T? Load<T>(string? path, bool log = true) where T : class
    {
        if (IsInvalid(path)) return null;
        var asset = IsInTemplate<T>() ? TopOf<T>(App.Resources.Load<Template>(path, log: false)) : App.Resources.Load<T>(path, log: false);
        if (asset is null && log) LogMissing(path);
        return asset;
    }

    /// <summary>Everything of a kind below a path; nothing without a path.</summary>
    public T[]? LoadAll<T>(string? path) where T : class
    {
        if (IsInvalid(path)) return null;
        var assets = IsInTemplate<T>() ? [.. App.Resources.LoadAll<Template>(path!).Select(TopOf<T>).OfType<T>()] : App.Resources.LoadAll<T>(path!);
        if (assets.Length == 0) L.LogError(LogCategory.Resource, "No asset loaded(" + path + ").");
        return assets;
    }

    public void LoadAsync<T>(string? path, Action<T?>? onLoad) where T : class => LoadAsync(path, null, onLoad);

    /// <param name="onProgress">Hears every frame how far it is, from 0 to 1.</param>
    public void LoadAsync<T>(string? path, Action<float>? onProgress, Action<T?>? onLoad) where T : class
    {
        if (IsInvalid(path)) onLoad?.Invoke(null);
        else StartRoutine(LoadSteps(path!, onProgress, onLoad));
    }

    /// <summary>Lets go of one asset. Whoever still has it finds it destroyed.</summary>
    public void Unload(object? asset) => App.Resources.Unload(asset);

    private IEnumerator LoadSteps<T>(string path, Action<float>? onProgress, Action<T?>? onLoad) where T : class
    {
        T? asset = null;
        var isDone = false;
        if (IsInTemplate<T>()) App.Resources.LoadAsync<Template>(path, template => (asset, isDone) = (TopOf<T>(template), true), log: false);
        else App.Resources.LoadAsync<T>(path, loaded => (asset, isDone) = (loaded, true), log: false);
        while (!isDone)
        {
            onProgress?.Invoke(0f);
            yield return null;
        }
        onProgress?.Invoke(1f);
        if (asset is null) LogMissing(path);
        onLoad?.Invoke(asset);
    }

    private static bool IsInTemplate<T>() => typeof(T) == typeof(SceneObject) || typeof(T).IsAssignableTo(typeof(Component));
    private static T? TopOf<T>(Template? template) where T : class => template?.Root is { } top ? top as T ?? top.Get<T>() : null;

    private static bool IsInvalid(string? path)
    {
        if (!string.IsNullOrEmpty(path)) return false;
        L.LogError(LogCategory.Resource, InvalidPath);
        return true;
    }

    private static void LogMissing(string? path) => L.LogError(LogCategory.Resource, "Failed to load resource(" + path + ").");
}

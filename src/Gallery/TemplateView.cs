using Engine;

namespace Gallery;

/// <summary>Shows a template below its object. In a development build a saved file shows at once.</summary>
public sealed class TemplateView : Component
{
    [QuenAsset.NullError] private string _path = "";
    private SceneObject? _shown;

    /// <summary>The resource path of the template.</summary>
    public string Path
    {
        get => _path;
        set
        {
            _path = value;
            if (IsLive) Show();
        }
    }

    protected override void OnCreate()
    {
        App.Resources.Changed += Reload;
        Show();
    }

    protected override void OnDestroy() => App.Resources.Changed -= Reload;

    // A folder may tell of several files at once; the first call of the next frame shows them all.
    private void Reload(string _) => App.MainThread.Post(Show);

    private void Show()
    {
        if (!this.Exists() || _path.Length == 0) return;
        Scene.DestroyNow(_shown);
        _shown = App.Resources.Load<Template>(_path) is { } template ? Scene.Instantiate(template, Object) : null;
    }
}

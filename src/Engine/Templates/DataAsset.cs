namespace Engine;

/// <summary>
/// Values that many share and designers set: settings, curves, themes. Filled from a template file whose root element is
/// the class; the fields are marked like those of a component.
/// </summary>
public abstract class DataAsset : EngineObject
{
    /// <summary>Once, when its file has been read.</summary>
    protected internal virtual void OnLoad() { }
}

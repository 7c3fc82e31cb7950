namespace Engine;

public sealed partial class Scene
{
    /// <summary>
    /// Copies an object or a template with everything below it, as its fields are now, and puts the copy last below a
    /// parent. It keeps its local place and its own active flag; its created and enabled hooks have run on return.
    /// </summary>
    public SceneObject Instantiate(SceneObject source, SceneObject? parent = null) => (SceneObject)InstantiatePart(source, source, parent);

    /// <summary>The same by one of the object's components; gives that component of the copy.</summary>
    public T Instantiate<T>(T source, SceneObject? parent = null) where T : Component => (T)InstantiatePart(source, source.Object, parent);

    /// <summary>Makes the objects that a template describes.</summary>
    public SceneObject Instantiate(Template template, SceneObject? parent = null) => Instantiate(template.Root, parent);

    private EngineObject InstantiatePart(EngineObject part, SceneObject source, SceneObject? parent)
    {
        if (!part.Exists()) throw new ArgumentException($"{part} can't be copied.", nameof(source));
        var (copy, copiedPart) = _copier.Copy(source, part);
        copy.Place(parent.OrNull());
        return copiedPart;
    }
}

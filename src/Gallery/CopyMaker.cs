using Engine;

namespace Gallery;

/// <summary>Puts copies of an object into a place, each as the object is at that moment.</summary>
public sealed class CopyMaker : Component
{
    [Field] private SceneObject _source = null!;
    [Field] private SceneObject _place = null!;
    [Field] private int _most = 15;

    /// <summary>Adds one more; the oldest makes room.</summary>
    public void Copy()
    {
        if (_place.Children.Count >= _most) Scene.DestroyNow(_place.Children[0]);
        Scene.Instantiate(_source, _place);
    }

    /// <summary>Takes one copy away; the original stays.</summary>
    public void Remove(SceneObject copy)
    {
        if (copy != _source) Scene.Destroy(copy);
    }

    public void Clear()
    {
        foreach (var copy in _place.Children) Scene.Destroy(copy);
    }
}

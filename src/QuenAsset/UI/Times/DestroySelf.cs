using Engine;

namespace QuenAsset;

/// <summary>Destroys its object after some seconds.</summary>
public sealed class DestroySelf : TimeComponent
{
    [Field] private float _time;

    protected override bool IsValid => true;

    protected override void Refresh()
    {
        if (Time >= _time) Scene.Destroy(Object);
    }
}

using Engine;

namespace HollowLantern;

/// <summary>Is there at the start, so that all below it is made, and then hidden.</summary>
public class Deactivator : Component
{
    protected override void OnStart() => Object.SetActive(false);
}

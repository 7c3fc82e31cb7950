using Engine;

namespace QuenAsset;

/// <summary>One of the choices of the toggle group above it: a tap chooses it, and the toggle beside it is on as long as it is chosen.</summary>
[Requires(typeof(ToggleComponent)), Requires(typeof(Button))]
public sealed class ToggleGroupKey : Component
{
    [Field] private string _value = "";

    protected override void OnCreate()
    {
        if (Object.GetAbove<ToggleGroupComponent>() is not { } group) return;
        group.Add(_value, Get<ToggleComponent>()!);
        Get<Button>()!.Clicked += () => group.Value = _value;
    }
}

using Engine;

namespace QuenAsset;

/// <summary>A toggle that a tap turns over, with a knob that slides.</summary>
[Requires(typeof(Switch)), Requires(typeof(Button))]
public sealed class SlidingToggle : ToggleComponent
{
    [Field(Name = "change")] private WiredEvent<bool> _wiredChange;

    /// <summary>What a tap sounds like that turns it on, or off.</summary>
    [Field(Names = "sound")] private string _sfxOn = "", _sfxOff = "";

    /// <summary>A tap only tells; whoever hears it turns the toggle over.</summary>
    [Field] private bool _isLed;

    protected override void OnCreate()
    {
        var button = Get<Button>()!;
        button.IsSwitch = true;
        button.Clicked += () =>
        {
            if (!_isLed) Toggle();
            if ((IsOn ? _sfxOn : _sfxOff) is { Length: > 0 } sound) Surroundings.PlaySound(sound);
        };
        OnValueChanged += isOn => _wiredChange.Invoke(isOn);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Get<Switch>()!.Set(IsOn, isImmediately: true);
    }

    protected override void Refresh()
    {
        base.Refresh();
        Get<Switch>()!.IsOn = IsOn;
    }
}

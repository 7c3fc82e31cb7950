using Engine;

namespace HollowLantern;

/// <summary>Chooses how fast laboratories are charged: ×1, ×2, ×4, ×8 and round again.</summary>
public sealed class InjectionSpeedButton : UIComponent
{
    [Field] private LocalizationText? _textSpeed;

    public void OnClickButton() => UserData.Data.InjectionSpeed = UserData.Data.InjectionSpeed switch { 1 => 2, 2 => 4, 4 => 8, _ => 1 };

    protected override void OnEnable()
    {
        UserData.Data.OnInjectionSpeedChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => UserData.Data.OnInjectionSpeedChanged -= Refresh;

    private void Refresh()
    {
        var speed = UserData.Data.InjectionSpeed;
        if (speed < 1) E.SetTextKey(_textSpeed, "x1");
        else E.SetTextKey(_textSpeed, "injection_speed", speed);
    }
}

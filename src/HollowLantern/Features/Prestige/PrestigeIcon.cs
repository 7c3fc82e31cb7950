using Engine;

namespace HollowLantern;

/// <summary>Lights up while a prestige would pay soul.</summary>
public sealed class PrestigeIcon : PrestigeView
{
    [Field] private ToggleComponent? _toggleAvailable;

    protected override void Refresh()
    {
        if (Game is not { } game || GameData is not { } data) return;
        E.SetToggle(_toggleAvailable, data.IsPrestigeAvailable(out var soul, out _, game.UpgradeStatus) == ResultCode.Success && soul > LargeNumber.Zero);
    }
}

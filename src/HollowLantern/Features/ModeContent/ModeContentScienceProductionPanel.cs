using Engine;

namespace HollowLantern;

/// <summary>The science points that a dive makes in a second, as they were when it came into sight.</summary>
public sealed class ModeContentScienceProductionPanel : GameContentsUI
{
    [Field] private LocalizationText? _textProduction;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        E.SetText(_textProduction, Localization.SafeFormat("per_second_str", Game!.UpgradeStatus.Get(MasterUpgradeType.SciencePoint, LargeNumber.Zero).Display()));
    }
}

using Engine;

namespace HollowLantern;

/// <summary>The science points that a dive makes in a second.</summary>
public sealed class ModeContentScienceProductionPanel : GameContentsUI
{
    [Field] private LocalizationText? _textProduction;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is not null) Show(Game!.UpgradeStatus);
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        if (isOn) game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    private void Show(UpgradeStatus status) =>
        E.SetText(_textProduction, Localization.SafeFormat("per_second_str", status.Get(MasterUpgradeType.SciencePoint, LargeNumber.Zero).Display()));

    private void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary) => Show(status);
}

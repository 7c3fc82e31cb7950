using ContentType = HollowLantern.UpgradeStatus.ContentType;
using TemporaryType = HollowLantern.UpgradeStatus.TemporaryType;

namespace HollowLantern;

/// <summary>The battle that never ends.</summary>
public sealed class MainGame : Game
{
    public override MasterGameModeType GameMode => MasterGameModeType.Main;
    public override ContentType UpgradeStatusContentTypes => ContentType.All;
    public override TemporaryType UpgradeStatusTemporaryTypes => TemporaryType.All;
    public override bool IsModeContentEnabled => false;
    public override bool IsScienceMenuEnabled => true;
    public override bool IsArtSocietyMenuEnabled => true;
    public override bool IsWheelOfLifeEnabled => true;
    public override bool IsDimensionMenuEnabled => true;
    public override bool IsMineEnabled => true;
    public override bool IsSurpriseBoxEnabled => true;
    public override bool IsGoldDrop => true;
    public override bool IsRuneDrop => true;
}

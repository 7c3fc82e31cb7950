using ContentType = HollowLantern.UpgradeStatus.ContentType;
using TemporaryType = HollowLantern.UpgradeStatus.TemporaryType;

namespace HollowLantern;

/// <summary>The dimension dive.</summary>
public sealed class ChallengeDiveGame : TimedGame
{
    public override MasterGameModeType GameMode => MasterGameModeType.Challenge_Dive;
    public override ContentType UpgradeStatusContentTypes => ContentType.ModeContent;
    public override TemporaryType UpgradeStatusTemporaryTypes => TemporaryType.Booster;
    public override bool IsModeContentEnabled => true;
    public override bool IsScienceMenuEnabled => false;
    public override bool IsArtSocietyMenuEnabled => false;
    public override bool IsWheelOfLifeEnabled => true;
    public override bool IsDimensionMenuEnabled => false;
    public override bool IsMineEnabled => false;
    public override bool IsSurpriseBoxEnabled => false;
    public override bool IsGoldDrop => true;
    public override bool IsRuneDrop => false;

    public override int PlayTime => M.Data.ChallengeDiveSetting.LimitTime;

    protected override void Leave() { }
}

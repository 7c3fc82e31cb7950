using ContentType = HollowLantern.UpgradeStatus.ContentType;

namespace HollowLantern;

/// <summary>The dimension dive.</summary>
public sealed class ChallengeDiveGame : TimedGame
{
    public override MasterGameModeType GameMode => MasterGameModeType.Challenge_Dive;
    public override ContentType UpgradeStatusContentTypes => ContentType.ModeContent;
    public override bool IsModeContentEnabled => true;
    public override bool IsWheelOfLifeEnabled => true;
    public override bool IsGoldDrop => true;

    public override int PlayTime => M.Data.ChallengeDiveSetting.LimitTime;

    protected override void Leave() { }
}

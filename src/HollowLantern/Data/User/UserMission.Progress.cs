namespace HollowLantern;

public partial class UserMission
{
    // Reports what the player did: an amount to add, or for some kinds the value that was reached.
    public void Progress(MasterMissionType type, long value) { }
    public void Progress(MasterMissionType type, string subtype, long value) { }
    public void Progress(MasterMissionType type, LargeNumber value) { }
    public void Progress(MasterMissionType type, string subtype, LargeNumber value) { }
}

namespace HollowLantern;

/// <summary>What testers may do to the save and the running game. The game itself never calls it.</summary>
public static partial class Test
{
    private static UserData Data => UserData.Data;
    private static UserData.GameData Main => Data.GetGameDataInternal(MasterGameModeType.Main)!;

    [Command("gives a thing and shows it, such as {\"t\":\"RuinStone\",\"c_f\":{\"c\":7}}")]
    public static void Test_Reward(ElementInfo element)
    {
        Data.AddRewards([element], out var result);
        UIManager.Instance.AddAnimatingValue(result);
        UIReward.Open(result, isAnimatingValueAdded: true);
    }

    /// <summary>Acts on the mode being played.</summary>
    private static object Mode(Func<UserData.GameData, ResultCode> act) =>
        GameManager.Instance.GameData is UserData.GameData data ? act(data) : "No game is running.";

    private static object Mode(Action<UserData.GameData> act) => Mode(data =>
    {
        act(data);
        return ResultCode.Success;
    });
}

namespace HollowLantern;

/// <summary>What a training of the garden is called, asks for and costs. Targets and costs are those of the ladder's next level.</summary>
public sealed record Training(
    string NameKey, MasterElementType Money, Func<UserData.IReadOnlyGameData, int> Level, Func<UserData.IReadOnlyGameData, LargeNumber> Progress,
    Func<int, int> Target, Func<int, int, LargeNumber> Cost, Func<Game, ResultCode> Buy);

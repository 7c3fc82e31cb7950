/*
 * Answers calls on UserData.IReadOnlyGameData from two dictionaries, so that a test needs no real
 * player. With creates the proxy and fills its dictionaries; later calls on the interface end up
 * in Invoke.
 */
using System.Reflection;

namespace HollowLantern.Tests.Data;

/// <summary>A player of whom a test tells the levels that it needs; everything else is 0.</summary>
public class PlayerProgress : DispatchProxy
{
    private readonly Dictionary<int, int> _levels = [];
    private readonly Dictionary<int, UserData.CardData> _cards = [];

    public static UserData.IReadOnlyGameData With(Dictionary<int, int>? levels = null, params UserData.CardData[] cards)
    {
        var player = Create<UserData.IReadOnlyGameData, PlayerProgress>();
        foreach (var (id, level) in levels ?? []) ((PlayerProgress)(object)player)._levels[id] = level;
        foreach (var card in cards) ((PlayerProgress)(object)player)._cards[card.Id] = card;
        return player;
    }

    /// <summary>
    /// Apart from the game mode, the return type picks the case, so the first argument of such a
    /// method must be an int id. An id without an entry gives level 0.
    /// </summary>
    protected override object? Invoke(MethodInfo? method, object?[]? args) => method switch
    {
        { Name: "get_GameMode" } => MasterGameModeType.Main,
        _ when method?.ReturnType == typeof(UserData.CardData) => _cards.GetValueOrDefault((int)args![0]!),
        _ when method?.ReturnType == typeof(UserData.UpgradeData) => new UserData.UpgradeData { Level = _levels.GetValueOrDefault((int)args![0]!) },
        _ => null,
    };
}

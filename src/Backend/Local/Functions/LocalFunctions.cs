namespace Backend.Local;

/// <summary>All server functions by name.</summary>
internal sealed class LocalFunctions : IServerFunctions
{
    private readonly Dictionary<string, Func<Visit, string>> _functions;
    private readonly ServiceOptions _options;
    private readonly LocalService _service;
    private readonly Action _afterDeletion;

    public LocalFunctions(ServiceOptions options, KeptContent content, Board board, LocalService service, Action afterDeletion)
    {
        (_options, _service, _afterDeletion) = (options, service, afterDeletion);
        var profiles = new Profiles(options, board);
        var post = new PostOffice(options, content);
        var select = new RewardSelectGame(options, content);
        _functions = new()
        {
            ["CheckWhitelist"] = static _ => "0",
            ["LoadUserInfo"] = AccountFunctions.LoadInfo,
            ["SummitUserNickname"] = AccountFunctions.SetNickname,
            ["IsPlayerDeleted"] = AccountFunctions.IsDeleted,
            ["DeletePlayerAccount"] = AccountFunctions.Delete,
            ["LoadMailbox"] = post.LoadMailbox,
            ["ClaimMail"] = post.ClaimMail,
            ["GetAdminMessages"] = post.TakeMessage,
            ["Coupon"] = post.TakeCoupon,
            ["KeepGifts"] = PostOffice.KeepGifts,
            ["LoadUserProfiles"] = profiles.LoadProfiles,
            ["LoadUserStatistics"] = profiles.LoadStatistics,
            ["LoadUserLeaderboardScores"] = board.LoadScores,
            ["SummitScore"] = board.TakeScore,
            ["RewardSelectGame_Info"] = select.Info,
            ["RewardSelectGame_Select"] = select.Select,
            ["RewardSelectGame_Reward"] = select.Reward,
        };
    }

    public async Task<string> Call(string name, IReadOnlyDictionary<string, object>? arguments = null)
    {
        var answer = await _service.CallForAny((file, player) => _functions.TryGetValue(name, out var function)
            ? function(new(file, player, arguments ?? new Dictionary<string, object>(), _options.Now))
            : throw new ServiceException($"There is no server function \"{name}\"."));
        // The old copy of the file still has the player.
        if (name == "DeletePlayerAccount") _afterDeletion();
        return answer;
    }
}

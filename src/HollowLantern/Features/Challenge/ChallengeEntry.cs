namespace HollowLantern;

/// <summary>One of the games that a ticket opens, and the way into it. A new one is a line here and a panel on the event tab.</summary>
/// <param name="Objection">Names the text that says why it can't begin now.</param>
public sealed record ChallengeEntry(MasterChallengeModeType Type, MasterGameModeType GameMode, MasterMissionType Mission, string HelpKey, Func<string?>? Objection = null)
{
    public static readonly ChallengeEntry Wall = new(
        MasterChallengeModeType.Wall, MasterGameModeType.Challenge_Wall, MasterMissionType.ChallengeWall, UserState.Help_ChallengeWall,
        static () => UserData.Data.MainGame.Weapons.Values.Any(static weapon => weapon.IsBrought) ? null : "challenge_wall_play_alert");
    public static readonly ChallengeEntry Licence = new(
        MasterChallengeModeType.Licence, MasterGameModeType.Challenge_Licence, MasterMissionType.ChallengeLicence, UserState.Help_ChallengeLicence);
    public static readonly ChallengeEntry Chaos = new(
        MasterChallengeModeType.Chaos, MasterGameModeType.Challenge_Chaos, MasterMissionType.ChallengeChaos, UserState.Help_ChallengeChaos,
        static () => UserData.Data.ChallengeChaos.DivineBeasts.Any(static id => id != 0) ? null : "challenge_chaos_no_deck_alert");
    public static readonly ChallengeEntry Lagrange = new(
        MasterChallengeModeType.Lagrange, MasterGameModeType.Challenge_Lagrange, MasterMissionType.ChallengeLagrange, UserState.Help_ChallengeLagrange,
        static () => UserData.Data.ChallengeLagrange.Deck.Any(static id => id != 0) ? null : "challenge_lagrange_no_deck_alert");
    public static readonly ChallengeEntry Dive = new(
        MasterChallengeModeType.Dive, MasterGameModeType.Challenge_Dive, MasterMissionType.ChallengeDive, UserState.Help_ChallengeDive);

    /// <summary>Begins a run, after the help if it is the first one. Whatever speaks against it is told.</summary>
    public void Start()
    {
        if (UserData.Data.GetChallengeTicket(Type) < 1) UICommon.OpenError(ResultCode.NotEnoughChallengeTicket);
        else if (Objection?.Invoke() is { } reason) UIManager.Instance.ShowToastTextKey(reason);
        else if (UserData.Data.GetStateValue(HelpKey) != 0) Launch();
        else UIManager.Instance.OpenUI<UIHelp>("UI/Help", "UI" + char.ToUpperInvariant(HelpKey[0]) + HelpKey[1..], help =>
        {
            if (help is null) Launch();
            else help.OnClosing += () =>
            {
                if (PlatformManager.Instance.IsGamePlaying) Launch(); // Else it closes on the way to the title.
            };
        });
    }

    /// <summary>Begins another run by itself. Missions count only those that the player begins.</summary>
    public void Repeat() => Launch(PayTicket);

    private void Launch() => Launch(Pay);
    private void Launch(Func<ResultCode, ResultCode> pay) => GameManager.Instance.Launch(GameSetting.Default with { GameMode = GameMode, NewGame = true }, pay);

    /// <summary>The run is made ready; only now it costs its ticket.</summary>
    private ResultCode PayTicket(ResultCode code)
    {
        if (code == ResultCode.Success) code = UserData.Data.ModifyChallengeTicket(Type, -1);
        if (code != ResultCode.Success) UIManager.Instance.ShowToast(code);
        return code;
    }

    private ResultCode Pay(ResultCode code)
    {
        if (PayTicket(code) is not ResultCode.Success and var failure) return failure;
        UserData.Data.Mission.Progress(MasterMissionType.Challenge, 1);
        UserData.Data.Mission.Progress(Mission, 1);
        return ResultCode.Success;
    }
}

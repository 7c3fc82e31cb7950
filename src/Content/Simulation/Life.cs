using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>Something that the player had for the first time.</summary>
/// <param name="Kind">purchase, field, weapon, study, rank, prestige or altar.</param>
/// <param name="Time">Seconds since the first start, with all absences.</param>
/// <param name="Played">Seconds with the game open.</param>
public sealed record Step(string Kind, int Number, double Time, double Played);

/// <summary>
/// A player's life with the main game, from the first start on: he fires, buys, takes ranks, leaves and comes back. All is
/// the game's own state and its commands; only the flight of bullets is reckoned.
/// </summary>
public sealed class Life
{
    private const float Tick = 0.1f;

    /// <summary>So many seconds are too long to wait for the next rank.</summary>
    private const double GivingUp = 1200;

    private readonly SteppedTime _time = new(new(2030, 1, 1, 8, 0, 0, TimeSpan.Zero), TimeZoneInfo.Utc);
    private readonly MainGame _game = new();
    private readonly Battle _battle;
    private readonly Shopper _shopper;
    private readonly HashSet<(string, int)> _known = [];
    private double _clock, _played;
    private int _prestiges;
    private LargeNumber _income;

    /// <summary>Takes over the process: its clock, its chance and its save.</summary>
    public Life(int seed)
    {
        (Surroundings.Time, Surroundings.Random) = (_time, new RandomSource(seed));
        UserData.Data = new();
        UserData.Data.Init();
        UserData.Data.Ready();
        UserData.Data.SetGameMode(MasterGameModeType.Main);
        GameManager.Instance.Game = _game;
        _game.Init(GameManager.Instance);
        _game.PreLoad();
        _game.SetField(1);
        _battle = new(_game);
        _battle.Clear();
        _shopper = new(_game, _battle);
    }

    public List<Step> Steps { get; } = [];
    public double Time => _clock;
    public UserData.IReadOnlyGameData Data => _game.GameData;

    /// <summary>Plays on with the game open.</summary>
    /// <param name="isAttentive">The player fires and buys; otherwise the game runs alone.</param>
    public void Play(double seconds, bool isAttentive)
    {
        for (var end = _clock + seconds; _clock < end;)
        {
            var gold = Data.Gold;
            for (var i = 0; i < 10; i++) _battle.Step(Tick, isAttentive);
            _income += (Data.Gold - gold - _income) * 0.1;
            _time.Advance(1);
            _clock++;
            _played++;
            if (isAttentive) Decide();
        }
    }

    /// <summary>The game is closed for a while. Only the mine works on.</summary>
    public void Leave(double seconds)
    {
        Mine();
        _time.Advance(seconds);
        _clock += seconds;
        Mine();
        _game.GetMiningReward(out _);
    }

    private void Mine()
    {
        if (UserData.Data.IsUnlockedContents(ContentsType.Mine)) ((UserData.GameData)Data).Mining(_game.UpgradeStatusWithoutTemporaryTypes);
    }

    private void Decide()
    {
        if (TakeRank() || TakeSoul()) return;
        for (var i = 0; i < 3 && _shopper.Buy(_income); i++) Note("purchase", 1);
        _shopper.ChooseField();
        Note("field", Data.UnlockedField);
        Note("weapon", Data.UnlockedWeaponIndex + 1);
        foreach (var id in Data.Researches.Keys) Note("study", id);
    }

    private bool TakeRank()
    {
        var rank = Data.Rank;
        while (Data.IsRankUpAvailable(rank + 1, _game.UpgradeStatus) == ResultCode.Success) rank++;
        if (rank == Data.Rank || _game.RankUp(true, rank, false) != ResultCode.Success) return false;
        Begin();
        for (var reached = 2; reached <= rank; reached++) Open(reached);
        return true;
    }

    /// <summary>A run that no longer gets on is given up for soul, once that is worth as much as all soul so far.</summary>
    private bool TakeSoul()
    {
        var status = _game.UpgradeStatus;
        if (Data.IsPrestigeAvailable(out var soul, out _, status) != ResultCode.Success || soul < Data.SoulTotalAllTime * 0.5) return false;
        if (M.Data.TryGetSoulAltar(Data.SoulAltarLevel + 1, out var altar) && Data.Soul + soul < C.ParseLargeNumberWithCache(altar.Cost)) return false;
        Expression.RankUpPower(Data.Rank + 1, status, out var next);
        if (next > Data.Power && next - Data.Power < _battle.Dps * status.Get(MasterUpgradeType.Power) * GivingUp) return false;
        if (_game.Prestige(ref soul) != ResultCode.Success) return false;
        Begin();
        _prestiges++;
        Note("prestige", _prestiges);
        _game.SoulAltarAssist(out _);
        Note("altar", Data.SoulAltarLevel);
        _game.SoulUpgradeAssist(0.5, out _);
        if (Data.AchievedRank >= 12) _game.SoulEnhanceAssist(1, out _);
        return true;
    }

    private void Begin()
    {
        _game.OnRankUpFinished(true);
        _battle.Clear();
        _income = LargeNumber.Zero;
    }

    private void Open(int rank)
    {
        Note("rank", rank);
        if (!M.Data.TryGetRank(rank, out var row)) return;
        foreach (var name in row.ForEachUnlockContents())
            if (Enum.TryParse<ContentsType>(name?.Replace("_", ""), ignoreCase: true, out var contents)) UserData.Data.UnlockContents(contents);
    }

    private void Note(string kind, int number)
    {
        if (number > 0 && _known.Add((kind, number))) Steps.Add(new(kind, number, _clock, _played));
    }
}

using System.Globalization;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>
/// The player's divine beasts. He looks for the trace of the one that he may beat next, and hunts it as soon as he is strong
/// enough: whatever makes him stronger, he looks at the beasts that wait for him.
/// </summary>
public sealed class Hunter
{
    /// <summary>A player goes when he thinks that he needs no longer than this.</summary>
    private const double Confident = 52;

    /// <summary>He looks for the trace of a beast for which he is still too weak by so much.</summary>
    private const double Ahead = 1e9;

    /// <summary>He has other things to do as long as a run has not brought him back to such a part of his old strength.</summary>
    private const double Back = 0.1;

    /// <summary>Seconds that a board may take where he looks for a trace.</summary>
    private const double LongBoard = 5;

    private const double Day = 86400, FollowEvery = 5;

    /// <summary>So many looks without anything new, and the battle tells what his weapons bring.</summary>
    private const int Steady = 4;

    /// <summary>How much a new measure counts beside all earlier ones.</summary>
    private const double Memory = 0.02;

    /// <summary>A full board takes so many times the hits of the usual one, on which bricks are missing. The beast alone takes no more than that.</summary>
    private const double FullBoard = 1.5;

    /// <summary>The hunts that are played again in the real game: each so many.</summary>
    private const int Proof = 8;

    /// <param name="Seconds">What he thought that he needs.</param>
    /// <param name="Save">The player as he was, if the hunt is to be played again.</param>
    private readonly record struct Chance(double Seconds, string? Save);

    private readonly IBattle _battle;
    private readonly List<(string Name, int Level, double Time, double Followed, double Reckoned)> _hunts = [];
    private readonly List<(int Id, double Reckoned, string Save)> _proofs = [];
    private readonly Dictionary<int, Chance> _chances = [];
    private readonly Dictionary<int, double> _followed = [];
    private readonly Dictionary<ResultCode, double> _waits = [];
    private LargeNumber _power, _most, _best;
    private double _yield = 1;
    private int _steady, _measures;

    public Hunter(IBattle battle)
    {
        _battle = battle;
        battle.Game.OnUpgradeStatusChanged += (_, _) => Look();
    }

    private static UserData Account => UserData.Data;
    private UserData.IReadOnlyGameData Data => _battle.Game.GameData;

    /// <summary>The spell books that he lays aside for the beasts whose trace he has found.</summary>
    public static long Books => M.Data.DivineBeastList.Sum(static row =>
        M.Data.TryGetDivineBeastLevel(Account.GetDivineBeastData(row.Id).Level + 1, out var next) && Account.GetDivineBeastData(row.Id).TracePiece > 0 ? row.SpellBookPrice(next) : 0);

    /// <summary>A new run begins, with its weapons gone.</summary>
    public void Begin() => _steady = 0;

    /// <summary>Is asked every few seconds.</summary>
    /// <returns>Whether he stays with a beast.</returns>
    public bool Follow(double time)
    {
        Measure();
        Look();
        var chances = _chances.ToArray();
        _chances.Clear();
        foreach (var (id, chance) in chances) Hunt(M.Data.GetDivineBeast(id), time, chance);

        var strength = Strength;
        var (next, least) = (default(MasterDivineBeast?), double.PositiveInfinity);
        foreach (var row in Beasts)
        {
            var code = Account.CanCatchDivineBeast(row.Id);
            var seconds = SecondsFor(row, strength);
            if (code == ResultCode.Success || seconds <= Confident) _waits[code] = _waits.GetValueOrDefault(code) + FollowEvery;
            if (code == ResultCode.NotEnoughTracePiece && seconds < least && IsEasy(row.Field, strength)) (next, least) = (row, seconds);
        }
        if (next is not { } beast || least > Confident * Ahead || strength < _best * Back) return false;
        _followed[beast.Id] = _followed.GetValueOrDefault(beast.Id) + FollowEvery;
        if (Data.Field != beast.Field && Data.SelectedField != beast.Field) _battle.Hand.SelectField(beast.Field);
        return true;
    }

    /// <summary>The pieces of the beast whose field this is.</summary>
    public long Trace => Followed is { } id ? Account.GetDivineBeastData(id).TracePiece : 0;

    private int? Followed => M.Data.DivineBeastList.Where(row => row.Field == Data.Field).Select(static row => (int?)row.Id).FirstOrDefault();

    /// <summary>Those that he has found and that can still grow.</summary>
    private IEnumerable<MasterDivineBeast> Beasts =>
        M.Data.DivineBeastList.Where(row => row.Field <= Data.UnlockedField && Account.GetDivineBeastData(row.Id).Level < M.DivineBeastLevelMax);

    /// <summary>What he brings into a hunt: a booster counts there, and nothing else that runs out.</summary>
    private LargeNumber Strength
    {
        get
        {
            var power = PowerWith(_battle.Game.UpgradeStatusWithoutTemporaryTypes) * _yield;
            if (!Account.IsUnlockedContents(ContentsType.Booster)) return power;
            Expression.BoosterValue(Math.Max(1, Account.GetBoosterData(MasterBoosterType.Damage).Level), out var percent);
            return power * (1 + percent * 0.01);
        }
    }

    /// <summary>The game runs alone for so long, and finds as much as in a sample of it.</summary>
    public void Rest(long traceBefore, double seconds, double sample)
    {
        if (Followed is not { } id) return;
        _followed[id] = _followed.GetValueOrDefault(id) + sample;
        var found = (Trace - traceBefore) * seconds / sample;
        for (var i = 1; i <= found && Account.FindTracePiece(id); i++) _followed[id] += seconds / found;
    }

    public IEnumerable<string> Describe() =>
        _hunts.Select(static hunt => string.Create(CultureInfo.InvariantCulture,
            $"day {hunt.Time / Day,5:0.0}: {hunt.Name,-20} level {hunt.Level,2}, followed for {hunt.Followed / 60,5:0} min, {60 - hunt.Reckoned:0} s left"))
            .Append(string.Create(CultureInfo.InvariantCulture, $"{_hunts.Count} hunts, {_hunts.Count(static hunt => 60 - hunt.Reckoned is >= 5 and <= 20)} of them with 5 to 20 s left"))
            .Append("beasts waited: " + string.Join(", ", _waits.Select(static wait => $"{(wait.Key == ResultCode.Success ? "only for strength" : wait.Key)} {wait.Value / 3600:0} h")));

    /// <summary>Some of these hunts in the real game, with the player as he was.</summary>
    public IEnumerable<string> Prove(string content)
    {
        foreach (var (id, reckoned, save) in _proofs)
        {
            using var whole = new WholeGame(content, seed: 1);
            UserData.Data = J.Decode<UserData>(save);
            Account.Init();
            Account.Ready();
            if (Account.GetBoosterData(MasterBoosterType.Damage).RemainTimeSeconds <= 0) Account.BuyBooster(MasterBoosterType.Damage);
            var setting = GameSetting.Default with { GameMode = MasterGameModeType.DivineBeast, NewGame = true };
            setting.DivineBeastGame.Id = id;
            var level = Account.GetDivineBeastData(id).Level;
            GameManager.Instance.Launch(setting);
            whole.Run.RunUntil(static () => GameManager.Instance.Game is DivineBeastGame { IsActive: true }, limit: 30);
            var hunt = (DivineBeastGame)GameManager.Instance.Game!;
            while (hunt.IsActive)
            {
                whole.FireAtAny(hunt);
                whole.Run.Step();
            }
            var isWon = Account.GetDivineBeastData(id).Level > level;
            yield return string.Create(CultureInfo.InvariantCulture,
                $"the real {C.GetDataName(id)} of level {level + 1}: {(isWon ? $"caught with {hunt.RemainedPlayTime:0} s left" : $"got away with {(hunt.DivineBeast is null ? "its bricks" : "its health")}")}, reckoned {60 - reckoned:0}");
        }
    }

    /// <summary>Whether a field's boards break fast enough to look for a trace between them.</summary>
    private bool IsEasy(int field, LargeNumber strength)
    {
        var row = M.Data.GetField(field);
        return _battle.Game.GetBlockHp(M.Data.GetBlock(row.Block)) * (row.BoardSize * row.BoardSize / 2) < strength * LongBoard;
    }

    /// <summary>Of the weapons that fire.</summary>
    private LargeNumber PowerWith(UpgradeStatus status)
    {
        var sum = LargeNumber.Zero;
        foreach (var id in Data.WeaponSlots.Select(static slot => slot.Id).Append(_battle.Game.DefaultWeapon?.Id ?? 0))
            if (id > 0 && Expression.WeaponPower(id, Math.Max(Data.GetWeaponData(id).Level, 1), status, out var power) == ResultCode.Success) sum += power;
        return sum;
    }

    /// <summary>Bullets strike several bricks on their way, or none. How much that makes of the weapons' power, the battle tells.</summary>
    private void Measure()
    {
        var power = PowerWith(_battle.Game.UpgradeStatus);
        _steady = power == _power ? _steady + 1 : 0;
        _power = power;
        if (power > _most) _most = power;
        // In a new run the damage of the last one would still count.
        if (_steady < Steady || power <= LargeNumber.Zero || power < _most * Back || Followed is not null) return;
        _yield += ((_battle.Dps / power).ToDouble() - _yield) * Math.Max(1.0 / ++_measures, Memory);
    }

    /// <summary>A beast that can be beaten by now. He leaves for it when he has done what he is about.</summary>
    private void Look()
    {
        var strength = Strength;
        if (strength > _best) _best = strength;
        foreach (var row in Beasts)
        {
            if (_chances.ContainsKey(row.Id) || Account.CanCatchDivineBeast(row.Id) != ResultCode.Success) continue;
            if (SecondsFor(row, strength) is not (<= Confident and var seconds)) continue;
            _chances[row.Id] = new(seconds, (_hunts.Count + _chances.Count) % Proof == 0 ? J.Encode(Account) : null);
        }
    }

    private void Hunt(MasterDivineBeast row, double time, Chance chance)
    {
        if (Account.CatchDivineBeast(row.Id) != ResultCode.Success) return;
        Account.LevelUpDivineBeast(row.Id);
        if (chance.Save is { } save) _proofs.Add((row.Id, chance.Seconds, save));
        _hunts.Add((row.Name!, Account.GetDivineBeastData(row.Id).Level, time, _followed.GetValueOrDefault(row.Id), chance.Seconds));
        _followed.Remove(row.Id);
        _battle.Game.RefreshUpgradeStatus();
    }

    /// <summary>All bricks and the beast behind them.</summary>
    private double SecondsFor(MasterDivineBeast row, LargeNumber strength)
    {
        if (strength <= LargeNumber.Zero) return double.PositiveInfinity;
        var size = Expression.DivineBeastBoardSize(row);
        var bricks = Expression.DivineBeastBrickHp(row, Account.GetDivineBeastData(row.Id).Level + 1, _battle.Game.UpgradeStatus) * (size * (size / 2));
        return (bricks * (1 / FullBoard + M.Data.DivineBeastSetting.HpRatio) / strength).ToDouble() + ReckonedBattle.LastBricks;
    }
}

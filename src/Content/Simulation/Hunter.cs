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
    private const double Confident = 53;

    /// <summary>With so little of the damage that he should need he doesn't even think about it.</summary>
    private const double Hopeless = 0.05;

    /// <summary>He looks for the trace of a beast for which he is still too weak by so much.</summary>
    private const double Ahead = 1e9;

    /// <summary>He has other things to do as long as a run has not brought him back to such a part of his old strength.</summary>
    private const double Back = 0.1;

    /// <summary>Seconds that a board may take where he looks for a trace.</summary>
    private const double LongBoard = 5;

    private const double Day = 86400, FollowEvery = 5;

    /// <summary>The hunts that are played again in the real game: each so many.</summary>
    private const int Proof = 8;

    /// <param name="Seconds">What he thought that he needs.</param>
    /// <param name="Save">The player as he was, if the hunt is to be played again.</param>
    private readonly record struct Chance(double Seconds, string? Save);

    private readonly IBattle _battle;
    private readonly List<(string Name, int Level, double Time, double Followed, double Reckoned)> _hunts = [];
    private readonly List<(int Id, double Reckoned, string Save)> _proofs = [];
    private readonly Dictionary<int, Chance> _chances = [];

    /// <summary>How strong he must be to think about a beast again.</summary>
    private readonly Dictionary<int, LargeNumber> _goals = [];
    private readonly Dictionary<int, double> _followed = [];
    private readonly Dictionary<ResultCode, double> _waits = [];
    private LargeNumber _best;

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

    /// <summary>Is asked every few seconds.</summary>
    /// <returns>Whether he stays with a beast.</returns>
    public bool Follow(double time)
    {
        Look();
        var chances = _chances.ToArray();
        _chances.Clear();
        foreach (var (id, chance) in chances) Hunt(M.Data.GetDivineBeast(id), time, chance);

        var strength = ReckonedHunt.StrengthOf(_battle.Game);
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
        using var whole = new WholeGame(content, seed: 1);
        foreach (var (id, reckoned, save) in _proofs)
        {
            var hunt = whole.Play<DivineBeastGame>(save, ReckonedHunt.TakeBooster, MasterGameModeType.DivineBeast, id);
            var level = hunt.DivineBeastData.Level + 1;
            while (hunt.IsActive)
            {
                whole.FireAtAny(hunt);
                whole.Run.Step();
            }
            var isWon = Account.GetDivineBeastData(id).Level == level;
            yield return string.Create(CultureInfo.InvariantCulture,
                $"the real {C.GetDataName(id)} of level {level}: {(isWon ? $"caught with {hunt.RemainedPlayTime:0} s left" : $"got away with {(hunt.DivineBeast is null ? "its bricks" : "its health")}")}, reckoned {60 - reckoned:0}");
            whole.Close<UIDivineBeastGameResult>();
        }
    }

    /// <summary>Whether a field's boards break fast enough to look for a trace between them.</summary>
    private bool IsEasy(int field, LargeNumber strength)
    {
        var row = M.Data.GetField(field);
        return _battle.Game.GetBlockHp(M.Data.GetBlock(row.Block)) * (row.BoardSize * row.BoardSize / 2) < strength * LongBoard;
    }

    /// <summary>A beast that can be beaten by now. He leaves for it when he has done what he is about.</summary>
    private void Look()
    {
        var strength = ReckonedHunt.StrengthOf(_battle.Game);
        if (strength > _best) _best = strength;
        foreach (var row in Beasts)
        {
            if (_chances.ContainsKey(row.Id) || strength < _goals.GetValueOrDefault(row.Id) || Account.CanCatchDivineBeast(row.Id) != ResultCode.Success) continue;
            if (SecondsFor(row, strength) * Hopeless > Confident) continue;
            var seconds = _battle.Hunt(row, Account.GetDivineBeastData(row.Id).Level + 1);
            if (seconds > Confident) _goals[row.Id] = strength * (seconds / Confident);
            else _chances[row.Id] = new(seconds, (_hunts.Count + _chances.Count) % Proof == 0 ? J.Encode(Account) : null);
        }
    }

    private void Hunt(MasterDivineBeast row, double time, Chance chance)
    {
        if (Account.CatchDivineBeast(row.Id) != ResultCode.Success) return;
        ReckonedHunt.TakeBooster();
        Account.LevelUpDivineBeast(row.Id);
        if (chance.Save is { } save) _proofs.Add((row.Id, chance.Seconds, save));
        _hunts.Add((row.Name!, Account.GetDivineBeastData(row.Id).Level, time, _followed.GetValueOrDefault(row.Id), chance.Seconds));
        _followed.Remove(row.Id);
        _goals.Remove(row.Id);
        _battle.Game.RefreshUpgradeStatus();
    }

    /// <summary>For all bricks and the beast behind them, if each shot strikes one brick.</summary>
    private double SecondsFor(MasterDivineBeast row, LargeNumber strength)
    {
        if (strength <= LargeNumber.Zero) return double.PositiveInfinity;
        var size = Expression.DivineBeastBoardSize(row);
        var bricks = Expression.DivineBeastBrickHp(row, Account.GetDivineBeastData(row.Id).Level + 1, _battle.Game.UpgradeStatus) * (size * (size / 2));
        return (bricks * (1 + M.Data.DivineBeastSetting.HpRatio) / strength).ToDouble();
    }
}

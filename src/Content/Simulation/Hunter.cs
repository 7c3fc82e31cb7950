using System.Globalization;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>
/// The player's divine beasts. He stays on the field of one that he may beat soon until he has its trace, and hunts it when
/// he is strong enough.
/// </summary>
public sealed class Hunter(IBattle battle)
{
    /// <summary>A player goes when he thinks that he needs no longer than this.</summary>
    private const double Confident = 50;

    /// <summary>He looks for the trace of a beast for which he is still too weak by so much.</summary>
    private const double Ahead = 1000;

    private const double Day = 86400, FollowEvery = 5;

    /// <summary>The hunts that are played again in the real game: each so many.</summary>
    private const int Proof = 8;

    private readonly List<(string Name, int Level, double Time, double Followed, double Reckoned)> _hunts = [];
    private readonly List<(int Id, double Reckoned, string Save)> _proofs = [];
    private readonly Dictionary<int, double> _followed = [];
    private readonly Dictionary<ResultCode, double> _waits = [];
    private LargeNumber _strength;

    private static UserData Account => UserData.Data;
    private UserData.IReadOnlyGameData Data => battle.Game.GameData;

    /// <summary>A new run begins, with its weapons gone.</summary>
    public void Begin() => _strength = LargeNumber.Zero;

    /// <summary>Is asked every few seconds.</summary>
    /// <returns>Whether he stays with a beast.</returns>
    public bool Follow(double time)
    {
        _strength = MathUtil.Max(_strength, battle.Dps);
        foreach (var row in M.Data.DivineBeastList)
        {
            if (row.Field > Data.UnlockedField) break;
            var level = Account.GetDivineBeastData(row.Id).Level + 1;
            if (level > M.DivineBeastLevelMax) continue;
            var seconds = SecondsFor(row, level);
            var code = Account.CanCatchDivineBeast(row.Id);
            if (code == ResultCode.Success && seconds <= Confident) Hunt(row, level, time, seconds);
            else _waits[code] = _waits.GetValueOrDefault(code) + FollowEvery;
            if (code != ResultCode.NotEnoughTracePiece || seconds > Confident * Ahead) continue;
            _followed[row.Id] = _followed.GetValueOrDefault(row.Id) + FollowEvery;
            if (Data.Field != row.Field && Data.SelectedField != row.Field) battle.Hand.SelectField(row.Field);
            return true;
        }
        return false;
    }

    /// <summary>The pieces of the beast whose field this is.</summary>
    public long Trace => Followed is { } id ? Account.GetDivineBeastData(id).TracePiece : 0;

    private int? Followed => M.Data.DivineBeastList.Where(row => row.Field == Data.Field).Select(static row => (int?)row.Id).FirstOrDefault();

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

    private void Hunt(MasterDivineBeast row, int level, double time, double seconds)
    {
        if (_hunts.Count % Proof == 0) _proofs.Add((row.Id, seconds, J.Encode(Account)));
        if (Account.CatchDivineBeast(row.Id) != ResultCode.Success) return;
        Account.LevelUpDivineBeast(row.Id);
        _hunts.Add((row.Name!, level, time, _followed.GetValueOrDefault(row.Id), seconds));
        _followed.Remove(row.Id);
        battle.Game.RefreshUpgradeStatus();
    }

    /// <summary>All bricks and the beast behind them.</summary>
    private double SecondsFor(MasterDivineBeast row, int level)
    {
        if (_strength <= LargeNumber.Zero) return double.PositiveInfinity;
        var size = Expression.DivineBeastBoardSize(row);
        var hp = Expression.DivineBeastBrickHp(row, level, battle.Game.UpgradeStatus) * (size * (size / 2) * (1 + M.Data.DivineBeastSetting.HpRatio));
        return (hp / _strength).ToDouble() + ReckonedBattle.LastBricks;
    }
}

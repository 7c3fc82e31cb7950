using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>
/// On how many days the last prize of each row of tasks was within reach. Challenges, boosters and boxes are not played here,
/// but every player has them each day: they count as done.
/// </summary>
internal sealed class TaskBook
{
    private const int Month = 30;

    private static readonly string[] _rows = ["daily", "daily_epic", "ev_weekend"];

    private static readonly HashSet<MasterMissionType> _others =
        [MasterMissionType.Login, MasterMissionType.FireBullet, MasterMissionType.GetSupriseRewardAndBuff, MasterMissionType.ActiveBooster, MasterMissionType.Challenge];

    /// <summary>What the game counts by itself goes on when nobody looks at the battle.</summary>
    private static readonly MasterMissionType[] _fought = [MasterMissionType.BreakBlock, MasterMissionType.ClearBoard];

    private readonly List<string> _pages = [];
    private readonly Dictionary<string, (int Days, int Whole)> _days = [];
    private readonly Dictionary<(string Row, int Id), int> _missed = [];
    private int _day;

    private static UserMission Missions => UserData.Data.Mission;

    public IEnumerable<string> Describe() => _pages;

    /// <summary>What was done in the battle so far today.</summary>
    public static IReadOnlyList<long> Fought() => [.. _fought.Select(static type => M.GroupMissions["daily"].Where(row => row.Type == type).Select(static row => Missions.GetMissionData(row.Id).Value).FirstOrDefault())];

    /// <summary>The battle went on as it did since then, so many times as long.</summary>
    public static void GoOn(IReadOnlyList<long> before, double times)
    {
        foreach (var (i, now) in Fought().Index()) Missions.Progress(_fought[i], (long)((now - before[i]) * times));
    }

    /// <summary>A day on which he does what is not played here.</summary>
    public void Begin()
    {
        foreach (var type in _others)
            if (type != MasterMissionType.Login) Missions.Progress(type, _rows.SelectMany(static row => M.GroupMissions[row]).Where(row => row.Type == type).Max(static row => M.GetMissionStage(row.Id, 0).Target));
    }

    /// <summary>Before the missions of a new day begin.</summary>
    public void Close(bool isWeekendOver)
    {
        _day++;
        foreach (var row in _rows)
        {
            if (row == "ev_weekend" && !isWeekendOver) continue;
            var tasks = M.GroupMissions[row].Where(static task => task.Type != MasterMissionType.GetMissionPoint && task.UnlockRank <= UserData.Data.MainGame.AchievedRank).ToList();
            var missed = tasks.Where(static task => !_others.Contains(task.Type) && Missions.GetMissionData(task.Id).Value < M.GetMissionStage(task.Id, 0).Target).ToList();
            var last = M.MissionStages[M.GroupMissions[row].First(static task => task.Type == MasterMissionType.GetMissionPoint).Id].Max(static stage => stage.Target);
            var (days, whole) = _days.GetValueOrDefault(row);
            _days[row] = (days + 1, whole + (10 * (tasks.Count - missed.Count) >= last ? 1 : 0));
            foreach (var task in missed) _missed[(row, task.Id)] = _missed.GetValueOrDefault((row, task.Id)) + 1;
        }
        if (_day % Month != 0) return;
        foreach (var (row, (days, whole)) in _days)
        {
            var missed = _missed.Where(task => task.Key.Row == row).Select(static task => $"{M.Data.GetMission(task.Key.Id).Type} missed {task.Value} times");
            _pages.Add($"day {_day,3}: the last prize of {row} was within reach on {whole} of {days} days; {string.Join(", ", missed)}");
        }
        _days.Clear();
        _missed.Clear();
    }
}

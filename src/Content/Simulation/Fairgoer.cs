using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>What a player does at festivals: he takes the gifts of days, tasks and pass, and plays away what he has at a stall.</summary>
internal sealed class Fairgoer(Ledger ledger)
{
    private const int Round = 21, Play = 14, Listed = 18, PlayCost = 30;

    private readonly List<string> _pages = [];
    private MainEventData? _live;
    private DateTime _first, _today; // His life begins with a festival.
    private int _plays;
    private long _earned;

    private static UserData Account => UserData.Data;

    /// <summary>Each day's points, plays and levels of the pass.</summary>
    public IEnumerable<string> Describe() => _pages;

    public void Visit()
    {
        if (_today != C.DateTimeNow.Date) BeginDay();
        if (_live is not { Id: { } id } || !Account.IsUnlockedContents(ContentsType.GameEvent)) return;
        var row = M.Data.GetMainEvent(id);
        ledger.Book("festivals", () =>
        {
            if (_live.End.IsNotOver) Account.EventAttendance(id, out _);
            foreach (var group in (ReadOnlySpan<string>)["", "_mission", "_mission_epic"]) Account.Mission.GetAllRewards(id + group, out _);
            while (Account.ModifyEventPoint(row.EventId, -PlayCost) == ResultCode.Success)
            {
                _plays++;
                Account.AddRewards([DecWeightUtility.SelectElement(C.GetGachaElements(MasterGameModeType.Main, "ev_main_harvest_wheel"), UserData.Rand).Value], out _);
            }
        });
    }

    private void BeginDay()
    {
        if (_live is { Id: { } last } && Account.IsUnlockedContents(ContentsType.GameEvent))
        {
            var row = M.Data.GetMainEvent(last);
            var all = Account.EventPointMissionValue.GetValueOrDefault(row.EventId);
            var levels = M.MissionStages[row.PassMissionId].Count(stage => stage.Target <= all);
            _pages.Add($"festival day {(_today - _first).Days % Round + 1,2}: {all - _earned,5} points, {_plays,3} plays, pass {levels}/{M.MissionStages[row.PassMissionId].Count()}");
            _earned = all;
        }
        _plays = 0;
        _today = C.DateTimeNow.Date;
        if (_first == default) _first = _today;
        var (round, day) = Math.DivRem((_today - _first).Days, Round);
        if (day == 0 || _live is null)
        {
            var start = _first.AddDays(Round * round);
            _live = new() { Id = M.Data.MainEventList[round % M.Data.MainEventList.Count].Id, Start = start, End = start.AddDays(Play), Delete = start.AddDays(Listed) };
            _earned = 0;
            PlatformManager.Instance.RemoteConfig.SetMainEventData(new() { Elements = [_live] });
        }
        MainManager.Instance.LiveMainEvents = day < Play ? [_live] : [];
        Account.Mission.Refresh();
    }
}

namespace HollowLantern.Desktop.Tests;

/// <summary>One player, two machines, one service.</summary>
public sealed class TwoMachinesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
    private readonly Machine _a, _b;
    private DateTime _now = new(2026, 3, 2, 9, 0, 0);
    private int _last;

    public TwoMachinesTests() => (_a, _b) = (Make("a"), Make("b"));

    /// <summary>In any order, at the same time, with the service away and the power gone at any moment.</summary>
    [Fact]
    public void In_a_week_nothing_is_gone_that_was_saved_unless_the_player_chose_so()
    {
        var chance = new Random(7);
        for (var day = 0; day < 7; day++, _now = _now.Date.AddDays(1).AddHours(9))
        {
            for (var act = 0; act < 6; act++, _now = _now.AddMinutes(20))
            {
                var machine = chance.Next(2) == 0 ? _a : _b;
                if (!machine.IsOn)
                {
                    machine.Start(_now, isReachable: chance.Next(3) > 0);
                    machine.Prefer(keepsOwn: chance.Next(2) == 0);
                }
                machine.Earn(++_last);
                machine.Open(isReachable: chance.Next(3) > 0);
                if (chance.Next(3) == 0) machine.Play(chance.Next(20, 200));
                if (chance.Next(12) == 0) machine.Kill();
                else if (chance.Next(3) == 0) machine.End();
            }
        }

        // At last each comes home once more.
        foreach (var machine in new[] { _a, _b }.Where(static machine => machine.IsOn)) machine.End();
        foreach (var machine in new[] { _a, _b, _a })
        {
            machine.Start(_now = _now.AddHours(1), isReachable: true);
            machine.End();
        }
        var lost = Enumerable.Range(1, _last).Except(_a.Things).Except(_a.GivenUp).Except(_b.GivenUp);
        Assert.Empty(lost);
        Assert.True(_a.Questions + _b.Questions > 0);
    }

    [Fact]
    public void Who_plays_in_turns_is_never_asked()
    {
        for (var turn = 0; turn < 6; turn++, _now = _now.AddHours(5))
        {
            var machine = turn % 3 == 1 ? _b : _a;
            machine.Start(_now, isReachable: true);
            machine.Earn(++_last);
            machine.End();
            Assert.Equal(_last, machine.Things.Count);
        }
        Assert.Equal(0, _a.Questions + _b.Questions);
    }

    /// <summary>However long he plays on with it, he has left the game that lies at the service.</summary>
    [Theory, InlineData(10), InlineData(300)]
    public void Who_puts_back_an_old_copy_and_plays_on_without_the_service_chooses(int seconds)
    {
        PlayOnFromOldCopy(seconds);
        Assert.Equal(0, _a.Questions);
        Play(5, isReachable: true, seconds: 1);
        Assert.Equal([1, 3, 4, 5], _a.Things);
        Assert.Equal(1, _a.Questions);
        Assert.Equal([2], _a.GivenUp);

        // Nobody has anything to choose any more.
        Play(6, isReachable: true, seconds: 1);
        Assert.Equal(1, _a.Questions);
    }

    /// <summary>The player is told that the other one is kept as a backup. On a full disk it can't be.</summary>
    [Fact]
    public void The_game_that_was_not_chosen_stays_at_the_service_until_it_can_be_kept_here()
    {
        PlayOnFromOldCopy(seconds: 10);
        var obstacles = Enumerable.Range(0, 3).Select(number => Path.Combine(_folder, "a", "Data", $"ud_kept{number}_tmp")).ToList();
        obstacles.ForEach(static path => Directory.CreateDirectory(path));
        Play(5, isReachable: true, seconds: 1);
        Assert.Equal([1, 3, 4, 5], _a.Things);
        obstacles.ForEach(Directory.Delete);
        _a.Prefer(keepsOwn: false);
        Play(6, isReachable: true, seconds: 1);
        Assert.Equal([1, 2, 6], _a.Things);
    }

    public void Dispose()
    {
        _a.Dispose();
        _b.Dispose();
        Directory.Delete(_folder, true);
    }

    /// <summary>Thing 2 is at the service only, and 3 and 4 are only here.</summary>
    private void PlayOnFromOldCopy(int seconds)
    {
        var (folder, copy) = (Path.Combine(_folder, "a"), Path.Combine(_folder, "copy"));
        Play(1, isReachable: true, seconds: 1);
        CopyFolder(folder, copy);
        Play(2, isReachable: true, seconds: 100);
        Directory.Delete(folder, true);
        CopyFolder(copy, folder);
        Play(3, isReachable: false, seconds);
        Play(4, isReachable: false, seconds: 1);
    }

    private void Play(int thing, bool isReachable, int seconds)
    {
        _a.Start(_now = _now.AddHours(1), isReachable);
        _a.Earn(thing);
        _a.Play(seconds);
        _a.End();
    }

    private static void CopyFolder(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    private Machine Make(string name) => new(Path.Combine(_folder, name), Path.Combine(_folder, "service"));
}

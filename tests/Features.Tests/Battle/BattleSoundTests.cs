using Content.Simulation;
using Engine;

namespace HollowLantern.Features.Tests.Battle;

public sealed class BattleSoundTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;

    /// <summary>Each sound may be well made and their sum still a wall: with a year's weapons some hundred are asked for in a second.</summary>
    [Fact]
    public void A_late_battle_is_a_murmur_in_which_single_blows_are_heard()
    {
        var heard = Listen(seconds: 30);
        Assert.InRange(heard.Loudness, -27, -23);
        Assert.InRange(heard.Starts, 5, 25);
        Assert.InRange(heard.Most.Starts, 0.1, 5);
    }

    /// <summary>Everything that comes from the board, from its first blow on, what weapons call and what breaks.</summary>
    [Fact]
    public void Behind_a_room_the_battle_is_far_away()
    {
        var near = Listen(seconds: 10, static _ => SoundManager.Instance.IsBgmMuted = true);
        var far = Listen(seconds: 10, static run =>
        {
            SoundManager.Instance.IsBgmMuted = true;
            CommandRunner.Instance.Run("tap menuPanel/HorizontalLayout/altar");
            run.Run(5);
        });
        Assert.InRange(far.Loudness, near.Loudness - 14, near.Loudness - 10);
    }

    private HeardBattle Listen(int seconds, Action<Driver>? prepare = null)
    {
        Directory.CreateDirectory(Path.Combine(_folder, "Data"));
        File.Copy(Repository.PathTo("tests", "Features.Tests", "day300.save"), Path.Combine(_folder, "Data", "ud0"), overwrite: true);
        return HeardBattle.Of(Repository.PathTo("build", "content"), _folder, seconds, prepare);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}

using Content.Simulation;

namespace HollowLantern.Features.Tests.Battle;

public sealed class BattleSoundTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;

    /// <summary>Each sound may be well made and their sum still a wall: with a year's weapons some hundred are asked for in a second.</summary>
    [Fact]
    public void A_late_battle_is_a_murmur_in_which_single_blows_are_heard()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "Data"));
        File.Copy(Repository.PathTo("tests", "Features.Tests", "day300.save"), Path.Combine(_folder, "Data", "ud0"));
        var heard = HeardBattle.Of(Repository.PathTo("build", "content"), _folder, seconds: 30);
        Assert.InRange(heard.Loudness, -27, -23);
        Assert.InRange(heard.Starts, 5, 25);
        Assert.InRange(heard.Most.Starts, 0.1, 5);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}

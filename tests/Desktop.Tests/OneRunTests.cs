namespace HollowLantern.Desktop.Tests;

public class OneRunTests
{
    [Fact]
    public void A_second_game_on_a_save_calls_the_first_and_goes()
    {
        var folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
        using (var first = OneRun.Begin(folder))
        {
            Assert.False(first!.TakeCall());
            Assert.Null(OneRun.Begin(folder));
            Assert.True(first.TakeCall());
            Assert.False(first.TakeCall());
        }
        using (var next = OneRun.Begin(folder)) Assert.False(next!.TakeCall());
        Directory.Delete(folder, recursive: true);
    }
}

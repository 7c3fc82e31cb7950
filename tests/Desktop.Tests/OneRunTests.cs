namespace HollowLantern.Desktop.Tests;

public class OneRunTests
{
    [Fact]
    public void A_second_game_on_a_save_calls_the_first_and_goes()
    {
        var folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
        using (var first = OneRun.Begin(folder))
        {
            Assert.Null(first!.TakeCall());
            foreach (var address in new[] { "", "rv-hollow-lantern://event?ev_main_snow" })
            {
                Assert.Null(OneRun.Begin(folder, address));
                Assert.Equal(address, first.TakeCall());
                Assert.Null(first.TakeCall());
            }
        }
        using (var next = OneRun.Begin(folder)) Assert.Null(next!.TakeCall());
        Directory.Delete(folder, recursive: true);
    }
}

/*
 * Checks that OneRun lets one game at a time hold a save folder: a second Begin returns null and
 * leaves its address for the first to take.
 */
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
                // Taking a call removes it, so it is answered once.
                Assert.Null(first.TakeCall());
            }
        }
        using (var next = OneRun.Begin(folder)) Assert.Null(next!.TakeCall());
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_home_where_nothing_can_be_written_keeps_nobody_from_playing()
    {
        const string Home = "XDG_DATA_HOME"; // Elsewhere than on Linux it says nothing.
        var (before, file) = (Environment.GetEnvironmentVariable(Home), Path.GetTempFileName());
        // A path beneath a plain file, where no folder can be made; Begin must still hand out a
        // run.
        Environment.SetEnvironmentVariable(Home, Path.Combine(file, "data"));
        try
        {
            using var run = OneRun.Begin(Folders.Data);
            Assert.NotNull(run);
        }
        finally
        {
            Environment.SetEnvironmentVariable(Home, before);
            File.Delete(file);
        }
    }
}

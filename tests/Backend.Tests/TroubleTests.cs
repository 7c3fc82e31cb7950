/*
 * Damages, deletes or locks the service's file under a running or a restarted service and checks
 * what the player still has afterwards. The tests sign in as ann, save, wait where needed until
 * the service has written copy.db, and then do the harm. A damaged file is replaced from the copy
 * or begun anew, while a file that is busy or of a newer version has to stay where it is.
 */
using Microsoft.Data.Sqlite;

/// <summary>The service's file is damaged, gone, or not to be had.</summary>
public sealed class TroubleTests
{
    private const string Damage = "This is no database, but a text that is long enough to look like one.";

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_damaged_file_is_set_aside_and_yesterdays_copy_goes_on(bool isRunning)
    {
        using var run = new ServiceRun();
        SignIn(run);
        run.Save("ud", "copied");
        Until(() => File.Exists(Path.Combine(run.Folder, "copy.db")));
        // This save comes after the copy, so it is the one that gets lost: the load below finds
        // the value before it.
        run.Save("ud", "later");
        var player = run.Service.Accounts.PlayerId;
        // The damage is met either by the service that is running or by a new one that opens the
        // folder.
        if (!isRunning) run.Service.Dispose();
        DamageFile(run);

        using var next = isRunning ? null : new ServiceRun(run.Folder, token: run.Token);
        if (next is not null) next.Wait(next.Service.Accounts.SignIn());
        Assert.Equal("copied", (next ?? run).Load("ud"));
        Assert.Equal(player, (next ?? run).Service.Accounts.PlayerId);
        // The damaged file is kept under another name with its content unchanged.
        Assert.Equal(Damage, File.ReadAllText(Path.Combine(run.Folder, "damaged0.db")));
        Assert.Contains((next ?? run).Log, line => line.Contains("damaged"));
    }

    [Fact]
    public void Nobody_waits_for_ever_for_a_service_that_stands_still_and_it_goes_on_where_it_can()
    {
        using var held = new SemaphoreSlim(0);
        using var run = new ServiceRun(content: new() { Mails = [new() { Key = "welcome", Body = "{}" }] }, longestCall: TimeSpan.FromSeconds(5));
        SignIn(run);
        // Set only after the sign-in, so that the first thing to get stuck is the packing of the
        // welcome mail.
        run.Held = held;
        run.Fails<ServiceException>(() => run.Service.Functions.Call("LoadMailbox"));
        // The limit lies below the 5 seconds of longestCall: a call that comes while the service
        // is stuck must fail sooner than after a full wait of its own.
        Speed.IsWithin(4000, () => run.Fails<ServiceException>(() => run.Service.Store.Load(["ud"])));
        held.Release();
        // The service needs a moment to get going after the release, and calls may fail until
        // then. Nothing has been saved yet, so null is the right answer.
        Until(() =>
        {
            try { return run.Load("ud") is null; }
            catch (ServiceException) { return false; }
        });
        run.Save("ud", "after it");
        Assert.Equal("after it", run.Load("ud"));
    }

    [Fact]
    public void A_player_who_has_signed_out_keeps_his_last_save_in_spite_of_a_damage()
    {
        using var run = new ServiceRun();
        SignIn(run);
        run.Save("ud", "first");
        Until(() => File.Exists(Path.Combine(run.Folder, "copy.db")));
        run.Save("ud", "last");
        run.Wait(run.Service.Accounts.SignOut(clearCredentials: true));
        run.Wait(run.Service.Accounts.SignIn(ServiceRun.Google("bob"))); // Comes after the copy.
        DamageFile(run);
        SignIn(run);
        // The copy was there before this save was made, and the damage replaced the whole file.
        // The value must therefore have been put by elsewhere before that.
        Assert.Equal("last", run.Load("ud"));
    }

    [Fact]
    public void Without_a_copy_the_file_begins_anew_and_its_players_come_back_under_their_ids()
    {
        using var run = new ServiceRun();
        SignIn(run);
        var player = run.Service.Accounts.PlayerId;
        DamageFile(run);
        run.Save("ud", "still here"); // In the middle of a run nobody has to sign in again.
        File.Delete(run.File);
        // The file that knew the player is gone, yet the token alone must lead to the same id. The
        // Google sign-in below must lead there too.
        using var next = new ServiceRun(run.Folder, token: run.Token);
        next.Wait(next.Service.Accounts.SignIn());
        Assert.Equal(player, next.Service.Accounts.PlayerId);
        next.Wait(next.Service.Accounts.SignIn(ServiceRun.Google("ann"))); // As another folder does, which remembers nobody.
        Assert.Equal(player, next.Service.Accounts.PlayerId);
    }

    [Fact]
    public void A_damage_in_the_middle_is_found_by_the_call_that_meets_it()
    {
        using var run = new ServiceRun();
        SignIn(run);
        // Large enough to fill many pages of the file, so that loading it has to read the damaged
        // part.
        run.Save("ud", new byte[400_000]);
        Until(() => File.Exists(Path.Combine(run.Folder, "copy.db")));
        using (var file = File.OpenWrite(run.File))
        {
            // The first 4096 bytes stay as they are, so the file still begins like a database, and
            // the damage shows only when later pages are read.
            file.Position = 4096;
            file.Write(new byte[file.Length - 4096]);
        }
        Assert.Equal(400_000, run.Wait(run.Service.Store.Load(["ud"]))!["ud"].AsBytes().Length);
    }

    [Fact]
    public void A_file_in_use_fails_soon_and_the_next_call_tries_again()
    {
        // Not patient, so the service keeps its usual short hold and not the 30 seconds of other
        // runs.
        using var run = new ServiceRun(isPatient: false);
        SignIn(run);
        run.Save("ud", "kept");
        Speed.IsWithin(1000, () =>
        {
            using (var holder = new SqliteConnection($"Data Source={run.File};Pooling=False"))
            {
                holder.Open();
                // The transaction is never committed: leaving the block rolls the table back and
                // frees the file for the load that follows.
                using var hold = holder.BeginTransaction();
                using var command = holder.CreateCommand();
                command.CommandText = "CREATE TABLE held (id)";
                command.ExecuteNonQuery();
                Assert.Equal("Busy", run.Fails<StoreException>(() => run.Service.Store.Load(["ud"])).Reason);
                Assert.Equal("Busy", run.Fails<StoreException>(() => run.Service.Store.Load(["ud"])).Reason);
            }
            Assert.Equal("kept", run.Load("ud"));
        });
        // A busy file must not be taken for a damaged one and set aside.
        Assert.False(File.Exists(Path.Combine(run.Folder, "damaged0.db")));
    }

    [Theory]
    [InlineData("PRAGMA user_version = 99; INSERT INTO state VALUES ('version', 99)", false)]
    [InlineData("PRAGMA user_version = 3", true)] // A flipped bit.
    [InlineData("PRAGMA user_version = 0", true)]
    public void A_file_of_a_newer_version_is_left_alone_and_only_that(string change, bool isUsed)
    {
        using var run = new ServiceRun();
        SignIn(run);
        run.Save("ud", "kept");
        using (var file = new SqliteConnection($"Data Source={run.File};Pooling=False"))
        {
            file.Open();
            using var command = file.CreateCommand();
            command.CommandText = $"BEGIN IMMEDIATE; {change}; COMMIT"; // The service may be at work on the file.
            command.ExecuteNonQuery();
        }
        // Only the first case changes the version in both places, the file's header and the state
        // table. Where the header alone differs, the service goes on with the file.
        if (isUsed) Assert.Equal("kept", run.Load("ud"));
        else Assert.Equal("Newer", run.Fails<StoreException>(() => run.Service.Store.Load(["ud"])).Reason);
        Assert.False(File.Exists(Path.Combine(run.Folder, "damaged0.db")));
    }

    /// <summary>
    /// The same credential each time, so that a test can come back to the same player after a
    /// damage or a change of player.
    /// </summary>
    private static void SignIn(ServiceRun run) => run.Wait(run.Service.Accounts.SignIn(ServiceRun.Google("ann")));

    /// <summary>In one step: the service may be at work on the file.</summary>
    private static void DamageFile(ServiceRun run)
    {
        // Written beside the file first, so that the move can put the whole text in place at once.
        File.WriteAllText(run.File + ".damage", Damage);
        File.Move(run.File + ".damage", run.File, overwrite: true);
    }

    private static void Until(Func<bool> condition)
    {
        for (var i = 0; !condition(); i++)
        {
            // Gives up after 60,000 rounds of at least a millisecond, so after a minute or more.
            Assert.True(i < 60_000);
            Thread.Sleep(1);
        }
    }
}

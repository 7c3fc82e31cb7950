/// <summary>What players' saves depend on.</summary>
public sealed class StoreTests
{
    [Fact]
    public void Values_read_back_as_what_they_were()
    {
        using var run = Begin();
        // The quotes and the SQL in the text must come back as plain text, and an empty text is a
        // value like others.
        run.Wait(run.Service.Store.Save(new Dictionary<string, StoredValue> { ["bytes"] = new byte[] { 1, 0, 255 }, ["text"] = "Ünë '); DROP TABLE value", ["number"] = -5, ["money"] = 12.99m, ["none"] = "" }));
        var found = run.Wait(run.Service.Store.Load(["bytes", "text", "number", "money", "none", "missing"]))!;
        // Six keys are asked for. The empty value counts as found, and the missing key is left out
        // of the answer without a fault.
        Assert.Equal(5, found.Count);
        Assert.Equal([1, 0, 255], found["bytes"].AsBytes());
        Assert.Equal("Ünë '); DROP TABLE value", found["text"].AsText());
        Assert.Equal(-5, found["number"].AsNumber());
        Assert.Equal(12.99m, found["money"].AsDecimal());
        Assert.Empty(found["none"].AsBytes());
    }

    [Fact]
    public void A_save_is_written_whole_or_not_at_all()
    {
        using var run = Begin();
        run.Save("ud", "old");
        // The empty key makes the whole save invalid, so the good value beside it must not be
        // written either.
        var fault = run.Fails<StoreException>(() => run.Service.Store.Save(new Dictionary<string, StoredValue> { ["ud"] = "new", [""] = "wrong" }));
        Assert.Equal(StoreFault.Invalid, fault.Fault);
        Assert.Equal("old", run.Load("ud"));
    }

    [Fact]
    public void Who_has_not_seen_the_last_save_writes_nothing()
    {
        using var run = Begin();
        // A save names the number it has last seen. Null fits here because no number is stored
        // yet; the next save expects the 1 that this one wrote.
        Save("first", expected: null, number: 1);
        Save("second", expected: 1, number: 2);
        // The stored number is 2 by now, so both null and 1 are out of date.
        foreach (var old in new long?[] { null, 1 })
            Assert.Equal(StoreFault.Overtaken, run.Fails<StoreException>(() => Write("late", old, 3)).Fault);
        Assert.Equal(("second", "2"), (run.Load("ud"), run.Load("number")));
        run.Wait(run.Service.Store.Delete("number"));
        // After the delete there is no number to compare with, so a save that expects 2 goes
        // through.
        Save("third", expected: 2, number: 3);
        Assert.Equal("third", run.Load("ud"));

        void Save(string save, long? expected, long number) => run.Wait(Write(save, expected, number));
        // Gives back the task without waiting for it, so that Fails can do the waiting and catch
        // the fault.
        Task Write(string save, long? expected, long number) => run.Service.Store.Save(new Dictionary<string, StoredValue> { ["ud"] = save, ["number"] = number }, new("number", expected));
    }

    [Fact]
    public void Calls_are_carried_out_in_their_order_also_over_a_change_of_player()
    {
        using var run = Begin();
        var store = run.Service.Store;
        // All five calls are begun before one answer has been run. The last save must go to bob,
        // though ann was still signed in when it was begun.
        Task[] calls =
        [
            store.Save(new Dictionary<string, StoredValue> { ["ud"] = "1" }), store.Save(new Dictionary<string, StoredValue> { ["ud"] = "2" }),
            run.Service.Accounts.SignOut(clearCredentials: true), run.Service.Accounts.SignIn(ServiceRun.Google("bob")),
            store.Save(new Dictionary<string, StoredValue> { ["ud"] = "bob's" }),
        ];
        run.Wait(Task.WhenAll(calls));
        Assert.Equal("bob's", run.Load("ud"));
        // Ann's second save has replaced her first, and bob's has not touched it.
        run.Wait(run.Service.Accounts.SignIn(ServiceRun.Google("ann")));
        Assert.Equal("2", run.Load("ud"));
    }

    [Fact]
    public void Two_games_write_to_one_file_at_the_same_time()
    {
        using var run = Begin();
        // With the same folder and token both runs are the same player, so each can read the keys
        // the other has written.
        using var other = new ServiceRun(run.Folder, token: run.Token);
        other.Wait(other.Service.Accounts.SignIn());
        var writes = Enumerable.Range(0, 50).Select(i => (i % 2 == 0 ? run : other).Service.Store.Save(new Dictionary<string, StoredValue> { ["key" + i] = i })).ToArray();
        // Each run works through its own queue only. The odd writes must be finished by their own
        // run first, or the wait for all 50 below would never end.
        other.Wait(Task.WhenAll(writes.Where((_, i) => i % 2 == 1)));
        run.Wait(Task.WhenAll(writes));
        Assert.Equal(50, run.Wait(run.Service.Store.Load(Enumerable.Range(0, 50).Select(i => "key" + i)))!.Count);
    }

    [Fact]
    public void Testers_close_the_way_let_calls_fail_and_transfer_a_save()
    {
        using var run = Begin();
        run.Save("ud", "moved");
        // One call is to fail, and the load below uses that up.
        run.Service.Tester.FailNext(1, StoreFault.RateLimited);
        Assert.Equal(StoreFault.RateLimited, run.Fails<StoreException>(() => run.Service.Store.Load(["ud"])).Fault);
        run.Service.Tester.IsClosed = true;
        Assert.False(run.Service.Start.IsReachable);
        run.Fails<ServiceException>(() => run.Service.Store.Load(["ud"]));
        run.Service.Tester.IsClosed = false;

        // Without a token this run signs in as a different player in the same file, which gives
        // the transfer somebody to go to.
        using var other = new ServiceRun(run.Folder);
        other.Wait(other.Service.Accounts.SignIn());
        // The save arrives under ud_tr and leaves the receiver's own ud alone; both sides get a
        // status, 2 for the receiver and 1 for the sender.
        run.Wait(run.Service.Transfer(other.Service.Accounts.PlayerId!));
        Assert.Equal(("moved", "2", "1"), (other.Load("ud_tr"), other.Load("ud_tr_status"), run.Load("ud_tr_status")));
    }

    private static ServiceRun Begin()
    {
        var run = new ServiceRun();
        run.Wait(run.Service.Accounts.SignIn(ServiceRun.Google("ann")));
        return run;
    }
}

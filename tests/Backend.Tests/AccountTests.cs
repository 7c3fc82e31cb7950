/// <summary>Who plays, over several data folders and in spite of lost files.</summary>
public sealed class AccountTests
{
    [Fact]
    public void A_second_folder_finds_the_player_and_each_remembers_him()
    {
        using var first = new ServiceRun();
        first.Wait(first.Service.Accounts.SignIn(ServiceRun.Google("ann")));
        first.Save("ud", "played");
        // Gets the folder of the first run but no token, so the player can only be found by the
        // Google identity.
        using var second = new ServiceRun(first.Folder);
        second.Wait(second.Service.Accounts.SignIn(ServiceRun.Google("ann")));
        Assert.Equal(first.Service.Accounts.PlayerId, second.Service.Accounts.PlayerId);
        Assert.Equal("played", second.Load("ud"));
        // This time the token of the second run is handed over, and signing in needs no
        // credential.
        using var later = new ServiceRun(first.Folder, token: second.Token);
        Assert.True(later.Service.Accounts.HasSessionToken);
        later.Wait(later.Service.Accounts.SignIn());
        Assert.Equal(first.Service.Accounts.PlayerId, later.Service.Accounts.PlayerId);
        Assert.Equal([IdentityProvider.GooglePlayGames], later.Service.Accounts.Identities!.Keys);
    }

    [Fact]
    public void All_is_told_before_the_event_and_the_event_before_the_end_of_the_call()
    {
        using var run = new ServiceRun();
        var accounts = run.Service.Accounts;
        var told = new List<string>();
        // The broken listener is added first on purpose. A plain event call would stop at its
        // exception and never reach the next one, so this also checks that listeners are called
        // apart from each other.
        accounts.SignedIn += () => throw new InvalidOperationException("A listener breaks.");
        accounts.SignedIn += () => told.Add($"in {accounts.IsSignedIn} {accounts.Identities!.Count} {accounts.HasSessionToken}");
        accounts.SignedOut += () => told.Add($"out {accounts.IsSignedIn} {accounts.HasSessionToken}");
        // Run synchronously, the continuation notes the end at the moment the task completes. On
        // another thread it could be noted late and hide a wrong order.
        run.Wait(accounts.SignIn(ServiceRun.Google("ann")).ContinueWith(_ => told.Add("ended"), TaskContinuationOptions.ExecuteSynchronously));
        // Signing out must end and forget the token in this state too, in which a settings fetch
        // gives no answer.
        run.Service.Tester.IsClosed = true;
        run.Wait(accounts.SignOut(clearCredentials: true));
        Assert.Equal(["in True 1 True", "ended", "out False False"], told);
    }

    [Fact]
    public void A_credential_works_again_after_a_conflict_and_force_takes_the_identity_away()
    {
        using var run = new ServiceRun();
        var accounts = run.Service.Accounts;
        run.Wait(accounts.SignIn(ServiceRun.Google("ann")));
        var ann = accounts.PlayerId;
        run.Wait(accounts.SignOut(clearCredentials: true));
        // With the credentials cleared, signing in without one makes a new player who has no
        // identities.
        run.Wait(accounts.SignIn());
        Assert.Empty(accounts.Identities!);
        Assert.NotEqual(ann, accounts.PlayerId);

        // The same credential object is used for both links: the refused attempt must not use it
        // up.
        var credential = ServiceRun.Google("ann");
        Assert.Equal(AccountFault.AlreadyLinked, run.Fails<AccountException>(() => accounts.Link(credential, force: false)).Fault);
        // Ann's first player still holds the identity, which is why the link above is refused.
        // Force moves it to the present player.
        run.Wait(accounts.Link(credential, force: true));
        Assert.Single(accounts.Identities!);
        run.Wait(accounts.Unlink(IdentityProvider.GooglePlayGames));
        Assert.Empty(accounts.Identities!);
        Assert.Equal(AccountFault.NotLinked, run.Fails<AccountException>(() => accounts.Unlink(IdentityProvider.GooglePlayGames)).Fault);
    }

    [Fact]
    public void A_made_up_session_is_refused_and_forgotten()
    {
        using var run = new ServiceRun();
        run.Wait(run.Service.Accounts.SignIn());
        var token = run.Token!;
        run.Wait(run.Service.Accounts.SignOut(clearCredentials: false));
        // A text without the form of a token, the real one with a letter in front, the real one
        // with a 1 after each dot, and an access token in place of a session token, or a made-up
        // one if there is none after signing out.
        foreach (var wrong in new[] { "nonsense", "x" + token, token.Replace(".", ".1"), run.Service.Accounts.AccessToken ?? "a.1.b" })
        {
            // Set anew in each round, because the refusal makes the service forget it.
            run.Token = wrong;
            Assert.Equal(AccountFault.InvalidToken, run.Fails<AccountException>(run.Service.Accounts.SignIn).Fault);
            Assert.False(run.Service.Accounts.HasSessionToken);
        }
    }

    [Fact]
    public void A_deleted_player_is_gone_for_every_folder_and_can_still_sign_out()
    {
        using var run = new ServiceRun();
        run.Wait(run.Service.Accounts.SignIn(ServiceRun.Google("ann")));
        run.Save("ud", "played");
        // Holds the same session as the first run and signs in before the player is deleted, so it
        // has to find out by itself.
        using var other = new ServiceRun(run.Folder, token: run.Token);
        other.Wait(other.Service.Accounts.SignIn());
        Assert.Equal("0", run.Call("DeletePlayerAccount"));
        // The player is already gone here, and signing out must not fail over it.
        run.Wait(run.Service.Accounts.SignOut(clearCredentials: true));

        var isExpired = false;
        other.Service.Accounts.Expired += () => isExpired = true;
        // The first request after the deletion is what reveals it: the call fails, Expired is
        // raised and the authorization is dropped.
        other.Fails<AccountException>(() => other.Service.Store.Load(["ud"]));
        Assert.True(isExpired);
        Assert.False(other.Service.Accounts.IsAuthorized);
        // The same Google identity is welcome again, but as a player without the old save.
        other.Wait(other.Service.Accounts.SignIn(ServiceRun.Google("ann")));
        Assert.Null(other.Load("ud"));
    }

    [Fact]
    public void A_ban_comes_with_a_notice_that_is_newer_than_any_before()
    {
        using var run = new ServiceRun();
        run.Wait(run.Service.Accounts.SignIn());
        Assert.Null(run.Service.Notices.LastDate);
        Assert.Equal(0, run.Json("LoadUserInfo")["ban"]);
        run.Wait(run.Service.Ban(true, "Why"));
        Assert.Equal(1, run.Json("LoadUserInfo")["ban"]);
        run.Wait(run.Service.Accounts.SignIn());
        // The notice list holds just the one from the ban, and after the new sign-in LastDate is
        // exactly its time, where it was null before.
        Assert.Equal(run.Service.Notices.LastDate, Assert.Single(run.Wait(run.Service.Notices.Load())).CreatedAt);
    }
}

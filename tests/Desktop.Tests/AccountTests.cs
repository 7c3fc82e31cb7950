using Backend;

namespace HollowLantern.Desktop.Tests;

/// <summary>Who plays, and the identities that lead back to that player.</summary>
public sealed class AccountTests : ServiceTest
{
    [Fact]
    public void A_player_signs_in_and_out_and_a_failed_sign_in_can_be_tried_again()
    {
        using var run = Enter();
        var player = Platform.GameServiceUserId;
        Assert.NotEmpty(player);
        Assert.Equal(player, UserData.Data.UserId);
        Assert.Equal([IdProviderType.GooglePlayGames], Platform.LinkedIdProviders);
        Assert.Equal(ResultCode.AlreadyLogined, Answer(run, then => Platform.Login(IdProviderType.None, then)));

        Assert.Equal(ResultCode.Success, Answer(run, Platform.Logout));
        run.Step(2);
        Assert.False(Platform.IsGameServiceLogined);
        Assert.False(Platform.IsAutoLoginAvailable());
        Assert.Equal(ResultCode.NotLogined, Answer(run, Platform.Logout));

        Platform.OwnService!.Service.Tester.FailNext(1, StoreFault.Other);
        Assert.Equal(ResultCode.LoginError, Answer(run, then => Platform.Login(IdProviderType.GooglePlayGames, then)));
        Assert.Equal(ResultCode.Success, Answer(run, then => Platform.Login(IdProviderType.GooglePlayGames, then)));
        Assert.Equal(player, Platform.GameServiceUserId);
    }
}

using Backend;
using static HollowLantern.UILinkAccountSolve;

namespace HollowLantern;

/// <summary>Identities that lead back to the player, and what to do about one that leads to another.</summary>
public partial class PlatformManager
{
    /// <param name="forceLink">Also when the identity belongs to another player, who then loses it.</param>
    /// <param name="onSolveStart">The player is asked what to do about an identity that belongs to another player.</param>
    /// <param name="onSolveEnd">The player has answered.</param>
    public async Task LinkAccount(IdProviderType idProvider, bool forceLink, Action? onSolveStart, Action? onSolveEnd, Action<ResultCode, string?>? onResult)
    {
        const string Operation = "Link account";
        L.LogAlways(LogCategory.Service, $"Link account. ID Provider: {idProvider}");
        var (code, message, isForced) = (Refusal(Operation), (string?)null, false);
        if (code == ResultCode.Success) (code, message, isForced) = await ChangeAccounts(async () =>
        {
            try
            {
                return await Link(idProvider, forceLink, onSolveStart, onSolveEnd);
            }
            catch (Exception fault)
            {
                return (Fail(Operation, fault.ToString(), ResultCode.LinkError), null, false);
            }
        });
        if (isForced)
        {
            await LinkAccount(idProvider, true, onSolveStart, onSolveEnd, onResult); // Which answers for both.
            return;
        }
        if (code == ResultCode.Success)
        {
            L.EventLinkAccount(idProvider);
            L.LogAlways(LogCategory.Service, "Link account. Succeeded.");
        }
        onResult.SafeInvoke(code, message);
        if (code == ResultCode.Success) OnChangeUserState();
    }

    public async Task UnlinkAccount(IdProviderType idProvider, Action<ResultCode, string?>? onResult)
    {
        const string Operation = "Unlink account";
        L.LogAlways(LogCategory.Service, $"Unlink account. ID Provider: {idProvider}");
        var code = Refusal(Operation);
        if (code == ResultCode.Success) code = await ChangeAccounts(async () =>
        {
            if (GetIdService(idProvider) is null) return Fail(Operation, $"Unknown id provider({idProvider}).", ResultCode.UnknownIDProvider);
            try
            {
                await Service.Accounts.Unlink(Enum.Parse<IdentityProvider>(idProvider.ToString()));
                return ResultCode.Success;
            }
            catch (Exception fault)
            {
                return Fail(Operation, fault.ToString(), ResultCode.UnlinkError);
            }
        });
        if (code == ResultCode.Success) L.LogAlways(LogCategory.Service, "Unlink account. Succeeded.");
        onResult.SafeInvoke(code, null);
        if (code == ResultCode.Success) OnChangeUserState();
    }

    /// <returns>True at last when the player wants the identity by force.</returns>
    private async Task<(ResultCode Code, string? Message, bool IsForced)> Link(IdProviderType idProvider, bool forceLink, Action? onSolveStart, Action? onSolveEnd)
    {
        const string Operation = "Link account";
        if (GetIdService(idProvider) is not { } service) return (Fail(Operation, $"Unknown id provider({idProvider}).", ResultCode.UnknownIDProvider), null, false);
        if (service.Credential is null && await Authenticate(Operation, service) is var proven && proven.Code != ResultCode.Success) return (proven.Code, proven.Message, false);
        try
        {
            await Service.Accounts.Link(service.Credential!, forceLink);
            return (ResultCode.Success, null, false);
        }
        catch (AccountException fault) when (fault.Fault == AccountFault.AlreadyLinked)
        {
            onSolveStart.SafeInvoke();
            var selection = await AskWhoPlays();
            onSolveEnd.SafeInvoke();
            L.LogAlways(LogCategory.Service, $"Link account. Solve: {selection}");
            if (selection == SelectionType.ForceLink) return (default, null, true);
            if (selection == SelectionType.ChangeAccount) return (await ChangeAccount(service.Credential!), null, false);
            L.LogAlways(LogCategory.Service, "Link account. Canceled.");
            return (ResultCode.LinkAccountCanceled, null, false);
        }
    }

    private static async Task<SelectionType> AskWhoPlays()
    {
        var selection = SelectionType.None;
        var popup = UIManager.Instance.OpenUI<UILinkAccountSolve>(ui =>
        {
            if (ui is not null) ui.OnSelection += selected => selection = selected;
        });
        await WaitWhile(() => popup.IsWaiting);
        return selection;
    }

    /// <summary>The player goes on as the one to whom the identity belongs. The present game is safe in the cloud by then; if anything fails, it goes on.</summary>
    private async Task<ResultCode> ChangeAccount(Credential credential)
    {
        const string Operation = "Link account";
        var wasPlaying = IsGamePlaying;
        SetGamePlayingState(false); // Nothing of this game may be sent under the other player.
        var code = ResultCode.LoginError;
        try
        {
            await UserData.SaveToCloud((answer, _) => code = answer);
            if (code != ResultCode.Success) return Fail(Operation, "The save couldn't be sent.", code);
            code = ResultCode.LoginError;
            await Service.Accounts.SignIn(credential); // Until it succeeds, the present player stays signed in.
            code = ResultCode.Success;
            UserData.GoOnAsAnother();
            Main.ReturnToTitle();
        }
        catch (ServiceException fault)
        {
            Fail(Operation, $"Login Failed. {fault}", code);
        }
        finally
        {
            if (code != ResultCode.Success) SetGamePlayingState(wasPlaying);
        }
        return code;
    }
}

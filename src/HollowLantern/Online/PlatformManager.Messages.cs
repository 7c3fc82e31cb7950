namespace HollowLantern;

/// <summary>Messages of those who run the game, and what comes with them.</summary>
public partial class PlatformManager
{
    /// <summary>Fetches the messages that wait, and carries them out one after the other.</summary>
    /// <param name="onResult">Gets those that were carried out.</param>
    public async Task LoadAdminMessages(Action<ResultCode, string?, List<AdminMessageData>?>? onResult = null)
    {
        L.LogAlways(LogCategory.Service, "Get admin messages.");
        List<AdminMessageData>? applied = null;
        var code = Refusal("Get admin messages");
        if (code == ResultCode.Success)
        {
            try
            {
                await WaitWhile(() => _askedGifts.Contains(UserState.Asked_Messages)); // Two at once have one note in the save.
                List<AdminMessageData> done = [];
                var texts = ReadAnswer<string?[]>(await CallForGift("GetAdminMessages", UserState.Asked_Messages)) ?? [];
                EndGift(UserState.Asked_Messages);
                foreach (var text in texts)
                {
                    if (string.IsNullOrEmpty(text) || AdminMessageData.Read(DataUtil.ProcessForRead(text, DataUtil.Options.All)) is not { IsExpired: false } message) continue;
                    done.Add(message);
                    await TryProcessAdminMessage(message, showMessage: true, isAsked: false);
                }
                applied = done;
            }
            catch (Exception fault)
            {
                code = Fail("Get admin messages", fault.ToString(), ResultCode.CloudCodeError);
            }
        }
        onResult.SafeInvoke(code, null, applied);
    }

    /// <summary>Gives what comes with a message, then shows it. It ends when the last popup has closed.</summary>
    /// <param name="showMessage">Its words too; those of a mail were read before.</param>
    public Task ProcessAdminMessage(AdminMessageData? message, bool showMessage) => message is null or { IsExpired: true } ? Task.CompletedTask : Apply(message, showMessage);

    private async Task Apply(AdminMessageData message, bool showMessage, bool isAsked = true)
    {
        List<RewardResultInfo> results = [];
        List<ElementInfo> shown = [];
        if (!message.Rewards.IsNullOrEmpty()) Grant(message.Rewards, results, shown);
        foreach (var product in message.ProductInfos ?? [])
        {
            if (!MonetizationManager.TryGetPlacement(product.GameMode, product.ShopId, product.PlacementId, product.Stage, out var placement)) continue;
            MonetizationManager.Instance.Purchase(placement, null, forced: true, (_, _, result) =>
            {
                if (result is null or { IsEmpty: true }) return;
                UIManager.Instance.AddAnimatingValue(result);
                results.Add(result);
                shown.AddRange(placement.ProductData!.RewardData.Elements);
            });
        }
        EditShops(message);
        if (!message.Rewards.IsNullOrEmpty() || !message.ProductInfos.IsNullOrEmpty()) UserData.SaveToFile();
        L.Write_Admin_ReceiveMessage(message);

        if (!isAsked) await WaitWhile(static () => UIManager.Instance.IsDimmedScreenOn || GameManager.Instance is { IsLaunching: true } or { GameMode: not MasterGameModeType.Main }); // A run may have begun since the service was asked, or its result is read.
        if (showMessage) await ShowMessage(message, shown);
        foreach (var result in results)
        {
            var popup = UIReward.Open(result, isAnimatingValueAdded: true);
            await WaitWhile(() => popup.IsWaiting);
        }
    }

    /// <summary>The same for what was promised already, even if it has ended this very moment. A fault is logged, and keeps nothing else from the player.</summary>
    /// <param name="isAsked">The player waits for it. Otherwise it opens by itself, and never in a run.</param>
    public async Task TryProcessAdminMessage(AdminMessageData message, bool showMessage, bool isAsked = true)
    {
        try
        {
            await Apply(message, showMessage, isAsked);
        }
        catch (Exception fault)
        {
            L.LogError(LogCategory.Service, fault);
        }
    }

    /// <summary>The counters follow when it lands.</summary>
    private static void Grant(IReadOnlyCollection<ElementInfo> rewards, List<RewardResultInfo> results, List<ElementInfo> shown)
    {
        UserData.Data.AddRewards(rewards, out var result);
        if (result.IsEmpty) return;
        UIManager.Instance.AddAnimatingValue(result);
        results.Add(result);
        shown.AddRange(rewards);
    }

    private static async Task ShowMessage(AdminMessageData message, List<ElementInfo> elements)
    {
        var words = message.GetMessage(Localization.Language);
        var isConfirmed = false;
        var popup = UICommon.OpenButton1(words?.Title, words?.Message, _ => isConfirmed = true, ui =>
        {
            if (elements.Count > 0) ui.SetElements(elements);
        });
        await WaitWhile(() => !isConfirmed && popup.IsWaiting); // It may also go with a return to the title.
    }

    /// <summary>Changes what is remembered of purchases. What was never touched has nothing to change.</summary>
    private static void EditShops(AdminMessageData message)
    {
        var shop = UserData.Data.Shop;
        foreach (var edit in message.ProductStateInfos ?? [])
        {
            if (edit.ProductId is not { } id || !shop.TryGetProductState(id, out var state)) continue;
            if (edit.ResetLastPurchasedTimestamp) state.LastPurchasedTimestamp = 0;
            if (edit.PurchasedCount.IsEnabled) state.PurchasedCount = edit.PurchasedCount.Value;
            if (edit.PaidCost.IsEnabled) state.PaidCost = edit.PaidCost.Value;
            if (edit.ResetLockedTimestamp) state.LockedTimestamp = 0;
            shop.SetProductState(state);
        }
        foreach (var edit in message.PlacementStateInfos ?? [])
        {
            if (UserData.Data.GetGameData(edit.GameMode)?.ShopData is not UserData.ShopData places || !places.TryGetPlacementState(edit.ShopId, edit.PlacementId, out var state)) continue;
            if (edit.Stage.IsEnabled) state.Stage = edit.Stage.Value;
            if (edit.ResetLockedTimestamp) state.LockedTimestamp = 0;
            if (edit.ResetExpiryTimestamp) state.ExpiryTimestamp = 0;
            places.SetPlacementState(state);
        }
    }

    /// <summary>Looks again in each frame.</summary>
    internal static async Task WaitWhile(Func<bool> isWaiting)
    {
        while (isWaiting())
        {
            var frame = new TaskCompletionSource();
            Main.NextFrame(frame.SetResult);
            await frame.Task;
        }
    }
}

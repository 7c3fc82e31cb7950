namespace HollowLantern;

/// <summary>For those who write messages, mails and gift codes: packs one from its JSON in the clipboard, and reads packed ones.</summary>
public static class AdminMessageUtility
{
    private static string Clipboard
    {
        get => Surroundings.Scene!.App.Clipboard.Text;
        set => Surroundings.Scene!.App.Clipboard.Text = value;
    }

    /// <summary>The result is in double quotes, ready to stand in JSON, and takes the place of the text in the clipboard.</summary>
    [Command("** 데이터 빌드 **: packs the message in the clipboard and shows it")]
    public static void Build()
    {
        M.Load(true);
        var message = J.Decode<AdminMessageData>(Clipboard);
        Warn(message);
        var result = Clipboard = $"\"{DataUtil.ToPackedText(message)}\"";
        var words = message.GetMessage(Localization.Language);
        UICommon.OpenButton1(words?.Title, words?.Message, onOpen: popup => popup.SetElements(Preview(message)));
        Surroundings.Log.Info(result);
    }

    [Command("데이터 출력: unpacks the message in the clipboard")]
    public static void Print() => Surroundings.Log.Info(J.Encode(J.Decode<AdminMessageData>(DataUtil.ProcessForRead(Clipboard.Trim().Trim('"'), DataUtil.Options.All)), pretty: true));

    private static void Warn(AdminMessageData message)
    {
        if (message.Rewards.IsNullOrEmpty() && message.ProductInfos.IsNullOrEmpty()) Surroundings.Log.Warning("보상이 없습니다.");
        if ((message.Rewards ?? []).Any(static reward => reward.TotalCount <= 0)) Surroundings.Log.Warning("개수가 0개인 보상이 있습니다.");
        foreach (var product in message.ProductInfos ?? [])
        {
            if (FindOffer(product) is null) Surroundings.Log.Warning($"상품을 찾을 수 없습니다. GameMode: {product.GameMode}, ShopId: {product.ShopId}, PlacementId: {product.PlacementId}, Stage: {product.Stage}");
        }
    }

    /// <summary>What a new player would see of it.</summary>
    private static List<ElementInfo> Preview(AdminMessageData message)
    {
        List<ElementInfo> elements = [];
        UserData.CreateTestData().AddRewards(message.Rewards, out var result);
        if (!result.IsEmpty) elements.AddRange(message.Rewards ?? []);
        foreach (var product in message.ProductInfos ?? [])
        {
            if (FindOffer(product)?.ProductId is { } id && MonetizationManager.TryGetProduct(id, out var data)) elements.AddRange(data.RewardData.Elements);
        }
        return elements;
    }

    private static MasterShop? FindOffer(AdminMessageData.ProductInfo product) =>
        M.Data.FindAllShop(row => row.GameMode == product.GameMode && row.ShopId == product.ShopId && row.PlacementId == product.PlacementId && row.Stage == product.Stage).FirstOrDefault();
}

namespace HollowLantern;

// The store's file. What couldn't be written hasn't happened.
public sealed partial class StampStore
{
    private const int FirstStamps = 5;
    private const string FileName = "stamps", UnreadableName = "stamps_unreadable";

    private bool TryRead()
    {
        try
        {
            _account = DataUtil.Read(DataUtil.GetPath(null, FileName), DataUtil.Options.All) is { } text ? Decode(text) : new();
            return true;
        }
        catch (PayloadException fault)
        {
            L.LogError(LogCategory.Service, $"{FileName}: {fault}");
            _account = new();
            return TrySetAside();
        }
        catch (Exception fault) // Someone else holds it now: it may be good.
        {
            L.LogError(LogCategory.Service, $"{FileName}: {fault}");
            return false;
        }
    }

    private static Account Decode(string text)
    {
        var account = J.Decode<Account>(text);
        account.Days ??= [];
        account.Owned ??= [];
        account.Orders ??= [];
        return account;
    }

    private static bool TrySetAside()
    {
        try
        {
            File.Move(DataUtil.GetPath(null, FileName), DataUtil.GetPath(null, UnreadableName), overwrite: true);
            return true;
        }
        catch (IOException fault)
        {
            L.LogError(LogCategory.Service, fault);
            return false;
        }
    }

    private bool TryChange(Action<Account> change)
    {
        var before = J.Encode(_account);
        change(_account);
        try
        {
            DataUtil.WriteToFile(FileName, _account, DataUtil.Options.All);
        }
        catch (Exception fault)
        {
            L.LogError(LogCategory.Service, $"{FileName}: {fault}");
            _account = Decode(before);
            return false;
        }
        OnStampsChanged.SafeInvoke();
        return true;
    }
}

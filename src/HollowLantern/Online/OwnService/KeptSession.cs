using Backend.Local;

namespace HollowLantern;

/// <summary>The session token, in this machine's preferences. It opens the player's account, so it isn't kept in the clear.</summary>
internal sealed class KeptSession : ISessionKeeper
{
    private const string Key = "session";

    private bool _isRead;
    private string? _token;

    public string? Token
    {
        get
        {
            if (!_isRead) (_isRead, _token) = (true, Read());
            return _token;
        }
        set
        {
            if (value == Token) return;
            _token = value;
            if (value is null) DataUtil.DeletePlayerPrefabsData(Key);
            else DataUtil.SavePlayerPrefabsData(Key, DataUtil.ToPackedText(value));
        }
    }

    private static string? Read()
    {
        try
        {
            return DataUtil.LoadPlayerPrefabsData(Key) is { Length: > 0 } text ? J.Decode<string>(DataUtil.ProcessForRead(text, DataUtil.Options.All)) : null;
        }
        catch (PayloadException)
        {
            return null; // Signing in anew finds the same player.
        }
    }
}

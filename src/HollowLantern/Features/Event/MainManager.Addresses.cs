namespace HollowLantern;

/// <summary>Links that lead into the game, as "rv-hollow-lantern://event?ev_main_snow".</summary>
public partial class MainManager
{
    private const string Scheme = "rv-hollow-lantern", MainEventMark = "ev_main";

    /// <summary>One that came while no game was played.</summary>
    private string? _waitingAddress;

    /// <summary>Opens the festival that a link names, if it is on now.</summary>
    public void OnDeepLinkActivated(string? url)
    {
        if (string.IsNullOrEmpty(url) || !url.Contains(Scheme, StringComparison.Ordinal)) return;
        if (url.Split('?') is not [_, var named, ..] || named.Trim() is not { Length: > 0 } id || !id.Contains(MainEventMark, StringComparison.Ordinal)) return;
        foreach (var live in LiveMainEvents)
        {
            if (live.Id != id) continue;
            UIMainEvent.Open(live);
            return;
        }
    }

    private void OnAddressOpened(string address)
    {
        if (PlatformManager.Instance.IsGamePlaying) OnDeepLinkActivated(address);
        else _waitingAddress = address;
    }

    private string? TakeWaitingAddress()
    {
        var address = _waitingAddress ?? App.Lifetime.FirstAddress;
        _waitingAddress = App.Lifetime.FirstAddress = null; // The next start of play doesn't open it again.
        return address;
    }
}

using System.Globalization;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

public enum DevicePlatform { None, Android, IOS }

public enum DeviceStore { None, GooglePlay, AppStore }

/// <summary>The one place that answers what the game asks about the machine, and that opens addresses on it.</summary>
public sealed class Device : IDisposable
{
    private readonly Pointer _pointer;
    private readonly Log _log;
    private readonly bool _isShared;
    private readonly string? _content;
    private volatile bool _hasNetwork, _isNetworkKnown;

    internal Device(ApplicationOptions options, Window? window, Pointer pointer, Log log) =>
        (_pointer, _log, _isShared, _content, Version, Culture) = (pointer, log, window is not null, options.ContentFolder, options.Version, CultureInfo.CurrentUICulture);

    /// <summary>The game has shops and online settings for phones only, so a desktop counts as one.</summary>
    public DevicePlatform Platform => DevicePlatform.Android;

    public DeviceStore Store => DeviceStore.GooglePlay;

    /// <summary>The version of the program, with three parts.</summary>
    public Version Version { get; }

    /// <summary>The language and the customs that the player's system is set to.</summary>
    public CultureInfo Culture { get; }

    public string Model => RuntimeInformation.RuntimeIdentifier;
    public string OperatingSystem => RuntimeInformation.OSDescription;
    public int MemoryMegabytes => SDL_GetSystemRAM();

    /// <summary>Whether there is any way to the network. Looking costs much, so the system tells of changes.</summary>
    public bool HasNetwork
    {
        get
        {
            if (_isNetworkKnown) return _hasNetwork;
            _isNetworkKnown = true;
            NetworkChange.NetworkAvailabilityChanged += OnNetworkChanged;
            return _hasNetwork = NetworkInterface.GetIsNetworkAvailable();
        }
    }

    /// <summary>How full the battery is, 0 to 1; null on a machine that has none or doesn't tell.</summary>
    public unsafe float? Battery
    {
        get
        {
            int percent;
            var state = SDL_GetPowerInfo(null, &percent);
            var isKnown = state is SDL_PowerState.SDL_POWERSTATE_ON_BATTERY or SDL_PowerState.SDL_POWERSTATE_CHARGING or SDL_PowerState.SDL_POWERSTATE_CHARGED;
            return isKnown && percent >= 0 ? percent / 100f : null;
        }
    }

    /// <summary>The last address that was opened.</summary>
    public Uri? OpenedAddress { get; private set; }

    /// <summary>The player's language by its code. Of the program's own pages, "terms.ja.html" then opens in place of "terms.html".</summary>
    public string PageLanguage { get; set; } = "en";

    /// <summary>
    /// Shows a page in the player's browser. Takes whole addresses of the web and pages that came with the program, as
    /// "pages/terms.html": others could start programs or show files. A run without a window only remembers it.
    /// </summary>
    public bool OpenAddress(string? address)
    {
        if (!IsWebAddress(address, out var page) && !IsOwnPage(address, out page))
        {
            _log.Warning($"Not opened, since it is no address of the web: \"{address}\".");
            return false;
        }
        OpenedAddress = page;
        if (!_isShared || _pointer.IsDoubleClick || SDL_OpenURL(page.AbsoluteUri)) return true; // The first half has opened it.
        _log.Warning($"Can't open {page.GetLeftPart(UriPartial.Path)}: {SDL_GetError()}."); // The rest may be a token.
        return false;
    }

    /// <summary>The file of a picture that came with the program, as "pages/festival.png"; null for every other address.</summary>
    public string? FindOwnPicture(string? address) => FindOwn(address, "*.png");

    /// <summary>Listens no longer to the system.</summary>
    public void Dispose() => NetworkChange.NetworkAvailabilityChanged -= OnNetworkChanged;

    /// <summary>Comes on a thread of the system.</summary>
    private void OnNetworkChanged(object? sender, NetworkAvailabilityEventArgs change) => _hasNetwork = change.IsAvailable;

    private bool IsOwnPage(string? address, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out Uri? page) =>
        Uri.TryCreate(FindOwn(address?.Replace(".html", $".{PageLanguage}.html"), "*.html") ?? FindOwn(address, "*.html"), UriKind.Absolute, out page);

    /// <summary>Only what lies there under just that name.</summary>
    private string? FindOwn(string? address, string kind)
    {
        var folder = Path.GetFullPath(Path.Combine(_content ?? "", "pages"));
        return _content is null || address is null || !Directory.Exists(folder) ? null : Array.Find(Directory.GetFiles(folder, kind), file => address == "pages/" + Path.GetFileName(file));
    }

    /// <summary>Whether a text is a whole http or https address.</summary>
    public static bool IsWebAddress(string? text, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out Uri? address) =>
        Uri.TryCreate(text, UriKind.Absolute, out address) && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps);
}

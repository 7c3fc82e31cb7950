using Engine;

namespace QuenAsset;

/// <summary>Fetches pictures that news, mails and links name, from the web or from those that came with the program, and keeps them for the run. Call it on the main thread, where it also answers.</summary>
public static class WebImageLoader
{
    private const int LargestFile = 8 * 1024 * 1024;

    private static readonly HttpClient Client = new() { Timeout = TimeSpan.FromSeconds(20), MaxResponseContentBufferSize = LargestFile };
    private static readonly Dictionary<string, Texture> Cache = new(StringComparer.Ordinal);

    /// <summary>Calls back with the picture, or with null when there is none to be had; one that is kept comes at once.</summary>
    public static async Task<Texture?> Load(string? url, bool cache, Action<Texture?>? onLoad = null)
    {
        url ??= "";
        if (!cache || !Cache.TryGetValue(url, out var texture) || !texture.Exists())
        {
            texture = await Download(url);
            if (texture is not null) Cache[url] = texture;
        }
        onLoad?.Invoke(texture);
        return texture;
    }

    public static void ClearCache() => Cache.Clear();

    private static async Task<Texture?> Download(string url)
    {
        // The address comes from outside. Anything but the web and the program's own pictures could make it read this machine's files.
        var own = Surroundings.Scene?.App.Device.FindOwnPicture(url);
        if (!Device.IsWebAddress(url, out var address) && own is null) return null;
        try
        {
            return Texture.Decode(own is null ? await Client.GetByteArrayAsync(address).ConfigureAwait(false) : await File.ReadAllBytesAsync(own).ConfigureAwait(false));
        }
        catch (Exception) // Each part of the way has its own for an odd address, a lost connection, a broken picture.
        {
            return null;
        }
    }
}

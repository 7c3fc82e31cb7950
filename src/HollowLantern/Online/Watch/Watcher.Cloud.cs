using System.Text;
using Backend;

namespace HollowLantern;

/// <summary>The month's records in the player's store. What is there is taken in first, and then all of it is written, once for each day.</summary>
public sealed partial class Watcher
{
    /// <summary>Seconds of play until a failed call is tried again.</summary>
    private const int ErrorWait = 3600;

    private bool _isCloudProcessing, _isCloudDataLoaded, _isCloudDataSaved;
    private int _cloudErrorWait;

    private bool IsCloudReachable => _cloudErrorWait < 1 && !C.IsNetworkNotReachable && PlatformManager.Instance is { Service.Start.IsInitialized: true, IsGameServiceLogined: true };

    private Task LoadFromCloud() => Reach(async (data, key) =>
    {
        var stored = await PlatformManager.Instance.Service.Store.Load([key]);
        var bytes = stored?.GetValueOrDefault(key)?.AsBytes();
        var there = bytes is { Length: > 0 } ? await PlatformManager.Aside(() => Decode(bytes)) : null;
        if (data != _data) return; // The day is over.
        data.Merge(there);
        _isCloudDataLoaded = true;
    });

    private Task SaveToCloud() => Reach(async (data, key) =>
    {
        var copy = data.Copy();
        var bytes = await PlatformManager.Aside(() => DataUtil.ProcessForWrite(Encoding.UTF8.GetBytes(J.Encode(copy)), DataUtil.Options.All));
        await PlatformManager.Instance.Service.Store.Save(new Dictionary<string, StoredValue> { [key] = bytes });
        if (data == _data) _isCloudDataSaved = true;
    });

    private async Task Reach(Func<WatchData, string, Task> call)
    {
        if (_data is not { } data || !IsCloudReachable) return;
        _isCloudProcessing = true;
        try
        {
            await call(data, GetDataFileName((DateTime)data.Timestamp));
        }
        catch (Exception)
        {
            if (data == _data) _cloudErrorWait = ErrorWait;
        }
        finally
        {
            _isCloudProcessing = false;
        }
    }

    /// <summary>What another version has written counts as nothing.</summary>
    private static WatchData? Decode(byte[] bytes) =>
        DataUtil.ProcessForRead(bytes, DataUtil.Options.All) is { Length: > 0 } text && J.Decode<WatchData>(text) is { Version: Version } data ? data : null;
}

namespace HollowLantern;

/// <summary>When the save goes to the cloud: the more rarely, the longer play lasts.</summary>
public sealed class CloudSaveSchedule
{
    private int _index, _seconds;
    private bool _isReserved;

    /// <summary>The next second that may send the save does so.</summary>
    public void Reserve() => _isReserved = true;

    /// <summary>Begins with the short periods again, and with a save.</summary>
    public void Restart() => (_index, _isReserved) = (0, true);

    /// <summary>Play is over.</summary>
    public void Reset() => (_index, _seconds, _isReserved) = (0, 0, false);

    /// <summary>Counts a second of play.</summary>
    /// <param name="isBusy">The one before is still on its way.</param>
    /// <returns>Whether to save now. Whatever comes of it, the next one is due a period later.</returns>
    public bool Tick(bool isBusy)
    {
        _seconds++;
        if (isBusy || (!_isReserved && _seconds < MainManager.CloudSavePeriod[Math.Min(_index, MainManager.CloudSavePeriod.Count - 1)])) return false;
        (_seconds, _isReserved) = (0, false);
        _index++;
        return true;
    }
}

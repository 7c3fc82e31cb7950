namespace HollowLantern;

/// <summary>
/// Notes what happens in the mission book until its owner looks, once a frame. Every broken brick reports there, and must
/// neither wait for a screen nor hear of its faults.
/// </summary>
internal sealed class MissionNews
{
    [Flags]
    public enum Kind { None = 0, Progress = 1, Claimed = 2, Refreshed = 4 }

    /// <summary>The one that is listened to; another save may be loaded meanwhile.</summary>
    private UserMission? _book;
    private Kind _news;

    /// <summary>The mission whose progress counts; 0 for none.</summary>
    public int MissionId { get; set; }

    public void Listen(bool isOn)
    {
        if (_book is not null)
        {
            _book.OnProgress -= OnProgress;
            _book.OnGetReward -= OnGetReward;
            _book.OnRefreshed -= OnRefreshed;
        }
        _news = Kind.None;
        _book = isOn ? UserData.Data.Mission : null;
        if (_book is null) return;
        _book.OnProgress += OnProgress;
        _book.OnGetReward += OnGetReward;
        _book.OnRefreshed += OnRefreshed;
    }

    /// <summary>What has happened since the last look.</summary>
    public Kind Take()
    {
        var news = _news;
        _news = Kind.None;
        return news;
    }

    private void OnProgress(int id)
    {
        if (id == MissionId) _news |= Kind.Progress;
    }

    private void OnGetReward(int id, int stage) => _news |= Kind.Claimed;
    private void OnRefreshed() => _news |= Kind.Refreshed;
}

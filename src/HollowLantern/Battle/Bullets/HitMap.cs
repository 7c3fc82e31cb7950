namespace HollowLantern;

/// <summary>
/// Who can't be hit by a bullet, and until when. Most bullets meet but a few entities at a time: looking through them all
/// is quicker than anything clever.
/// </summary>
internal sealed class HitMap
{
    private (int Id, float Until)[] _entries = [];
    private int _count;

    /// <summary>Never shortens the time of one that is excepted already.</summary>
    public void Except(int id, float until)
    {
        for (var i = 0; i < _count; i++)
        {
            if (_entries[i].Id != id) continue;
            _entries[i].Until = Math.Max(_entries[i].Until, until);
            return;
        }
        if (_count == _entries.Length) Array.Resize(ref _entries, Math.Max(32, _count * 2));
        _entries[_count++] = (id, Math.Max(until, 0f));
    }

    public bool IsExcepted(int id, float time)
    {
        for (var i = 0; i < _count; i++)
            if (_entries[i].Id == id) return _entries[i].Until > time;
        return false;
    }

    public void Expire(float time)
    {
        for (var i = _count - 1; i >= 0; i--)
            if (_entries[i].Until <= time) _entries[i] = _entries[--_count];
    }

    public void Clear() => _count = 0;
}

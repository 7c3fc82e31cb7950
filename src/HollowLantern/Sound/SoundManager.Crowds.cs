namespace HollowLantern;

/// <summary>
/// What comes by the dozen: hits, shots and coins of a battle. A few of a kind are all heard. The more there are, the longer
/// and the less even the rests between them, so that a crowd is a murmur and never a machine.
/// </summary>
public sealed partial class SoundManager
{
    private const double LongestRest = 0.3;

    /// <summary>So many of a kind in a second are heard one by one; with so many more the rests are at their longest.</summary>
    private const double FewEnough = 4, UntilCrowd = 8;

    /// <summary>How much is left of a battle that goes on behind a room or a popup.</summary>
    private const float BehindWall = 0.25f;

    /// <summary>By key. Siblings, "hit_1" and "hit_5", share one.</summary>
    private readonly Dictionary<string, Crowd> _crowds = [];

    private sealed class Crowd
    {
        /// <summary>Asked for within about a second.</summary>
        public double Count;
        public double Last, Next;
    }

    /// <summary>Plays it unless enough of its kind are heard already.</summary>
    /// <param name="isOnBoard">It comes from the board, which may lie behind something.</param>
    /// <returns>Null when it isn't heard.</returns>
    public PoolableAudio? PlayAmongMany(string key, bool isOnBoard = true)
    {
        var crowd = CrowdOf(key);
        var now = App.Clock.UnscaledTime;
        crowd.Count = crowd.Count * Math.Exp(crowd.Last - now) + 1;
        crowd.Last = now;
        if (now < crowd.Next) return null;
        crowd.Next = now + Math.Clamp((crowd.Count - FewEnough) / UntilCrowd, 0, 1) * LongestRest * (0.7 + 0.6 * App.Random.Value);
        var isMuffled = isOnBoard && (GameManager.Instance.IsBehindRoom || UIManager.Instance.IsDimmedScreenOn);
        return PlayOnce(Load(key), isMuffled ? BehindWall : 1f);
    }

    private Crowd CrowdOf(string key)
    {
        if (_crowds.TryGetValue(key, out var crowd)) return crowd;
        var kind = key.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
        if (!_crowds.TryGetValue(kind, out crowd)) _crowds[kind] = crowd = new();
        return _crowds[key] = crowd;
    }
}

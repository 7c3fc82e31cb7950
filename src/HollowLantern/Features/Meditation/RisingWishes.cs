using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// The end of a meditation: a small lantern rises out of the water for each skill that hit, in the colour of its grade and
/// with its bonus on it. If none did, there is a ring on the water.
/// </summary>
public sealed class RisingWishes : GameContentsUI
{
    private const float Duration = 4.2f, Delay = 0.16f, Height = 380f, Width = 580f, Sway = 12f;

    [Field] private WishLantern _lantern = null!;
    [Field] private FxPlayer? _ring;
    [Field] private FxPlayer? _rise;

    private readonly List<WishLantern> _lanterns = [];
    private float _time = float.MaxValue;
    private int _count;

    /// <summary>For the spring, when runs are over: shows what the last one brought.</summary>
    public void Play()
    {
        if (GameData is not { MeditationHistory: { Count: > 0 } history }) return;
        var end = history[^1].Timestamp;
        _count = 0;
        for (var i = history.Count - 1; i >= 0 && history[i].Timestamp == end; i--)
        {
            if (!M.Data.TryGetMeditation(history[i].Id, out var row)) continue;
            if (_count == _lanterns.Count) _lanterns.Add(Scene.Instantiate(_lantern.Object, Object).Get<WishLantern>()!);
            _lanterns[_count++].Set(row, history[i]);
        }
        if (_count == 0)
        {
            if (_ring.Exists()) _ring.Play();
            return;
        }
        if (_rise.Exists()) _rise.Play();
        _time = 0f;
        Place();
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        _time = float.MaxValue;
        foreach (var lantern in _lanterns) lantern.Object.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (_time > Duration + _count * Delay) return;
        _time += App.Clock.UnscaledDelta;
        Place();
    }

    private void Place()
    {
        for (var i = 0; i < _lanterns.Count; i++)
        {
            // From the middle outwards, so that few of them stand together too.
            var part = i < _count ? (_time - i * Delay) / Duration : -1f;
            var isSeen = part is >= 0f and < 1f;
            _lanterns[i].Object.SetActive(isSeen);
            if (!isSeen) continue;
            var side = (i % 2 == 0 ? 1 : -1) * ((i + 1) / 2);
            var x = _count == 1 ? 0f : side * Width / _count;
            var rise = 1f - (1f - part) * (1f - part);
            _lanterns[i].Pose(new Vector2(x + Sway * MathF.Sin(part * 9f + i), rise * Height), MathF.Min(MathF.Min(part * 8f, (1f - part) * 4f), 1f));
        }
    }
}

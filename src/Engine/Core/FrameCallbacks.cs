namespace Engine;

/// <summary>The moments of a frame at which callbacks run: each comes right after the components' own hooks of that name.</summary>
public enum UpdatePhase { Update, AfterUpdate }

/// <summary>
/// Calls that come once per frame for as long as they are registered. What moves only now and then (tweens,
/// animators, timelines, particles) registers while it moves, so that thousands at rest cost nothing.
/// Keep the delegate: a new one for each call would be garbage.
/// </summary>
public sealed class FrameCallbacks(Log log)
{
    private readonly CallbackList[] _phases = [new(), new()];

    public void Register(UpdatePhase phase, Action callback) => _phases[(int)phase].Add(callback);

    /// <summary>The callback gets no further call, also later in this frame.</summary>
    public void Unregister(UpdatePhase phase, Action callback) => _phases[(int)phase].Remove(callback);

    internal void Run(UpdatePhase phase) => _phases[(int)phase].Run(log);

    private sealed class CallbackList
    {
        private readonly List<Action?> _items = [];
        private bool _isRunning, _hasHoles;

        public void Add(Action callback) => _items.Add(callback);

        public void Remove(Action callback)
        {
            var at = _items.IndexOf(callback);
            if (at < 0) return;
            if (_isRunning) (_items[at], _hasHoles) = (null, true);
            else _items.RemoveAt(at);
        }

        public void Run(Log log)
        {
            if (_isRunning) return;
            _isRunning = true;
            // Newcomers wait for the next frame.
            var count = _items.Count;
            for (var i = 0; i < count; i++)
            {
                if (_items[i] is not { } callback) continue;
                try { callback(); }
                catch (Exception e) { log.Exception(e, $"Frame callback of {callback.Target}"); }
            }
            _isRunning = false;
            if (_hasHoles) _items.RemoveAll(static item => item is null);
            _hasHoles = false;
        }
    }
}

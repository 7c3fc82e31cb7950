using Engine;

namespace QuenAsset;

/// <summary>
/// Something that runs by itself while it is switched on. The base keeps the time; a kind of it only says how its target
/// looks at <see cref="Time"/>.
/// </summary>
public abstract class TimeComponent : Component
{
    public enum DeltaTimeType { Scaled = 0, Unscaled = 1 }

    public enum SpaceType
    {
        /// <summary>The time goes on by the length of each frame.</summary>
        Local = 0,

        /// <summary>The time is that of the engine's clock, so that many run in step.</summary>
        Global = 1,
    }

    public sealed class Option
    {
        /// <summary>At most so many new looks a second, for what is dear to show; 0 is one each frame.</summary>
        public int FrameLimit;

        public DeltaTimeType DeltaTime;
        public SpaceType Space;
        public float Speed = 1f;

        /// <summary>The time at which it begins.</summary>
        public float Offset;

        /// <summary>Begins anew whenever it is switched on; else it goes on where it was.</summary>
        public bool ResetOnEnable = true;
    }

    [Field] private Option _timeOption = new();
    private double _prevTime = double.NaN;
    private float _updateTime;

    /// <summary>Seconds, by its own speed. As a double, since a screen may stay open for weeks.</summary>
    public double Time { get; set; }

    /// <summary>The part of the current second, from 0 to 1.</summary>
    protected float Part => (float)(Time - Math.Floor(Time));

    /// <summary>Whether it has something to show; else it switches itself off.</summary>
    protected abstract bool IsValid { get; }

    /// <summary>Shows the target as it is at <see cref="Time"/>.</summary>
    protected abstract void Refresh();

    /// <summary>Once, before anything is shown.</summary>
    protected virtual void Init() { }

    /// <summary>Each time it is switched on.</summary>
    protected virtual void Ready() { }

    /// <summary>Goes back to the beginning.</summary>
    public virtual void Reset()
    {
        Time = _timeOption.Offset;
        Forget();
        Refresh();
    }

    /// <summary>Shows another time, whatever the clock says.</summary>
    public void Simulate(float time)
    {
        Time = _timeOption.Speed * time + _timeOption.Offset;
        Refresh();
    }

    /// <summary>Begins as it does when it is switched on.</summary>
    public void OnSimulate() => OnEnable();

    protected override void OnCreate()
    {
        Init();
        Reset();
    }

    protected override void OnEnable()
    {
        if (_timeOption.ResetOnEnable) Reset();
        else Forget();
        Ready();
        Step();
    }

    protected override void OnUpdate()
    {
        if (IsValid) Step();
        else Enabled = false;
    }

    private void Forget() => (_prevTime, _updateTime) = (double.NaN, 0f);

    private void Step()
    {
        var (clock, option) = (App.Clock, _timeOption);
        var mode = option.DeltaTime == DeltaTimeType.Unscaled ? TimeMode.Unscaled : TimeMode.Scaled;
        if (option.Space == SpaceType.Global) Time = clock.TimeOf(mode) * option.Speed + option.Offset;
        else Time += clock.DeltaOf(mode) * option.Speed;
        if (option.FrameLimit > 0)
        {
            _updateTime -= clock.UnscaledDelta;
            if (_updateTime > 0f) return;
            // A long frame is not made up for.
            _updateTime = Math.Max(0f, _updateTime + 1f / option.FrameLimit);
        }
        if (Time == _prevTime) return;
        _prevTime = Time;
        Refresh();
    }
}

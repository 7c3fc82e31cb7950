using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Lets several particle systems burst together. With a sleep it goes to rest some time after the last burst.</summary>
public class ParticleEmitter : Component, IPostProcessAsset
{
    [Field] private EmitSettings[] _settings = [];
    [Field] private SleepSettings _sleep;
    private float _time;

    public struct EmitSettings
    {
        public ParticleSystem? Particle;

        /// <summary>How many particles a burst has.</summary>
        public MinMaxCurve Count;
    }

    public struct SleepSettings
    {
        /// <summary>Seconds; never when not above 0.</summary>
        public float Duration;
        public bool IgnoreTimeScale;
    }

    /// <param name="multiplier">Of the number of particles.</param>
    public void Emit(Vector3 position, float multiplier = 1f)
    {
        if (!this.Exists() || _settings.Length == 0) return;
        if (_sleep.Duration > 0f)
        {
            _time = 0f;
            Object.SetActive(true);
        }
        var blend = App.Random.Value;
        foreach (var setting in _settings)
        {
            var count = MathF.Round(setting.Count.Evaluate(0f, blend) * multiplier);
            if (setting.Particle.Exists()) setting.Particle.Emit(position, (int)count);
        }
    }

    public void Test() => Emit(Transform.Position);

    void IPostProcessAsset.PostProcess()
    {
        _settings = Array.FindAll(_settings, setting => setting.Particle.Exists());
        foreach (var setting in _settings) setting.Particle!.PlayOnAwake = false;
    }

    protected override void OnUpdate()
    {
        if (_sleep.Duration <= 0f)
        {
            Enabled = false;
            return;
        }
        _time += _sleep.IgnoreTimeScale ? App.Clock.UnscaledDelta : App.Clock.Delta;
        if (_time >= _sleep.Duration) Object.SetActive(false);
    }
}

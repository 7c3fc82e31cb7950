using Engine;

namespace QuenAsset;

/// <summary>Plays a state of its animator whenever it is switched on, from any point of it.</summary>
[Requires(typeof(Animator))]
public sealed class AnimatorPlayer : Component
{
    [Field] private string _stateName = "";
    [Field] private float _normalizedTime;
    private Animator? _animator;

    /// <summary>Setting it plays it at once.</summary>
    public string StateName
    {
        get => _stateName;
        set
        {
            _stateName = value;
            OnEnable();
        }
    }

    /// <summary>Where it begins, from 0 to 1; setting it plays it from there.</summary>
    public float NormalizedTime
    {
        get => _normalizedTime;
        set
        {
            _normalizedTime = value;
            OnEnable();
        }
    }

    public Animator? Animator => _animator.Exists() ? _animator : _animator = Get<Animator>();

    /// <summary>For the next time.</summary>
    public void Set(string stateName, float normalizedTime) => (_stateName, _normalizedTime) = (stateName, normalizedTime);

    protected override void OnEnable() => E.Play(Animator, _stateName, 0, _normalizedTime);
}

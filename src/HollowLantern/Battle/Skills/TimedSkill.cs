using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A skill that acts when its clock says so, once unless its template says otherwise, and ends after a while.</summary>
public abstract class TimedSkill : GameSkill
{
    [Field] private protected Invocator _invocator = new();

    /// <summary>Seconds over which it acts; needed for any clock but "once".</summary>
    [Field] private protected float _invocatorDuration;

    /// <summary>Seconds until it ends. What still has to follow a bullet ends with it.</summary>
    [Field] private protected float _deadTime = 10f;

    /// <summary>Since it began.</summary>
    private protected float _time;

    /// <summary>How often or how fast it acts, when that follows the weapon's grade.</summary>
    private protected virtual GradeParameterSet? Pace => null;

    /// <summary>Its clock runs twice as fast as the battle's: it acts and ends in half the time that its template says.</summary>
    private protected virtual bool IsHasty => false;
    private protected virtual bool IsOver => _deadTime <= _time;

    public override void Activate(UserData.WeaponData data, int team, Vector2? firePosition, Vector2? targetPosition, float timeAdjust)
    {
        base.Activate(data, team, firePosition, targetPosition, timeAdjust);
        _invocator.Value.CopyFrom(Pace?.Get(_specialGradeFlag));
        _invocator.Ready(_invocatorDuration);
        _time = 0f;
    }

    public override void Process(float deltaTime)
    {
        base.Process(deltaTime);
        if (!IsValid) return;
        _time += deltaTime;
        if (_invocator.Check(_time)) Act(_time - _invocator.LastInvokedTime);
        if (IsHasty) _time += deltaTime;
        if (IsOver) Deactivate();
    }

    public override IEnumerable<string> Faults()
    {
        foreach (var fault in base.Faults()) yield return fault;
        if (PlanDuration < _deadTime) yield return $"its timeline is shorter than the deadTime of {_deadTime} s, and would end it early";
        var delay = _invocator.Delay.Source == ParameterValue.SourceType.Raw ? _invocator.Delay.Get().FloatValue : 0f;
        if (_invocator.Mode != Invocator.ModeType.Once && _invocatorDuration <= delay)
            yield return $"invocatorDuration must be longer than the delay of {delay} s, or it acts only once";
    }

    /// <param name="lateness">Seconds since it fell due.</param>
    private protected abstract void Act(float lateness);
}

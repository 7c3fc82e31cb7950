using System.Numerics;
using Engine;

namespace HollowLantern;

// Being hit. Nothing dies of it at once: all hits of a step land and pay, and the next step sees what is left.
public abstract partial class GameEntity
{
    private GameAttackInfo _lastBeHitInfo;
    private bool _hitAnim, _deathAnim;
    private int _lastHitAnimFrame;

    /// <summary>False when it can't be hit, or somebody kept the hit off.</summary>
    public bool BeHit(in GameAttackInfo attackInfo)
    {
        if (!CanBeHit) return false;
        _lastBeHitInfo = attackInfo;
        bool isBlocked = false, refreshProperty = false;
        OnEntityBeforeBeHit?.Invoke(this, ref isBlocked, ref refreshProperty);
        if (refreshProperty) RefreshProperty();
        if (isBlocked)
        {
            RaiseBeHit(LargeNumber.Zero, isBlocked: true);
            return false;
        }
        var (dmg, critGrade) = IsImmortal || attackInfo.Atk <= LargeNumber.Zero ? (LargeNumber.Zero, 0) : RollDamage(attackInfo);
        Properties.Hp -= dmg;
        OnBeHit(attackInfo, dmg, critGrade);
        if (attackInfo.IsAttackerValid) attackInfo.Attacker!.Feedback(this, attackInfo, dmg, isDie: false);
        return true;
    }

    /// <param name="critGrade">0 for a usual hit, 1 for a critical, 2 for a super critical one.</param>
    protected virtual void OnBeHit(in GameAttackInfo attackInfo, LargeNumber dmg, int critGrade)
    {
        if (dmg > LargeNumber.Zero)
        {
            ScatterFxPosition();
            if (_lastHitAnimFrame != _game.GameTime.Frame)
            {
                _lastHitAnimFrame = _game.GameTime.Frame;
                _animationSet.OnHit();
                _hitAnim = true;
            }
            if (_displayDmg && _game.IsDisplayDamage) _game.Effector.PlayDamageMark(TextPosition, dmg, critGrade);
        }
        _game.OnBeHitEntity(this, attackInfo, dmg);
        RaiseBeHit(dmg, isBlocked: false);
    }

    /// <summary>Tells an attacker what became of its attack.</summary>
    public void Feedback(GameEntity? target, in GameAttackInfo attackInfo, LargeNumber dmg, bool isDie)
    {
        if (target.Exists() && target.IsValid && IsValid) OnEntityFeedback?.Invoke(this, target, dmg, isDie);
    }

    /// <summary>Heals or hurts without an attack. Below 0 it dies in its next step.</summary>
    public bool ModifyHp(LargeNumber amount)
    {
        if (!IsValid) return false;
        var (old, sum) = (Hp, Hp + amount);
        Properties.Hp = sum < HpMax ? sum : HpMax;
        var isHealed = Hp != old && amount > LargeNumber.Zero;
        if (isHealed ? !_displayHeal : !(_displayDmg && _game.IsDisplayDamage)) return true;
        ScatterFxPosition();
        if (amount < LargeNumber.Zero) _game.Effector.PlayDamageMark(_fxPosition, -amount, 0);
        else _game.Effector.PlayHealMark(TextPosition, amount);
        return true;
    }

    public bool Heal(LargeNumber amount) => ModifyHp(amount);

    public bool SetHp(LargeNumber value)
    {
        if (IsValid) Properties.Hp = value < HpMax ? value : HpMax;
        return IsValid;
    }

    private Vector2 TextPosition => _fxPosition + _displayTextOffset * _radius;

    /// <summary>The super critical hit is drawn first, the critical one only if that failed.</summary>
    private (LargeNumber Dmg, int CritGrade) RollDamage(in GameAttackInfo attackInfo)
    {
        var (dmg, critGrade) = (attackInfo.Atk, 0);
        if (attackInfo.SuperCrit > 0f && attackInfo.SuperCrit * 0.01 > _game.Rand.NextDouble()) (dmg, critGrade) = (dmg * attackInfo.SuperCritDmgMultiplier, 2);
        else if (attackInfo.Crit > 0f && attackInfo.Crit * 0.01 > _game.Rand.NextDouble()) (dmg, critGrade) = (dmg * attackInfo.CritDmgMultiplier, 1);
        if (_game.TapBuffStack >= 1) dmg *= _game.TapBuffBonus.ToMultiplier();
        return (dmg, critGrade);
    }

    /// <summary>Marks and sparks of many hits shall not all lie on one point.</summary>
    private void ScatterFxPosition()
    {
        _fxPosition = Position;
        if (_radius > 0f) _fxPosition += App.Random.InsideUnitCircle * (_radius * Transform.LocalScale.X);
    }

    private void PlayPendingFx()
    {
        if (_deathAnim) _animationSet.Death.PlayFx();
        else if (_hitAnim) _animationSet.Hit.PlayFx();
        _deathAnim = _hitAnim = false;
    }

    private void RaiseBeHit(LargeNumber dmg, bool isBlocked)
    {
        var refreshProperty = false;
        OnEntityBeHit?.Invoke(this, dmg, isBlocked, ref refreshProperty);
        if (refreshProperty) RefreshProperty();
    }
}

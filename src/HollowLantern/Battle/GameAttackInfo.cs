using System.Numerics;
using Engine;
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>One attack: who strikes, from where, whom and how hard. Each of its bullets carries a copy.</summary>
public partial struct GameAttackInfo
{
    /// <summary>None for the player's weapons and skills.</summary>
    [JsonIgnore] public GameEntity? Attacker;
    public int Team;
    public GameTargetFilter TargetFilter;

    public Vector2 FirePosition;
    public Quaternion FireRotation = Quaternion.Identity;
    public float Z;

    /// <summary>Which of the attacker's fire points, or which bullet of a volley.</summary>
    public int FireIndex;

    /// <summary>Where the attack is by now.</summary>
    public Vector2 Position;
    public Vector2 Direction;

    /// <summary>The weapon that fired; its id is 0 when none did.</summary>
    public UserData.WeaponData WeaponData;
    public GameWeaponOptionFlag WeaponOption;

    /// <summary>Damage of one hit, before critical hits.</summary>
    public LargeNumber Atk;

    /// <summary>Chances in percent.</summary>
    public float Crit, SuperCrit;
    public LargeNumber CritDmgMultiplier = LargeNumber.One, SuperCritDmgMultiplier = LargeNumber.One;

    /// <summary>What its bullets leave out when they reckon the player's bonuses.</summary>
    public bool IgnoreUpgradeStatus, IgnoreSpeedBonus, IgnoreDurationBonus, IgnoreSizeBonus;

    private readonly int _attackerSequenceId = -1;

    public GameAttackInfo(int team, in GameTargetFilter targetFilter, Vector2 firePosition, int fireIndex)
    {
        (Team, TargetFilter, FireIndex) = (team, targetFilter, fireIndex);
        FirePosition = Position = firePosition;
    }

    public GameAttackInfo(int team, in GameTargetFilter targetFilter, Transform? firePosition, int fireIndex)
    {
        (Team, TargetFilter, FireIndex) = (team, targetFilter, fireIndex);
        if (firePosition.Exists()) SetFirePoint(firePosition);
    }

    /// <summary>Strikes every team but the attacker's own.</summary>
    /// <param name="fireIndex">-1 takes any of the attacker's fire points.</param>
    public GameAttackInfo(GameEntity? attacker, int fireIndex)
    {
        FireIndex = fireIndex;
        if (!attacker.Exists())
        {
            TargetFilter = GameTargetFilter.Default;
            return;
        }
        (Attacker, Team, _attackerSequenceId) = (attacker, attacker.Team, attacker.SequenceId);
        TargetFilter = new(GameTeamMask.GetAllOpposite(Team));
        if (attacker.GetFirePosition(fireIndex) is { } point)
        {
            SetFirePoint(point);
            return;
        }
        FirePosition = Position = attacker.Position;
        var forward = attacker.ForwardVector;
        FireRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(-forward.X, forward.Y));
        Direction = DirectionOf(FireRotation);
    }

    /// <summary>Still the one that attacked: a pooled entity comes back as another.</summary>
    public readonly bool IsAttackerValid => Attacker.Exists() && Attacker.IsValid && Attacker.SequenceId == _attackerSequenceId;

    public readonly bool IsTarget(GameEntity entity) => TargetFilter.Filtering(entity);

    /// <summary>Takes the damage that a skill gives its bullets, if it gives any.</summary>
    public void SetBulletParams(GameBulletParams? bulletParams)
    {
        if (bulletParams?.Atk.Get() is { } atk) Atk = C.ParseLargeNumberWithCache(atk.StringValue);
    }

    private void SetFirePoint(Transform point)
    {
        var position = point.Position;
        FirePosition = Position = new(position.X, position.Y);
        (Z, FireRotation) = (position.Z, point.Rotation);
        Direction = DirectionOf(FireRotation);
    }

    private static Vector2 DirectionOf(Quaternion rotation) => Angles.FromRotation(rotation) is var euler ? new(euler.X, euler.Y) : default;
}

[Flags]
public enum GameWeaponOptionFlag { None = 0, IsDefault = 1, All = -1 }

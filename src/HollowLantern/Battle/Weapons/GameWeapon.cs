using Engine;

namespace HollowLantern;

/// <summary>
/// A weapon in its slot, which fires by itself, or the one that the player's finger fires. A shot is a fan of plain
/// bullets, a skill, or both.
/// </summary>
public sealed partial class GameWeapon : IPoolable
{
    /// <summary>The plain shot, as the master data and templates write it.</summary>
    public struct BasicData
    {
        public string? BulletId;
        public int Count;

        /// <summary>Degrees from one bullet to the next.</summary>
        public float Angle;

        /// <summary>Damage of one bullet, before the weapon's power and all bonuses.</summary>
        public string? Atk;
    }

    private Game _game = null!;
    private BasicData _basicData;
    private bool _useBasicData, _useSkill;
    private string? _skillId;

    public GameWeapon() => _onConfig = OnConfig;

    public int Id { get; set; }
    public int Team { get; set; }

    /// <summary>The one that the player's finger fires.</summary>
    public bool IsDefault { get; set; }

    /// <summary>Seconds between two shots; 0 when it never fires by itself.</summary>
    public float Cooldown { get; set; }
    public float CooldownTimer { get; set; }
    public bool IsUsing { get; private set; }

    /// <summary>Makes it the weapon of that id, which fires after a full cooldown. False when there is none.</summary>
    public bool Activate(Game game, int id, int team)
    {
        (_game, Id, Team) = (game, id, team);
        _fireQueue.Clear();
        if (!M.Data.TryGetWeapon(id, out var row))
        {
            (IsDefault, Cooldown, CooldownTimer) = (false, 0f, 0f);
            (_useBasicData, _useSkill, _skillId) = (false, false, null);
            return false;
        }
        IsDefault = row.IsDefault;
        Cooldown = CooldownTimer = (float)row.Cooldown;
        _basicData = string.IsNullOrWhiteSpace(row.BasicData)
            ? game.CommonData.OrNull()?.WeaponData.OrNull()?.Get(id).WeaponData ?? default
            : J.Decode<BasicData>(row.BasicData);
        _useBasicData = !string.IsNullOrEmpty(_basicData.BulletId) && _basicData.Count > 0;
        _useSkill = row.UseSkill;
        _skillId = _useSkill ? "sk_" + row.Name : null;
        return IsUsing = true;
    }

    public void Deactivate() => IsUsing = false;

    /// <summary>Lets it fire in the next frame.</summary>
    public void ResetCooldown() => CooldownTimer = 0f;
}

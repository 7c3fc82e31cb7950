using System.Numerics;

namespace HollowLantern;

/// <summary>A weapon in its slot, or the one that the player's finger fires.</summary>
public partial class GameWeapon : IPoolable
{
    public int Id { get; set; }
    public bool IsUsing { get; private set; }

    public bool Activate(Game game, int id, int team) => false;
    public void Deactivate() => IsUsing = false;
    public void Process() { }
    public void Fire(Vector2? targetPosition, bool isSecondShot) { }
    public void ResetCooldown() { }
}

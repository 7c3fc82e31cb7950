using System.Numerics;
using QuenAsset;

namespace HollowLantern;

/// <summary>Shows what happens on the field, and lets fall what broken bricks pay.</summary>
public partial class GameEffector : GameSystem
{
    public void Emit(string key, Vector2 position, float multiplier) { }
    public void PlayDamageMark(Vector2 position, LargeNumber value, int critGrade) { }
    public void PlayHealMark(Vector2 position, LargeNumber value) { }
    public void PlayGoldMark(Vector2 position, LargeNumber amount) { }
    public void PlayGemMark(Vector2 position, int amount) { }
    public void DropGold(Vector2 position, LargeNumber amount) { }
    public void DropRune(Vector2 position, long amount) { }
    public void ClearDrops() { }
}

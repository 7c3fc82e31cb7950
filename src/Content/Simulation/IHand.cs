using HollowLantern;

namespace Content.Simulation;

/// <summary>Does what the player has decided.</summary>
public interface IHand
{
    ResultCode BuyWeapon(int id);
    ResultCode EnhanceWeapon(int id, int count);
    ResultCode SetWeapon(int slot, int id);
    ResultCode Research(int id, int count);
    ResultCode UnlockField(int field);
    ResultCode SelectField(int field);

    ResultCode RankUp(int rank);
}

/// <summary>Gives the game its commands at once, as its panels do after a tap.</summary>
internal sealed class CommandingHand(Game game) : IHand
{
    public ResultCode BuyWeapon(int id) => game.BuyWeapon(id);
    public ResultCode EnhanceWeapon(int id, int count) => game.EnhanceWeapon(id, count);
    public ResultCode SetWeapon(int slot, int id) => game.SetWeapon(slot, id);
    public ResultCode Research(int id, int count) => game.Research(id, count);
    public ResultCode UnlockField(int field) => game.UnlockField(field);
    public ResultCode SelectField(int field) => game.SelectField(field);
    public ResultCode RankUp(int rank) => game.RankUp(true, rank, false);
}

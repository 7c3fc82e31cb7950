/*
 * Puts nine currencies behind one shape, so that code which sells levels need not know which one
 * it takes. A purse holds no balance: its functions are given the GameData to read or change, so
 * the static purses serve every state. A buyer calls Modify with the negative cost and must look
 * at the result before it raises a level, as RaiseProduction does.
 */
namespace HollowLantern;

public partial class UserData
{
    public partial class GameData
    {
        /// <summary>A currency that levels are bought with.</summary>
        private sealed record Purse(ResultCode NotEnough, Func<GameData, LargeNumber> Held, Func<GameData, LargeNumber, ResultCode> Modify)
        {
            /// <summary>
            /// Held reads the field directly, while Modify goes through the method of the currency,
            /// whose result code tells whether the payment went through.
            /// </summary>
            public static readonly Purse
                Gold = new(ResultCode.NotEnoughGold, static game => game._gold, static (game, amount) => game.ModifyGold(amount)),
                Power = new(ResultCode.NotEnoughPower, static game => game._power, static (game, amount) => game.ModifyPower(amount)),
                Soul = new(ResultCode.NotEnoughSoul, static game => game._soul, static (game, amount) => game.ModifySoul(amount)),
                SciencePoint = new(
                    ResultCode.NotEnoughSciencePoint, static game => game._sciencePoint, static (game, amount) => game.ModifySciencePoint(amount)),
                DStone = new(ResultCode.NotEnoughDStone, static game => game._dStone, static (game, amount) => game.ModifyDStone(amount)),
                MiracleCrystal = new(
                    ResultCode.NotEnoughMiracleCrystal, static game => game._miracleCrystal, static (game, amount) => game.ModifyMiracleCrystal(amount)),
                RevelationLight = new(
                    ResultCode.NotEnoughRevelationLight, static game => game._revelationLight, static (game, amount) => game.ModifyRevelationLight(amount)),
                QuantumPoint = new(
                    ResultCode.NotEnoughQuantumPoint, static game => game._quantumPoint, static (game, amount) => game.ModifyQuantumPoint(amount)),
                Ash = new(ResultCode.NotEnoughAsh, static game => game._ash, static (game, amount) => game.ModifyAsh(amount));
        }
    }
}

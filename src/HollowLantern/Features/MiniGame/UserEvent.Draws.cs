/*
 * Draws prizes by weight from a gacha's pool and rolls percentage chances for the event games.
 */
namespace HollowLantern;

// How the event games draw and hand out.
public partial class UserEvent
{
    private static ElementInfo Draw(string gachaId, Random? random) => Draw(C.GetGachaElements(MasterGameModeType.Main, gachaId), random);
    private static ElementInfo Draw(List<DecWeightValue<ElementInfo>>? pool, Random? random) => DecWeightUtility.SelectElement(pool, random).Value;

    /// <summary>
    /// A percent of 25 succeeds on rolls below 0.25; 0 never succeeds and 100 always does, as
    /// NextDouble stays below 1.
    /// </summary>
    private static bool Succeeds(double percent) => UserData.Rand.NextDouble() < percent * 0.01;
}

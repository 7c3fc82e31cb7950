using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>The battle of a game in which a life is lived, and the clock that goes on with it.</summary>
public interface IBattle
{
    Game Game { get; }
    IHand Hand { get; }

    /// <summary>What is dealt in a second, on the average of the last ones.</summary>
    LargeNumber Dps { get; }

    /// <param name="isTouching">The player's finger fires too.</param>
    void PlaySecond(bool isTouching);

    /// <summary>Time goes by without a battle. Only the mine works on.</summary>
    void Pass(double seconds);

    /// <summary>How many seconds a hunt would take by now. Only a reckoned battle can tell.</summary>
    double Hunt(MasterDivineBeast beast, int level) => double.PositiveInfinity;

    /// <summary>A new run begins.</summary>
    void Begin();
}

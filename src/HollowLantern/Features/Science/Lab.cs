using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>What the ranks of a lab are: how they are charged, and what they are good for. A <see cref="LabRankPanel"/> names it in the template.</summary>
public abstract class Lab
{
    /// <summary>What the top bar shows at this lab.</summary>
    public abstract DisplayCurrency DisplayCurrency { get; }

    public abstract int MaxRank { get; }

    /// <summary>All ranks together, as the highest one counts them.</summary>
    public abstract int RankOf(UserData.IReadOnlyGameData data);

    /// <summary>1 is no bonus.</summary>
    public abstract LargeNumber BonusOf(int rank);

    /// <summary>The rank that a currency has bought, and how far the next one is.</summary>
    public abstract (int Rank, LargeNumber Exp, LargeNumber Target) ChargeOf(Game game, MasterElementType money);

    /// <summary>To be called in each frame in which the player holds the key.</summary>
    public abstract ResultCode RankUp(Game game, MasterElementType money, float deltaTime, out bool isRankUp);
}

namespace HollowLantern;

public partial class MonetizationManager
{
#pragma warning disable CS0067 // Raised once something can be bought.
    /// <summary>The player has got what was paid for.</summary>
    public static event Action? OnPurchased;
#pragma warning restore CS0067
}

namespace HollowLantern;

public static partial class Extensions
{
    /// <summary>Whether the running build's store offers it.</summary>
    public static bool IsSaleStore(this MasterShop row)
    {
        for (var i = 0; i < row.StoreListLength; i++)
        {
            if (row.StoreList(i) == (int)PlatformManager.Instance.Store) return true;
        }
        return false;
    }
}

using Engine;

namespace HollowLantern;

/// <summary>Plain shots for weapons whose row in the master data has none.</summary>
public sealed class GameCommonWeaponData : DataAsset
{
    public struct Data
    {
        public int Id;
        public GameWeapon.BasicData WeaponData;
    }

    [Field] public Data[] DataList = [];

    /// <summary>Empty for a weapon that isn't in the list.</summary>
    public Data Get(int id) => Array.Find(DataList, data => data.Id == id);
}

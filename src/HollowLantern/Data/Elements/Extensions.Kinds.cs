namespace HollowLantern;

/// <summary>The kinds of ids are kinds of elements too.</summary>
public static partial class Extensions
{
    private static readonly (DataIdType Id, MasterElementType Element)[] Kinds =
    [
        (DataIdType.Block, MasterElementType.Brick),
        (DataIdType.Research, MasterElementType.Research),
        (DataIdType.EpicUpgrade, MasterElementType.EpicUpgrade),
        (DataIdType.Weapon, MasterElementType.Weapon),
        (DataIdType.Card, MasterElementType.Card),
        (DataIdType.Character, MasterElementType.Character),
        (DataIdType.ConsumableItem, MasterElementType.ConsumableItem),
        (DataIdType.DivineBeast, MasterElementType.DivineBeast),
        (DataIdType.Mission, MasterElementType.Mission),
        (DataIdType.Innovation, MasterElementType.Innovation),
        (DataIdType.ProfileFrame, MasterElementType.ProfileFrame),
        (DataIdType.ProfileIcon, MasterElementType.ProfileIcon),
        (DataIdType.TruthTree, MasterElementType.TruthTreeUpgrade),
        (DataIdType.Artifact, MasterElementType.Artifact),
        (DataIdType.DimensionTech, MasterElementType.DimensionUpgrade),
        (DataIdType.ProfileBanner, MasterElementType.ProfileBanner),
        (DataIdType.Buff, MasterElementType.EventBuff),
        (DataIdType.CommonUpgrade, MasterElementType.CommonUpgrade),
        (DataIdType.QuantumUpgrade, MasterElementType.QuantumUpgrade),
        (DataIdType.DimensionalGear, MasterElementType.DimensionalGear),
        (DataIdType.Revelation, MasterElementType.OracleRevelation),
        (DataIdType.TruthUpgrade, MasterElementType.TruthUpgrade),
    ];

    public static MasterElementType ToMasterElementType(this DataIdType type) => Array.Find(Kinds, kind => kind.Id == type).Element;
    public static DataIdType ToDataIdType(this MasterElementType type) => Array.Find(Kinds, kind => kind.Element == type).Id;
}

using MasterData;
using static MasterData.MasterSystemAssistType;

namespace Balance;

/// <summary>The switches of the system manager, in the order of its screen.</summary>
public static class Assists
{
    public static void Add(MasterTables tables)
    {
        void Open(int rank, params MasterSystemAssistType[] types) =>
            tables.SystemAssist.AddRange(types.Select(type => new SystemAssistRow { Id = (int)type, Type = type, UnlockRank = rank }));

        Open(1, Research, WeaponBuy, WeaponEnhance, WeaponEquip, FieldUnlock);
        Open(19, ResearchPlus, SoulUpgrade, SoulEnhance, SoulAltar);
        Open(31, InnovationLab, InnovationWeapon, InnovationBrick);
        Open(43, DevilOrderCorruption, DevilOrderDecay, DevilOrderCurse);
    }
}

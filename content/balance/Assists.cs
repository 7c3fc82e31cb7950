/*
 * Adds one row for each assist type, in groups that share the rank at which they open.
 */
using MasterData;
using static MasterData.MasterSystemAssistType;

namespace Balance;

/// <summary>The switches of the system manager, in the order of its screen.</summary>
public static class Assists
{
    public static void Add(MasterTables tables)
    {
        // The Id is the number of the enum value, so a type may stand in one group only, or two
        // rows would share an Id.
        void Open(int rank, params MasterSystemAssistType[] types) =>
            tables.SystemAssist.AddRange(types.Select(type => new SystemAssistRow { Id = (int)type, Type = type, UnlockRank = rank }));

        Open(Tutorials.Rank(ContentsType.SystemManager), Research, WeaponBuy, WeaponEnhance, WeaponEquip, FieldUnlock);
        Open(10, ResearchPlus, SoulUpgrade, MasterSystemAssistType.SoulAltar);
        Open(14, SoulEnhance, InnovationLab, InnovationWeapon, InnovationBrick);
        Open(18, DevilOrderCorruption, DevilOrderDecay);
        Open(25, DevilOrderCurse);
    }
}

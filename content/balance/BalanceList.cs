/*
 * Builds the complete set of balance tables by handing one MasterTables object to each subject in
 * turn, which adds its own rows to it.
 */
using MasterData;

namespace Balance;

/// <summary>Every subject of the game's balance. A new one needs its line here.</summary>
public static class BalanceList
{
    /// <summary>
    /// Each call starts from new, empty tables, so a second call doesn't double the rows. A subject
    /// sees only what the calls above it have added; keep that in mind when moving a line whose
    /// subject reads the tables.
    /// </summary>
    public static MasterTables Make()
    {
        var tables = new MasterTables();
        Modes.Add(tables);
        Fields.Add(tables);
        Ranks.Add(tables);
        Economy.Add(tables);
        SoulAltarLevels.Add(tables);
        Weapons.Add(tables);
        Researches.Add(tables);
        OtherUpgrades.Add(tables);
        Cards.Add(tables);
        DivineBeasts.Add(tables);
        Licences.Add(tables);
        Items.Add(tables);
        Forges.Add(tables);
        Profiles.Add(tables);
        Assists.Add(tables);
        Tutorials.Add(tables);
        Innovations.Add(tables);
        Labs.Add(tables);
        Artifacts.Add(tables);
        TruthTrees.Add(tables);
        TruthGarden.Add(tables);
        SecretAreas.Add(tables);
        Dimensions.Add(tables);
        Oracles.Add(tables);
        Gears.Add(tables);
        Nexuses.Add(tables);
        Ragnaroks.Add(tables);
        Challenges.Add(tables);
        Dives.Add(tables);
        Missions.Add(tables);
        Shops.Add(tables);
        Gachas.Add(tables);
        Passes.Add(tables);
        Festivals.Add(tables);
        Presents.Add(tables);
        return tables;
    }
}

/*
 * Turns a master data id into the name of its row, and a name back into an id. Both ways load the
 * master data first and then pick a table by kind: GetDataName works the kind out from the id's
 * thousands, while GetDataId is told it by the caller. Some kinds share one table, such as the
 * three of upgrades and the three of profile pictures.
 */
namespace HollowLantern;

/// <summary>What the ids of the master data stand for.</summary>
public static partial class C
{
    /// <summary>
    /// Whole division drops the last three digits, so 3000 to 3999 all give kind 3. The cast checks
    /// nothing: a number without an enum member passes through and ends in the default arm of the
    /// switches below.
    /// </summary>
    public static DataIdType GetDataIdType(int id) => (DataIdType)(id / 1000);

    /// <summary>The name that an id's texts and pictures go by; none for ids without a row.</summary>
    public static string GetDataName(int id)
    {
        M.Load(force: false);
        var data = M.Data;
        // The closing fallback turns both an unlisted kind and a row without a name into an empty
        // string. Missions get "desc_" in front here, which GetDataId does not expect in the name
        // it compares.
        return GetDataIdType(id) switch
        {
            DataIdType.Block => data.GetBlock(id).Name,
            DataIdType.Research or DataIdType.EpicUpgrade or DataIdType.CommonUpgrade => data.GetUpgrade(id).Name,
            DataIdType.Weapon => data.GetWeapon(id).Name,
            DataIdType.Card => data.GetCard(id).Name,
            DataIdType.ConsumableItem => data.GetItem(id).Name,
            DataIdType.DivineBeast => data.GetDivineBeast(id).Name,
            DataIdType.Mission => data.TryGetMission(id, out var mission) ? "desc_" + NameOf(mission) : "",
            DataIdType.Innovation => data.GetInnovation(id).Name,
            DataIdType.ProfileFrame or DataIdType.ProfileIcon or DataIdType.ProfileBanner => data.GetProfile(id).Name,
            DataIdType.Artifact => data.GetArtifact(id).Name,
            DataIdType.QuantumUpgrade => data.GetQuantumUpgrade(id).Name,
            DataIdType.DimensionalGear => data.GetDimensionalGear(id).Name,
            DataIdType.TruthUpgrade => data.GetTruthUpgrade(id).Name,
            _ => null,
        } ?? "";
    }

    /// <summary>The first row of a kind with that name; 0 when there is none. Reads the whole table. Missions go by their type alone.</summary>
    public static int GetDataId(DataIdType type, string? name)
    {
        M.Load(force: false);
        var data = M.Data;
        // In a shared table the kind doesn't narrow the search, so asking for Research can return
        // the id of an EpicUpgrade with the same name.
        return type switch
        {
            DataIdType.Block => data.GetBlock(row => row.Name == name).Id,
            DataIdType.Research or DataIdType.EpicUpgrade or DataIdType.CommonUpgrade => data.GetUpgrade(row => row.Name == name).Id,
            DataIdType.Weapon => data.GetWeapon(row => row.Name == name).Id,
            DataIdType.Card => data.GetCard(row => row.Name == name).Id,
            DataIdType.ConsumableItem => data.GetItem(row => row.Name == name).Id,
            DataIdType.DivineBeast => data.GetDivineBeast(row => row.Name == name).Id,
            DataIdType.Mission => data.GetMission(row => NameOf(row) == name).Id,
            DataIdType.Innovation => data.GetInnovation(row => row.Name == name).Id,
            DataIdType.ProfileFrame or DataIdType.ProfileIcon or DataIdType.ProfileBanner => data.GetProfile(row => row.Name == name).Id,
            DataIdType.Artifact => data.GetArtifact(row => row.Name == name).Id,
            DataIdType.QuantumUpgrade => data.GetQuantumUpgrade(row => row.Name == name).Id,
            DataIdType.DimensionalGear => data.GetDimensionalGear(row => row.Name == name).Id,
            DataIdType.TruthUpgrade => data.GetTruthUpgrade(row => row.Name == name).Id,
            _ => 0,
        };
    }

    /// <summary>
    /// Lowercases by invariant rules, so the key doesn't change with the device's language.
    /// </summary>
    private static string NameOf(MasterMission mission) => mission.Type.ToString().ToLowerInvariant();
}

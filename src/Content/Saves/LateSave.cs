/*
 * Makes a JSON save out of the master tables and puts it in place as the save being played. Play
 * decodes what Account builds, readies it, then makes every event of the tables live. Account
 * nests the object from Game under "g_m", and both turn table rows into objects keyed by id with
 * the small helpers at the end. The tables and MainManager.Instance must be there before Play is
 * called. The short strings are keys of the save and must match those that UserData reads.
 */
using HollowLantern;
using MasterData;
using Newtonsoft.Json.Linq;
using QuenAsset;

namespace Content.Saves;

/// <summary>
/// A player who owns all that the tables have, on a day when every event runs: for looking at bonuses and for measuring
/// them. It is written with the keys of a save, which "save keys" tells.
/// </summary>
public static class LateSave
{
    /// <summary>
    /// A flat level, held against no row's maximum. Where a row's MaxLevel is read, Tops writes
    /// that instead.
    /// </summary>
    private const int Level = 20;
    private static readonly string[] Boosters = ["Gold", "Damage", "Power"];

    /// <summary>Makes it the save being played.</summary>
    public static void Play()
    {
        // Init and Ready are called through UserData.Data, so the decoded save must be assigned
        // first.
        UserData.Data = J.Decode<UserData>(Account().ToString());
        UserData.Data.Init();
        UserData.Data.Ready();
        // Both lists are replaced, not added to. Only Id is set, so the dates of an event play no
        // part in choosing it.
        MainManager.Instance.LiveBuffEvents = [.. M.Data.BuffEventList.Select(row => new EventBasicData { Id = row.Id })];
        MainManager.Instance.LiveMainEvents = [.. M.Data.MainEventList.Select(row => new MainEventData { Id = row.Id })];
    }

    /// <summary>
    /// Entries whose keys are names, such as "bs", "s" and "ev", use the Map that takes a function,
    /// because the other one parses each key as a number for "id". The lists are read from the
    /// tables at each call, so new rows get in by themselves.
    /// </summary>
    private static JObject Account() => new()
    {
        ["g_m"] = Game(),
        ["pp"] = Tomorrow,
        ["cu"] = Tops(Upgrades(DataIdType.CommonUpgrade)),
        ["ep_up"] = Tops(Upgrades(DataIdType.EpicUpgrade)),
        ["ep_up_w"] = Levels(M.Data.WeaponList.Select(row => row.Id)),
        ["dv"] = Map(M.Data.DivineBeastList.Select(row => row.Id), ("v", Level), ("x", 5)),
        ["it_a"] = Map(M.Data.ItemList.Select(row => row.Id), ("r", "Epic"), ("t", 60)),
        ["bs"] = Map(Boosters, type => new JObject { ["tp"] = type, ["v"] = Level, ["t"] = 60 }),
        ["s"] = Map(M.Data.MembershipList.Select(row => row.Id!), id => new JObject { ["id"] = id, ["v"] = 1 }),
        ["ss"] = new JObject { [$"{UserState.Content_DimensionExploration}"] = new JObject { ["v"] = 1 } },
        ["c"] = new JArray(Enum.GetNames<ContentsType>()),
        ["ch_w"] = new JObject { ["d"] = 5000 },
        ["ch_d"] = new JObject
        {
            ["r"] = Level, ["l_d"] = Level, ["l_g"] = Level, ["l_p"] = Level, ["l_s"] = Level, ["l_e"] = Level, ["l_t"] = Level,
            ["s"] = Map(M.Data.DimensionDiveSpecialMissionList.Select(row => $"{row.Id}"), _ => 1),
        },
        ["ev"] = new JObject { ["m"] = Map(M.Data.MainEventList.Select(row => row.Id!), id => new JObject { ["id"] = id, ["g_sl"] = new JObject { ["v"] = Buffs() } }) },
    };

    /// <summary>
    /// Runs once for each main event, so every event holds its own full set of buffs.
    /// </summary>
    private static JObject Buffs() => Map(M.Data.SpecialBuffList.Select(row => row.Id), ("v", 1), ("e", Tomorrow));

    /// <summary>
    /// Most entries are keyed by row id, but "sa" is only the count of rows. "mc_u" joins two
    /// tables in one object, so an id must not stand in both. "ec" sets one bit for each artifact:
    /// an ArtifactCount of 3 gives (1 &lt;&lt; 3) - 1 = 7. A count of 32 would give 0, since an int
    /// shift wraps there.
    /// </summary>
    private static JObject Game() => new()
    {
        ["rk"] = M.GetRankMax(MasterGameModeType.Main),
        ["rd_s"] = new JArray(new JObject { ["rk"] = 1, ["t"] = (int)MasterUpgradeType.Gold, ["y"] = (int)MasterUpgradeValueType.Multiply, ["v"] = 2 }),
        ["_pp"] = 1,
        ["up"] = Tops(Upgrades(DataIdType.Research)),
        ["cd"] = Levels(M.Data.CardList.Select(row => row.Id)),
        ["we"] = Map(M.Data.WeaponList.Select(row => row.Id), ("v", 1000)),
        ["sa"] = M.Data.SoulAltarList.Count,
        ["su"] = Map(M.Data.WeaponList.Select(row => row.Id), ("v1", Level), ("v2", Level)),
        ["se"] = Map(M.Data.WeaponList.Select(row => row.Id), ("v1", Level), ("v2", Level)),

        ["sc_r"] = 100, ["sc_p_i"] = Level, ["sc_p_d"] = Level, ["sc_p_w"] = Level, ["sc_p_g"] = Level,
        ["in"] = Levels(M.Data.InnovationList.Select(row => row.Id)),
        ["de_r_c"] = Level, ["de_u"] = Levels(M.Data.DevilOrderList.Select(row => row.Id)),
        ["wa_r_c"] = Level, ["wa_l_b"] = Numbers(M.Data.WarAILearningList.Select(row => row.Id)), ["wa_u"] = Tops(M.Data.WarAIList.Select(row => (row.Id, row.MaxLevel))),
        ["gc_r_c"] = Level, ["gc_p_l"] = Map(M.Data.GoldenCubePowerList.Select(row => $"{row.Id}"), _ => Level), ["gc_u"] = Levels(M.Data.GoldenCubeList.Select(row => row.Id)),

        ["th_v"] = 1, ["th_u"] = Levels(M.Data.TruthTreeList.Select(row => row.Id)),
        ["el"] = M.EnlightenLevelMax, ["me_b"] = Map(M.Data.MeditationList.Select(row => $"{row.Id}"), _ => 2.5),
        ["ac"] = M.AscensionLevelMax, ["pt_b"] = Map(M.Data.TruthPathList.Select(row => $"{row.Id}"), _ => 2.5),
        ["tu_u"] = Levels(M.Data.TruthUpgradeList.Select(row => row.Id)),

        ["mc"] = Map(M.Data.ArtifactList.Select(row => row.Id), ("c", FullSlots)),
        ["ec"] = Map(M.Data.EternityCubeList.Select(row => $"{row.Id}"), id => new JObject { ["id"] = id, ["f"] = (1 << M.Data.GetEternityCube(int.Parse(id)).ArtifactCount) - 1 }),
        ["tc_l"] = 100,
        ["ex_c"] = Level, ["ex_d"] = Map(M.Data.ExplorationList.Select(row => row.Id), ("l", 1), ("c", 50), ("ui", Level), ("v", Level)),

        ["dm_u"] = Levels(M.Data.DimensionTechList.Select(row => row.Id)),
        ["oc"] = true, ["bl_a_t"] = 1e12, ["rv"] = Levels(M.Data.RevelationList.Select(row => row.Id)), ["dt_u"] = Numbers(M.Data.DestinyList.Select(row => row.Id)),
        ["nx"] = true, ["qt_p_c"] = Level, ["qt_p_e"] = Level,
        ["qt_u"] = Levels(M.Data.QuantumUpgradeList.Select(row => row.Id)), ["nh_u"] = Levels(M.Data.NetworkHubList.Select(row => row.Id)),
        ["ds"] = Map(M.Data.DimensionalGearList.Select(row => row.Id), ("c", FullSlots)),
        ["ra"] = true, ["dr"] = Level, ["as_u"] = Tops(M.Data.AshUpgradeList.Select(row => (row.Id, row.MaxLevel))),

        ["mc_u"] = Levels(M.Data.ModeScienceList.Select(row => row.Id).Concat(M.Data.ModeDimensionList.Select(row => row.Id))),
        ["mc_s_s"] = Level, ["mc_s_g"] = Level, ["mc_s_p"] = Level, ["mc_s_o"] = Level,
        ["sp"] = new JObject { ["b"] = new JArray(new JObject { ["bx"] = "Buff", ["tp"] = (int)MasterUpgradeType.Gold, ["a"] = true, ["t"] = 60 }) },
    };

    /// <summary>
    /// Read from the clock at each use, so the day runs from the making of the save, and two values
    /// in one save can differ slightly.
    /// </summary>
    private static JToken Tomorrow => (long)(Timestamp.Now + TimeSpan.FromDays(1));
    /// <summary>
    /// Nine equal entries, whatever the row. The grade is written as its number, not its name.
    /// </summary>
    private static JArray FullSlots => new(Enumerable.Range(0, 9).Select(_ => new JObject { ["l"] = 1, ["g"] = (int)MasterExtendedGradeType.Mystic }));
    /// <summary>
    /// One table holds upgrades of several kinds, and the kind is told from the id alone. A kind
    /// that no caller asks for is left out of the save.
    /// </summary>
    private static IEnumerable<(int, int)> Upgrades(DataIdType kind) => M.Data.UpgradeList.Where(row => C.GetDataIdType(row.Id) == kind).Select(row => (row.Id, row.MaxLevel));

    private static JObject Levels(IEnumerable<int> ids) => Map(ids, ("v", Level));
    /// <summary>
    /// Takes each row's own maximum: id 3101 with MaxLevel 50 becomes "3101": {"id": 3101, "v":
    /// 50}.
    /// </summary>
    private static JObject Tops(IEnumerable<(int Id, int Level)> rows) =>
        new(rows.Select(row => new JProperty($"{row.Id}", new JObject { ["id"] = row.Id, ["v"] = row.Level })));
    private static JObject Numbers(IEnumerable<int> ids) => Map(ids, ("c", 5.0));
    /// <summary>
    /// Puts the id, as a number, before the given members: id 7 with ("v", 20) and ("x", 5) becomes
    /// "7": {"id": 7, "v": 20, "x": 5}. The members must not name "id" again. One value token
    /// serves all rows, which works because Json.NET copies a token that already has a parent.
    /// </summary>
    private static JObject Map(IEnumerable<int> ids, params (string Key, JToken Value)[] members) =>
        Map(ids.Select(id => $"{id}"), id => new JObject(members.Select(member => new JProperty(member.Key, member.Value)).Prepend(new("id", int.Parse(id)))));
    /// <summary>
    /// Calls the function once for each key. Keys must differ, as a JObject throws on a second
    /// property of the same name.
    /// </summary>
    private static JObject Map(IEnumerable<string> keys, Func<string, JToken> value) => new(keys.Select(key => new JProperty(key, value(key))));
}

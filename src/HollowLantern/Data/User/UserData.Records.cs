using Newtonsoft.Json;

namespace HollowLantern;

public partial class UserData
{
    /// <summary>How far an upgrade is. One that was never bought has level 0.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public struct UpgradeData
    {
        [JsonProperty("id")] public int Id;
        [JsonProperty("v")] public int Level;
    }

    /// <summary>A card with its copies; of a mystic card these are its molds.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public struct CardData
    {
        [JsonProperty("id")] public int Id;
        [JsonProperty("v")] public int Level;
        [JsonProperty("c")] public int Count;

        public readonly bool IsHave => Level > 0;
    }
}

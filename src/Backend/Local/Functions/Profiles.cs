using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend.Local;

/// <summary>What players show of themselves: those here by what their saves brought, the invented ones by their place on the road.</summary>
internal sealed class Profiles(ServiceOptions options, Board board)
{
    public string LoadProfiles(Visit visit)
    {
        var crowd = board.CrowdOf(visit.File);
        var profiles = new JArray();
        foreach (var id in visit.Texts("userIds"))
        {
            var profile = crowd.Find(id) is { } player
                ? new JObject { ["name"] = player.Name, ["frame"] = player.Frame, ["icon"] = player.Icon, ["banner"] = player.Banner, ["rank"] = crowd.MarkOf(player).Rank }
                : Parse(LocalStore.Get(visit.File, id, "profile")?.AsText());
            if (profile is null) continue;
            profile["id"] = id; // Whatever a save says about it.
            profiles.Add(profile);
        }
        return profiles.ToString(Formatting.None);
    }

    public string LoadStatistics(Visit visit)
    {
        var id = visit.Text("userId");
        var crowd = board.CrowdOf(visit.File);
        if (crowd.Find(id) is not { } player) return LocalStore.Get(visit.File, id, "statistics")?.AsText() ?? "";
        var statistics = JObject.Parse(crowd.MarkOf(player).Statistics);
        statistics["id"] = id;
        return options.Pack(statistics.ToString(Formatting.None));
    }

    /// <summary>One player's broken profile must not hide the others'.</summary>
    private static JObject? Parse(string? text)
    {
        try
        {
            return string.IsNullOrEmpty(text) ? null : JObject.Parse(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}

using Newtonsoft.Json;

namespace Backend.Local;

/// <summary>What the service gives out. The content tool makes and checks it; docs/service.md tells how.</summary>
public sealed class ServiceContent
{
    /// <summary>How many days a mail is still listed after its end.</summary>
    public int ExpiryMaxDisplayDays { get; init; }

    public IReadOnlyList<Letter> Mails { get; init; } = [];

    /// <summary>Messages that open by themselves, each once for each player.</summary>
    public IReadOnlyList<Letter> Messages { get; init; } = [];

    public IReadOnlyList<Coupon> Coupons { get; init; } = [];

    /// <summary>Remote settings by name, without the prefix of the platform.</summary>
    public IReadOnlyDictionary<string, string> Settings { get; init; } = new Dictionary<string, string>();

    /// <summary>One for each weekend, in turn.</summary>
    public IReadOnlyList<string> WeekendBuffs { get; init; } = [];

    /// <summary>They take turns, year after year.</summary>
    public IReadOnlyList<string> Festivals { get; init; } = [];

    /// <summary>The festival that has the reward-select game.</summary>
    public string SelectFestival { get; init; } = "";

    public WeekendEvent? Weekend { get; init; }

    public IReadOnlyList<string> Boards { get; init; } = [];

    /// <summary>How a player gets on, by days of play. The invented players stand somewhere on it.</summary>
    public IReadOnlyList<RoadMark> Road { get; init; } = [];

    public IReadOnlyList<InventedPlayer> Players { get; init; } = [];

    /// <summary>The numbers of the rewards that the reward-select game can offer.</summary>
    public IReadOnlyList<int> SelectRewards { get; init; } = [];

    /// <summary>The page for players who need help, by language: "en" or "ko". The facts take the place of {facts}.</summary>
    public IReadOnlyDictionary<string, string> SupportPages { get; init; } = new Dictionary<string, string>();

    public string ToJson() => JsonConvert.SerializeObject(this);

    /// <exception cref="JsonException">It is none.</exception>
    public static ServiceContent FromJson(string json) => JsonConvert.DeserializeObject<ServiceContent>(json) ?? throw new JsonException("The service's content is empty.");
}

/// <summary>A mail or a message.</summary>
public sealed class Letter
{
    public required string Key { get; init; }

    /// <summary>The operators' message as JSON. The service fills in its times.</summary>
    public required string Body { get; init; }

    public bool IsPrivate { get; init; }

    /// <summary>Comes on this day of a player's game, counted from 1.</summary>
    public int Day { get; init; } = 1;

    /// <summary>The days until its end; 0 for none.</summary>
    public int Lasts { get; init; }
}

public sealed class Coupon
{
    /// <summary>In upper case.</summary>
    public required string Code { get; init; }

    public required string Body { get; init; }

    /// <summary>The last day on which it is good, all over the world; none without an end.</summary>
    public DateOnly? Last { get; init; }
}

/// <summary>The tasks of each weekend. The title is what the game reads as one.</summary>
public sealed record WeekendEvent(string Id, Newtonsoft.Json.Linq.JToken Title);

/// <summary>Where the road stands after some days.</summary>
public sealed class RoadMark
{
    public double Day { get; init; }
    public int Rank { get; init; }

    /// <summary>By board. A board that isn't named hasn't opened yet.</summary>
    public IReadOnlyDictionary<string, double> Scores { get; init; } = new Dictionary<string, double>();

    /// <summary>The public statistics as JSON.</summary>
    public string Statistics { get; init; } = "{}";
}

public sealed class InventedPlayer
{
    public required string Id { get; init; }
    public required string Name { get; init; }
    public int Frame { get; init; }
    public int Icon { get; init; }
    public int Banner { get; init; }

    /// <summary>The day of the road on which the player stands when the service begins.</summary>
    public double Start { get; init; }

    /// <summary>Days of the road for each day: 0 stands still.</summary>
    public double Pace { get; init; }
}

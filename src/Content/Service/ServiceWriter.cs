using Backend.Local;
using Content.Art.Title;
using HollowLantern;
using MasterData;
using Newtonsoft.Json.Linq;

namespace Content.Service;

/// <summary>Collects what the online service gives out, and names what is wrong with it. The master data must be loaded.</summary>
public sealed partial class ServiceWriter(MasterTables tables, string pages)
{
    /// <summary>Messages open by themselves: not before a player's second day.</summary>
    private const int FirstMessageDay = 2;

    private readonly Dictionary<string, TextRow> _texts = tables.Text.DistinctBy(row => row.Id).ToDictionary(row => row.Id!);
    private readonly List<Letter> _mails = [], _messages = [];
    private readonly List<Coupon> _codes = [];
    private readonly List<string> _buffs = [], _festivals = [], _faults = [];
    private WeekendEvent? _weekend;
    private readonly List<WebNotice> _news = [];
    private readonly Dictionary<string, string> _settings = [];

    public IReadOnlyList<string> Faults => _faults;

    /// <summary>A mail with the texts "mail_KEY_title" and "mail_KEY".</summary>
    /// <param name="rewards">A bundle of the balance; none for words alone.</param>
    /// <param name="day">Of the player's game, from 1.</param>
    /// <param name="lasts">Days until its end; 0 for none.</param>
    /// <param name="picture">An address of the web, or a picture that comes with the program.</param>
    public void Mail(string key, string? rewards = null, int day = 1, int lasts = 0, bool isPrivate = false, string? picture = null)
    {
        Must(day >= 1 && lasts >= 0, $"mail {key} needs a day from 1 on and an end after it");
        Add(_mails, new() { Key = key, Body = Body("mail", key, rewards, picture), Day = day, Lasts = lasts, IsPrivate = isPrivate });
    }

    /// <summary>A message that opens by itself, with the texts "message_KEY_title" and "message_KEY".</summary>
    public void Message(string key, string? rewards, int day, int lasts = 0)
    {
        Must(day >= FirstMessageDay, $"message {key} comes on a player's first day");
        Add(_messages, new() { Key = key, Body = Body("message", key, rewards, null), Day = day, Lasts = lasts });
    }

    /// <summary>A gift code, which the game shows with words of its own.</summary>
    public void Code(string code, string rewards, DateOnly? last = null)
    {
        Must(code.Length > 0 && code.All(letter => char.IsAsciiLetterUpper(letter) || char.IsAsciiDigit(letter)), $"code {code} must be of capital letters and digits");
        Must(_codes.TrueForAll(other => other.Code != code), $"code {code} is there twice");
        Must(_texts.Values.Any(row => row.En?.Contains(code) == true), $"code {code} stands in no text, so nobody can know it");
        _codes.Add(new() { Code = code, Body = J.Encode(new AdminMessageData { Rewards = Rewards($"code {code}", rewards) }), Last = last });
    }

    /// <summary>News with the texts "notice_KEY_title" and "notice_KEY". They go out as keys, so each player reads them in his language.</summary>
    /// <param name="linkText">The key of what is written on the way there.</param>
    public void Notice(string key, string? link = null, string? linkText = null, string? picture = null)
    {
        var (title, text) = ($"notice_{key}_title", $"notice_{key}");
        Text(title);
        Text(text);
        if (link is not null) Text(linkText ?? "");
        Link($"notice {key}", link);
        Painting($"notice {key}", picture);
        _news.Add(new() { Title = title, Message = text, Link = link, LinkText = linkText, ImageUrl = picture });
    }

    /// <summary>A remote setting, by its name without the platform's prefix.</summary>
    public void Set(string name, string value) => _settings[name] = value;

    public void Set(string name, CommunityData[] links)
    {
        foreach (var link in links)
        {
            Text(link.Title ?? "");
            Link($"setting {name}", link.Link);
        }
        Set(name, J.Encode(links));
    }

    /// <summary>One for each weekend, in turn.</summary>
    public void WeekendBuffs(params string[] ids)
    {
        foreach (var id in ids) Must(tables.BuffEvent.Exists(row => row.Id == id), $"weekend buff {id} is no BuffEvent");
        _buffs.AddRange(ids);
    }

    /// <summary>All of them, in the order in which they take turns.</summary>
    public void Festivals(params string[] ids)
    {
        foreach (var row in tables.MainEvent) Must(ids.Count(id => id == row.Id) == 1, $"festival {row.Id} must have one turn");
        Must(ids.Length == tables.MainEvent.Count, "only festivals of the balance can take turns");
        _festivals.AddRange(ids);
    }

    /// <summary>The tasks of each weekend: a group of missions, and the text that is their title.</summary>
    public void Weekend(string group, string title)
    {
        Must(tables.Mission.Exists(row => row.GroupId == group), $"weekend {group} is no group of missions");
        var text = Text(title);
        _weekend = new(group, JToken.Parse(J.Encode(new RawTextData
        {
            LanguageData =
            [
                new(LanguageType.Korean, text.Ko), new(LanguageType.English, text.En), new(LanguageType.Spanish, text.Es),
                new(LanguageType.Japanese, text.Ja), new(LanguageType.ChineseSimplified, text.ZhCN), new(LanguageType.ChineseTraditional, text.ZhTW),
            ],
        })));
    }

    public ServiceContent ToContent() => new()
    {
        ExpiryMaxDisplayDays = 7,
        Mails = _mails,
        Messages = _messages,
        Coupons = _codes,
        Settings = new Dictionary<string, string>(_settings) { ["notice_en"] = J.Encode(_news), ["notice_ko"] = J.Encode(_news) },
        WeekendBuffs = _buffs,
        Festivals = _festivals,
        SelectFestival = _festivals.Find(id => tables.Reward.Exists(row => row.RewardId!.StartsWith($"rw_{id}_select_", StringComparison.Ordinal))) ?? "",
        Weekend = _weekend,
        Boards = ["rank_v2", "wall_of_eternity_v3", "golden_altar_v2"],
        Road = _road,
        Players = _players,
        SelectRewards = SelectRewards(),
        SupportPages = _supportPages,
    };

    /// <summary>Those numbers for which every festival's reward-select game has a bundle.</summary>
    private int[] SelectRewards()
    {
        var bundles = tables.Reward.Where(row => row.RewardId!.Contains("_select_")).Select(row => row.RewardId!.Split("_select_")).GroupBy(parts => parts[0], parts => int.Parse(parts[1]));
        return bundles.Select(festival => festival.AsEnumerable()).Aggregate(Enumerable.Range(0, 0), (all, some) => all.Any() ? all.Intersect(some) : some).Distinct().Order().ToArray();
    }

    private void Add(List<Letter> letters, Letter letter)
    {
        Must(letters.TrueForAll(other => other.Key != letter.Key), $"{letter.Key} is there twice");
        letters.Add(letter);
    }

    private string Body(string kind, string key, string? rewards, string? picture)
    {
        var (title, text) = (Text($"{kind}_{key}_title"), Text($"{kind}_{key}"));
        Painting($"{kind} {key}", picture);
        return J.Encode(new AdminMessageData
        {
            ImageUrl = picture,
            Rewards = rewards is null ? null : Rewards($"{kind} {key}", rewards),
            Messages =
            [
                new(LanguageType.Korean, title.Ko, text.Ko), new(LanguageType.English, title.En, text.En), new(LanguageType.Spanish, title.Es, text.Es),
                new(LanguageType.Japanese, title.Ja, text.Ja), new(LanguageType.ChineseSimplified, title.ZhCN, text.ZhCN), new(LanguageType.ChineseTraditional, title.ZhTW, text.ZhTW),
            ],
        });
    }

    private ElementInfo[] Rewards(string what, string bundle)
    {
        ElementInfo[] rewards = [.. new RewardData(bundle).Elements];
        Must(rewards.Length > 0, $"{what} brings {bundle}, which is no reward");
        return rewards;
    }

    private TextRow Text(string key)
    {
        if (_texts.TryGetValue(key, out var row)) return row;
        _faults.Add($"the text {key} is missing");
        return new();
    }

    /// <summary>Whole addresses of the web, and pages that come with the program.</summary>
    private void Link(string what, string? link)
    {
        var isOwn = Directory.GetFiles(pages, "*.html").Any(page => link == "pages/" + Path.GetFileName(page));
        Must(link is null || isOwn || link.StartsWith("https://", StringComparison.Ordinal), $"{what} leads to {link}, which doesn't open");
    }

    /// <summary>Pictures of the web, and those that come with the program.</summary>
    private void Painting(string what, string? picture)
    {
        var isOwn = Paintings.All().Any(painting => picture == $"pages/{painting.Path}.png");
        Must(picture is null || isOwn || picture.StartsWith("https://", StringComparison.Ordinal), $"{what} shows {picture}, which isn't painted");
    }

    private void Must(bool isKept, string fault)
    {
        if (!isKept) _faults.Add(fault);
    }
}

using Backend.Local;
using HollowLantern;

namespace Content.Service;

/// <summary>The invented players, and the page that helps the real ones.</summary>
public sealed partial class ServiceWriter
{
    private readonly List<RoadMark> _road = [];
    private readonly List<InventedPlayer> _players = [];
    private readonly Dictionary<string, string> _supportPages = [];

    /// <summary>Where the road of the invented players stands after some days.</summary>
    /// <param name="scores">By board; a board that isn't named hasn't opened yet.</param>
    public void Mark(double day, int rank, ServiceUserStatistics statistics, Dictionary<string, double> scores)
    {
        Must(_road.Count == 0 || day > _road[^1].Day, $"mark of day {day} must come after the one before");
        Must(_road.Count == 0 || _road[^1].Scores.All(score => scores.GetValueOrDefault(score.Key) >= score.Value), $"mark of day {day} has less than the one before");
        _road.Add(new() { Day = day, Rank = rank, Scores = scores, Statistics = J.Encode(statistics) });
    }

    /// <param name="start">The day of the road on which the player stands when somebody begins to play here.</param>
    /// <param name="pace">Days of the road for each day.</param>
    public void Player(string name, int frame, int icon, int banner, double start, double pace)
    {
        foreach (var id in new[] { frame, icon, banner }) Must(tables.Profile.Exists(row => row.Id == id), $"player {name} wears {id}, which is no Profile");
        Must(_players.TrueForAll(other => other.Name != name), $"player {name} is there twice");
        Must(start >= 0 && pace >= 0, $"player {name} must not go back");
        _players.Add(new() { Id = $"p{_players.Count + 1:000}{name}", Name = name, Frame = frame, Icon = icon, Banner = banner, Start = start, Pace = pace });
    }

    /// <summary>The page for players who need help. It looks like those that come with the program.</summary>
    public void SupportPage(LanguageType language, string title, string words, string copy, string copied) => _supportPages[$"{language}"] = $$"""
        <!doctype html>
        <html lang="{{Localization.GetCode(language)}}">
        <head><meta charset="utf-8"><title>Hollow Lantern: {{title}}</title><style>{{File.ReadAllText(Path.Combine(pages, "page.css"))}}
        textarea { width: 100%; height: 24em; box-sizing: border-box; padding: 1em; border: 2px solid #E3AB6C; border-radius: 12px; background: #FFFDF7; color: inherit; font: 15px/1.5 monospace; }
        button { margin-top: 1em; padding: 0.5em 1.5em; border: 0; border-radius: 12px; background: #A9600F; color: #FFF7E6; font: inherit; cursor: pointer; }</style></head>
        <body>
        <h1>{{title}}</h1>
        <p>{{words}}</p>
        <textarea id="facts" readonly>{facts}</textarea>
        <button onclick="navigator.clipboard.writeText(document.getElementById('facts').value); this.textContent = '{{copied}}'">{{copy}}</button>
        </body>
        </html>
        """;
}

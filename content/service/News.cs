using Content.Service;
using HollowLantern;

namespace Giving;

/// <summary>What operators set for all players: news, links, switches and the weekends' buffs.</summary>
public static class News
{
    public static void Write(ServiceWriter service)
    {
        service.Set("leaderboard", "true"); // Gift codes hang on it, too.
        service.Notice("letters");
        service.Notice("lanterns", link: "pages/home.html", picture: "pages/festival.png");
        service.Set("community", new[] { new CommunityData { Title = "service_home", Link = "pages/home.html" } });
        service.WeekendBuffs("bf_gold", "bf_power", "bf_damage");
    }
}

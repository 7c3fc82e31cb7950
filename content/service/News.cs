using Content.Service;
using HollowLantern;

namespace Giving;

/// <summary>What operators set for all players: news, links, switches, and what is on.</summary>
public static class News
{
    public static void Write(ServiceWriter service)
    {
        service.Set("leaderboard", "true"); // Gift codes hang on it, too.
        service.Notice("letters", picture: "pages/letters.png");
        service.Notice("lanterns", link: "pages/home.html", linkText: "home_page", picture: "pages/festival.png");
        service.Set("community", new[] { new CommunityData { Title = "home_page", Link = "pages/home.html" } });
        service.Festivals("ev_main_kites", "ev_main_lanterns", "ev_main_harvest", "ev_main_snow");
        service.Weekend("ev_weekend", "weekend_supply");
        service.WeekendBuffs("bf_gold", "bf_power", "bf_damage");
    }
}

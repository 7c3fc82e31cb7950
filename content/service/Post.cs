using Content.Service;

namespace Giving;

/// <summary>Mails, messages that open by themselves, and gift codes. Their words stand in content/texts/service.tsv, their rewards in Presents.</summary>
public static class Post
{
    public static void Write(ServiceWriter service)
    {
        // Letters of the same time stand in the order of their keys.
        service.Mail("welcome", "rw_mail_welcome");
        service.Mail("workings");
        service.Mail("night_market", "rw_mail_night_market", day: 3, lasts: 7);
        service.Mail("spirit", "rw_mail_spirit", day: 4, isPrivate: true);
        service.Mail("painting", day: 6, picture: "pages/festival.png");

        // The first hours belong to the game.
        service.Message("second_day", "rw_message_second_day", day: 2);

        service.Code("FIRSTLIGHT", "rw_code_first_light");
        service.Code("PAPERKITE", "rw_code_paper_kite");
        service.Code("SUGARAPPLE", "rw_code_sugar_apple");
        service.Code("SEVENLAMPS", "rw_code_seven_lamps");
    }
}

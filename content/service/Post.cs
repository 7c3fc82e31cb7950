using Content.Service;

namespace Giving;

/// <summary>Mails, messages that open by themselves, and gift codes. Their words stand in content/texts/service.tsv, their rewards in Presents.</summary>
public static class Post
{
    public static void Write(ServiceWriter service)
    {
        service.Mail("welcome", "rw_mail_welcome");

        // The first hours belong to the game.
        service.Message("second_day", "rw_message_second_day", day: 2);

        service.Code("FIRSTLIGHT", "rw_code_first_light");
    }
}

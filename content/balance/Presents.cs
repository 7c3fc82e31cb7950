using MasterData;
using static MasterData.MasterElementType;

namespace Balance;

/// <summary>What mails, messages and gift codes of the online service bring: small beside what a day of play earns.</summary>
public static class Presents
{
    public static void Add(MasterTables tables)
    {
        tables.Bundle("rw_mail_welcome", new Gift(Gem, 100), new Gift(Gacha, 3, Tag: "card"));
        tables.Bundle("rw_mail_night_market", new Gift(Gem, 30), new Gift(SpellBook, 10));
        tables.Bundle("rw_mail_spirit", new Gift(SpellBook, 15));
        tables.Bundle("rw_message_second_day", new Gift(Gem, 50));

        // The box of the daily missions, so that it is seen on the first day.
        tables.Bundle("rw_code_first_light", new Gift(RewardBox, 1, Tag: "rw_box_wood"));
        tables.Bundle("rw_code_paper_kite", new Gift(Gem, 30));
        tables.Bundle("rw_code_sugar_apple", new Gift(SpellBook, 10));
        tables.Bundle("rw_code_seven_lamps", new Gift(Gacha, 1, Tag: "card"));
    }
}

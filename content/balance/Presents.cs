using MasterData;
using static MasterData.MasterElementType;

namespace Balance;

/// <summary>What mails, messages and gift codes of the online service bring: small beside what a day of play earns.</summary>
public static class Presents
{
    public static void Add(MasterTables tables)
    {
        tables.Bundle("rw_mail_welcome", new Gift(Gem, 100));
        tables.Bundle("rw_message_second_day", new Gift(Gem, 50));
        tables.Bundle("rw_code_first_light", new Gift(Gem, 50));
    }
}

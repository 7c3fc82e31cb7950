using Content.Commands;

namespace Content.Tests;

public class PayloadCommandTests
{
    [Fact]
    public void A_record_goes_to_a_file_and_back()
    {
        var file = Path.GetTempFileName();
        try
        {
            Assert.Equal(0, PayloadCommand.Record("UserData.CardData", """{"id":6001,"v":3}""", file));
            Assert.Equal(0, PayloadCommand.Decode(file));
            Assert.Equal(0, PayloadCommand.Decode(Convert.ToBase64String(File.ReadAllBytes(file))));
            Assert.Equal(1, PayloadCommand.Record("Nobody", "{}", file));
            Assert.Equal(1, PayloadCommand.Decode("nothing"));
        }
        finally
        {
            File.Delete(file);
        }
    }
}

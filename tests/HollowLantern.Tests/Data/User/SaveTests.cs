namespace HollowLantern.Tests.Data.User;

public class SaveTests
{
    /// <summary>What is not copied is lost at the next save; what is not written, at the next start.</summary>
    [Fact]
    public void CopiesAndReadsBackEveryField()
    {
        var save = FullSave.Make();
        var text = J.Encode(save, pretty: true);
        Assert.Equal(WithoutTreeVersion(text), WithoutTreeVersion(J.Encode(save.Copy(), pretty: true)));
        Assert.Equal(text, J.Encode(J.Decode<UserData>(text), pretty: true));
    }

    /// <summary>Every new state sets the version of its tree itself.</summary>
    private static string WithoutTreeVersion(string text) =>
        string.Join('\n', text.Split('\n').Where(line => !line.Contains("\"th_v\"")));
}

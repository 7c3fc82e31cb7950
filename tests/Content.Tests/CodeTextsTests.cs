using Content.Tables;

namespace Content.Tests;

public class CodeTextsTests
{
    [Fact]
    public void FindsTheKeysThatCodeAsksFor()
    {
        const string code = """
            var name = Localization.Get("max") + Localization.SafeFormat("lv", 3) + Localization.Get("name_" + row.Name);
            UICommon.OpenButton2TextKey("notice", "quit_question", onConfirm: () => Log("done"));
            Log("not_a_text" + Preferences.Get("nor_this"));
            """;
        Assert.Equal([("max", 1), ("lv", 1), ("notice", 2), ("quit_question", 2)], CodeTexts.Keys(code));
    }
}

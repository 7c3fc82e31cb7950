using Content.Tables;
using HollowLantern;
using MasterData;

namespace Bench;

/// <summary>Texts as screens ask for them, a thousand a frame, and an open list that changes its language.</summary>
public static class TextBench
{
    public static void Run()
    {
        M.UseSource(() => TableSource.Read(Environment.CurrentDirectory).Tables.ToBytes());
        M.Load(force: true);
        Localization.SetLanguage(LanguageType.English);
        Localization.AddTextData("plain", new(LanguageType.English, "Upgrade"));
        Localization.AddTextData("filled", new(LanguageType.English, "Gold {0:+#,0.##;-#,0.##}%"));
        Localization.AddTextData("filled", new(LanguageType.Korean, "골드 {0:+#,0.##;-#,0.##}%"));
        Localization.AddTextData("sum", new(LanguageType.English, "Mining time +<<{0}/60>> min"));
        Func<string, string> colour = static text => RichText.ColoredParameterText(text, "AA0000");
        Thousand("plain", () => Localization.Get("plain"));
        Thousand("with a value", () => Localization.SafeFormat("filled", 12.5));
        Thousand("with a value in colour", () => Localization.SafeFormat("filled", colour, 12.5));
        Thousand("with a sum", () => Localization.SafeFormat("sum", 3600));

        using var app = Measure.Application();
        var list = app.Scene.Create("List", isRect: true);
        for (var i = 0; i < 1000; i++) app.Scene.Create("Row", list, isRect: true).Add<LocalizationText>().SetTextKey("filled", i);
        Measure.Frames("1,000 open texts in another language", () =>
            Localization.SetLanguage(Localization.Language == LanguageType.English ? LanguageType.Korean : LanguageType.English), 200, 100);
        Localization.SetLanguage(LanguageType.English);
        var upgrade = M.Data.UpgradeList[0];
        Thousand("that describe an upgrade and its next level", () => Localization.GetDesc(upgrade, 5, includeNext: true));
    }

    private static void Thousand(string what, Func<string> make) => Measure.Frames($"1,000 texts {what}", () =>
    {
        for (var i = 0; i < 1000; i++) make();
    }, 300, 100);
}

/*
 * Two lookups in the game's tables, each returning an exit code: 0 after printing, or 1 after Fail
 * has written its message to standard error. Both load the tables with GameContent.Load before
 * they look anything up. Both also switch the language of Localization, which stays switched after
 * they return.
 */
using System.Globalization;
using Content.Tables;
using HollowLantern;
using MasterData;

namespace Content.Commands;

/// <summary>
/// "name KIND [ID] [MODE] [GRADE] [TAG]": what an element is called in every language. "odds GACHA [MODE]": what a gacha
/// gives to a new player, and how often.
/// </summary>
public static class ElementCommand
{
    public static int Name(string root, string[] args)
    {
        if (args is not [var kind, .. var rest] || !Enum.TryParse<MasterElementType>(kind, ignoreCase: true, out var type))
            return Fail("Say what to name: name Card 6001, name ExtendedGrade EpicPlus, name Gacha card Main");
        GameContent.Load(root);
        var element = new ElementId { Type = type };
        foreach (var arg in rest)
        {
            // The order decides what a word means: a whole number is the id, then come modes, then
            // grades, and whatever is left is the tag. Enum.TryParse would take digits too, so the
            // number has to be tried first. A later argument of the same sort replaces an earlier
            // one.
            if (int.TryParse(arg, CultureInfo.InvariantCulture, out var id)) element.Id = id;
            else if (Enum.TryParse<MasterGameModeType>(arg, ignoreCase: true, out var mode)) element.GameMode = mode;
            else if (Enum.TryParse<MasterExtendedGradeType>(arg, ignoreCase: true, out var grade)) element.Grade = grade;
            else element.Tag = arg;
        }
        // The key doesn't depend on the language, so one check before the loop settles whether
        // there is anything to print.
        if (element.GetNameKey() is not { } key) return Fail($"{type} has no name.");
        Console.WriteLine($"{"",-20}{key}");
        foreach (var language in Enum.GetValues<LanguageType>().Where(language => language != LanguageType.None))
        {
            Localization.SetLanguage(language);
            Console.WriteLine($"{language,-20}{element.GetName()}");
        }
        return 0;
    }

    public static int Odds(string root, string gacha, string modeName)
    {
        GameContent.Load(root);
        Localization.SetLanguage(LanguageType.English);
        // An unknown mode and an unknown gacha end in the same message, which lists each gacha
        // with its mode.
        if (!Enum.TryParse<MasterGameModeType>(modeName, ignoreCase: true, out var mode) || C.GetGachaElements(mode, gacha) is not { } pool)
            return Fail($"{modeName} has no gacha {gacha}, only {string.Join(", ", M.Data.GachaList.Select(row => $"{row.Id} ({row.Mode})"))}.");
        var total = pool.Sum(entry => entry.Weight);
        // Each weight is printed as its share of the sum: 3 of 12 gives 25.0000 %. A pool whose
        // weights sum to 0 prints 0 instead of dividing by it.
        foreach (var (line, weight) in pool.Select(entry => (entry.Value, entry.Weight)))
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{(total > 0 ? weight * 100 / total : 0),9:0.0000} %  {line.TotalCount.Display(),6} × {line.GetName() ?? line.ToString()}"));
        return 0;
    }

    private static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }
}

using System.Collections;
using HollowLantern;
using MasterData;

namespace Content.Tables.Rules;

/// <summary>What players read of the rows, made by the game itself. No place in it may be left unfilled, and no key may stand for a text.</summary>
public static class Reading
{
    public static void Check(Checker check, MasterTables tables)
    {
        Localization.ClearAllCache();
        foreach (var language in Enum.GetValues<LanguageType>().Where(language => language != LanguageType.None))
        {
            Localization.SetLanguage(language);
            foreach (var table in tables.All)
            {
                if (NamedValues.Read(M.Data, table.Name + "List") is not IEnumerable rows) continue;
                foreach (var (row, key) in rows.Cast<object>().Zip(table.Rows, (row, authored) => (row, authored.Key)))
                {
                    foreach (var text in Descriptions.Of(row, 1).Where(text => text.AsSpan().ContainsAny('{', '}', '_') || text.Contains("<<")))
                        check.Faults.Add($"{table.Name} {key}: must read whole in {language}, not \"{text}\"");
                }
            }
        }
    }
}

/*
 * Checks the weighted draw of DecWeightUtility by experiment. Run reads the whole table, stopping
 * at the first bad entry, then counts a million draws by index and prints each entry's share
 * beside the one its weight promises. The generator has no fixed seed, so the figures differ a
 * little from run to run.
 */
using System.Globalization;
using QuenAsset;

namespace Content.Commands;

/// <summary>"roll common=70 rare=25 epic=5": draws from a table a million times and prints what came out.</summary>
public static class RollCommand
{
    private const int Rolls = 1_000_000;

    public static int Run(string[] args)
    {
        var table = new List<DecWeightValue<string>>();
        foreach (var arg in args)
        {
            // The last equals sign parts name and weight, so a name may hold one itself: "a=b=5"
            // is "a=b" with weight 5.
            var cut = arg.LastIndexOf('=');
            if (cut < 0 || !decimal.TryParse(arg.AsSpan(cut + 1), NumberStyles.Float, CultureInfo.InvariantCulture, out var weight) || weight < 0)
            {
                Console.Error.WriteLine($"\"{arg}\" is no entry like rare=2.5.");
                return 1;
            }
            table.Add(new() { Value = arg[..cut], Weight = weight });
        }
        var total = table.Sum(entry => entry.Weight);
        // Catches an empty table as well as one with only zero weights. Max below would throw on
        // the first, and the division by the total on the second.
        if (total == 0)
        {
            Console.Error.WriteLine("Name the entries of the table with their weights: roll common=70 rare=25 epic=5");
            return 1;
        }

        var random = new Random();
        var counts = new int[table.Count];
        for (var i = 0; i < Rolls; i++) counts[DecWeightUtility.SelectIndex(table, random)]++;

        var width = table.Max(entry => entry.Value.Length);
        // With weights that sum to 100, an entry of 25 drawn 250,300 times shows 25.0300 % of
        // 25.0000 %.
        for (var i = 0; i < counts.Length; i++)
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{table[i].Value.PadRight(width)}  {counts[i] * 100.0 / Rolls,8:0.0000} %  of {table[i].Weight * 100 / total,8:0.0000} %  {counts[i],9:N0} times"));
        return 0;
    }
}

/*
 * Builds tables full of generated rows, writes them as bytes and times how the game loads them.
 * Run has two roles: with the environment variable set it only loads the given file and prints the
 * time of that load, otherwise it makes the file, starts five processes with the variable and then
 * measures repeated loads and lookups in its own. FullTables fills the fields through reflection,
 * by way of Fill, Row, Value and Items.
 */
using System.Diagnostics;
using System.Reflection;
using MasterData;
using QuenAsset;

namespace Bench;

/// <summary>Loads master data of the finished game's size, in a fresh process and again.</summary>
public static class MasterBench
{
    private const string Given = "BENCH_MASTER_FILE";

    /// <summary>
    /// Row counts by the name of the field in MasterTables; a list without an entry gets 30 rows.
    /// </summary>
    private static readonly Dictionary<string, int> _sizes = new()
    {
        ["Text"] = 3000, ["MissionStage"] = 1000, ["Reward"] = 900, ["Parameter"] = 500, ["TruthTree"] = 289, ["Shop"] = 250, ["Product"] = 250,
        ["GachaReward"] = 250, ["DimensionTech"] = 160, ["Mission"] = 150, ["Upgrade"] = 170, ["Innovation"] = 142, ["Revelation"] = 90,
    };

    public static void Run()
    {
        if (Environment.GetEnvironmentVariable(Given) is { } given)
        {
            Load(File.ReadAllBytes(given));
            return;
        }
        var bytes = FullTables().ToBytes();
        var file = Path.GetTempFileName();
        File.WriteAllBytes(file, bytes);
        for (var i = 0; i < 5; i++)
        {
            var start = new ProcessStartInfo(Environment.ProcessPath!, "master") { Environment = { [Given] = file } };
            using var process = Process.Start(start)!;
            process.WaitForExit();
        }
        File.Delete(file);
        M.UseSource(() => bytes);
        Measure.Frames($"loading {bytes.Length / 1024} KiB again", () => M.Load(true), 200);

        var altar = M.Data.SoulAltarList[7];
        Measure.Frames("1,000 lookups with a number and a text each", () =>
        {
            // Goes over 100 keys in a row ten times. The pattern reads the text only where a row
            // is found and its Tier is above zero.
            for (var i = 0; i < 1000; i++) _ = M.Data.GetUpgrade(altar.Level + i % 100) is { Tier: > 0, Name: "" };
        });
    }

    private static void Load(byte[] bytes)
    {
        M.UseSource(() => bytes);
        var watch = Stopwatch.StartNew();
        M.Load(true);
        Console.WriteLine($"first load in a fresh process: {watch.Elapsed.TotalMilliseconds:F1} ms");
    }

    public static MasterTables FullTables()
    {
        var tables = new MasterTables();
        foreach (var member in typeof(MasterTables).GetFields())
        {
            if (member.FieldType.IsGenericType) Fill((System.Collections.IList)member.GetValue(tables)!, _sizes.GetValueOrDefault(member.Name, 30));
            else member.SetValue(tables, Row(member.FieldType, 1));
        }
        return tables;
    }

    private static void Fill(System.Collections.IList rows, int count)
    {
        for (var i = 1; i <= count; i++) rows.Add(Row(rows.GetType().GenericTypeArguments[0], i));
    }

    private static object Row(Type type, int number)
    {
        var row = Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields()) field.SetValue(row, Value(field, number));
        return row;
    }

    /// <summary>
    /// The cases go from special to general, as Convert.ChangeType can't make an enum or a list
    /// from a number. For number 3 a text field Name becomes Name_3, a LargeNumber 4.5 million and
    /// an int 3; a number that doesn't fit a narrow type throws.
    /// </summary>
    private static object? Value(FieldInfo field, int number) => field.FieldType switch
    {
        { IsEnum: true } type => Enum.ToObject(type, number),
        { IsGenericType: true } type when type.GetGenericTypeDefinition() == typeof(List<>) => Items(type, field, number),
        var type when type == typeof(string) => $"{field.Name}_{number}",
        var type when type == typeof(LargeNumber?) => (LargeNumber)1.5e6 * number,
        var type => Convert.ChangeType(number, type),
    };

    private static System.Collections.IList Items(Type type, FieldInfo field, int number)
    {
        var items = (System.Collections.IList)Activator.CreateInstance(type)!;
        var item = type.GenericTypeArguments[0];
        // Four items from zero: Name_3_0 to Name_3_3 for texts, 0 to 3 for enums and numbers.
        for (var i = 0; i < 4; i++) items.Add(item == typeof(string) ? $"{field.Name}_{number}_{i}" : item.IsEnum ? Enum.ToObject(item, i) : Convert.ChangeType(i, item));
        return items;
    }
}

/*
 * Turns a schema folder into C# source by file name and leaves the writing to its caller. All
 * records are read before any is written out, because copying one record means looking up others
 * by name. They are then grouped by schema file and by container, and Within wraps each group in
 * its enclosing classes.
 */
namespace HollowLantern.SaveGenerator;

/// <summary>Every generated file with its text: one for each schema file.</summary>
public static class GeneratedRecords
{
    private const string Head = """
        // Made from the schema by Save.Generator. Change the schema instead.
        #nullable enable
        using Newtonsoft.Json;

        namespace HollowLantern;


        """;

    public static Dictionary<string, string> Of(string schemaFolder)
    {
        var records = SchemaReader.Read(schemaFolder);
        var copies = new CopyCode(records);
        return records.GroupBy(record => record.File).ToDictionary(
            file => file.Key + ".cs",
            file => Head + string.Join("\n\n", file.GroupBy(record => record.Container).Select(group =>
                Within(group.Key, string.Join("\n\n", group.Select(record => RecordCode.Write(record, copies)))))) + "\n");
    }

    private static string Within(string container, string code)
    {
        // Works from the inside out, hence the reversal: for "A.B" the code goes into B first,
        // then into A.
        foreach (var name in container.Split('.', StringSplitOptions.RemoveEmptyEntries).Reverse())
            code = $"public partial class {name}\n{{\n{Indented(code)}\n}}";
        return code;
    }

    public static string Indented(string code) => string.Join('\n', code.Split('\n').Select(line => line == "" ? "" : "    " + line));
}

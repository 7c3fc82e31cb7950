namespace MasterData.Generator;

/// <summary>Every generated file with its text.</summary>
public static class GeneratedFiles
{
    private const string Head = """
        // Made from the schema by Master.Generator. Change the schema instead.
        #nullable enable
        using Google.FlatBuffers;
        using QuenAsset;

        namespace MasterData;


        """;

    public static Dictionary<string, string> Of(Schema schema)
    {
        var files = schema.Tables.ToDictionary(table => table.Name + ".cs", table => File(HandleCode.Write(table), RowCode.Write(table), StoreCode.Write(table)));
        files["_Enumerations.cs"] = File([.. schema.Enumerations.Select(EnumerationCode.Write)]);
        files["_Master.cs"] = File(RootCode.Handle(schema));
        files["_MasterTables.cs"] = File(RootCode.Tables(schema));
        files["_Root.cs"] = File(StoreCode.Root(schema));
        return files;
    }

    private static string File(params string[] parts) => Head + string.Join("\n\n", parts) + "\n";
}

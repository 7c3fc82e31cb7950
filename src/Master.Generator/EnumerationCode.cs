namespace MasterData.Generator;

public static class EnumerationCode
{
    public static string Write(Enumeration enumeration) => $$"""
        {{Comment.Of(enumeration.Meaning)}}
        public enum {{enumeration.TypeName}}
        {
            None = 0,
        {{string.Join('\n', enumeration.Values.SelectMany(Value).Select(line => "    " + line))}}
        }
        """;

    private static IEnumerable<string> Value(EnumerationValue value)
    {
        if (value.Meaning != "") yield return Comment.Of(value.Meaning);
        yield return $"{value.Name} = {value.Number},";
    }
}

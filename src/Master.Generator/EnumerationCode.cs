namespace MasterData.Generator;

public static class EnumerationCode
{
    public static string Write(Enumeration enumeration) => $$"""
        /// <summary>{{enumeration.Meaning}}</summary>
        public enum {{enumeration.TypeName}}
        {
            None = 0,
        {{string.Join('\n', enumeration.Values.SelectMany(Value).Select(line => "    " + line))}}
        }
        """;

    private static IEnumerable<string> Value(EnumerationValue value)
    {
        if (value.Meaning != "") yield return $"/// <summary>{value.Meaning}</summary>";
        yield return $"{value.Name} = {value.Number},";
    }
}

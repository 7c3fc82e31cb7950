using System.Security;

namespace MasterData.Generator;

public static class Comment
{
    /// <summary>A meaning of the schema as a documentation comment.</summary>
    public static string Of(string meaning) => $"/// <summary>{char.ToUpperInvariant(meaning[0])}{SecurityElement.Escape(meaning[1..]).Replace("&quot;", "\"").Replace("&apos;", "'")}.</summary>";
}

namespace Content.Tests;

/// <summary>Tests that load the tables or play on a save run one after the other: the process has one of each.</summary>
[CollectionDefinition(Name)]
public sealed class LoadedTables
{
    public const string Name = "loaded tables";
}

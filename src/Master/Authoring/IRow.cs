using Google.FlatBuffers;

namespace MasterData;

/// <summary>A row as authors write it.</summary>
public interface IRow
{
    /// <summary>The name that people know it by; missing for settings.</summary>
    object? Key { get; }
}

public interface IRow<THandle> : IRow where THandle : struct
{
    Offset<THandle> Write(FlatBufferBuilder builder);
}

public enum TableKind
{
    /// <summary>One row.</summary>
    Setting,

    /// <summary>Rows with a key of their own.</summary>
    Keyed,

    /// <summary>Rows that may share everything.</summary>
    Listed,
}

/// <summary>A table of <see cref="MasterTables"/>, whatever its rows are.</summary>
public readonly record struct AuthoredTable(string Name, TableKind Kind, IReadOnlyList<IRow> Rows);

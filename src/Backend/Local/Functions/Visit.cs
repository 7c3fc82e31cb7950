using Microsoft.Data.Sqlite;

namespace Backend.Local;

/// <summary>A call of a server function, with the file open.</summary>
internal readonly record struct Visit(SqliteConnection File, string? Guest, IReadOnlyDictionary<string, object> Arguments, long Now)
{
    /// <summary>For functions that only serve players.</summary>
    public string Player => Guest ?? throw new AccountException(AccountFault.WrongState, "Nobody is signed in.");

    /// <summary>Empty when it is missing.</summary>
    public string Text(string name) => Arguments.GetValueOrDefault(name) as string ?? "";

    public double Number(string name) => Arguments.GetValueOrDefault(name) is IConvertible number and not string
        ? number.ToDouble(null)
        : throw new ServiceException($"The function needs a number \"{name}\".");

    public IReadOnlyList<string> Texts(string name) => Arguments.GetValueOrDefault(name) as IReadOnlyList<string> ?? [];
}

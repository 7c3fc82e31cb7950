using Microsoft.Data.Sqlite;

namespace Backend.Local;

/// <summary>The tables of the service's file. Times count in 100-nanosecond ticks since 1601.</summary>
internal static class Schema
{
    /// <summary>Goes up with every change, which <see cref="Prepare"/> then makes in older files. It is written into "state", too.</summary>
    public const long Version = 1;

    /// <summary>Only what stands in both places counts, or a single bit of the file would lock its players out.</summary>
    public static void Prepare(SqliteConnection file)
    {
        var version = file.One<long>($"PRAGMA user_version");
        if (version == Version) return;
        if (file.One<string>($"SELECT name FROM sqlite_master WHERE name = 'state'") is null) Begin(file);
        else if (version > Version && file.One<long?>($"SELECT value FROM state WHERE name = 'version'") > Version)
            throw new StoreException(StoreFault.StoreError, "Newer", "A newer version of the game has written the online service's file.");
        else file.Run($"PRAGMA user_version = 1");
    }

    private static void Begin(SqliteConnection file) => file.Run($"""
        CREATE TABLE player (id TEXT PRIMARY KEY, name TEXT NOT NULL DEFAULT '', created INTEGER NOT NULL, ban INTEGER NOT NULL DEFAULT 0);
        CREATE TABLE gone (id TEXT PRIMARY KEY);
        CREATE TABLE identity (provider INTEGER NOT NULL, id TEXT NOT NULL, player TEXT NOT NULL, PRIMARY KEY (provider, id), UNIQUE (player, provider));
        CREATE TABLE value (player TEXT NOT NULL, key TEXT NOT NULL, value, PRIMARY KEY (player, key));
        CREATE TABLE score (board TEXT NOT NULL, player TEXT NOT NULL, score REAL NOT NULL, updated INTEGER NOT NULL, metadata TEXT NOT NULL, PRIMARY KEY (board, player));
        CREATE TABLE given (player TEXT NOT NULL, kind TEXT NOT NULL, key TEXT NOT NULL, time INTEGER NOT NULL, PRIMARY KEY (player, kind, key));
        CREATE TABLE sent (kind TEXT NOT NULL, key TEXT NOT NULL, player TEXT, body TEXT NOT NULL, time INTEGER NOT NULL, PRIMARY KEY (kind, key));
        CREATE TABLE notice (id INTEGER PRIMARY KEY, player TEXT NOT NULL, type TEXT NOT NULL, message TEXT NOT NULL, created INTEGER NOT NULL);
        CREATE TABLE pick (player TEXT NOT NULL, day INTEGER NOT NULL, choice INTEGER NOT NULL, is_over INTEGER NOT NULL DEFAULT 0, PRIMARY KEY (player, day));
        CREATE TABLE state (name TEXT PRIMARY KEY, value INTEGER NOT NULL);
        PRAGMA user_version = 1;
        """);
}

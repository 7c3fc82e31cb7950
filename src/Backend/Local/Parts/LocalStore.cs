/*
 * Keeps values by player and key in the value table of the service's file. Save, Load and Delete
 * pass their work to the service, which calls it with the file and the player. Put and Get handle
 * a single value and are static, so code that already has the file can use them without another
 * call.
 */
using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Backend.Local;

internal sealed class LocalStore(LocalService service, Action afterSave) : IPlayerStore
{
    /// <summary>Far above any save; a value that large is a mistake.</summary>
    private const int MaxKeyLength = 255, MaxSize = 64 * 1024 * 1024;

    public async Task Save(IReadOnlyDictionary<string, StoredValue> values, ExpectedNumber? expected = null)
    {
        // Whoever asked may go on with his own.
        var kept = values.ToArray();
        await service.Call((file, player) =>
        {
            // Checked before anything is written: 7 in the store with 5 expected throws. A key
            // without a value passes, whatever was expected.
            if (expected is { } seen && Get(file, player, seen.Key) is { } there && there.AsNumber() != seen.Value)
                throw new StoreException(StoreFault.Overtaken, "Overtaken", $"\"{seen.Key}\" is {there.AsText()}, no longer {seen.Value}.");
            foreach (var (key, value) in kept) Put(file, player, key, value);
            return true;
        });
        // Reached only when the call has succeeded.
        afterSave();
    }

    public Task<IReadOnlyDictionary<string, StoredValue>?> Load(IEnumerable<string> keys)
    {
        // Runs through the caller's sequence here, not later within the call's work.
        string[] wanted = [.. keys];
        return service.Call<IReadOnlyDictionary<string, StoredValue>?>((file, player) =>
        {
            var found = new Dictionary<string, StoredValue>();
            foreach (var key in wanted)
            {
                // A key without a value is left out of the result, so callers have to look whether
                // it is there.
                if (Get(file, player, key) is { } value) found[key] = value;
            }
            return found;
        });
    }

    public Task Delete(string key) => service.Call((file, player) => file.Run($"DELETE FROM value WHERE player = {player} AND key = {key}"));

    public static void Put(SqliteConnection file, string player, string key, StoredValue value)
    {
        // Numbers count as 0, so only their key can turn them away.
        var size = value.Value switch { byte[] bytes => bytes.Length, string text => text.Length, _ => 0 };
        if (key.Length is 0 or > MaxKeyLength || size > MaxSize) throw new StoreException(StoreFault.Invalid, "Invalid", $"The store doesn't take a value of {size} bytes under \"{key}\".");
        // A decimal is passed as text with a point, whatever the machine's culture; other values
        // go as they are.
        file.Run($"INSERT OR REPLACE INTO value VALUES ({player}, {key}, {(value.Value is decimal number ? number.ToString(CultureInfo.InvariantCulture) : value.Value)})");
    }

    /// <summary>
    /// The type that comes back from SQLite decides. Anything but a blob, an integer or a text
    /// gives null, which Save and Load take as no value.
    /// </summary>
    public static StoredValue? Get(SqliteConnection file, string player, string key) => file.One<object>($"SELECT value FROM value WHERE player = {player} AND key = {key}") switch
    {
        byte[] bytes => bytes,
        long number => number,
        string text => text,
        _ => null,
    };
}

/*
 * Reads the player's notices from the notice table, oldest first, and takes the date of the last
 * one from the account instead of the table.
 */
using System.Globalization;

namespace Backend.Local;

internal sealed class LocalNotices(LocalService service, LocalAccounts accounts) : INotices
{
    public string? LastDate => accounts.LastNotice;

    public Task<IReadOnlyList<Notice>> Load() => service.Call<IReadOnlyList<Notice>>((file, player) => file.All($"SELECT id, type, message, created FROM notice WHERE player = {player} ORDER BY created", row =>
    {
        // Invariant, so the number's text doesn't depend on the machine's culture.
        var id = row.GetInt64(0).ToString(CultureInfo.InvariantCulture);
        return new Notice(id, id, row.GetString(2), player, "hollow-lantern", row.GetString(1), row.GetInt64(3).ToString(CultureInfo.InvariantCulture));
    }));
}

using Microsoft.Data.Sqlite;

namespace Backend.Local;

/// <summary>
/// A copy of the file is made once a day and when a player signs out, whose only save may lie here from then on. It takes the
/// file's place when that is damaged.
/// </summary>
internal sealed partial class ServiceFile
{
    private const int DamagedCount = 3;
    private static readonly TimeSpan CopyPeriod = TimeSpan.FromDays(1);

    private readonly string _copy = Path.Combine(options.Folder, "copy.db");

    /// <summary>The next copy is due, as when the old one still has what must be gone.</summary>
    public static void WantCopy(SqliteConnection file) => file.Run($"DELETE FROM state WHERE name = 'copied'");

    /// <summary>For when nobody waits for the service.</summary>
    /// <param name="isWanted">Also when the last one is from today.</param>
    public void Copy(bool isWanted)
    {
        try
        {
            var now = options.Time.GetUtcNow().Ticks;
            var isDue = Use(file => file.One<long?>($"SELECT value FROM state WHERE name = 'copied'") is not { } copied || Math.Abs(now - copied) >= CopyPeriod.Ticks);
            if (!isDue && !isWanted) return;
            Try(() => MakeCopy());
            Use(file => file.Run($"INSERT OR REPLACE INTO state VALUES ('copied', {now})"));
        }
        catch (StoreException fault)
        {
            options.Log($"The online service's file has no new copy: {fault.Message}", fault.Reason == "Damaged");
        }
    }

    private bool MakeCopy()
    {
        var made = _copy + ".new";
        File.Delete(made);
        using (var file = Open(_path))
        {
            Check(file);
            file.Run($"VACUUM INTO {made}");
        }
        using (var written = new FileStream(made, FileMode.Open, FileAccess.ReadWrite)) written.Flush(flushToDisk: options.IsLasting);
        File.Move(made, _copy, overwrite: true);
        return true;
    }

    /// <summary>Sets the damaged file aside and puts the copy in its place.</summary>
    private void Replace(Exception fault)
    {
        options.Log($"The online service's file is damaged and set aside: {fault.Message}", true);
        SetAside(_path);
        TakeCopy();
    }

    /// <summary>Without a copy that is well the file begins anew.</summary>
    private void TakeCopy()
    {
        // What a broken-off write left beside the old file would be written into the new one.
        File.Delete(Journal(_path));
        if (!File.Exists(_copy)) return;
        var taken = _path + ".new";
        File.Copy(_copy, taken, overwrite: true);
        try
        {
            using var file = Open(taken);
            Check(file);
        }
        catch (SqliteException fault) when (IsDamage(fault))
        {
            options.Log($"The copy of the online service's file is damaged, too: {fault.Message}", true);
            SetAside(_copy);
            File.Delete(taken);
            return;
        }
        File.Move(taken, _path, overwrite: true);
        options.Log($"The online service goes on with the copy of its file from {File.GetLastWriteTime(_copy):yyyy-MM-dd HH:mm}.", false);
    }

    /// <summary>Perhaps someone can mend it. What a broken-off write left beside it goes first: alone it would harm the next file.</summary>
    private void SetAside(string path)
    {
        for (var index = DamagedCount - 1; index > 0; index--) Move(Damaged(index - 1), Damaged(index));
        Move(path, Damaged(0));

        static void Move(string from, string to)
        {
            File.Delete(Journal(to));
            if (File.Exists(Journal(from))) File.Move(Journal(from), Journal(to));
            if (File.Exists(from)) File.Move(from, to, overwrite: true);
        }
    }

    /// <exception cref="SqliteException">It is damaged.</exception>
    private static void Check(SqliteConnection file)
    {
        if (file.One<string>($"PRAGMA integrity_check") is not "ok" and var words) throw new SqliteException(words ?? "No answer.", SQLitePCL.raw.SQLITE_CORRUPT);
    }

    private string Damaged(int index) => Path.Combine(options.Folder, $"damaged{index}.db");
    private static string Journal(string path) => path + "-journal";
}

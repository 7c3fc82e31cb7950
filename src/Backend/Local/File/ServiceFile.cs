using System.Diagnostics;
using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Backend.Local;

/// <summary>
/// The service's file. Each use opens it anew and is written whole or not at all, so another game may share the file, and
/// a next use finds it well again after whatever was wrong. Used on the service's thread only.
/// </summary>
internal sealed partial class ServiceFile(ServiceOptions options)
{
    /// <summary>In milliseconds.</summary>
    private const int ShortWait = 20;

    private const string DiskFull = "DiskFull";

    private readonly string _path = Path.Combine(options.Folder, "service.db");
    private bool _wasHeld;
    private volatile bool _isOutOfReach;

    /// <summary>The last use has found it held, closed or unknown. Read on any thread. On a full disk it still tells what it has.</summary>
    public bool IsOutOfReach => _isOutOfReach;

    /// <exception cref="StoreException">The file is in trouble. Nothing was changed.</exception>
    public T Use<T>(Func<SqliteConnection, T> work)
    {
        try
        {
            var result = Try(() => CarryOrReplace(work));
            _isOutOfReach = false;
            return result;
        }
        catch (StoreException fault) when (fault.Fault == StoreFault.StoreError)
        {
            _isOutOfReach = fault.Reason != DiskFull;
            throw;
        }
    }

    public void Use(Action<SqliteConnection> work) => Use(file =>
    {
        work(file);
        return true;
    });

    private T CarryOrReplace<T>(Func<SqliteConnection, T> work)
    {
        try
        {
            return Carry(work);
        }
        catch (SqliteException fault) when (IsDamage(fault))
        {
            Replace(fault);
            return Carry(work);
        }
    }

    private T Carry<T>(Func<SqliteConnection, T> work)
    {
        // Also a file that lost its contents in a power cut.
        if (new FileInfo(_path) is not { Exists: true, Length: > 0 }) TakeCopy();
        using var file = Open(_path);
        Execute(file, "BEGIN IMMEDIATE");
        Schema.Prepare(file);
        var result = work(file);
        Execute(file, "COMMIT"); // Whatever throws before closes the file, which undoes all.
        return result;
    }

    /// <summary>Runs while no other game uses the file.</summary>
    private T Try<T>(Func<T> action)
    {
        try
        {
            using var hold = Hold();
            var result = action();
            _wasHeld = false;
            return result;
        }
        catch (SqliteException fault)
        {
            _wasHeld = fault.SqliteErrorCode is SQLITE_BUSY or SQLITE_LOCKED;
            var reason = fault.SqliteErrorCode switch
            {
                SQLITE_BUSY or SQLITE_LOCKED => "Busy",
                SQLITE_FULL => DiskFull,
                SQLITE_CANTOPEN or SQLITE_READONLY or SQLITE_PERM or SQLITE_AUTH => "NoAccess",
                SQLITE_CORRUPT or SQLITE_NOTADB => "Damaged",
                _ => "DiskError",
            };
            throw new StoreException(StoreFault.StoreError, reason, fault.Message, fault);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            _wasHeld = IsHeld(fault);
            throw new StoreException(StoreFault.StoreError, _wasHeld ? "Busy" : fault is IOException ? "DiskError" : "NoAccess", fault.Message, fault);
        }
    }

    private FileStream Hold()
    {
        Directory.CreateDirectory(options.Folder);
        for (var start = Stopwatch.GetTimestamp();; Thread.Sleep(1))
        {
            try
            {
                return new FileStream(Path.Combine(options.Folder, "using"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException fault) when (IsHeld(fault) && Stopwatch.GetElapsedTime(start).TotalMilliseconds < Patience)
            {
            }
        }
    }

    /// <summary>Who has just waited in vain doesn't wait long again.</summary>
    private int Patience => _wasHeld ? ShortWait : (int)options.LongestHold.TotalMilliseconds;

    private SqliteConnection Open(string path)
    {
        var file = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());
        try
        {
            file.Open();
            sqlite3_busy_timeout(file.Handle, Patience);
            if (!options.IsLasting) Execute(file, "PRAGMA synchronous = OFF");
            return file;
        }
        catch
        {
            file.Dispose();
            throw;
        }
    }

    /// <summary>Past the library's commands, which would wait for seconds while the file is in use.</summary>
    private static void Execute(SqliteConnection file, string statement) => SqliteException.ThrowExceptionForRC(sqlite3_exec(file.Handle, statement), file.Handle);

    private static bool IsDamage(SqliteException fault) => fault.SqliteErrorCode is SQLITE_CORRUPT or SQLITE_NOTADB;

    /// <summary>The system's numbers for a file that another program holds: of Windows, Linux and macOS.</summary>
    private static bool IsHeld(Exception fault) => fault is IOException { HResult: unchecked((int)0x80070020) or 11 or 35 };
}

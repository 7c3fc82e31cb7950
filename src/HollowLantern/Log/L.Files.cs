using System.Globalization;
using Engine;

namespace HollowLantern;

/// <summary>The files of a day. Its date is the same for every player, whatever the machine's time zone and calendar.</summary>
public partial class L
{
    public const int LogVersion = 1;

    /// <summary>How many days a file is kept.</summary>
    public const int LogDayRange = 7;

    /// <summary>A fault in every frame must not fill the disk that the save needs.</summary>
    private const long MaxFileSize = 64 << 20;

    private const string DateFormat = "yyyy_MM_dd", TimeFormat = "yyyy-MM-dd HH:mm:ss.fff";
    private const string RecordFolder = "log", MirrorFolder = "sys";

    /// <summary>What the mirror of the console takes.</summary>
    public record struct SystemLogSetting(bool Enabled, bool WriteLog, bool WriteWarning, bool WriteError, bool WriteException, bool WriteAssert, bool Stacktrace);

    [Field] private SystemLogSetting _systemLogSetting = new(true, true, true, true, true, true, true);

    private static readonly Lock Writing = new();

    public static void Write(string? type, string? subtype, string? value, string? extra) =>
        Write(new LogData(LogVersion, Timestamp.Now, type, subtype, value, extra, Main.VersionString, UserData.Data.UserId));

    /// <summary>Adds a line to the day's record of what the player did. Tools that play without an application keep none.</summary>
    public static void Write(LogData data)
    {
        if (Surroundings.Scene is null) return;
        var now = C.ToKoreanTime(C.DateTimeUtcNow);
        Append(RecordFolder, now, $"{data.LogVersion}\t{Text(now, TimeFormat)}\t{data.Type}\t{data.Subtype}\t{data.Value}\t{data.Extra}\t{data.Version}\t{data.UserId}\n");
    }

    /// <summary>Adds a line to the day's mirror of the console.</summary>
    public void WriteSystemLog(string condition, string? stacktrace, LogType type)
    {
        if (!_systemLogSetting.Enabled || !IsMirrored(type)) return;
        var now = C.ToKoreanTime(C.DateTimeUtcNow);
        Append(MirrorFolder, now, $"{Text(now, TimeFormat)} [{type}] {condition}\n" + (_systemLogSetting.Stacktrace && stacktrace is not null ? stacktrace + "\n" : ""));
    }

    /// <summary>Deletes files older than some days, and what isn't a file of a day at all.</summary>
    public static void CheckLogFiles()
    {
        try
        {
            var oldest = C.ToKoreanTime(C.DateTimeUtcNow).Date.AddDays(-LogDayRange);
            foreach (var folder in new[] { DataUtil.GetPath(MirrorFolder, ""), DataUtil.GetPath(RecordFolder, ""), DataUtil.GetPath(EventFolder, "") })
            {
                if (!Directory.Exists(folder)) continue;
                foreach (var file in Directory.GetFiles(folder))
                {
                    DateTime.TryParseExact(Path.GetFileNameWithoutExtension(file), DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date);
                    if (date < oldest) File.Delete(file);
                }
            }
        }
        catch (Exception fault)
        {
            LogError(LogCategory.System, fault);
        }
    }

    /// <summary>Puts copies of today's files into a folder.</summary>
    public static void CopyDay(string folder)
    {
        var name = Text(C.ToKoreanTime(C.DateTimeUtcNow), DateFormat) + ".txt";
        foreach (var kind in new[] { RecordFolder, MirrorFolder })
        {
            if (DataUtil.IsExist(kind, name)) File.Copy(DataUtil.GetPath(kind, name), Path.Combine(folder, kind + ".txt"), overwrite: true);
        }
    }

    /// <summary>Nothing is held back, so there is nothing to do.</summary>
    public static void Flush() { }

    private static void Append(string folder, DateTime now, string line)
    {
        try
        {
            Directory.CreateDirectory(DataUtil.GetPath(folder, ""));
            var file = new FileInfo(DataUtil.GetPath(folder, Text(now, DateFormat) + ".txt"));
            lock (Writing)
            {
                if (!file.Exists || file.Length < MaxFileSize) File.AppendAllText(file.FullName, line);
            }
        }
        catch (Exception)
        {
            // A line is lost; telling of it would only be the next one.
        }
    }

    private static string Text(DateTime time, string format) => time.ToString(format, CultureInfo.InvariantCulture);

    /// <summary>Comes on any thread: saves are written, and fail, on others.</summary>
    private void Mirror(LogLine line) => WriteSystemLog(line.Text, line.Exception?.ToString(), line switch
    {
        { Exception: not null } => LogType.Exception,
        { Level: LogLevel.Error } => LogType.Error,
        { Level: LogLevel.Warning } => LogType.Warning,
        _ => LogType.Log,
    });

    private bool IsMirrored(LogType type) => type switch
    {
        LogType.Log => _systemLogSetting.WriteLog,
        LogType.Warning => _systemLogSetting.WriteWarning,
        LogType.Error => _systemLogSetting.WriteError,
        LogType.Exception => _systemLogSetting.WriteException,
        LogType.Assert => _systemLogSetting.WriteAssert,
        _ => true,
    };
}

using System.Text;

namespace HollowLantern;

/// <summary>The files of the data folder. Whatever happens while one is written, the old or the new one is there, whole.</summary>
public static partial class DataUtil
{
    private static string? _dataPath;

    public static string DataPath => _dataPath ?? throw new InvalidOperationException($"Call {nameof(DataUtil)}.{nameof(UseFolder)} first.");

    /// <summary>Tells where the program keeps what lasts. Comes before the first file.</summary>
    public static void UseFolder(string persistentDataPath) => _dataPath = persistentDataPath + "/Data";

    /// <summary>Makes sure that the data folder is there.</summary>
    public static void Init() => Directory.CreateDirectory(DataPath);

    public static string GetPath(string? directory, string? fileName)
    {
        var path = DataPath;
        if (!string.IsNullOrEmpty(directory)) path += "/" + directory;
        return string.IsNullOrEmpty(fileName) ? path : path + "/" + fileName;
    }

    public static bool WriteToFile(string fileName, object value, Options options) => WriteToFile("", fileName, value, options);
    public static bool WriteToFile(string fileName, string? text, Options options) => WriteToFile("", fileName, text, options);
    public static bool WriteToFile(string directory, string fileName, object value, Options options) =>
        WriteToFile(directory, fileName, J.Encode(value), options);

    public static bool WriteToFile(string directory, string fileName, string? text, Options options)
    {
        Directory.CreateDirectory(GetPath(directory, ""));
        return Write(GetPath(directory, fileName), text, options);
    }

    public static T ReadFromFile<T>(string fileName, Options options) => ReadFromFile<T>("", fileName, options);
    public static T ReadFromFile<T>(string directory, string fileName, Options options) =>
        J.Decode<T>(Read(GetPath(directory, fileName), options));

    /// <summary>False, and nothing written, when there is no text.</summary>
    public static bool Write(string path, string? text, Options options)
    {
        Init();
        if (string.IsNullOrEmpty(text)) return false;
        Replace(path, ProcessForWrite(Encoding.UTF8.GetBytes(text), options));
        return true;
    }

    /// <summary>No text when the file is missing or empty.</summary>
    public static string? Read(string path, Options options)
    {
        Init();
        var file = new FileInfo(path);
        if (!file.Exists || file.Length == 0) return null;
        if (file.Length > MaxTextSize) throw new PayloadException(PayloadFault.Damaged, $"{path} is larger than any save.");
        return ProcessForRead(File.ReadAllBytes(path), options);
    }

    public static bool DeleteFile(string fileName) => DeleteFile("", fileName);

    /// <summary>False when there was none.</summary>
    public static bool DeleteFile(string directory, string fileName)
    {
        if (!IsExist(directory, fileName)) return false;
        File.Delete(GetPath(directory, fileName));
        return true;
    }

    public static bool IsExist(string fileName) => IsExist("", fileName);
    public static bool IsExist(string directory, string fileName) => File.Exists(GetPath(directory, fileName));

    // Renaming within a folder is all or nothing, and the new file is on the disk before it takes the old one's place.
    private static void Replace(string path, byte[] bytes)
    {
        var temporary = path + "_tmp";
        try
        {
            using (var file = new FileStream(temporary, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }
            File.Move(temporary, path, overwrite: true);
        }
        catch
        {
            // On a full disk the half-written file would only take more room.
            try { File.Delete(temporary); } catch (Exception) { /* The next write replaces it. */ }
            throw;
        }
    }
}

namespace Engine;

/// <summary>Files of which, whatever happens, either the old or the new content is found, never a part.</summary>
public static class AtomicFile
{
    /// <summary>Writes a file with the folders that it needs, and puts it in place of the old one when it is safe on the disk.</summary>
    public static void Write(string file, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var draft = file + "_tmp";
        try
        {
            using (var stream = new FileStream(draft, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: true);
            }
            HeldFile.Wait(() => Replace(draft, file));
        }
        catch
        {
            // On a full disk half a file would only take more room.
            try { File.Delete(draft); } catch (Exception) { /* The next write replaces it. */ }
            throw;
        }
    }

    private static bool Replace(string draft, string file)
    {
        File.Move(draft, file, overwrite: true);
        return true;
    }
}

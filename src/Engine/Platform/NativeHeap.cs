using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The memory that libraries outside .NET take: for pictures on their way to the screen, above all.</summary>
internal static partial class NativeHeap
{
    private const int LargestKept = 1 << 20, MmapThreshold = -3;

    /// <summary>
    /// Has large blocks go back to the system as soon as they are free. Left alone, a Linux keeps blocks of ever larger size
    /// for itself, and a game that runs for days never gets small again.
    /// </summary>
    public static void GiveBackLargeBlocks()
    {
        if (!OperatingSystem.IsLinux()) return;
        try { _ = mallopt(MmapThreshold, LargestKept); }
        catch (EntryPointNotFoundException) { /* Other C libraries do so anyway. */ }
    }

    [LibraryImport("libc")]
    private static partial int mallopt(int parameter, int value);
}

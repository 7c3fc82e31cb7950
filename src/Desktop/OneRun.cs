namespace HollowLantern.Desktop;

/// <summary>
/// Lets one game at a time play on a save: two would write over each other's. Whoever starts another one gets to see the
/// window of the first, where an address that he came with opens.
/// </summary>
public sealed class OneRun : IDisposable
{
    private readonly string _call;
    private readonly FileStream? _hold;

    private OneRun(string folder)
    {
        Directory.CreateDirectory(folder);
        _call = Path.Combine(folder, "called");
        _hold = new FileStream(Path.Combine(folder, "running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        File.Delete(_call);
    }

    private OneRun() => _call = "";

    /// <summary>Null when a game runs there already; it is called to the front.</summary>
    /// <param name="address">What the running game shall open then.</param>
    public static OneRun? Begin(string folder, string? address = null)
    {
        try
        {
            return new OneRun(folder);
        }
        catch (IOException fault) when (IsHeld(fault))
        {
            Call(folder, address);
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return new OneRun(); // Whatever is wrong with the folder, it is no other game.
        }
    }

    /// <summary>The address with which someone has started another game since the last time; empty without one, null when nobody has.</summary>
    public string? TakeCall()
    {
        if (!File.Exists(_call)) return null;
        try
        {
            var address = File.ReadAllText(_call);
            File.Delete(_call);
            return address;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null; // It is being written.
        }
    }

    public void Dispose() => _hold?.Dispose();

    private static void Call(string folder, string? address)
    {
        try
        {
            var call = Path.Combine(folder, "called");
            File.WriteAllText(call + ".new", address);
            File.Move(call + ".new", call, overwrite: true); // The running game finds it whole.
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // On a full disk the first window stays where it is.
        }
    }

    /// <summary>The system's numbers for a file that another program holds: of Windows, Linux and macOS.</summary>
    private static bool IsHeld(IOException fault) => fault.HResult is unchecked((int)0x80070020) or 11 or 35;
}

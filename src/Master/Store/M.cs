using Google.FlatBuffers;

namespace MasterData;

/// <summary>
/// The game's master data: every cost, level, weight, reward and text. Loaded once at the start, only read from then on.
/// </summary>
public static partial class M
{
    private static Func<byte[]>? _source;

    /// <summary>The tables of the latest load; missing before the first.</summary>
    public static Root Data { get; private set; } = null!;
    public static bool IsLoaded { get; private set; }

    /// <summary>Raised at the end of every load, when all derived values stand.</summary>
    public static event Action? OnLoad;

    /// <summary>Tells where the bytes come from. Comes before the first load.</summary>
    public static void UseSource(Func<byte[]> source) => _source = source;

    /// <summary>Loads when nothing is loaded yet, or always when forced.</summary>
    public static void Load(bool force)
    {
        if (IsLoaded && !force) return;
        if (_source is null) throw new InvalidOperationException($"Call {nameof(M)}.{nameof(UseSource)} before the first load.");
        Load(_source());
        _OnLoad();
    }

    /// <summary>Replaces the tables only. When the bytes can't be read, all stays as it was.</summary>
    public static void Load(byte[] bytes)
    {
        Data = new Root(bytes);
        IsLoaded = true;
    }

    /// <summary>An item by a bounded reader: none at or above the length, the first one below 0.</summary>
    public static T? TryGet<T>(Func<int, T>? func, int index, int length) =>
        func is null || index >= length || length <= 0 ? default : func(Math.Max(index, 0));

    /// <summary>All tables of one load. Nothing changes them; a reload makes new ones.</summary>
    public sealed partial class Root
    {
        public Root(byte[] bytes) : this(RootTable(new MasterBuffer(bytes))) { }

        private static Table RootTable(ByteBuffer buffer) => new(buffer.GetInt(0), buffer);
    }
}

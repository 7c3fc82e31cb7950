using Google.FlatBuffers;

namespace MasterData;

/// <summary>Where the rows of a table lie in the buffer. Not generic, so that a hundred tables load with the code of one.</summary>
internal class RowTable
{
    public readonly ByteBuffer Buffer;
    public readonly int[] Positions;

    public RowTable(in Table root, int slot)
    {
        Buffer = root.bb;
        Positions = new int[root.Length(slot)];
        if (Positions.Length == 0) return;
        var at = root.bb_pos + root.__offset(slot);
        at += Buffer.GetInt(at) + sizeof(int);
        for (var i = 0; i < Positions.Length; i++, at += sizeof(int)) Positions[i] = at + Buffer.GetInt(at);
    }
}

/// <summary>A table whose rows are found by their first field.</summary>
internal sealed class KeyedRowTable<TKey> : RowTable where TKey : notnull
{
    public readonly Dictionary<TKey, int> Places;

    public KeyedRowTable(in Table root, int slot, string name, Func<Table, TKey?> key) : base(root, slot)
    {
        Places = new Dictionary<TKey, int>(Positions.Length);
        foreach (var position in Positions)
        {
            var value = key(new Table(position, Buffer)) ?? throw new ArgumentException($"A row of {name} has no key.");
            if (!Places.TryAdd(value, position)) throw new ArgumentException($"Two rows of {name} have the key {value}.");
        }
    }
}

/// <summary>Reads the first field of a row as its key.</summary>
internal static class RowKeys
{
    public static readonly Func<Table, int> Number = row => row.Int(4);
    public static readonly Func<Table, string?> Text = row => row.Text(4);
    public static readonly Func<Table, MasterGameModeType> Mode = row => (MasterGameModeType)row.Int(4);
}

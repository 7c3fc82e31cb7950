/*
 * Reads values straight from the bytes of a FlatBuffers table. Find turns a slot into the position
 * of the field, and FindItem goes on to an item of a list; both give 0 for an absent field, which
 * the readers turn into their default. Fields of texts, lists and rows hold only the distance to
 * their content, so it is added to the field's own position to get there.
 */
using System.Runtime.InteropServices;
using Google.FlatBuffers;

namespace MasterData;

/// <summary>Reads the fields of a table by their slots. What is absent, also in the empty handle, reads as 0, false or null.</summary>
internal static class FieldReaders
{
    extension(in Table table)
    {
        public int Int(int slot) => table.Find(slot) is var at and not 0 ? table.bb.GetInt(at) : 0;
        public long Long(int slot) => table.Find(slot) is var at and not 0 ? table.bb.GetLong(at) : 0;
        public float Float(int slot) => table.Find(slot) is var at and not 0 ? table.bb.GetFloat(at) : 0;
        public double Double(int slot) => table.Find(slot) is var at and not 0 ? table.bb.GetDouble(at) : 0;
        public bool Bool(int slot) => table.Find(slot) is var at and not 0 && table.bb.Get(at) != 0;
        public string? Text(int slot) => table.Find(slot) is var at and not 0 ? TextAt(table.bb, at) : null;

        // The count stands before the items. For a text it is the number of UTF-8 bytes, not of
        // characters.
        public int Length(int slot) => table.Find(slot) is var at and not 0 ? table.bb.GetInt(at + table.bb.GetInt(at)) : 0;

        public int IntAt(int slot, int j) => table.FindItem(slot, j, 4) is var at and not 0 ? table.bb.GetInt(at) : 0;
        public float FloatAt(int slot, int j) => table.FindItem(slot, j, 4) is var at and not 0 ? table.bb.GetFloat(at) : 0;
        public double DoubleAt(int slot, int j) => table.FindItem(slot, j, 8) is var at and not 0 ? table.bb.GetDouble(at) : 0;
        public bool BoolAt(int slot, int j) => table.FindItem(slot, j, 1) is var at and not 0 && table.bb.Get(at) != 0;
        public string? TextAt(int slot, int j) => table.FindItem(slot, j, 4) is var at and not 0 ? TextAt(table.bb, at) : null;

        // A bare default would take the type T and give an empty handle; default(T?) is null.
        public T? Row<T>(int slot) where T : struct, IRowHandle<T> => table.Find(slot) is var at and not 0 ? RowAt<T>(table.bb, at) : default(T?);
        public T? RowAt<T>(int slot, int j) where T : struct, IRowHandle<T> =>
            table.FindItem(slot, j, 4) is var at and not 0 ? RowAt<T>(table.bb, at) : default(T?);

        /// <summary>The bytes of a text or a list, in the buffer itself.</summary>
        public ArraySegment<byte>? Bytes(int slot, int width)
        {
            // Item 0 is where the content starts, behind the count.
            var start = table.FindItem(slot, 0, width);
            if (start == 0) return null;
            return table.bb.ToArraySegment(start, table.Length(slot) * width);
        }

        /// <summary>A copy of the items of a list, or of the bytes of a text.</summary>
        public T[]? Array<T>(int slot, int width) where T : unmanaged =>
            table.Bytes(slot, width) is { } bytes ? MemoryMarshal.Cast<byte, T>(bytes).ToArray() : null;

        private int Find(int slot)
        {
            // The empty handle has no buffer that could be asked.
            if (table.bb is null) return 0;
            // Gives 0 if the field wasn't written, or if the table's index ends before this slot.
            var offset = table.__offset(slot);
            return offset == 0 ? 0 : table.bb_pos + offset;
        }

        // A field at 108 that holds 20 leads to a list at 128. Its count takes 4 bytes, so item 3
        // of width 4 lies at 132 + 12 = 144. The index isn't compared with the length here;
        // callers keep it in range, as the emitted SafeGet and Clamped methods do.
        private int FindItem(int slot, int j, int width) =>
            table.Find(slot) is var at and not 0 ? at + table.bb.GetInt(at) + sizeof(int) + j * width : 0;
    }

    private static string TextAt(ByteBuffer buffer, int at)
    {
        // Points at the length, not at the first character. MasterBuffer keeps its texts by this
        // place and reads the length itself; another buffer decodes the text at each call.
        var text = at + buffer.GetInt(at);
        return buffer is MasterBuffer master ? master.Text(text) : buffer.GetStringUTF8(text + sizeof(int), buffer.GetInt(text));
    }

    private static T RowAt<T>(ByteBuffer buffer, int at) where T : struct, IRowHandle<T> => default(T).__assign(at + buffer.GetInt(at), buffer);
}

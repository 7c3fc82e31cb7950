/*
 * Writes arrays as FlatBuffers vectors. Nothing else may be started between StartVector and
 * EndVector, so the items come as finished arrays: texts and rows are in the buffer already, and
 * only their offsets are added here.
 */
using System.Runtime.CompilerServices;
using Google.FlatBuffers;

namespace MasterData;

/// <summary>Writes lists of one width, the last item first as the buffer grows towards its front.</summary>
internal static class VectorBuilders
{
    extension(FlatBufferBuilder builder)
    {
        public VectorOffset Vector(StringOffset[] items) => builder.Offsets(items, item => item.Value);
        public VectorOffset Vector<T>(Offset<T>[] items) where T : struct => builder.Offsets(items, item => item.Value);

        public VectorOffset Vector<T>(T[] items) where T : unmanaged
        {
            // Items must be 1, 4 or 8 bytes wide, as the last branch below takes eight bytes.
            // Their bits are copied and not converted, so a float goes in as the int with the same
            // bits.
            var width = Unsafe.SizeOf<T>();
            builder.StartVector(width, items.Length, width);
            for (var i = items.Length - 1; i >= 0; i--)
            {
                if (width == 1) builder.AddByte(Unsafe.As<T, byte>(ref items[i]));
                else if (width == 4) builder.AddInt(Unsafe.As<T, int>(ref items[i]));
                else builder.AddLong(Unsafe.As<T, long>(ref items[i]));
            }
            return builder.EndVector();
        }

        public VectorOffset VectorBlock<T>(T[] items, int width) where T : struct
        {
            builder.StartVector(width, items.Length, width);
            // Copies the array as one block in its own order, so no loop from the back is needed;
            // width must be the size of T.
            builder.Add(items);
            return builder.EndVector();
        }

        private VectorOffset Offsets<T>(T[] items, Func<T, int> offset)
        {
            builder.StartVector(4, items.Length, 4);
            // An offset is stored as the distance from its own place to the target, so each is
            // added singly.
            for (var i = items.Length - 1; i >= 0; i--) builder.AddOffset(offset(items[i]));
            return builder.EndVector();
        }
    }
}

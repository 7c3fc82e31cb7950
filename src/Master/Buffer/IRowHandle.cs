using Google.FlatBuffers;

namespace MasterData;

/// <summary>A row in the buffer: its place and the shared buffer. The empty handle, with no buffer, stands for no row.</summary>
public interface IRowHandle<out T> : IFlatbufferObject
    where T : struct
{
    T __assign(int position, ByteBuffer buffer);
}

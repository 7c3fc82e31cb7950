using Google.FlatBuffers;

namespace MasterData;

/// <summary>The buffer of a load. A text is decoded when it is first read, then kept, so that screens can read it every frame.</summary>
internal sealed class MasterBuffer(byte[] bytes) : ByteBuffer(bytes)
{
    // Texts begin at multiples of four. Readers on two threads may both decode one; either result will do.
    private readonly string?[] _texts = new string?[bytes.Length / 4 + 1];

    public string Text(int at) => _texts[at >> 2] ??= GetStringUTF8(at + sizeof(int), GetInt(at));
}

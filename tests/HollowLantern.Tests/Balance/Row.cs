using Google.FlatBuffers;

namespace HollowLantern.Tests.Balance;

/// <summary>A row as the game reads it, without a table around it.</summary>
internal static class Row
{
    public static T Of<T>(IRow<T> row) where T : struct, IRowHandle<T>
    {
        var builder = new FlatBufferBuilder(256);
        builder.Finish(row.Write(builder).Value);
        var buffer = builder.DataBuffer;
        return default(T).__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);
    }
}

using Google.FlatBuffers;

namespace MasterData;

/// <summary>Writes texts, lists and rows into a buffer. What is missing or empty is left out.</summary>
internal static class RowWriters
{
    extension(FlatBufferBuilder builder)
    {
        /// <summary>Writes a text once, however many rows have it.</summary>
        public StringOffset Text(string? text) => text is null ? default : builder.CreateSharedString(text);
        public StringOffset Text(QuenAsset.LargeNumber? number) => builder.Text(number?.ToString());
        public VectorOffset Texts(List<string> texts) => texts.Count == 0 ? default : builder.Vector([.. texts.Select(text => builder.Text(text))]);
        public VectorOffset List<T>(List<T> items) where T : unmanaged => items.Count == 0 ? default : builder.Vector(items.ToArray());

        public Offset<T> Setting<T>(IRow<T>? row) where T : struct => row is null ? default : row.Write(builder);

        public VectorOffset Rows<T>(IReadOnlyList<IRow<T>> rows) where T : struct =>
            rows.Count == 0 ? default : builder.Vector([.. rows.Select(row => row.Write(builder))]);
    }
}

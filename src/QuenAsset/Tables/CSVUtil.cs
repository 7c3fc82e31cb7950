using System.Text;

namespace QuenAsset;

/// <summary>Reads tables whose fields are parted by one character and may stand in double quotes.</summary>
public static class CSVUtil
{
    /// <summary>The rows of a file; null when there is none.</summary>
    public static List<List<string>>? ReadFromFile(string path, Encoding encoding, char delimiter) =>
        File.Exists(path) ? ReadFromText(File.ReadAllText(path, encoding), delimiter) : null;

    /// <summary>The rows of a text; null for an empty one. An empty field at the very end is dropped.</summary>
    public static List<List<string>>? ReadFromText(string? text, char delimiter)
    {
        if (string.IsNullOrEmpty(text)) return null;
        var rows = new List<List<string>>();
        var row = new List<string>();
        var field = new StringBuilder();
        var isQuoted = false;

        void EndField()
        {
            row.Add(field.ToString());
            field.Clear();
        }

        for (var i = 0; i < text.Length; i++)
        {
            var next = i + 1 < text.Length ? text[i + 1] : '\0';
            switch (text[i])
            {
                case var letter when letter == delimiter && !isQuoted:
                    EndField();
                    break;
                case var letter when letter == delimiter:
                    field.Append(letter);
                    break;
                case '\n' when !isQuoted:
                    EndField();
                    rows.Add(row);
                    row = [];
                    break;
                case '\r' when next == '\n':
                    break;
                case '"' when isQuoted && next == '"':
                    field.Append('"');
                    i++;
                    break;
                case '"':
                    isQuoted = !isQuoted;
                    break;
                case var letter:
                    field.Append(letter);
                    break;
            }
        }
        if (field.Length > 0) EndField();
        if (row.Count > 0) rows.Add(row);
        return rows;
    }
}

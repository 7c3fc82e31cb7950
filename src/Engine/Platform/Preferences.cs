using System.Text.Json;

namespace Engine;

/// <summary>
/// What the game remembers about this machine: texts and integers by key, apart from the player's save. Each change is on
/// the disk when the call returns.
/// </summary>
public sealed class Preferences
{
    private readonly string _file;
    private readonly Log _log;
    private readonly SortedDictionary<string, object> _values = new(StringComparer.Ordinal);

    /// <summary>Another program held the file at the start, so it isn't written before it was read.</summary>
    private bool _isUnread;

    internal Preferences(string folder, Log log)
    {
        (_file, _log) = (Path.Combine(folder, "preferences.json"), log);
        if (File.Exists(_file)) Read();
    }

    public bool Has(string key) => _values.ContainsKey(key);

    /// <summary>The text under a key; the other value when there is none, or a number.</summary>
    public string GetText(string key, string otherwise = "") => _values.GetValueOrDefault(key) as string ?? otherwise;

    /// <summary>The number under a key; the other value when there is none, or a text.</summary>
    public int GetInt(string key, int otherwise = 0) => _values.GetValueOrDefault(key) as int? ?? otherwise;

    public void Set(string key, string text) => Put(key, text);
    public void Set(string key, int number) => Put(key, number);

    public void Remove(string key)
    {
        if (_values.Remove(key)) Write();
    }

    private void Put(string key, object value)
    {
        if (_values.TryGetValue(key, out var old) && old.Equals(value)) return;
        _values[key] = value;
        Write();
    }

    private void Read()
    {
        _isUnread = false;
        try
        {
            var bytes = HeldFile.Wait(() => File.ReadAllBytes(_file));
            using var file = JsonDocument.Parse(bytes);
            var entries = file.RootElement.EnumerateObject().Select(static entry =>
                (entry.Name, Value: entry.Value.ValueKind == JsonValueKind.Number ? (object)entry.Value.GetInt32() : entry.Value.GetString() ?? "")).ToList();
            foreach (var (key, value) in entries) _values[key] = value;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException)
        {
            SetAside(e.Message);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            _isUnread = File.Exists(_file);
            _log.Error($"The preferences can't be read now: {e.Message}");
        }
    }

    /// <summary>Moves a file that can't be read out of the way of the next one.</summary>
    private void SetAside(string reason)
    {
        var kept = $"{_file}.broken-{File.GetLastWriteTimeUtc(_file):yyyyMMdd-HHmmss}";
        _log.Error($"The preferences can't be read, so they begin anew: {reason} The old ones are kept as {kept}.");
        try { File.Move(_file, kept, overwrite: true); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { _log.Error(e.Message); }
    }

    private void Write()
    {
        if (_isUnread) Read(); // What it holds counts more than what was begun without it.
        if (_isUnread) return;
        try
        {
            using var bytes = new MemoryStream();
            using (var writer = new Utf8JsonWriter(bytes, new JsonWriterOptions { Indented = true }))
            {
                writer.WriteStartObject();
                foreach (var (key, value) in _values)
                {
                    if (value is int number) writer.WriteNumber(key, number);
                    else writer.WriteString(key, (string)value);
                }
                writer.WriteEndObject();
            }
            AtomicFile.Write(_file, bytes.GetBuffer().AsSpan(0, (int)bytes.Length));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            _log.Error($"The preferences can't be written: {e.Message}");
        }
    }
}

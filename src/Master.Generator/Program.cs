using MasterData.Generator;

// Writes src/Master/Generated from src/Master/Schema. Run from the project's root.
var master = Path.Combine("src", "Master");
var output = Directory.CreateDirectory(Path.Combine(master, "Generated")).FullName;
var files = GeneratedFiles.Of(SchemaReader.Read(Path.Combine(master, "Schema")));
foreach (var old in Directory.GetFiles(output).Where(file => !files.ContainsKey(Path.GetFileName(file)))) File.Delete(old);
foreach (var (name, text) in files)
{
    var file = Path.Combine(output, name);
    if (!File.Exists(file) || File.ReadAllText(file) != text) File.WriteAllText(file, text);
}

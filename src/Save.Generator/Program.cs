using HollowLantern.SaveGenerator;

// Writes the records of the save from their schema. Run from the project's root.
var folder = Path.Combine("src", "HollowLantern", "Data", "User");
var output = Directory.CreateDirectory(Path.Combine(folder, "Generated")).FullName;
var files = GeneratedRecords.Of(Path.Combine(folder, "Schema"));
foreach (var old in Directory.GetFiles(output).Where(file => !files.ContainsKey(Path.GetFileName(file)))) File.Delete(old);
foreach (var (name, text) in files) File.WriteAllText(Path.Combine(output, name), text);

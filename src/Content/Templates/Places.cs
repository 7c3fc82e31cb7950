/*
 * Compares how often a piece stands in a screen's template with the number that the tables call
 * for. Faults first works out the counts, then looks into each listed template below the folder.
 * The count must match exactly, so a place too many is told as well as one too few.
 */
using MasterData;
using Fault = Engine.Fault;

namespace Content.Templates;

/// <summary>Some screens have a fixed place for each thing that a table lists. What has no place would never be seen.</summary>
public static class Places
{
    /// <param name="folder">All templates.</param>
    public static IEnumerable<Fault> Faults(string folder, MasterTables tables)
    {
        // The recipe with the most sources decides: with 2, 3 and 1 sources the templates need 3
        // places. The table must have a row, since Max of nothing throws.
        var sources = tables.ForgeRecipeSource.GroupBy(static source => source.Id).Max(static recipe => recipe.Count());
        (string Template, string Piece, int Count, string What)[] places =
        [
            ("UI/Attendance/UIAttendance", "AttendanceDay", tables.MissionStage.Count(static stage => stage.Id == M.MissionId_Attendance), "day of the calendar"),
            ("UI/Forge/UIForge", "ForgeBench", tables.Forge.Max(static forge => forge.SlotCount), "slot of the forge"),
            ("UI/Forge/ForgeBench", "ForgeSource", sources, "source of a recipe"),
            ("UI/Forge/ForgeRecipeCard", "ForgeSource", sources, "source of a recipe"),
        ];
        // A pair is passed over while its template or its piece has no file. A template that can't
        // be parsed takes the expected count, so it adds no second fault here.
        return from place in places
               let path = Path.Combine(folder, place.Template + ".xml")
               where File.Exists(path) && Directory.EnumerateFiles(folder, place.Piece + ".xml", SearchOption.AllDirectories).Any()
               let count = Lessons.Read(path)?.Descendants(place.Piece).Count() ?? place.Count
               where count != place.Count
               select new Fault(path, 1, $"there must be a {place.Piece} for each {place.What}: {place.Count}, not {count}.");
    }
}

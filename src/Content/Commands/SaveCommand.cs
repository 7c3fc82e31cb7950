using Content.Saves;
using Content.Tables;
using Engine;
using HollowLantern;
using QuenAsset;

namespace Content.Commands;

/// <summary>
/// "save [SCRIPT [FOLDER]]": begins a game, plays the script, prints the save, writes it eleven times and loads it again. With
/// a folder the save stays there, and the next script goes on with it.
/// "save keys": every key of the save with the member that it stands for.
/// </summary>
public static class SaveCommand
{
    public static int Run(string root, string? script, string? keptFolder = null)
    {
        var folder = keptFolder ?? Directory.CreateTempSubdirectory("hollow-lantern-save-").FullName;
        try
        {
            var time = new SteppedTime(DateTimeOffset.UtcNow, TimeZoneInfo.Local);
            (Surroundings.Time, Surroundings.Random) = (time, new RandomSource(1));
            DataUtil.UseFolder(folder);
            GameContent.Load(root);
            UserData.LoadFromFile();
            // A script before this one may have lived through days.
            time.Advance(Math.Max(UserData.Data.LocalSavedTimestamp.RemainSeconds, 0));
            UserData.Data.Ready();

            var play = new SaveScript(time, Console.WriteLine);
            foreach (var line in script is null ? [] : File.ReadLines(script)) play.Run(line);
            play.Run("show");
            return SaveAndLoad(time);
        }
        catch (Exception e) when (e is FormatException or IOException)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
        finally
        {
            UserData.Saving.Wait();
            if (keptFolder is null) Directory.Delete(folder, recursive: true);
        }
    }

    private static int SaveAndLoad(SteppedTime time)
    {
        for (var i = 0; i < 11; i++)
        {
            time.Advance(5);
            UserData.SaveToFile();
        }
        UserData.Saving.Wait();
        foreach (var file in new DirectoryInfo(DataUtil.DataPath).GetFiles().OrderBy(file => file.Name)) Console.WriteLine($"{file.Name,-20} {file.Length,8} bytes");

        var before = J.Encode(UserData.Data);
        UserData.LoadFromFile();
        Console.WriteLine(UserData.Data);
        if (J.Encode(UserData.Data) == before) return 0;
        Console.Error.WriteLine("What was loaded is not what was saved.");
        return 1;
    }

    public static int Keys()
    {
        Print(typeof(UserData), "", []);
        return 0;
    }

    private static void Print(Type record, string indent, HashSet<Type> seen)
    {
        if (!seen.Add(record)) return;
        foreach (var (key, name, type, item) in SavedKeys.MembersOf(record))
        {
            Console.WriteLine($"{indent + key,-16}{name,-46}{type.Name.Split('`')[0]}{(item == type ? "" : $" of {item.Name}")}");
            if (SavedKeys.IsRecord(item)) Print(item, indent + "  ", seen);
        }
    }
}

namespace HollowLantern;

/// <summary>
/// For those who look after the balance: a player's records of a month as a table. They come through the clipboard, as
/// <see cref="ServiceCommands.Service_Value"/> puts them there.
/// </summary>
public static class WatcherUtility
{
    private static string Data => Surroundings.Scene!.App.Clipboard.Text.Trim();

    /// <param name="text">Base64 in double quotes.</param>
    public static WatchData ConvertData(string text) =>
        J.Decode<WatchData>(DataUtil.ProcessForRead(text.Length > 2 ? text[1..^1] : "", DataUtil.Options.All));

    [Command("writes the month's records in the clipboard as a table, which a spreadsheet opens: first Service_Value z12 for December")]
    public static string? ConvertToCSV()
    {
        M.Load(true);
        var data = ConvertData(Data);
        try
        {
            var name = Watcher.GetDataFileName((DateTime)data.Timestamp) + ".csv";
            DataUtil.WriteToFile(name, data.WriteCSV().ToString(), new DataUtil.Options(false, false));
            return DataUtil.GetPath("", name);
        }
        catch (Exception fault)
        {
            L.LogError(LogCategory.Data, fault.Message);
            return null;
        }
    }

    [Command("prints the month's records in the clipboard")]
    public static void PrintDebug() => Surroundings.Log.Info(J.Encode(ConvertData(Data), pretty: true));
}

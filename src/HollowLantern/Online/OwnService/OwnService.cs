using System.Text;
using Backend.Local;
using Engine;

namespace HollowLantern;

/// <summary>The online service that runs inside this game, with all that it takes from the game.</summary>
public sealed class OwnService : IDisposable
{
    /// <summary>What the service gives out, among the content.</summary>
    public const string ContentFile = "service.data";

    private readonly ServiceCalls _calls;

    /// <param name="folder">Where its file lies; none puts it beside the saves, so that it outlives them.</param>
    public OwnService(Application app, string? folder)
    {
        _calls = new(app);
        Service = new LocalService(new()
        {
            Folder = folder ?? Path.Combine(app.Options.DataFolder, "Service"),
            Calls = _calls,
            Session = new KeptSession(),
            Key = static () => Encoding.ASCII.GetBytes("session " + ShippedSettings.Read().PayloadKey),
            Pack = static json => Convert.ToBase64String(DataUtil.ProcessForWrite(Encoding.UTF8.GetBytes(json), DataUtil.Options.All)),
            Content = () => ReadContent(app.Options.ContentFolder),
            Time = app.Options.Time,
            Version = app.Options.Version,
            IsLasting = !_calls.IsDriven,
            Log = static (line, isFault) =>
            {
                if (isFault) L.LogError(LogCategory.Service, line);
                else L.LogAlways(LogCategory.Service, line);
            },
        });
    }

    public LocalService Service { get; }

    /// <summary>For testers: so many seconds each answer takes longer.</summary>
    public double Delay { get => _calls.Delay; set => _calls.Delay = value; }

    public void Dispose()
    {
        Service.Dispose();
        _calls.Dispose();
    }

    private static ServiceContent ReadContent(string? folder) =>
        folder is null ? new() : ServiceContent.FromJson(DataUtil.ProcessForRead(File.ReadAllBytes(Path.Combine(folder, ContentFile)), DataUtil.Options.All));
}

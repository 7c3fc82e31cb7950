using System.Collections;
using System.Globalization;
using Engine;

namespace HollowLantern;

/// <summary>Keeps what a player or a tester has seen: picture, description and player, with the day's log, in a folder of its own.</summary>
public sealed class ReportSheet : Component, IBackKeyListener
{
    [Field] private RawImage _picture = null!;
    [Field] private Text _textUser = null!;
    [Field] private InputField _description = null!;

    private Screenshot _shot = null!;
    private string _userId = "";
    private Action? _onSubmit;

    /// <summary>Takes the picture of what is seen now, then opens over it.</summary>
    /// <param name="onSubmit">After the report was written.</param>
    public static void Open(string userId, Action? onSubmit = null)
    {
        // Its window would be all that the picture shows, and would take the keys from the sheet.
        if (Surroundings.Scene?.FindAny<DeveloperConsole>() is { IsOpen: true } console) console.Close();
        Main.StartSafeCoroutine(Steps(userId, onSubmit));
    }

    /// <summary>Where the report was written; nothing, and the sheet stays, when it couldn't be.</summary>
    public string? Submit()
    {
        var now = C.DateTimeNow;
        var folder = DataUtil.GetPath("reports", now.ToString("yyyy-MM-dd_HH-mm-ss", CultureInfo.InvariantCulture));
        try
        {
            Directory.CreateDirectory(folder);
            _shot.Save(Path.Combine(folder, "picture.png"));
            File.WriteAllText(Path.Combine(folder, "report.txt"), $"{_description.Value}\n\nplayer {_userId}\nversion {Main.FullVersion}\n{C.GetAdminTimeString(now)}\n");
            L.CopyDay(folder);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            L.LogError(LogCategory.System, $"The report can't be written: {fault.Message}");
            return null;
        }
        L.LogAlways(LogCategory.System, "Report written to " + folder);
        Close();
        _onSubmit.SafeInvoke();
        return folder;
    }

    public void Close()
    {
        App.Keys.Focus = null;
        Scene.Destroy(Object);
    }

    public bool OnBackKey()
    {
        Close();
        return true;
    }

    protected override void OnStart() => UIManager.Instance.RegisterBackKeyListener(this);

    private static IEnumerator Steps(string userId, Action? onSubmit)
    {
        yield return YieldInstructionCache.WaitForEndOfFrame;
        var app = Main.Instance.App;
        var shot = app.Renderer.ReadPicture();
        if (ResourceManager.Instance.Load<Template>("Developer/ReportSheet") is not { } template) yield break;
        var sheet = app.Scene.Instantiate(template).Get<ReportSheet>()!;
        (sheet._shot, sheet._userId, sheet._onSubmit) = (shot, userId, onSubmit);
        sheet._picture.Texture = new Texture(shot.Width, shot.Height, shot.Pixels);
        sheet._textUser.Content = userId;
        sheet._description.Focus();
    }
}

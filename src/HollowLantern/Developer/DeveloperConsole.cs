using Engine;

namespace HollowLantern;

/// <summary>
/// The window for commands. Enter carries out the line, Tab completes it, up and down bring back earlier ones. It is opened
/// and closed with a key in development builds, and wherever the program was started with it.
/// </summary>
public sealed class DeveloperConsole : Component, IBackKeyListener
{
    private const Key OpeningKey = Key.F1;
    private const string HistoryKey = "console";
    private const int MaxLines = 200, MaxHints = 8, MaxHistory = 50;

    private static DeveloperConsole? _instance;

    [Field] private SceneObject _window = null!;
    [Field] private ScrollView _log = null!;
    [Field] private Text _textLog = null!, _textHints = null!;
    [Field] private InputField _line = null!;

    private readonly List<string> _lines = [];
    private List<string> _history = [];
    private int _place; // in the history; its end is the line being written
    private bool _isDirty;

    public static DeveloperConsole Instance => Fixture.Get(ref _instance, "Developer/DeveloperConsole");

    public bool IsOpen => _window.IsActiveSelf;

    public void Open()
    {
        _window.SetActive(true);
        _line.Value = "";
        _line.Focus();
        (_place, _isDirty) = (_history.Count, true);
    }

    public void Close()
    {
        App.Keys.Focus = null;
        _window.SetActive(false);
    }

    public void ShowReport() => UIManager.Instance.ShowReportPanel();

    /// <summary>When the log was touched and the line has no focus: the key isn't meant for the game below.</summary>
    public bool OnBackKey()
    {
        if (!IsOpen) return false;
        Close();
        return true;
    }

    protected override void OnCreate()
    {
        _history = [.. DataUtil.LoadPlayerPrefabsData(HistoryKey).Split('\n', StringSplitOptions.RemoveEmptyEntries)];
        App.Log.Written += Take;
        _line.KeyTaker = TakeKey;
        _line.Changed += ShowHints;
        _line.Submitted += Run;
    }

    protected override void OnStart() => UIManager.Instance.RegisterBackKeyListener(this);
    protected override void OnDestroy() => App.Log.Written -= Take;

    protected override void OnUpdate()
    {
        if (App.Keys.WentDown(OpeningKey)) Open();
        if (!_isDirty || !IsOpen) return;
        lock (_lines)
        {
            _isDirty = false;
            _textLog.Content = string.Join('\n', _lines);
        }
        App.Layouts.Rebuild(_textLog.Object);
        _log.VerticalPosition = 0f;
    }

    private void Take(LogLine line)
    {
        lock (_lines)
        {
            _lines.AddRange((line.Level == LogLevel.Error ? $"<color=#FF8A7A>{line.Text}</color>" : line.Text).Replace("<b>", "").Replace("</b>", "").Split('\n'));
            if (_lines.Count > MaxLines) _lines.RemoveRange(0, _lines.Count - MaxLines);
            _isDirty = true;
        }
    }

    private void Run(string line)
    {
        if (string.IsNullOrWhiteSpace(line)) return;
        _history.Remove(line);
        _history.Add(line);
        if (_history.Count > MaxHistory) _history.RemoveAt(0);
        DataUtil.SavePlayerPrefabsData(HistoryKey, string.Join('\n', _history));
        App.Log.Info("> " + line);
        CommandRunner.Instance.Run(line);
        if (IsOpen) Main.NextFrame(this, Open); // Enter took the field's focus.
    }

    private bool TakeKey(Key key)
    {
        switch (key)
        {
            case OpeningKey or Key.Escape: Close(); return true;
            case Key.Tab: Complete(); return true;
            case Key.Up: Recall(-1); return true;
            case Key.Down: Recall(1); return true;
            default: return false;
        }
    }

    private void Recall(int step)
    {
        _place = Math.Clamp(_place + step, 0, _history.Count);
        _line.Value = _place < _history.Count ? _history[_place] : "";
    }

    private void Complete()
    {
        if (CommandRunner.Instance.Book.Continue(_line.Value) is { } longer) _line.Value = longer;
    }

    private void ShowHints(string line) =>
        _textHints.Content = string.Join('\n', Hints(line).Take(MaxHints).Reverse().Select(command => $"{command.Usage}  <color=#B9AED6>{command.Help}{(line.Contains(' ') ? command.Choices : "")}</color>"));

    private static IEnumerable<Command> Hints(string line) =>
        line.Split(' ')[0] is { Length: > 0 } name ? CommandRunner.Instance.Book.Complete(name) : [];
}

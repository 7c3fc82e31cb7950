/*
 * Tries out three library pieces on one page: a pooled list, a wall of easing graphs and a routine
 * tied to a scene object. OnCreate fills the list, clones one graph per easing and starts the loop
 * that moves the dots on them. Carry then sends the lantern along, and OnUpdate turns the state of
 * that routine into a caption. ShowHost switches the host object, so the effect on the routine can
 * be read there.
 */
using Engine;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>A list refilled from one template, every way a value can go, and a routine that ends with its host.</summary>
public sealed class LibraryPage : Component
{
    private static readonly string[] Toys = ["water", "clover", "snowflake", "butterfly", "flower_tulip", "bell", "fire", "crown"];

    [Field] private SceneObject _reward = null!, _graph = null!, _host = null!;
    [Field] private RectTransform _lantern = null!;
    [Field] private Text _state = null!;
    [Field] private FromToCurve _way = FromToCurve.Default;

    private readonly List<CurveGraph> _graphs = [];
    private FlexibleObjectList? _rewards;
    private SafeCoroutine? _run;

    /// <summary>Whether the lantern's routine still goes on.</summary>
    public bool IsRunning => _run is { IsWaiting: true };

    public static void Build(SceneObject root) => root.Open("Gallery/Library");

    /// <summary>
    /// The count is cut to a whole number, so 2.9 gives two rewards, and zero leaves the loop out
    /// while Begin and End still run.
    /// </summary>
    public void Fill(float count)
    {
        // Made on the first call and kept, so later fills go through the same list instead of
        // cloning the template anew.
        _rewards ??= new FlexibleObjectList(_reward, copy => copy.SetActive(false));
        _rewards.Begin();
        for (var i = 0; i < (int)count; i++)
        {
            var reward = _rewards.Next;
            reward.Find("tile/icon")!.Get<Image>()!.Sprite = App.Resources.Load<Sprite>($"Toy/{Toys[i % Toys.Length]}");
            // The amounts grow by 7.5 to the third per row: 1, then about 422, then about 178
            // thousand, which soon brings up the lettered notation.
            reward.Find("name")!.Get<Text>()!.Content = new LargeNumber(7.5).Pow(i * 3.0).ToText(NumberNotation.Alphabetic);
            reward.SetActiveSafe(true);
        }
        _rewards.End();
    }

    /// <summary>
    /// Each step reads the position again and replaces X alone, so the height is kept. The handle
    /// is stored because IsRunning asks it.
    /// </summary>
    public void Carry() => _run = _lantern.StartSafeCoroutine(_way.Routine(x => _lantern.AnchoredPosition = _lantern.AnchoredPosition with { X = x }));

    public void ShowHost(bool isShown) => _host.SetActive(isShown);

    protected override void OnCreate()
    {
        Fill(5f);
        _graph.SetActive(false);
        foreach (var function in Enum.GetValues<EasingFunction>()) AddGraph(function.ToString().Replace("Ease", ""), function);
        // The linear one is among the equations already.
        for (var kind = InterpolationKind.Accelerate; kind <= InterpolationKind.Sine; kind++) AddGraph(kind.ToString(), new Interpolation(kind));
        // A curve that turns back, up to 0.8 at 0.3 and down to 0.4 at 0.6, which shows that a
        // graph need not rise all the way.
        AddGraph("ByHand", new Easing(AnimationCurve.Linear((0f, 0f), (0.3f, 0.8f), (0.6f, 0.4f), (1f, 1f))));
        StartRoutine(MoveDots());
    }

    // The lantern is active only after its page.
    protected override void OnStart() => Carry();

    protected override void OnUpdate() => _state.Content = IsRunning ? "On its way" : "At rest";

    private void AddGraph(string name, Easing easing)
    {
        var copy = Scene.Instantiate(_graph, _graph.Parent);
        // Turns a code name into a caption: "ByHand" becomes "by_hand" and then "by hand".
        copy.Find("name")!.Get<Text>()!.Content = name.ToSnakeCase().Replace('_', ' ');
        var graph = copy.Find("line")!.Get<CurveGraph>()!;
        graph.Draw(easing.Eval, 1f);
        _graphs.Add(graph);
        copy.SetActive(true);
    }

    /// <summary>
    /// Every graph gets the same ratio, so the dots run side by side: 1.6 seconds across, half a
    /// second of rest, and again for as long as the page runs the routine.
    /// </summary>
    private System.Collections.IEnumerator MoveDots()
    {
        while (true)
        {
            yield return FromTo01Curve.Linear.UnscaledRoutine(1.6f, ratio => _graphs.ForEach(graph => graph.At = ratio));
            yield return YieldInstructionCache.WaitForSeconds(0.5f);
        }
    }
}

using Engine;

namespace HollowLantern.Features.Tests;

public class SmallButtonTests(GameRun run) : IClassFixture<GameRun>
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    [InlineData(4, 8)]
    [InlineData(8, 1)]
    [InlineData(-3, 1)]
    [InlineData(3, 1)]
    public void The_injection_speed_goes_round(int speed, int next)
    {
        UserData.Data.InjectionSpeed = speed;
        run.App.Scene.Create("Speed", isRect: true).Add<InjectionSpeedButton>().OnClickButton();
        Assert.Equal(next, UserData.Data.InjectionSpeed);
    }

    [Fact]
    public void A_page_of_help_is_remembered_as_read()
    {
        var help = run.App.Scene.Create("Help", isRect: true).Add<HelpButton>();
        help.Key = "UIHelp_bonus";
        help.OnClickButton();
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIHelp>().Exists(), limit: 2);
        Assert.Equal(1, UserData.Data.GetStateValue("help_bonus"));
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_click_on_the_words_before_a_card_or_key_reaches_it()
    {
        var page = run.App.Scene.Create("page", isRect: true);
        page.Add<Canvas>().Order = 32700; // Before all that the game shows.
        page.Add<CanvasScaler>();
        page.Add<Image>().Color = Color.Clear;
        var folder = Repository.PathTo("content", "templates");
        var (tried, faults) = (0, new List<string>());
        foreach (var file in new[] { "Pieces", "UI" }.SelectMany(part => Directory.GetFiles(Path.Combine(folder, part), "*.xml", SearchOption.AllDirectories)))
        {
            if (!IsCardWithWords(File.ReadAllText(file))) continue;
            var path = Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/');
            if (run.App.Resources.Load<Template>(path)?.Root is not { Rect: not null } root || root.Get<UIBase>() is not null) continue;
            var made = run.App.Scene.Instantiate(root, page);
            run.Step();
            foreach (var words in All<Text>(made))
            {
                tried++;
                if (KeyBehind(words) is { } key) faults.Add($"{words.Object.Path} keeps clicks from {key.Name}");
            }
            run.App.Scene.DestroyNow(made);
        }
        run.App.Scene.DestroyNow(page);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.True(tried > 300, $"Only {tried} texts were tried.");
    }

    /// <summary>What is longer is a page, which is made of these.</summary>
    private static bool IsCardWithWords(string xml) =>
        xml.Length < 3500 && (xml.Contains("<Sign") || xml.Contains("<Label")) && (xml.Contains("Button") || xml.Contains("Key ") || xml.Contains("<Element"));

    /// <summary>What a click on the words would reach if they let it through, and doesn't. Some have a click of their own.</summary>
    private SceneObject? KeyBehind(Text words)
    {
        var place = run.PlaceOf(words.Object);
        if (run.App.Pointer.FindHit(place) != words.Object) return null;
        words.IsRaycastTarget = false;
        var (own, key) = (KeyAt(words.Object), KeyAt(run.App.Pointer.FindHit(place)));
        return key is not null && (own is null || key.Path.StartsWith(own.Path + "/", StringComparison.Ordinal)) ? key : null;
    }

    private static SceneObject? KeyAt(SceneObject? at)
    {
        while (at is not null && !at.Components.Any(static component => component.IsLive && component is IPointerClick and not TextLinks)) at = at.Parent;
        return at;
    }

    private static List<T> All<T>(SceneObject at) where T : Component
    {
        List<T> found = [];
        at.GetAllBelow(found);
        return found;
    }
}

/*
 * Runs ResourceManager against assets that each test adds with AddXml or AddAtlas. Loads that take
 * several frames move on when the test calls Steps, and their results come through callbacks. Note
 * collects the sprite names in _answers, so tests can compare the order and number of answers,
 * while Errors gives the logged lines.
 */
namespace HollowLantern.Tests;

public class ResourceManagerTests : GameStage
{
    private static ResourceManager Manager => ResourceManager.Instance;

    private readonly List<string?> _answers = [];
    /// <summary>
    /// A missing sprite is noted as null, so a failed request still counts as one answer.
    /// </summary>
    private void Note(Sprite? sprite) => _answers.Add(sprite?.Name);

    [Fact]
    public void Missing_things_are_a_line_in_the_log_and_nothing_else()
    {
        // This asset exists but is no Sprite: loading it as one must fail like a missing file,
        // while LoadDimmedScreen falls back to it for a blank name.
        AddXml("UI/Dimmed/default", "<Group/>");
        Assert.Null(Manager.Load<Sprite>(""));
        Assert.Null(Manager.LoadAll<Sprite>(null));
        Assert.Empty(Manager.LoadAll<Sprite>("Icon")!);
        Assert.Null(Manager.LoadGameBullet("ball"));
        Assert.Null(Manager.LoadGameBullet("ball", log: false));
        Assert.Null(Manager.Load<Sprite>("UI/Dimmed/default"));
        Assert.NotNull(Manager.LoadDimmedScreen(" "));

        // Where a name comes from outside, it must not lead outside.
        Assert.Null(Manager.LoadBoxRewardPanel("/../../Dimmed/default"));
        // The list is compared whole and in order, which also proves that the call with log: false
        // and the successful dimmed screen added no line.
        Assert.Equal(
        [
            "[Resource] Invalid path(null or empty).",
            "[Resource] Invalid path(null or empty).",
            "[Resource] No asset loaded(Icon).",
            "[Resource] Failed to load resource(Game/Bullet/Prefab/ball).",
            "[Resource] Failed to load resource(UI/Dimmed/default).",
            "[Resource] Failed to load resource(UI/Reward/box_/../../Dimmed/default).",
        ], Errors);
    }

    [Fact]
    public void Loading_over_frames_tells_how_far_it_is()
    {
        AddXml("Game/Fx/Prefab/glow", "<Image/>");
        var heard = new List<string>();
        // An empty path is answered within the call, before any frame has passed.
        Manager.LoadAsync<Sprite>("", _ => heard.Add("refused"));
        Assert.Equal(["refused"], heard);

        // Progress 0 is reported at once; after the steps, progress 1 must come before the
        // finished image.
        Manager.LoadAsync<Image>("Game/Fx/Prefab/glow", progress => heard.Add($"{progress}"), image => heard.Add(image!.Name));
        Assert.Equal("0", heard[^1]);
        Steps(3);
        Assert.Equal(["1", "glow"], heard[^2..]);
        // Both ways must lead to one shared object: the effect is the component of the loaded
        // template, not a copy.
        Assert.Same(Manager.LoadGameFx<Image>("glow"), Manager.Load<Template>("Game/Fx/Prefab/glow")!.Root.Get<Image>());
    }

    [Fact]
    public void Atlas_is_loaded_once_and_then_answers_in_the_same_call()
    {
        AddAtlas("Icon/atlas_icon", "ui_gold", "ui_gem_s", "same");
        AddAtlas("Icon/atlas_icon_2", "same", "other");
        // The atlas is not loaded yet, so this answer has to wait for Steps; the two requests
        // after it are answered at once.
        Manager.LoadIcon(new ElementId { Type = MasterElementType.Gold }, Note);
        Assert.Empty(_answers);
        Steps(3);
        Manager.LoadIcon(IconSizeType.Small, new ElementId { Type = MasterElementType.Gem }, Note);
        // Without a size the "_s" is not added, and the atlas has no such gem, hence the null.
        Manager.LoadIcon(new ElementId { Type = MasterElementType.Gem }, Note);
        Assert.Equal(["ui_gold", "ui_gem_s", null], _answers);

        // The first atlas that has a name answers for it; one that lacked it does so too.
        Sprite? first = null, second = null;
        Manager.LoadSpriteFromAtlas("Icon/atlas_icon", "same", sprite => first = sprite);
        Manager.LoadSpriteFromAtlas("Icon/atlas_icon", "other", Note);
        Manager.LoadSpriteFromAtlas("Icon/atlas_icon_2", "same", sprite => second = sprite);
        Manager.LoadSpriteFromAtlas("Icon/atlas_icon_2", "other", Note);
        Assert.Same(first, second);
        Assert.Null(_answers[^1]);
        // Three answers from above plus two nulls for "other". No Steps ran in between, so the
        // requests to the second atlas were answered from what the first had settled, without
        // waiting for a load.
        Assert.Equal(5, _answers.Count);
    }

    [Fact]
    public void Missing_atlas_and_container_are_asked_for_once()
    {
        for (var i = 0; i < 2; i++)
        {
            Manager.LoadSpriteFromAtlas("Icon/none", "a", Note);
            Manager.LoadIconFromContainer(IconSizeType.Normal, "none", "a", Note);
            Steps(3);
        }
        // Two rounds of two requests give four answers, but the log has two lines: one for the
        // atlas and one for the container, which share the path Icon/none. The second round must
        // not try to load again.
        Assert.Equal(4, _answers.Count);
        Assert.Equal(["[Resource] Failed to load resource(Icon/none).", "[Resource] Failed to load resource(Icon/none)."], Errors);
    }

    [Fact]
    public void Icons_cost_no_memory_once_they_are_known()
    {
        AddAtlas("Icon/atlas_icon", "ui_gold", "bg_gr_superior");
        var gold = new ElementId { Type = MasterElementType.Gold };
        Action<Sprite?> forget = _ => { };
        // The first call starts the atlas load, Steps completes it, and the second call lets
        // anything remembered on first use settle, so that the third is measured alone. The
        // element and the callback are made beforehand to keep their own memory out of the result.
        Load();
        Steps(3);
        Load();
        Assert.Equal(0, Garbage.Of(Load));

        void Load()
        {
            Manager.LoadIcon(gold, forget);
            Manager.LoadIconBackground(gold, forget);
            Manager.LoadIconFrame(gold, forget);
        }
    }

    [Fact]
    public void Page_addresses_fall_back_to_those_without_a_language()
    {
        AddXml("GlobalConfig", """
            <GlobalConfig>
              <termsUrl><info language="none" value="any"/><info language="english" value="en"/></termsUrl>
              <homePageUrl><info language="english" value="en"/></homePageUrl>
            </GlobalConfig>
            """);
        var config = GlobalConfig.Instance!;
        // Korean has no entry and gets the one for "none"; English has its own. The home page has
        // no "none" entry, so Korean gets null there.
        Assert.Equal(("any", "en"), (config.GetTermsUrl(LanguageType.Korean), config.GetTermsUrl(LanguageType.English)));
        Assert.Null(config.GetHomePageUrl(LanguageType.Korean));
        Assert.Null(config.GetPrivacyPolityUrl(LanguageType.English));
        // Unloading must also drop the shared instance, or the next access would return the old
        // object.
        Manager.Unload(config);
        Assert.NotSame(config, GlobalConfig.Instance);
    }
}

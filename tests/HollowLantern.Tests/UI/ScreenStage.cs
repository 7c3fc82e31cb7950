using static HollowLantern.UICachingType;

namespace HollowLantern.Tests;

/// <summary>A manager and a few screens, each of which writes down what happens to it.</summary>
public abstract class ScreenStage : GameStage
{
    protected ScreenStage()
    {
        App.Types.AddAssembly(typeof(ScreenStage).Assembly);
        AddXml("Fade", "<UICurveAsset><data duration='0.1'><alpha easing='linear' from='0' to='1'/></data></UICurveAsset>");
        foreach (var name in (string[])["PlainUI", "KeptUI", "FreshUI", "ManyUI", "KeptManyUI"])
            AddXml("UI/" + name, $"<{name} with='CanvasGroup' showAnimation.curve='Fade' hideAnimation.curve='Fade'/>");
        Manager = UIManager.Instance;
        Steps(1);
        TestUI.Told.Clear();
    }

    protected UIManager Manager { get; }

    /// <summary>What was told since the last look.</summary>
    protected static string Told
    {
        get
        {
            var told = string.Join(' ', TestUI.Told);
            TestUI.Told.Clear();
            return told;
        }
    }

    /// <summary>Opens a screen and waits until it stands.</summary>
    protected T Open<T>() where T : UIBase
    {
        T? opened = null;
        Manager.OpenUI<T>(onEnd: ui => opened = ui);
        Steps(10);
        return opened ?? throw new InvalidOperationException($"{typeof(T).Name} didn't open.");
    }
}

public abstract class TestUI : UIPopup
{
    public static readonly List<string> Told = [];

    public bool IsKeepingBackKey { get; set; } = true;

    /// <summary>What the screen does while it opens or closes.</summary>
    public Action? WhileOpening { get; set; }
    public Action? WhileClosing { get; set; }

    protected override void OnLoad()
    {
        Told.Add("load");
        OnUIStateChanged += state => Told.Add(state.ToString());
    }

    protected override void OnOpen()
    {
        Told.Add("open");
        WhileOpening?.Invoke();
    }

    protected override void OnClose()
    {
        Told.Add("close");
        WhileClosing?.Invoke();
    }

    protected override void OnUnload() => Told.Add("unload");

    protected override void OnEnable()
    {
        base.OnEnable();
        Told.Add("on");
    }

    protected override void OnDisable() => Told.Add("off");
    protected override bool OnBackKey() => IsKeepingBackKey && base.OnBackKey();
}

[UIResourcePath("UI", "PlainUI")]
public sealed class PlainUI : TestUI;

[UIResourcePath("UI", "KeptUI"), UIManage(UIInstanceType.Single, Caching)]
public sealed class KeptUI : TestUI;

[UIResourcePath("UI", "FreshUI"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class FreshUI : TestUI;

[UIResourcePath("UI", "ManyUI"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class ManyUI : TestUI;

[UIResourcePath("UI", "KeptManyUI"), UIManage(UIInstanceType.Multi, Caching)]
public sealed class KeptManyUI : TestUI;

[UIResourcePath("UI", "NoSuchUI"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class MissingUI : TestUI;

using Engine;

namespace HollowLantern;

/// <summary>The curtain falls, puppets act a little joke, the curtain rises. A click ends it sooner.</summary>
[UIResourcePath("UI/Intermission", "UIIntermission"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIIntermission : UIBase
{
    private const int AboveAll = 30000;

    private static int _last = -1;

    /// <summary>For testers: which one comes next, counted from 0.</summary>
    public static int? Next { get; set; }

    /// <summary>Each is a stage with its puppets.</summary>
    [Field] private Template[] _plays = [];
    [Field] private RectTransform _place = null!;

    /// <summary>Seconds.</summary>
    [Field] private float _length = 5f;

    private double _end = double.MaxValue;

    public event Action? OnClicked;

    /// <summary>Anywhere.</summary>
    public void OnClickScreen()
    {
        if (UIState != UIStateType.Opened) return;
        OnClicked.SafeInvoke();
        Close();
    }

    /// <summary>Never the same play twice in a row.</summary>
    protected override void OnOpen()
    {
        base.OnOpen();
        SetOverlayMode(AboveAll);
        if (_plays.Length == 0) return;
        var next = App.Random.Range(0, _plays.Length - (_last < 0 ? 0 : 1));
        _last = Next ?? (_last >= 0 && next >= _last ? next + 1 : next);
        Next = null;
        Scene.Instantiate(_plays[_last], _place.Object);
    }

    protected override void OnEndShow()
    {
        base.OnEndShow();
        _end = App.Clock.UnscaledTime + _length;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (UIState != UIStateType.Opened) return;
        if (App.Clock.UnscaledTime >= _end) Close();
        else if (App.Keys.WentDown(Key.Escape)) OnClickScreen();
    }

    protected override bool OnBackKey() => true;
}

using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>The curtain falls, puppets act a little joke, the curtain rises. A click ends it sooner.</summary>
[UIResourcePath("UI/Intermission", "UIIntermission"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIIntermission : UIBase
{
    private const int AboveAll = 30000;

    /// <summary>Seconds.</summary>
    [Field] private float _length = 5f;

    private double _end;

    public event Action? OnClicked;

    /// <summary>Anywhere.</summary>
    public void OnClickScreen()
    {
        if (UIState != UIStateType.Opened) return;
        OnClicked.SafeInvoke();
        Close();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        SetOverlayMode(AboveAll);
        _end = double.MaxValue;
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

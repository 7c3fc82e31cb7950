using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>Closing.</summary>
public partial class UIManager
{
    /// <summary>Closes the topmost screen.</summary>
    /// <param name="onStart">Once the screen has left the open ones, before its way out.</param>
    /// <param name="onEnd">When it is out of sight.</param>
    /// <returns>Its way out, to wait for; null when there is none.</returns>
    public SafeCoroutine? CloseUI(Action<UIBase?>? onStart = null, Action? onEnd = null) =>
        _allUIInfos is [.., var top] ? CloseUI(top.Type, top.UI, onStart, onEnd) : null;

    /// <summary>Closes the lowest open screen of a class.</summary>
    public SafeCoroutine? CloseUI(Type? type, Action<UIBase?>? onStart = null, Action? onEnd = null) => CloseUI(type, GetOpenedUI(type), onStart, onEnd);
    public SafeCoroutine? CloseUI<T>(Action<T?>? onStart = null, Action? onEnd = null) where T : UIBase => CloseUI(typeof(T), Typed(onStart), onEnd);
    public SafeCoroutine? CloseUI<T>(T? ui, Action<T?>? onStart = null, Action? onEnd = null) where T : UIBase => CloseUI(typeof(T), ui, Typed(onStart), onEnd);

    public SafeCoroutine? CloseUI(Type? type, UIBase? ui, Action<UIBase?>? onStart = null, Action? onEnd = null)
    {
        if (!ui.Exists())
        {
            onStart.SafeInvoke(null);
            onEnd.SafeInvoke();
            return null;
        }
        var isKept = IsKept(ui);
        RemoveEntry(ui);
        ((IUIBase)ui).OnClose();
        onStart.SafeInvoke(ui.OrNull());
        SafeCoroutine? way = null;
        // Someone may have opened it again; and a panel that is out or on its way already would drop the callback.
        if (IsOpen(ui) || ui.State == UIPanel.StateType.Hiding) onEnd.SafeInvoke();
        else if (ui.State == UIPanel.StateType.Hidden)
        {
            if (ui.UIState != UIStateType.Closed) ui.HideImmediately();
            End();
        }
        else way = ui.Hide(End);
        RefreshDims();
        return way;

        void End()
        {
            if (!isKept) Scene.Destroy(ui.Object);
            onEnd.SafeInvoke();
        }
    }

    /// <summary>The same without a way out.</summary>
    /// <returns>The screen, if it is kept.</returns>
    public UIBase? CloseUIImmediately() => _allUIInfos is [.., var top] ? CloseUIImmediately(top.Type, top.UI) : null;
    public UIBase? CloseUIImmediately(Type? type, Action<UIBase?>? onStart = null) => CloseUIImmediately(type, GetOpenedUI(type), onStart);
    public T? CloseUIImmediately<T>(Action<T?>? onStart = null) where T : UIBase => CloseUIImmediately(typeof(T), Typed(onStart)) as T;
    public T? CloseUIImmediately<T>(T? ui, Action<T?>? onStart = null) where T : UIBase => CloseUIImmediately(typeof(T), ui, Typed(onStart)) as T;

    public UIBase? CloseUIImmediately(Type? type, UIBase? ui, Action<UIBase?>? onStart = null)
    {
        if (!ui.Exists())
        {
            onStart.SafeInvoke(null);
            return null;
        }
        var isKept = IsKept(ui);
        var wasOpen = RemoveEntry(ui);
        ((IUIBase)ui).OnClose();
        onStart.SafeInvoke(ui.OrNull());
        if (!isKept) Scene.Destroy(ui.Object);
        else if (!IsOpen(ui)) ui.HideImmediately();
        if (wasOpen) RefreshDims();
        return isKept ? ui : null;
    }

    /// <summary>Closes everything and waits until all is out of sight.</summary>
    public SafeCoroutine CloseAllUI(Action? onEnd = null)
    {
        return this.StartSafeCoroutine(Steps());

        IEnumerator Steps()
        {
            ValidateInfos();
            foreach (var way in _allUIInfos.ToArray().Select(info => CloseUI(info.Type, info.UI)).ToArray()) yield return way?.AnyEnd;
            onEnd.SafeInvoke();
        }
    }

    public void CloseAllUIImmediately()
    {
        ValidateInfos();
        foreach (var info in _allUIInfos.ToArray()) CloseUIImmediately(info.Type, info.UI);
    }

    /// <summary>By the class that it was opened as; a screen that isn't open any more is known by its own.</summary>
    private bool IsKept(UIBase ui)
    {
        var at = _allUIInfos.FindIndex(info => info.UI == ui);
        return CachingTypeOf(at >= 0 ? _allUIInfos[at].Type : ui.GetType()) == UICachingType.Caching;
    }

    private bool RemoveEntry(UIBase ui)
    {
        var at = _allUIInfos.FindIndex(info => info.UI == ui);
        if (at >= 0) _allUIInfos.RemoveAt(at);
        return at >= 0;
    }
}

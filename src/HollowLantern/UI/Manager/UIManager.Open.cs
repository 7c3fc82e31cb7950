using Engine;

namespace HollowLantern;

/// <summary>
/// Opening. It may be over when the call returns, or frames later when the screen must be loaded first, so whatever the
/// screen needs to know is told it in the start callback: there it is open but not yet on its way in.
/// </summary>
public partial class UIManager
{
    /// <summary>Opens a screen. Without one, both callbacks get nothing.</summary>
    /// <returns>A handle to wait by until the screen has closed again.</returns>
    public UIBase.StateHandle OpenUI<T>(Action<T?>? onStart = null, Action<T?>? onEnd = null) where T : UIBase => OpenUI(null, null, onStart, onEnd);

    /// <summary>The same from another template than the class's own.</summary>
    public UIBase.StateHandle OpenUI<T>(string? path, string? assetName, Action<T?>? onStart = null, Action<T?>? onEnd = null) where T : UIBase =>
        OpenUI(typeof(T), path, assetName, Typed(onStart), Typed(onEnd));

    public UIBase.StateHandle OpenUI(Type? type, Action<UIBase?>? onStart = null, Action<UIBase?>? onEnd = null) => OpenUI(type, null, null, onStart, onEnd);

    public UIBase.StateHandle OpenUI(Type? type, string? path, string? assetName, Action<UIBase?>? onStart = null, Action<UIBase?>? onEnd = null)
    {
        var handle = new UIBase.StateHandle();
        if (Resolve(type) is not { } screen)
        {
            L.LogError(LogCategory.UI, Failed("OpenUI", null, path, assetName, "Invalid UI."));
            Fail(handle, onStart, onEnd);
            return handle;
        }
        if (TryReopen(screen, handle, onStart, onEnd)) return handle;

        var key = new C.ObjectKey { Tag = screen.Name, IsUsing = true };
        SetInteraction(key, false);
        Load(screen, path, assetName, isLogging: false, ui =>
        {
            SetInteraction(key, true);
            if (!ui.Exists())
            {
                L.LogError(LogCategory.UI, Failed("OpenUI", screen, path, assetName, "UI load failed."));
                Fail(handle, onStart, onEnd);
            }
            else if (TryReopen(screen, handle, onStart, onEnd)) // Someone else was faster.
            {
                if (CachingTypeOf(screen) == UICachingType.NonCaching) Scene.Destroy(ui.Object);
            }
            else Open(screen, ui, handle, onStart, onEnd);
        });
        return handle;
    }

    /// <summary>The open screen of this class, or else a new one.</summary>
    public UIBase.StateHandle? OpenOrGetUI<T>(Action<T?>? onOpenOrGet) where T : UIBase => OpenOrGetUI(onOpenOrGet, null, onOpenOrGet);

    public UIBase.StateHandle? OpenOrGetUI<T>(Action<T?>? onStart, Action<T?>? onEnd, Action<T?>? onGet) where T : UIBase
    {
        if (!GetOpenedUI<T>(out var ui)) return OpenUI(onStart, onEnd);
        onGet.SafeInvoke(ui);
        return null;
    }

    /// <summary>Opens a class and gives up all others that are open, with what is kept of them. If it can't be opened, all stays as it is.</summary>
    public UIBase.StateHandle ResetAndReturnToUI<T>(Action<T?>? onStart = null, Action<T?>? onEnd = null) where T : UIBase =>
        ResetAndReturnToUI(typeof(T), Typed(onStart), Typed(onEnd));

    public UIBase.StateHandle ResetAndReturnToUI(Type? type, Action<UIBase?>? onStart = null, Action<UIBase?>? onEnd = null)
    {
        if (Resolve(type) is { } screen)
        {
            return OpenUI(screen, onStart, ui =>
            {
                for (var i = _allUIInfos.Count - 1; i >= 0 && ui.Exists(); i = Math.Min(i, _allUIInfos.Count) - 1)
                    if (_allUIInfos[i].UI != ui) UnloadUI(_allUIInfos[i].Type);
                onEnd.SafeInvoke(ui);
            });
        }
        L.LogError(LogCategory.UI, "ResetAndReturnToUI<null>() : failed. Invalid UI.");
        var handle = new UIBase.StateHandle();
        Fail(handle, onStart, onEnd);
        return handle;
    }

    private bool TryReopen(Type type, UIBase.StateHandle handle, Action<UIBase?>? onStart, Action<UIBase?>? onEnd)
    {
        if (InstanceTypeOf(type) != UIInstanceType.Single || GetOpenedUI(type) is not { } ui) return false;
        Reopen(ui, handle, onStart, onEnd);
        return true;
    }

    /// <summary>Of a screen that is open already only the place changes.</summary>
    private void Reopen(UIBase ui, UIBase.StateHandle handle, Action<UIBase?>? onStart, Action<UIBase?>? onEnd)
    {
        handle.Set(ui);
        MoveEntry(ui, _allUIInfos.Count);
        onStart.SafeInvoke(ui);
        onEnd.SafeInvoke(ui.OrNull());
        RefreshOrders();
    }

    /// <summary>Whatever is called on the way may close the screen again, so each step asks whether it is still open.</summary>
    private void Open(Type type, UIBase ui, UIBase.StateHandle handle, Action<UIBase?>? onStart, Action<UIBase?>? onEnd)
    {
        if (ui.UIState == UIStateType.Closing) ui.HideImmediately();
        if (IndexOf(ui) >= 0) // A kept one has one place, however often it is asked for.
        {
            Reopen(ui, handle, onStart, onEnd);
            return;
        }
        handle.Set(ui);
        _allUIInfos.Add(new(type, ui));
        ((IUIBase)ui).OnOpen();
        onStart.SafeInvoke(ui.OrNull());
        if (IsOpen(ui)) RefreshOrders();
        if (IsOpen(ui)) SetFxLayer(ui.SortingOrder - 1);
        // A panel that is on its way already would drop the callback.
        if (IsOpen(ui) && ui.State is not (UIPanel.StateType.Showing or UIPanel.StateType.Shown)) ui.Show(() => onEnd.SafeInvoke(ui.OrNull()));
        else onEnd.SafeInvoke(ui.OrNull());
    }

    private static bool IsOpen(UIBase ui) => ui.Exists() && ui.IsActivated;

    private static void Fail(UIBase.StateHandle handle, Action<UIBase?>? onStart, Action<UIBase?>? onEnd)
    {
        handle.Set(null);
        onStart.SafeInvoke(null);
        onEnd.SafeInvoke(null);
    }

    private static Action<UIBase?>? Typed<T>(Action<T?>? callback) where T : UIBase => callback is null ? null : ui => callback(ui as T);

    private static string Failed(string operation, Type? type, string? path, string? assetName, string reason) =>
        $"{operation}<{type?.Name ?? "null"}>(path: {path?.Trim()}, assetName: {assetName?.Trim()}) : failed. {reason}";
}

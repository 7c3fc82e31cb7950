using Engine;

namespace HollowLantern;

/// <summary>Who may hear the player now, and the way of the back key from the top down.</summary>
public partial class UIManager
{
    private readonly HashSet<object> _interactionBlockKeys = [];
    private readonly List<IBackKeyListener> _backKeyListeners = [];

    /// <summary>The back key was pressed and may be heard.</summary>
    public event Action? OnBackKey;

    /// <summary>Nobody holds back the player's taps.</summary>
    public bool IsInteractable => _interactionBlockKeys.Count == 0;

    /// <summary>An open screen is on its way in or out.</summary>
    public bool IsTransitioning
    {
        get
        {
            foreach (var info in _allUIInfos)
                if (info.UI.Exists() && info.UI.IsTransitioning) return true;
            return false;
        }
    }

    /// <summary>Nothing is blocked, loading or moving: a good moment to open something.</summary>
    public bool IsSafety => IsInteractable && !IsLoading && !IsTransitioning;

    /// <summary>Taps are held back until everyone who blocked them has let go; the key tells who.</summary>
    public void SetInteraction(object key, bool isEnabled)
    {
        if (isEnabled) _interactionBlockKeys.Remove(key);
        else _interactionBlockKeys.Add(key);
        if (_root.Exists()) _root.IsInteractable = IsInteractable;
    }

    /// <summary>Whether a screen takes part in what the player does now: nothing in front of it keeps that to itself.</summary>
    public bool IsInputTarget(IUIBase? ui)
    {
        if (ui is null or EngineObject && !((EngineObject?)ui).Exists()) return false;
        for (var i = _allUIInfos.Count - 1; i >= 0; i--)
        {
            if (ReferenceEquals(_allUIInfos[i].UI, ui)) return true;
            if (!_allUIInfos[i].UI.IsPassingInput) return false;
        }
        return true;
    }

    public void RegisterBackKeyListener(IBackKeyListener listener) => _backKeyListeners.Add(listener);
    public void UnregisterBackKeyListener(IBackKeyListener listener) => _backKeyListeners.Remove(listener);

    private void HandleBackKey()
    {
        if (!App.Keys.WentDown(Key.Escape)) return;
        if (_isPowerSaving)
        {
            SetPowerSaveMode(false); // Nobody wants to close what he doesn't see.
            return;
        }
        if (!IsSafety) return;
        OnBackKey.SafeInvoke();
        _backKeyListeners.RemoveAll(static listener => listener is EngineObject part && !part.Exists());
        foreach (var listener in _backKeyListeners.ToArray())
            if (listener.OnBackKey()) return;
        ValidateInfos();
        foreach (var info in _allUIInfos.ToArray().Reverse())
            if (((IUIBase)info.UI).OnBackKey()) return;
    }
}

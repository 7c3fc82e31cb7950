using Engine;

namespace HollowLantern;

/// <summary>What a tab of the lobby shows. It follows the running game while it is seen.</summary>
public abstract partial class LobbyWindow : GameContentsUIPanel
{
    [Field] private MenuType _menu;

    public MenuType Menu => _menu;

    /// <summary>What the top bar shows while this is the open tab.</summary>
    public abstract UILobbyTop.DisplayCurrencyType DisplayCurrencyType { get; }

    /// <summary>The player wants to go back: true if something in the tab has closed for it.</summary>
    public virtual bool GoBack() => false;

    /// <summary>Turns to one of its pages, if it has any.</summary>
    public virtual void SetTab(int index, bool isImmediately) { }

    /// <summary>The same for those that have names.</summary>
    public virtual void SetTab(string key) { }

    /// <summary>Goes to where such things are sold.</summary>
    public virtual void MoveTo(MasterElementType goods) { }
}

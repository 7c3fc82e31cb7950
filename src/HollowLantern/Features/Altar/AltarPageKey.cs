using Engine;

namespace HollowLantern;

/// <summary>The key of a page in a menu of the altar. A <see cref="StateSetter"/> beside it notes down that the page was seen.</summary>
public sealed class AltarPageKey : Component
{
    [Field] private string _value = "";
    [Field] private Template? _page;

    /// <summary>What must be open.</summary>
    [Field] private ContentsType _contents;

    /// <summary>What the top bar shows with the page; none leaves it to the others beside it.</summary>
    [Field] private UILobbyTop.DisplayCurrencyType _currency;

    private SceneObject? _shown;

    public string Value => _value;
    public ContentsType Contents => _contents;
    public UILobbyTop.DisplayCurrencyType Currency => _currency;
    public bool IsOpen => UserData.Data.IsUnlockedContents(_contents);

    internal void ShowPage(RectTransform pivot)
    {
        if (!_shown.Exists() && _page is not null)
        {
            _shown = Scene.Instantiate(_page, pivot.Object);
            Object.GetAbove<UIBase>()?.Reordering(_shown.Transform, true);
        }
        if (_shown.Exists()) _shown.SetActive(true);
        Get<StateSetter>()?.SetState(1);
    }

    internal void HidePage()
    {
        if (_shown.Exists()) _shown.SetActive(false);
    }
}

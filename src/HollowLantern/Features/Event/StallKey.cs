using Engine;

namespace HollowLantern;

/// <summary>The tab of a stall. Its page is a template of its own, made when it is first seen.</summary>
public sealed class StallKey : Component
{
    [Field] private string _value = "";
    [Field] private Template? _page;

    private SceneObject? _shown;

    public string Value => _value;

    /// <summary>The festival's own pages have tabs, too.</summary>
    public bool IsStall => _page is not null;

    internal void MakePage(RectTransform place)
    {
        if (_shown.Exists() || _page is null) return;
        _shown = Scene.Instantiate(_page, place.Object);
        _shown.SetActive(false);
        Object.GetAbove<UIBase>()?.Reordering(_shown.Transform, true);
    }

    internal void ShowPage(RectTransform place, bool isSeen)
    {
        if (isSeen) MakePage(place);
        if (_shown.Exists()) _shown.SetActive(isSeen);
    }
}

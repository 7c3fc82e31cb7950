using Engine;

namespace HollowLantern;

/// <summary>The tab of a stall. Its page is a template of its own, made when it is first seen.</summary>
public sealed class StallKey : Component
{
    [Field] private string _value = "";
    [Field] private Template? _page;

    private SceneObject? _shown;

    public string Value => _value;

    internal void ShowPage(RectTransform place, bool isSeen)
    {
        if (isSeen && !_shown.Exists() && _page is not null)
        {
            _shown = Scene.Instantiate(_page, place.Object);
            Object.GetAbove<UIBase>()?.Reordering(_shown.Transform, true);
        }
        if (_shown.Exists()) _shown.SetActive(isSeen);
    }
}
